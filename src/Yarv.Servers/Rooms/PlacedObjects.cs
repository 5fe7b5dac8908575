using System;
using System.Collections.Generic;
using System.Linq;
using Yarv.Proto.Game2room;
using Yarv.WebAPI.Model;

namespace Yarv.Servers;

/// <summary>The shared objects of a room and what has become of them. What an object does is told by its kind.</summary>
sealed class PlacedObjects(Room room)
{
    public const int Completed = 2;

    const int Active = 1;

    /// <summary>Seconds until a floor that gave way is whole again.</summary>
    const int PitfallTime = 6;

    static readonly int StatusOperation = new StatusGimmickApi().GetOperationCode();

    readonly Dictionary<long, FieldObjectEvent> all = All(room.World).ToDictionary(static thing => thing.Placed.SyncId, static thing => thing.Placed);

    /// <summary>Where they are in the province.</summary>
    readonly Dictionary<long, List<float>> places = All(room.World).ToDictionary(
        static thing => thing.Placed.SyncId,
        static thing => (List<float>)[thing.Field.Rect[0] + thing.Placed.Pos[0], thing.Field.Rect[1] + thing.Placed.Pos[1]]);

    readonly Dictionary<long, StatusGimmickApiParam> changed = [];

    /// <summary>Spots and chests in which nothing is left: for everybody, or in a dungeon for the one who has emptied them.</summary>
    readonly Dictionary<(Player? Finder, long SyncId), StatusGimmickApiParam> emptied = [];

    static IEnumerable<(WorldField Field, FieldObjectEvent Placed)> All(WorldRoom world) =>
        from map in world.Maps
        let field = world.Fields.Find(field => field.FieldId == map.FieldId)
        from layer in map.FieldObjects ?? []
        from placed in layer.Events
        where placed.SyncId >= 0
        select (field, placed);

    /// <summary>For whoever comes now, all that isn't as it was at first.</summary>
    public void TellChanges(Member member)
    {
        foreach (var state in changed.Values)
            member.Send(RoomNotice.StatusGimmick, state);
        foreach (var ((finder, _), state) in emptied)
            if (finder is null || finder == member.Player)
                member.Send(RoomNotice.StatusGimmick, state);
    }

    public void Change(Member member, StatusGimmickApiParam message, bool reliable)
    {
        if (!all.TryGetValue(message.SyncId, out var placed))
            return;
        message.Expires = default;
        switch (placed.TypeName)
        {
            case "CollectionObject" or "ChestObjectBase" or "CollectionObjectTree" or "FishingArea" or "FastTravelObject" or "RecoveryObject"
                when !member.IsNear(places[message.SyncId]):
                return;
            case "CollectionObject" or "ChestObjectBase" or "CollectionObjectTree":
                Collect(member, placed);
                return;
            case "FishingArea":
                Land(member, placed, message.State);
                return;
            case "FastTravelObject":
                OpenStop(member, placed);
                return;
            case "TouchWarpBox":
                Warp(member, placed);
                return;
            case "RecoveryObject":
                DryUp(member, placed);
                return;
            case "FieldSwitchTrigger":
                AnswerAtGate(member, placed);
                return;
            case "QuestTargetObject":
                room.Rooms.Count(member.Player, TargetType.Gimmick, placed.IntParams![1]);
                break;
            case "Door":
                if (room.HasBegun)
                    Tell(message);       // it opens for its own player, too, only when the room says so
                return;
            case "KeyObject":
                Share(member, message, reliable);
                Unlock(placed.IntParams![1]);
                return;
            case "WaveEventObject" when message.State == Active:
                room.Waves.Call(placed);
                break;
            case "WaveEventObject" or "SpawnPoint":
                return;              // only the room knows when the enemies are beaten
            case "LockArea" or "PatrolLockArea" when message.State == Active:
                room.Enemies.Call(placed.IntParams![3]);
                break;
            case "Pitfall":
                message.Expires = room.Game.Clock.Now.AddSeconds(PitfallTime);
                break;
            case "EscapeHatch":
                room.Dungeon?.LetOut(member.Player);
                break;
        }

        Share(member, message, reliable);
    }

    /// <summary>The room itself has changed an object.</summary>
    public void Show(long syncId, int state) => Tell(new StatusGimmickApiParam { SyncId = syncId, State = state });

    /// <summary>What was emptied fills again, and floors are whole again.</summary>
    public void Step(DateTime now)
    {
        foreach (var (syncId, state) in changed)
            if (state.Expires != default && state.Expires <= now)
            {
                changed.Remove(syncId);
                room.Tell(RoomNotice.StatusGimmick, new StatusGimmickApiParam { SyncId = syncId, State = FirstState(syncId) });
            }

        foreach (var (place, state) in emptied)
            if (state.Expires <= now)
            {
                emptied.Remove(place);
                TellFinder(place.Finder, new StatusGimmickApiParam { SyncId = place.SyncId, State = FirstState(place.SyncId) });
            }
    }

    void Share(Member member, StatusGimmickApiParam message, bool reliable)
    {
        Keep(message);
        room.Relay(member, StatusOperation, message, reliable);
    }

    /// <summary>A key fits all doors of its number that are still locked.</summary>
    void Unlock(int eventId)
    {
        const int locked = 0, shut = 1;
        foreach (var door in all.Values)
            if (door.TypeName == "Door" && door.EventId == eventId && StateOf(door) == locked)
                Tell(new StatusGimmickApiParam { SyncId = door.SyncId, State = shut });
    }

    void Tell(StatusGimmickApiParam state)
    {
        Keep(state);
        room.Tell(RoomNotice.StatusGimmick, state);
    }

