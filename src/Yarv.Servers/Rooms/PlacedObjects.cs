using System;
using System.Collections.Generic;
using System.Linq;
using Yarv.Proto.Game2room;
using Yarv.WebAPI.Model;

namespace Yarv.Servers;

/// <summary>The shared objects of a room and what has become of them. What an object does is told by its kind.</summary>
sealed class PlacedObjects(Room room)
{
    static readonly int StatusOperation = new StatusGimmickApi().GetOperationCode();

    readonly Dictionary<long, FieldObjectEvent> all = (
        from map in room.World.Maps
        from layer in map.FieldObjects ?? []
        from placed in layer.Events
        where placed.SyncId >= 0
        select placed).ToDictionary(placed => placed.SyncId);

    readonly Dictionary<long, StatusGimmickApiParam> changed = [];

    /// <summary>For whoever comes now, all that isn't as it was at first.</summary>
    public void TellChanges(Member member)
    {
        foreach (var state in changed.Values)
            member.Send(RoomNotice.StatusGimmick, state);
    }

    public void Change(Member member, StatusGimmickApiParam message, bool reliable)
    {
        if (!all.TryGetValue(message.SyncId, out var placed))
            return;
        switch (placed.TypeName)
        {
            case "CollectionObject" or "TreasureBox" or "CollectionTree":
                Collect(member, placed);
                break;
            case "FastTravelObject":
                Stop(member, placed);
                break;
            case "TouchWarpBox":
                Warp(member, placed);
                break;
            case "RecoveryObject":
                member.Player.State.RecoveryDisabled = room.Game.Clock.Now.AddSeconds(room.Game.World[GeneralParamsGroupId.RecoveryCoolTime]);
                room.Rooms.Changed(member.Player);
                break;
            case "Door":
                Keep(message);
                room.Tell(RoomNotice.StatusGimmick, message);       // it opens for its own player, too, only when the room says so
                break;
            default:
                Keep(message);
                room.Relay(member, StatusOperation, message, reliable);
                break;
        }
    }

    /// <summary>What was emptied fills again.</summary>
    public void Step(DateTime now)
    {
        foreach (var (syncId, state) in changed)
            if (state.Expires != default && state.Expires <= now)
            {
                changed.Remove(syncId);
                room.Tell(RoomNotice.StatusGimmick, new StatusGimmickApiParam { SyncId = syncId, State = FirstState(syncId) });
            }
    }

    int FirstState(long syncId) => all[syncId].IntParams is [var first, ..] ? first : 0;

    void Keep(StatusGimmickApiParam message)
    {
        if (message.State == FirstState(message.SyncId))
            changed.Remove(message.SyncId);
        else
            changed[message.SyncId] = message;
    }

    /// <summary>The first one who comes gets something; then it is empty for all until it has grown again.</summary>
    void Collect(Member member, FieldObjectEvent placed)
    {
        const int empty = 2;
        if (changed.ContainsKey(placed.SyncId))
            return;
        member.Send(RoomNotice.GetReward, new GetRewardApiParam
        {
            Dropper = ObjectType.StageObject,
            SyncId = placed.SyncId,
            Reward = room.Game.Rewards.OfGroup(member.Player, placed.IntParams![1]),
        });
        var state = new StatusGimmickApiParam
        {
            SyncId = placed.SyncId,
            State = empty,
            Expires = room.Game.Clock.Now.AddSeconds(placed.FloatParams![0]),
        };
        changed[placed.SyncId] = state;
        room.Tell(RoomNotice.StatusGimmick, state);
    }

    /// <summary>Whoever touches a stop can ride there from now on, and comes back to life there.</summary>
    void Stop(Member member, FieldObjectEvent placed)
    {
        var travelId = placed.IntParams![1];
        var state = member.Player.State;
        if (!state.FastTravelIds.Contains(travelId))
            state.FastTravelIds.Add(travelId);
        member.Player.Place.RespawnTravelId = travelId;
        room.Rooms.Changed(member.Player);
    }

    void Warp(Member member, FieldObjectEvent placed)
    {
        var fieldId = placed.IntParams![1];
        var field = room.World.Fields.Find(field => field.FieldId == fieldId);
        if (field is null)
            return;
        room.Tell(RoomNotice.ChangeField, new ChangeFieldNotifyApiParam
        {
            FieldId = fieldId,
            Pos = [field.Rect[0] + placed.Vector2Params[0].X, field.Rect[1] + placed.Vector2Params[0].Y],
            UserId = member.Id,
        });
    }
}
