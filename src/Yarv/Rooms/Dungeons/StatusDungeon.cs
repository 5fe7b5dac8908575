using Sunderbow.MsgPack;
using Yarv.Proto.Game2room;

namespace Yarv.MMO.Room.API;

/// <summary>How the party and its dungeon stand.</summary>
public static class StatusDungeon
{
    public static void OnReceive(Client sender, TqMsgPackReader reader) =>
        GlobalDataManager.I.DungeonManager.AddStatusDungeonParam(reader.ReadModel<StatusDungeonApiParam>());
}
