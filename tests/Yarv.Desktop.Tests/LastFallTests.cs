/*
 * Lets the whole party fall in a dungeon and checks what the player is offered, depending on
 * whether a revival is left, the dungeon is won or somebody helps. FallInDungeon is the common way
 * in: it registers, joins the dungeon, brings the party down and waits for the menu of the fallen.
 * From there the tests revive him, tap to give up, or feed victory and rewards straight into the
 * managers.
 */
using Yarv.MMO;
using Yarv.Proto.Game2room;

namespace Yarv.Tests;

/// <summary>A player alone in a dungeon, who may come back once for gold.</summary>
public sealed class LastFallTests : GameTest
{
    const int Dungeon = 9011;

    static MyUser User => UserManager.I.MyUser;

    static BattleSceneManager Scene => BattleSceneManager.I;

    [Fact]
    public void Only_a_fall_from_which_there_is_a_way_back_offers_it()
    {
        FallInDungeon();
        UIManager.I.Run(CharacterReviveTransition.ReviveMember([User.MainChara.DataSet.UserCharacterId], 0, null));
        Until(static () => !User.MainChara.IsDead() && !Scene.ShowedDeadMenu, "the way back");

        Fall();
        // Waits for either outcome, so that a menu opened by mistake fails at once at the next
        // check and not by a wait that runs out.
        Until(static () => Scene.StateContext.CurrentState is BattleSceneManagerStateFailed || Scene.PanelRessurection != null, "the end");
        Assert.Null(Scene.PanelRessurection);
        Read("復活を 使いきりました");
        Assert.NotEqual(RoomType.Dungeon, MmoManager.I.CurrentRoomType);
    }

    /// <summary>His friends still look round.</summary>
    [Fact]
    public void Who_lies_there_after_the_victory_gives_nothing_up_by_leaving()
    {
        FallInDungeon();
        var dungeons = GlobalDataManager.I.DungeonManager;
        // The victory is told to the manager directly, while he still lies there.
        dungeons.AddStatusDungeonParam(new() { DungeonId = Dungeon, PartyStatus = DungeonPartyStatus.Cleared });
        Until(() => dungeons.IsWon, "the victory");
        Tap("あきらめる");
        Until(() => !dungeons.IsWon, "the room's answer");
        Assert.Null(UIManager.I.FindPanel<PanelDeathPenaltyDialog>());
        Assert.IsNotType<BattleSceneManagerStateFailed>(Scene.StateContext.CurrentState);
    }

    [Fact]
    public void Who_thinks_about_giving_up_sees_what_a_friend_wins_for_him_meanwhile()
    {
        FallInDungeon();
        Tap("あきらめる");
        Read("まだ、何も手に入れていません");
        // The view is taken before anything is won, so the coins have to turn up in the dialog
        // that is already open.
        var list = UIManager.I.FindPanel<PanelDeathPenaltyDialog>()!.RewardView;
        Win(30);
        Until(() => list.Icons.Count == 1, "the coins");
        Assert.False(list.NonItemText.Active);
        // The coins add up, 30 + 12 = 42, and have to stay under one icon instead of getting a
        // second.
        Win(12);
        Until(static () => Sees("42"), "more coins");
        Assert.Single(list.Icons);

        static void Win(int coins) => Scene.UpdateRewardFromParam(new() { Reward = new Reward { Money = coins } });
    }

    [Fact]
    public void What_a_first_fall_explains_is_over_when_somebody_has_helped()
    {
        FallInDungeon(isFirst: true);
        Until(static () => UIManager.I.FindPanel<HelpDialog>() is { IsOpened: true }, "the help");
        // The help has to stay open by itself for sixty frames, so that its end below can be put
        // down to the revival.
        Frames(60);
        Assert.NotNull(UIManager.I.FindPanel<HelpDialog>());
        User.MainChara.Revive(true);
        Until(static () => !Scene.ShowedDeadMenu, "the way back");
        Frames(2);
        Assert.Null(UIManager.I.FindPanel<HelpDialog>());
        Assert.False(User.IsEvent);
    }

    void FallInDungeon(bool isFirst = false)
    {
        // With 1 the first fall brings up the help; the other tests set 0 to get the menu without
        // it.
        Settings.Set("firstGameOver", isFirst ? 1 : 0);
        Register("ひなた");
        ArriveInField();
        MmoManager.I.CreateMatchingJoin(Dungeon);
        // The room type alone isn't enough: the party may fall only once the field is there as
        // well.
        Until(static () => MmoManager.I.CurrentRoomType == RoomType.Dungeon && IsInField, "the dungeon");
        Fall();
        Until(static () => Scene.PanelRessurection is { IsOpened: true }, "the menu of the fallen");
    }

    static void Fall() => User.Charas.ForEach(static character => character.Hp = 0);
}
