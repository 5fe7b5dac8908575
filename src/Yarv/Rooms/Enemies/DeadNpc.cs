using Sunderbow.MsgPack;
using Yarv.Proto.Game2room;

namespace Yarv.MMO.Room.API;

/// <summary>An enemy is dead.</summary>
public static class DeadNpc
{
    /// <summary>One that is only just being built dies as soon as it stands here.</summary>
    public static void OnReceive(Client sender, TqMsgPackReader reader)
    {
        var syncId = reader.ReadModel<DeadNpcNotifyApiParam>().SyncId;
        var reserved = MmoManager.I.ReservationDeathList;
        if (CharacterManager.I.FindCharacterFromSyncID(syncId, TeamID.Enemy, out var enemy))
            enemy.SyncDeath();
        else if (CharacterManager.I.PopEnemyIds.Contains(syncId) && !reserved.Contains(syncId))
            reserved.Add(syncId);
    }
}
