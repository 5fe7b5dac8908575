using System;
using System.Collections;
using Dravik;
using Engine;
using Yarv.MMO;
using Yarv.MMO.Room.API;
using Yarv.Proto.Game2room;
using Yarv.WebAPI.Model;

namespace Yarv;

// How play ends: in defeat, with a dungeon cleared, or when the boss rush is over.
public sealed partial class BattleSceneManager
{
    /// <summary>Time to see the last blow before the ranking comes.</summary>
    const double PauseBeforeRanking = 0.5;

    /// <summary>Seconds for which the fallen player waits to hear whether there is a way back.</summary>
    const double LongestAnswer = 1;

    readonly AssetHolder<SceneObject> resurrectionAsset = new();
    BattleFailedType battleFailedType;
    LockingContext? rushInput;
    bool isSendFinishDungeon;
    bool isOpenRushResult;

    /// <summary>Then its result is the end, whatever happens to the player meanwhile.</summary>
    bool isRushRoom;

    int deaths;

    /// <summary>Raised when the player has failed, before anything else happens.</summary>
    public event Action? OnFailed;

    /// <summary>A boss rush is under way.</summary>
    public static bool IsRushRunning => IsValid && I.IsRushInProgress;

    /// <summary>Friends may help the fallen player up. If all of them lie there, too, the room ends the dungeon unless one can get up.</summary>
    public static bool HasHelpers => UserManager.I.MyUser.ReviveRemains != 0
        && UserManager.I.Users.Exists(static user => user is NetworkUser { HasMainChara: true });

    /// <summary>Also from friends who are on their way, as after a return.</summary>
    static bool MayHelpCome => HasHelpers || UserManager.I.MyUser.ReviveRemains != 0 && GlobalDataManager.I.DungeonManager.CountMissing() > 0;

    /// <summary>One of them stands.</summary>
    public static bool IsSomebodyLeft => HasHelpers
        && UserManager.I.Users.Exists(static user => user is NetworkUser { HasMainChara: true } && !user.MainChara.IsDead());

    public RushState RushState { get; private set; } = RushState.End;

    public bool IsRushInProgress => RushState is RushState.Start or RushState.During;

    /// <summary>What becomes of the player doesn't matter any more.</summary>
    public bool IsRushOver => isRushRoom && RushState == RushState.End;

    /// <summary>The player has failed because the time was over.</summary>
    public bool IsTimeUp => battleFailedType == BattleFailedType.TimeUp;

    /// <summary>The menu of the fallen player; none while he lives.</summary>
    public PanelResurrection? PanelRessurection { get; private set; }

    /// <summary>He has been offered the menu, which may still be loading.</summary>
    public bool ShowedDeadMenu { get; private set; }

    /// <summary>A boss rush is closed in the room first, which then tells its result.</summary>
    public void Failed(BattleFailedType failedType)
    {
        OnFailed?.Invoke();
        if (isSendFinishDungeon || IsRushOver || StateContext.CurrentState is BattleSceneManagerStateResult)
            return;
        battleFailedType = failedType;
        if (RushState == RushState.End)
        {
            StateContext.SetState<BattleSceneManagerStateFailed>();
            return;
        }

        StopRush();
        isSendFinishDungeon = true;
        RunOnStage(FinishDungeon.SendWhenPossible(failedType == BattleFailedType.TimeUp));
    }

    /// <summary>Who has failed before stays so.</summary>
    public void OnDungeonClear(FinishDungeonApiResponse response)
    {
        if (!isSendFinishDungeon && StateContext.CurrentState is not BattleSceneManagerStateFailed)
            StateContext.SetState<BattleSceneManagerStateResult>(state => state.ResultData = response);
    }

    public void UpdateRushNotify(RushNotifyApiParam param)
    {
        (RushState, isRushRoom) = (param.State, true);
        if (Panel == null || isOpenRushResult)
            return;
        Panel.UpdatePointView(param);
        if (param.State != RushState.End)
            return;
        StopRush();
        CloseDeadMenu();
        Panel.Close();
        UIManager.I.CloseBottomPanels();
        RunOnStage(RushEndProduct());
    }

