using System.Numerics;
using Sunderbow.MsgPack;
using Yarv.Proto.Game2room;

namespace Yarv.MMO.Room.API;

/// <summary>The room moves the player to another field of his map.</summary>
public static class ChangeField
{
    /// <summary>In a dungeon all go together.</summary>
    public static void OnReceive(Client sender, TqMsgPackReader reader)
    {
        var warp = reader.ReadModel<Parameter>();
        if (MmoManager.I.CurrentRoomType != RoomType.Dungeon && warp.UserId != UserManager.I.MyUserModel?.Id)
            return;
        if (BattleSceneManager.IsValid)
            BattleSceneManager.I.RunOnStage(BattleSceneManager.I.WarpFieldTask(warp));
    }

    public sealed class Parameter : ChangeFieldNotifyApiParam
    {
        public Vector2 Position => Pos.ToVector();
    }
}
