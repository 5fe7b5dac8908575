/*
 * Plays the jingle and the character's emotion, sets how the battle scene leads into the warp, and
 * then starts the dungeon; the message's content isn't read.
 */
using Sunderbow.MsgPack;

namespace Yarv.MMO.Room.API;

/// <summary>All are ready: the party sets out.</summary>
public static class StartDungeonNotify
{
    const string Jingle = "JIN001";
    const int Joy = 6;

    public static void OnReceive(Client sender, TqMsgPackReader reader)
    {
        SoundManager.I.PlayOnce(SoundType.Jingle, Jingle);
        // Without a battle scene only this setting is left out; the dungeon still starts.
        if (BattleSceneManager.IsValid)
            BattleSceneManager.I.BeforeWarp = BattleSceneManager.BeforeWarpType.RightRunAndBlackFade;
        UserManager.I.MyUser.MainChara.Emotion(Joy, false);
        GlobalDataManager.I.DungeonManager.StartDungeon();
    }
}