    int StateOf(FieldObjectEvent placed) => changed.TryGetValue(placed.SyncId, out var state) ? state.State : FirstState(placed.SyncId);

    int FirstState(long syncId) => all[syncId].IntParams is [var first, ..] ? first : 0;

    void Keep(StatusGimmickApiParam message)
    {
        if (message.State == FirstState(message.SyncId))
            changed.Remove(message.SyncId);
        else
            changed[message.SyncId] = message;
    }

    /// <summary>
    /// In the field the first one who comes gets something; then it is empty for all until it has grown again. In a dungeon each of the party
    /// does: nobody has to run ahead of his friends.
    /// </summary>
    void Collect(Member member, FieldObjectEvent placed)
    {
        const int empty = 2;
        var finder = room.Dungeon is null ? null : member.Player;
        if (emptied.ContainsKey((finder, placed.SyncId)))
            return;
        member.Send(RoomNotice.GetReward, new GetRewardApiParam
        {
            Dropper = ObjectType.StageObject,
            SyncId = placed.SyncId,
            Reward = room.Game.Rewards.OfGroup(member.Player, placed.IntParams![1]),
        });
        room.Rooms.Count(member.Player, TargetType.AllCollectItem);
        var state = new StatusGimmickApiParam
        {
            SyncId = placed.SyncId,
            State = empty,
            Expires = room.Game.Clock.Now.AddSeconds(placed.FloatParams![0]),
        };
        emptied[(finder, placed.SyncId)] = state;
        TellFinder(finder, state);
    }

    /// <param name="finder">Null for everybody.</param>
    void TellFinder(Player? finder, StatusGimmickApiParam state)
    {
        if (finder is null)
            room.Tell(RoomNotice.StatusGimmick, state);
        else if (room.MemberOf(finder) is { IsInMap: true } member)
            member.Send(RoomNotice.StatusGimmick, state);
    }

    /// <summary>A fish of that difficulty is worth what the row of a quest under way says, or else the row for all.</summary>
    void Land(Member member, FieldObjectEvent placed, int difficulty)
    {
        const int firstRow = 5, hardest = 2;
        if (difficulty is < 0 or > hardest)
            return;
        var rows = placed.IntParams!.Skip(firstRow).Chunk(placed.IntParams![4]).ToList();
        var row = rows.Find(row => row[0] > 0 && member.Player.Quests.Find(row[0]) is not null) ?? rows.Find(static row => row[0] == 0);
        if (row is null)
            return;
        member.Send(RoomNotice.GetReward, new GetRewardApiParam
        {
            Dropper = ObjectType.StageObject, SyncId = placed.SyncId, Reward = room.Game.Rewards.OfGroup(member.Player, row[difficulty + 1]),
        });
    }

    /// <summary>
    /// Whoever touches a stop can ride there from now on, and comes back to life there. Nobody can walk into another province: the next
    /// stop of the line opens with this one when it lies there.
    /// </summary>
    void OpenStop(Member member, FieldObjectEvent placed)
    {
        var stops = room.Game.World.FastTravels;
        if (!stops.TryGetValue(placed.IntParams![1], out var stop))
            return;
        var open = member.Player.State.FastTravelIds;
        foreach (var id in (int[])[stop.Id, stop.LeftNeighbour, stop.RightNeighbour])
            if (stops.TryGetValue(id, out var next) && (next == stop || next.ProvinceId != stop.ProvinceId) && !open.Contains(id))
                open.Add(id);
        member.Player.Place.RespawnTravelId = stop.Id;
        room.Rooms.Changed(member.Player);
    }

    /// <summary>
    /// Whoever has been healed finds all such places dry for a while. The whole party is well again, though clients tell only of the character
    /// that is played.
    /// </summary>
    void DryUp(Member member, FieldObjectEvent tap)
    {
        const int allRecovery = 1;
        if (tap.IntParams is [_, allRecovery, ..])
            member.Player.Place.Characters.Clear();
        member.Player.State.RecoveryDisabled = room.Game.Clock.Now.AddSeconds(room.Game.World[GeneralParamsGroupId.RecoveryCoolTime]);
        room.Rooms.Changed(member.Player);
    }

    /// <summary>Only who has asked hears it: others may pass or not.</summary>
    void AnswerAtGate(Member member, FieldObjectEvent gate) => member.Send(RoomNotice.StatusGimmick, new StatusGimmickApiParam
    {
        SyncId = gate.SyncId, State = FieldGate.LetsPass(gate, member.Player) ? Completed : Active,
    });

    void Warp(Member member, FieldObjectEvent box)
    {
        if (DestinationOf(box) is not var (fieldId, pos))
            return;
        foreach (var other in room.Members)
            if (other == member || room.Dungeon is not null)
                other.WarpsTo = pos;
        room.Tell(RoomNotice.ChangeField, new ChangeFieldNotifyApiParam { FieldId = fieldId, Pos = pos, UserId = member.Id });
    }

    /// <summary>A box names a stop, or a field with a place in it. Null when that isn't in this room.</summary>
    (int FieldId, List<float> Pos)? DestinationOf(FieldObjectEvent box)
    {
        if (box.IntParams is [_, _, > 0 and var stopId, ..])
            return room.Game.World.Travels.TryGetValue(stopId, out var stop)
                && room.World.Maps.Find(map => map.ZoneId == stop.ZoneId) is { } map
                ? (map.FieldId, stop.Pos)
                : null;
        return room.World.Fields.Find(field => field.FieldId == box.IntParams![1]) is { } field && box.Vector2Params is [var place, ..]
            ? (field.FieldId, [field.Rect[0] + place.X, field.Rect[1] + place.Y])
            : null;
    }
}
