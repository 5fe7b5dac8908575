/*
 * Starts the game again at a later server time and checks that whatever greets the player can be
 * closed and leaves him free to play. ComeBack registers him, moves the shared clock and restarts;
 * Pass then closes one kind of panel after another, and AssertFree waits until no lock or event is
 * left. The terms are tested without the clock, by withdrawing the agreement and refreshing the
 * stage.
 */
using System;

namespace Yarv.Tests;

/// <summary>What awaits a player who comes back after a week.</summary>
public sealed class GreetingTests : GameTest
{
    readonly LaterClock clock = new();

    public GreetingTests() => ServerClock = clock;

    [Fact]
    public void The_player_gets_his_presents_and_his_lot_and_then_plays()
    {
        ComeBack();
        Pass<PanelLoginBonus>(static panel => panel.OnClickClose());
        Pass<PanelLoginLottery>(static panel => panel.OnClickClose());
        AssertFree();
        Assert.False(LoginBonusManager.I.HasLoginBonus || LoginLotteryManager.I.HasNews);
        Assert.DoesNotContain(Logged, IsFault);
    }

    [Fact]
    public void What_is_cut_off_keeps_nothing_locked_and_comes_again()
    {
        ComeBack();
        Until(static () => UIManager.I.FindPanel<PanelLoginBonus>() != null, "the cards");
        // The stage is refreshed while the cards are open and unanswered. They have to vanish
        // without OnClickClose and then come a second time, which the first Pass below waits for.
        BattleSceneManager.RefreshStage();
        Until(static () => UIManager.I.FindPanel<PanelLoginBonus>() == null, "the end of the cards");
        Pass<PanelLoginBonus>(static panel => panel.OnClickClose());
        Pass<PanelLoginLottery>(static panel => panel.OnClickClose());
        AssertFree();
    }

    [Fact]
    public void New_terms_stay_until_the_player_agrees()
    {
        Register("ひなた");
        ArriveInField();
        GlobalDataManager.I.PolicyAgreement!.Agreement = false;
        BattleSceneManager.RefreshStage();
        Read("規約の変更");
        Tap("OK");
        Read("同意してください");
        Tap("OK");
        Until(static () => !Sees("同意してください"), "the terms");
        Tap("利用規約に同意する");
        Tap("OK");
        AssertFree();
        Assert.Single(Calls("/policy/agree"));
        Assert.True(GlobalDataManager.I.PolicyAgreement!.Agreement);
    }

    [Fact]
    public void Whoever_has_missed_the_begin_of_an_event_reads_its_page()
    {
        // Thirty days from the tenth reach into the next month: after a month of 31 days it is the
        // ninth, so the begin of that month has gone by.
        ComeBack(days: 30);
        Pass<PanelLoginBonus>(static panel => panel.OnClickClose());
        Pass<PanelLoginLottery>(static panel => panel.OnClickClose());
        Pass<PanelWebPage>(static page => page.OnClickClose());
        AssertFree();
        Assert.Empty(GlobalDataManager.I.PopupNewsURL);
    }

    void ComeBack(int days = 7)
    {
        Register("ひなた");
        ArriveInField();
        // The clock moves only after the first visit, so that the restart finds a player who was
        // here before.
        clock.Later = TimeSpan.FromDays(days);
        Start();
    }

    /// <summary>Taps until the panel has gone.</summary>
    static void Pass<T>(Action<T> tap) where T : PanelBase
    {
        // Its coming is awaited first, or a panel that hasn't opened yet would count as gone.
        Until(static () => UIManager.I.FindPanel<T>() != null, typeof(T).Name);
        Until(() =>
        {
            Frames(10);
            // An open item detail is closed before the panel itself gets a tap, which then follows
            // in a later round.
            if (UIManager.I.FindPanel<PanelItemDetail>() is { IsOpened: true } detail)
                detail.OnClickClose();
            else if (UIManager.I.FindPanel<T>() is { IsOpened: true } panel)
                tap(panel);
            return UIManager.I.FindPanel<T>() == null;
        }, $"the end of {typeof(T).Name}");
    }

    static void AssertFree() => Until(
        static () => IsInField && !InputManager.I.IsLocked && !UserManager.I.MyUser.IsEvent && !BattleSceneManager.I.Panel.InputLocker.IsLocked,
        "the player's turn");

    /// <summary>Begins on the tenth, as events begin with a month.</summary>
    sealed class LaterClock : TimeProvider
    {
        /// <summary>
        /// Whole days that lead from today to the tenth: on the 25th it is -15, on the 3rd it is
        /// +7. It is worked out once, so later calls keep the same distance to the real time.
        /// </summary>
        readonly TimeSpan shift = TimeSpan.FromDays(10 - DateTime.UtcNow.Day);

        public TimeSpan Later { get; set; }

        public override DateTimeOffset GetUtcNow() => base.GetUtcNow() + shift + Later;
    }
}
