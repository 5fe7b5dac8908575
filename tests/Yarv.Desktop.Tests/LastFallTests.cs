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
        dungeons.AddStatusDungeonParam(new() { DungeonId = Dungeon, PartyStatus = DungeonPartyStatus.Cleared });
        Until(() => dungeons.IsWon, "the victory");
        Tap("あきらめる");
        Until(() => !dungeons.IsWon, "the room's answer");
        Assert.Null(UIManager.I.FindPanel<PanelDeathPenaltyDialog>());
        Assert.IsNotType<BattleSceneManagerStateFailed>(Scene.StateContext.CurrentState);
    }

    void FallInDungeon()
    {
        Settings.Set("firstGameOver", 0);
        Register("ひなた");
        ArriveInField();
        MmoManager.I.CreateMatchingJoin(Dungeon);
        Until(static () => MmoManager.I.CurrentRoomType == RoomType.Dungeon && IsInField, "the dungeon");
        Fall();
        Until(static () => Scene.PanelRessurection is { IsOpened: true }, "the menu of the fallen");
    }

    static void Fall() => User.Charas.ForEach(static character => character.Hp = 0);
}
