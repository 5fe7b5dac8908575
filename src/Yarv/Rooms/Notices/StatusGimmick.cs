using Sunderbow.MsgPack;
using Yarv.Proto.Game2room;

namespace Yarv.MMO.Room.API;

/// <summary>The state of a thing in the field that all players share.</summary>
public static class StatusGimmick
{
    /// <returns>False when no room that the player is in knows the thing.</returns>
    public static bool Send(int fieldId, long syncId, int state)
    {
        if (!Report(fieldId, syncId, state))
            return false;
        PlacementObjectManager.I.CacheStatusGimmickParam(new StatusGimmickApiParam { SyncId = syncId, State = state });      // the room tells only the others
        return true;
    }

    /// <summary>Sends something of the thing that isn't to be kept as its state.</summary>
    /// <inheritdoc cref="Send(int, long, int)" path="/returns"/>
    public static bool Report(int fieldId, long syncId, int value) => BattleSceneManager.IsInPlay
        && (Report(MmoManager.I.MainRoom, fieldId, syncId, value) || Report(MmoManager.I.SubRoom, fieldId, syncId, value));

    /// <summary>Things that aren't there yet find their state when they come.</summary>
    public static void OnReceive(Client sender, TqMsgPackReader reader)
    {
        var status = reader.ReadModel<StatusGimmickApiParam>();
        PlacementObjectManager.I.CacheStatusGimmickParam(status);
        if (PlacementObjectManager.I.FindSyncBaseEvent(status.SyncId) is PlacementObject thing)
            thing.ParseParameters(status);
    }

    static bool Report(Client room, int fieldId, long syncId, int value) => MmoManager.IsSendable(room) && Knows(room, fieldId, syncId)
        && room.SendReliable(new StatusGimmickApi { Param = new StatusGimmickApiParam { SyncId = syncId, State = value } });

    static bool Knows(Client room, int fieldId, long syncId) =>
        room.TargetMaps.Find(map => map.FieldId == fieldId) is { } map
        && map.FieldObjects.Exists(layer => layer.Events.Exists(thing => thing.SyncId == syncId));
}
