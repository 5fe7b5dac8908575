using Sunderbow.MsgPack;
using Yarv.Proto.Game2room;

namespace Yarv.MMO.Room.API;

/// <summary>The state of a thing in the field that all players share.</summary>
public static class StatusGimmick
{
    /// <returns>False when no room that the player is in knows the thing.</returns>
    public static bool Send(int fieldId, long syncId, int state) => BattleSceneManager.IsInPlay
        && (Send(MmoManager.I.MainRoom, fieldId, syncId, state) || Send(MmoManager.I.SubRoom, fieldId, syncId, state));

    /// <summary>Things that aren't there yet find their state when they come.</summary>
    public static void OnReceive(Client sender, TqMsgPackReader reader)
    {
        var status = reader.ReadModel<StatusGimmickApiParam>();
        PlacementObjectManager.I.CacheStatusGimmickParam(status);
        if (PlacementObjectManager.I.FindSyncBaseEvent(status.SyncId) is PlacementObject thing)
            thing.ParseParameters(status);
    }

    static bool Send(Client room, int fieldId, long syncId, int state)
    {
        var status = new StatusGimmickApiParam { SyncId = syncId, State = state };
        if (!MmoManager.IsSendable(room) || !Knows(room, fieldId, syncId) || !room.SendReliable(new StatusGimmickApi { Param = status }))
            return false;
        PlacementObjectManager.I.CacheStatusGimmickParam(status);       // the room tells only the others
        return true;
    }

    static bool Knows(Client room, int fieldId, long syncId) =>
        room.TargetMaps.Find(map => map.FieldId == fieldId) is { } map
        && map.FieldObjects.Exists(layer => layer.Events.Exists(thing => thing.SyncId == syncId));
}
