using Sunderbow.MsgPack;
using Yarv.Proto.Game2room;

namespace Yarv.MMO.Room.API;

/// <summary>A sign of life of the room, which expects nothing back.</summary>
public static class Ping
{
    public static void OnReceive(Client sender, TqMsgPackReader reader) => reader.ReadModel<PingApiResponse>();
}
