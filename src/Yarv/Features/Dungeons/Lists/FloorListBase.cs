using System;
using System.Collections;
using System.Collections.Generic;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>The floors of one dungeon, each of which opens the next.</summary>
public abstract class FloorListBase : PanelSceneBase
{
    [Stored] public DungeonScheduleLabel ScheduleLabel;
    [Stored] public DungeonRestrictionLabel RestrictionLabel;
    [Stored] public ScrollView ScrollRect;

    protected override bool IsShowGlobalMenu => false;

    protected int DungeonGroupId { get; private set; }

    /// <summary>The first floor comes first.</summary>
    protected List<MasterDungeon> MasterDungeons { get; private set; } = [];

    protected List<UserDungeon>? UserDungeons { get; private set; }

    /// <summary>Seconds until the list asks who looks for companions; negative for never.</summary>
    protected int NextUpdateDuration { get; private set; }

    public void OnClickClose()
    {
        if (IsOpened && !InputLocker.IsLocked)
            OnClickMove(SchoolSceneState.Schoolyard);
    }

    protected static void OpenDialog<T>(int dungeonGroupId, DungeonListApiResponse list) where T : FloorListBase =>
        OpenPanel<T>(panel =>
        {
            (panel.DungeonGroupId, panel.MasterDungeons) = (dungeonGroupId, list.MasterDungeons ?? []);
            (panel.UserDungeons, panel.NextUpdateDuration) = (list.UserDungeons, list.SecondBeforeNextAccess);
        });

    protected override void SetupProcess(Action onComplete)
    {
        ScheduleLabel.StartUpdateScheduleText(DungeonGroupId);
        RestrictionLabel.SetRestrictionText(MasterDungeons);
        CreateDungeonItemContents();
        Run(Prepare(onComplete));
    }

    protected override void OnStartOpen()
    {
        base.OnStartOpen();
        if (MasterDungeons.Count == 0)
            DungeonHelper.TellNothingToChallenge();
    }

    protected abstract void CreateDungeonItemContents();

    /// <param name="show">Opens the floor's details, and is told what has come of it.</param>
    protected void Visit(Func<Action<DungeonVisitEnd>, IEnumerator> show)
    {
        if (!InputLocker.IsLocked && !IsLeaving)
            Run(Visiting(show));
    }

    IEnumerator Prepare(Action onComplete)
    {
        yield return WaitWhileFading();
        onComplete();
    }

    /// <summary>When the group has closed, there is nothing left to choose.</summary>
    IEnumerator Visiting(Func<Action<DungeonVisitEnd>, IEnumerator> show)
    {
        var end = DungeonVisitEnd.Cancelled;
        using (InputLocker.Hold(this))
        {
            yield return show(how => end = how);
            while (end == DungeonVisitEnd.Entered)
                yield return null;      // the way to the room closes the list
        }

        if (end == DungeonVisitEnd.GroupClosed)
            OnClickMove(SchoolSceneState.Schoolyard);
    }
}