    /// <summary>Lets the fallen player choose how to go on.</summary>
    public IEnumerator ShowDeadMenu()
    {
        if (ShowedDeadMenu)
            yield break;
        ShowedDeadMenu = true;
        var death = ++deaths;
        while (CommonEventAction.IsPlayingEventOrTalk())
            yield return null;
        if (!resurrectionAsset.HasAsset)
            yield return resurrectionAsset.LoadUITemplate("PanelResurrection");
        if (HasGotUp())
            yield break;

        Panel.ForceCloseUIOnly();
        Panel.OpenCloseWarningLine(false);
        UIManager.I.OnDead();
        var isDungeon = MmoManager.I.CurrentRoomType == RoomType.Dungeon;
        if (isDungeon)
        {
            while (!GlobalDataManager.I.DungeonManager.IsStartDungeon && !HasGotUp())
                yield return null;
            if (!IsSomebodyLeft)
                yield return AskGoldRevives();
            if (HasGotUp())
                yield break;
        }

        var isOver = isDungeon
            && (GlobalDataManager.I.DungeonManager.IsNoGoldRevive || !MayHelpCome && UserManager.I.MyUser.GoldReviveRemainsCount == 0);
        if (!resurrectionAsset.HasAsset || isOver)
        {
            Failed(BattleFailedType.Death);
            yield break;
        }

        OpenDeadMenu(isDungeon);

        bool HasGotUp() => !ShowedDeadMenu || death != deaths;
    }

    /// <summary>The player lives.</summary>
    public void CloseDeadMenu()
    {
        if (!ShowedDeadMenu)
            return;
        ShowedDeadMenu = false;
        MmoManager.I.ReviveExpires = default;
        if (Panel != null)
            Panel.ForceOpenUIOnly();
        if (PanelRessurection != null)
            UIManager.I.DestroyPanel(PanelRessurection);
        PanelRessurection = null;
    }

    /// <summary>Without an answer the menu opens all the same, and asks again.</summary>
    static IEnumerator AskGoldRevives()
    {
        var isAnswered = false;
        GetGoldReviveRemains.Send(_ => isAnswered = true);
        for (var end = Clock.RealTime + LongestAnswer; !isAnswered && Clock.RealTime < end;)
            yield return null;
    }

    void OpenDeadMenu(bool isDungeon)
    {
        PanelRessurection = UIManager.I.CreatePanelToMain<PanelResurrection>(resurrectionAsset)!;
        PanelRessurection.OnCompleteClose += () =>
        {
            if (Panel == null)
                return;
            Panel.ForceOpenUIOnly();
            if (isDungeon)
                Panel.SetActiveDungeonPanel(true);
        };
        PanelRessurection.OpenWindow();
    }

    /// <summary>Shows the player's place, if it can be had, and leads back.</summary>
    IEnumerator RushEndProduct()
    {
        isOpenRushResult = true;
        var request = NetworkManager.Request(new RushResultApi());
        yield return request;
        while (UIManager.I.FindPanel<HelpDialog>() != null)         // a first fall is explained, and that can be read in peace
            yield return null;
        StopRush();                                                 // it lets go of him until then
        if (request.Response is { Success: true } result)
        {
            if (IsTimeUp)
                yield return new WaitForCallback(done => UIManager.I.PlayTimeupLogo(result.Name, done));
            yield return Wait.RealSeconds(PauseBeforeRanking);
            yield return PanelRankingResult.OpenDialog(result);
        }

        EndRush();
        StateContext.SetState<BattleSceneManagerStateResult>();
    }

    /// <summary>Nobody strikes the player any more, nor he anybody.</summary>
    void StopRush()
    {
        if (rushInput is not null || UserManager.I.MyUser.IsEvent)
            return;
        rushInput = InputManager.I.Lock(this);
        SuppressBattleSceneActivity(true);
    }

    void EndRush()
    {
        isOpenRushResult = false;
        if (rushInput is null)
            return;
        rushInput.Dispose();
        rushInput = null;
        SuppressBattleSceneActivity(false);
    }
}
