/*
 * Lists the dungeons of one group over a captured picture of the field, and fades in. OpenDialog
 * prepares the panel through Setup, which fills the timer and the rows and then waits for the
 * picture. A click starts Visit, and the way the visit ends decides whether the list stays.
 */
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>A group of dungeons before its entrance in the field, which shows through.</summary>
[Template("Dungeon/PanelEventDungeonList")]
public sealed class PanelEventDungeonList : PanelBase
{
    const double FadeTime = 0.5;

    [Stored] public BlurredStage RenderBackGround;
    [Stored] public LimitTimer LimitTimer;
    [Stored] public DungeonListItem ItemTemplate;
    [Stored] public RectTransform DungeonRoot;

    List<UserDungeon>? userDungeons;

    /// <summary>Ends when the list has gone.</summary>
    public static IEnumerator OpenDialog(int dungeonGroupId, IReadOnlyCollection<MasterDungeon> dungeons, List<UserDungeon>? userDungeons) =>
        UIManager.I.PreparePanel<PanelEventDungeonList>(
                panel => panel.Setup(dungeonGroupId, dungeons, userDungeons))
            .HoldUntilOpened(InputManager.I.Lock(typeof(PanelEventDungeonList))).Attend();

    public void OnClickClose() => OnPressBackKey();

    protected override void OnCreated()
    {
        base.OnCreated();
        ItemTemplate.Object.Active = false;
    }

    protected override void OnStartOpen()
    {
        base.OnStartOpen();
        // The opening tween fades to 1 from whatever alpha it finds, so the panel has to start
        // invisible.
        MyCanvasGroup.Alpha = 0;
    }

    protected override Tween CreateOpenTween() => MyCanvasGroup.FadeTo(1, FadeTime);

    IEnumerator Setup(int dungeonGroupId, IReadOnlyCollection<MasterDungeon> dungeons, List<UserDungeon>? records)
    {
        userDungeons = records;
        // A group without a current schedule gives the timer the default value instead of an end.
        LimitTimer.Setup(DungeonScheduler.I.GetCurrentSchedule(dungeonGroupId) is { } schedule ? DungeonScheduler.I.GetEnd(schedule) : default);
        // The last dungeon of the collection gets the first row.
        foreach (var dungeon in dungeons.Reverse())
        {
            var item = Instantiate(ItemTemplate, DungeonRoot);
            item.Object.Active = true;
            item.Setup(dungeon, userDungeons.IsNew(dungeon.Id), false, () => OnClickDungeon(dungeon));
        }

        // The picture is coloured only after the capture has finished.
        yield return RenderBackGround.Capture();
        RenderBackGround.Picture.Colour = Color.White;
    }

    void OnClickDungeon(MasterDungeon dungeon)
    {
        if (!InputLocker.IsLocked)
            Run(Visit(dungeon));
    }

    IEnumerator Visit(MasterDungeon dungeon)
    {
        var end = DungeonVisitEnd.Cancelled;
        using (InputLocker.Hold(this))
            yield return DungeonVisit.Begin(dungeon, userDungeons, how => end = how);
        // Entering the dungeon and finding its group closed both end the list. After a cancelled
        // visit it stays, with the lock already released, for another choice.
        if (end != DungeonVisitEnd.Cancelled)
            Close();
    }
}
