using System;
using System.Collections;
using System.Collections.Generic;
using Engine;
using Yarv.MMO;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>
/// All about one dungeon, with the ways in: a room of one's own, a friend's by its number, or anybody's. One can be open at a time.
/// </summary>
public abstract class PanelDungeonDetailBase : PanelDisableInput
{
    protected const double StepTime = 0.15;

    const int CapsuleTicket = 107000001;
    const int Money = 100000001;

    static readonly Color Behind = new(0.5f, 0.5f, 0.5f);

    static Action? cancel;

    [Stored] public RectTransform MainPanel;
    [Stored] public BlurredStage Backdrop;
    [Stored] public DungeonGoalTime GoalTime;
    [Stored] public DungeonGoalWave GoalWave;

    /// <summary>Holds the icons of what is given for the first time only.</summary>
    [Stored] public RectTransform FirstRewardItemsRoot;

    [Stored] public RectTransform RewardItemsRoot;

    Action<DungeonVisitEnd>? tellEnd;

    static PanelDungeonDetailBase() => World.OnReload(static () => cancel = null);

    protected MasterDungeon DungeonData { get; private set; } = null!;

    /// <summary>Closes it at once, because something more important begins. One that is being loaded doesn't open.</summary>
    public static void ClosePanel() => cancel?.Invoke();

    public void OnClickCreateRoom() => Join(MmoManager.I.CreateMatchingJoin, OnTouchClose);

    public void OnClickMatchingRoom()
    {
        if (Join(MmoManager.I.RandomMatchingJoin, OnTouchClose))
            MmoManager.I.IsFromRandomMatchButton = true;
    }

    /// <summary>Asks for a party's number. The keys stay until it is the right one.</summary>
    public void OnClickSearchRoom()
    {
        if (!InputLocker.IsLocked && CheckOpenDungeonLimit())
            PanelSelectNumberDialog.OpenDialog("パーティー番号入力", OnEnterSearchDungeonNumbers).HoldUntilOpened(InputLocker.Hold(this));
    }

    public void OnTouchClose()
    {
        if (IsOpened)
            Close();
    }

    /// <param name="prepare">Fills the panel before it opens.</param>
    protected static IEnumerator Show<T>(
        MasterDungeon dungeon, Func<T, IEnumerator> prepare, Action<DungeonVisitEnd>? onEnd, string? template = null)
        where T : PanelDungeonDetailBase
    {
        ClosePanel();
        var end = DungeonVisitEnd.Cancelled;
        var visit = UIManager.I.PreparePanel<T>(panel =>
        {
            (panel.DungeonData, panel.tellEnd) = (dungeon, how => end = how);
            return panel.Prepare(prepare(panel));
        }, template: template).HoldUntilOpened(InputManager.I.Lock(typeof(T)));
        cancel = visit.Cancel;
        try
        {
            yield return visit.Attend();
        }
        finally
        {
            onEnd?.Invoke(end);
        }
    }

    protected virtual IEnumerable<GeneralItem> GetFirstClearRewards() =>
        Rewards(CapsuleTicket, DungeonData.TicketNum, DungeonData.FirstRewards);

    protected IEnumerable<GeneralItem> GetClearRewards() => Rewards(Money, DungeonData.Money, DungeonData.ClearRewards);

    /// <summary>The screen behind, blurred and darker.</summary>
    protected Tween ShowBackdrop(double seconds) => Backdrop.Picture.FadeTo(1, seconds);

    protected IEnumerator AddRewards(bool isCleared)
    {
        yield return AddRewardItems(GetFirstClearRewards(), isCleared, FirstRewardItemsRoot);
        yield return AddRewardItems(GetClearRewards(), false, RewardItemsRoot);
    }

    protected override void OnStartOpen()
    {
        base.OnStartOpen();
        MmoManager.I.IsFromRandomMatchButton = false;
    }

    protected override void OnStartClose(bool isAllClose)
    {
        base.OnStartClose(isAllClose);
        PanelSelectNumberDialog.ClosePanel();
    }

    static IEnumerable<GeneralItem> Rewards(int valueId, int value, List<GeneralItem>? items)
    {
        if (value > 0)
            yield return ItemRules.CreateGeneralItem(valueId, value);
        foreach (var item in items ?? [])
            if (item.Amount > 0)
                yield return item;
    }

    IEnumerator AddRewardItems(IEnumerable<GeneralItem> rewardItems, bool isAlreadyGet, RectTransform contentsRoot)
    {
        foreach (var item in rewardItems)
            yield return IconButton.CreateIcon(contentsRoot, icon =>
            {
                icon.SetUpIcon(item, IconButtonMode.DungeonReward);
                icon.InvisibleName();
                if (isAlreadyGet)
                    icon.SetAlreadyGet();
                icon.SetClickAction(() => PanelItemDetail.Show(this, item));
            });
    }

    IEnumerator Prepare(IEnumerator fill)
    {
        var isWaves = DungeonGoalWave.FindWaves(DungeonData) is not null;
        (GoalWave.Object.Active, GoalTime.Object.Active) = (isWaves, !isWaves);
        ((DungeonGoalBase)(isWaves ? GoalWave : GoalTime)).Setup(DungeonData);
        MainPanel.Object.Active = false;
        yield return Backdrop.Capture();
        Backdrop.Picture.Colour = Behind.Faded(0);
        yield return fill;
        MainPanel.Object.Active = true;
    }

    /// <summary>Tells the player when the dungeon has closed while he was looking at it.</summary>
    bool CheckOpenDungeonLimit()
    {
        if (DungeonScheduler.I.IsOpen(DungeonData.GroupId))
            return true;
        UIManager.I.OpenDialog(MessageManager.I.Get(MessageKey.END_EVENTDUNGEON), DialogType.Yes, () => End(DungeonVisitEnd.GroupClosed));
        return false;
    }

    void OnEnterSearchDungeonNumbers(string numbers) =>
        Join((dungeonId, onFinish) => MmoManager.I.JoinMatchingJoin(dungeonId, numbers, onFinish), null);

    /// <param name="ask">Gets the dungeon, and whom to tell whether there is a room.</param>
    /// <param name="onRefused">Runs when the player has read why there is none.</param>
    bool Join(Action<int, Action<bool>> ask, Action? onRefused)
    {
        if (InputLocker.IsLocked || !CheckOpenDungeonLimit())
            return false;
        var dungeons = GlobalDataManager.I.DungeonManager;
        dungeons.Setup(DungeonData);
        PanelMatchingMain.WillOpen = DungeonData.IsCoopDungeon();
        var input = InputLocker.Hold(this);
        ask(DungeonData.Id, hasRoom =>
        {
            input.Dispose();
            if (hasRoom)
            {
                End(DungeonVisitEnd.Entered);
                return;
            }

            dungeons.Refresh();
            PanelMatchingMain.WillOpen = MmoManager.I.IsFromRandomMatchButton = false;
            onRefused?.Invoke();
        });
        return true;
    }

    void End(DungeonVisitEnd how)
    {
        tellEnd?.Invoke(how);
        if (this != null)
            Close();
    }
}
