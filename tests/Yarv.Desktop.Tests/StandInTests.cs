/*
 * Sets the Hp of the leader, or of the whole party, to zero in a boss rush and checks who is
 * played or what is said afterwards. Each test registers, gets free and begins the rush first.
 * Played is read anew at each call, so a swap shows as a changed id.
 */
namespace Yarv.Tests;

/// <summary>The next of the party goes on for a fallen leader in a boss rush.</summary>
public sealed class StandInTests : GameTest
{
    public StandInTests() => (StartPlace, StartAfter) = ((202, 131, 6), 10004);

    static MyUser User => UserManager.I.MyUser;

    static long Played => User.MainChara.DataSet.UserCharacterId;

    [Fact]
    public void The_leader_is_back_when_all_are_well_again()
    {
        Register("ひなた");
        GetFree();
        var leader = Played;
        BeginRush();
        User.MainChara.Hp = 0;
        Until(() => Played != leader, "the next of the party");
        Frames(60);
        BattleSceneManager.I.Failed(BattleFailedType.Retire);
        // The condition also acts: it closes the ranking result whenever a poll finds it open, and
        // holds only in the field with no rush over or running.
        Until(static () =>
        {
            if (UIManager.I.FindPanel<PanelRankingResult>() is { IsOpened: true } result)
                result.OnTouchClose();
            return IsInField && !BattleSceneManager.I.IsRushOver && !BattleSceneManager.IsRushRunning;
        }, "the way back");
        Assert.Equal(leader, Played);
    }

    [Fact]
    public void Nobody_hopes_for_help_where_nobody_can_come()
    {
        Settings.Set("firstGameOver", 0);
        Register("ひなた");
        GetFree();
        BeginRush();
        User.Charas.ForEach(static character => character.Hp = 0);
        Read("ばたんきゅう");
        // Means something only after the line above, when the words of defeat have come.
        Assert.False(Sees("なかまが"));
    }
}
