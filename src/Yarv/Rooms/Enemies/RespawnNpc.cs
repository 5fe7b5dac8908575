using Yarv.Proto.Game2room;

namespace Yarv.MMO.Room.API;

/// <summary>Asks for the parts that a boss has lost. They come as any other enemy.</summary>
public static class RespawnNpc
{
    public static void Send(long syncId)
    {
        if (MmoManager.IsSendable(MmoManager.I.MainRoom))
            MmoManager.I.MainRoom.SendReliable(new RespawnNpcApi { Param = { SyncId = syncId } });
    }
}
