using System;
using System.Collections.Generic;
using System.Linq;
using Yarv.Proto.Game2room;
using Yarv.WebAPI.Model;

namespace Yarv.Servers;

/// <summary>The shared objects of a room and what has become of them. What an object does is told by its kind.</summary>
sealed class PlacedObjects(Room room)
{
    /// <summary>Seconds until a floor that gave way is whole again.</summary>
    const int PitfallTime = 6;

    static readonly int StatusOperation = new StatusGimmickApi().GetOperationCode();

    readonly Dictionary<long, FieldObjectEvent> all = All(room.World).ToDictionary(static thing => thing.Placed.SyncId, static thing => thing.Placed);

    /// <summary>Where they are in the province.</summary>
    readonly Dictionary<long, List<float>> places = All(room.World).ToDictionary(
        static thing => thing.Placed.SyncId,
        static thing => (List<float>)[thing.Field.Rect[0] + thing.Placed.Pos[0], thing.Field.Rect[1] + thing.Placed.Pos[1]]);

    /// <summary>Numbers of the doors that halls shut. Each client moves them by itself, so nobody has to tell of them.</summary>
    readonly HashSet<int> hallDoors =
    [
        .. from thing in All(room.World)
           where IsHall(thing.Placed)
           let doors = thing.Placed.Read<LockAreaBaseParams>().Doors
           where doors >= 0
           select doors,
    ];

    /// <summary>The last state of all that has ever changed, also of what is again as it was at first.</summary>
    readonly Dictionary<long, StatusGimmickApiParam> changed = [];

    /// <summary>Spots and chests in which nothing is left for that player.</summary>
    readonly Dictionary<(Player Finder, long SyncId), StatusGimmickApiParam> emptied = [];

    static IEnumerable<(WorldField Field, FieldObjectEvent Placed)> All(WorldRoom world) =>
        from map in world.Maps
        let field = world.Fields.Find(field => field.FieldId == map.FieldId)
        from layer in map.FieldObjects ?? []
        from placed in layer.Events
        where placed.SyncId >= 0
        select (field, placed);

    /// <summary>For whoever comes now. Who was away for a moment still has things as they were when he left.</summary>
    public void TellChanges(Member member)
    {
        TellWays(member);
        foreach (var state in changed.Values)
            member.Send(RoomNotice.StatusGimmick, state);
        foreach (var ((finder, _), state) in emptied)
            if (finder == member.Player)
                member.Send(RoomNotice.StatusGimmick, state);
    }

    public void Change(Member member, StatusGimmickApiParam message, bool reliable)
    {
        if (!all.TryGetValue(message.SyncId, out var placed) || hallDoors.Contains(placed.EventId))
            return;
        message.Expires = default;
        var state = (PlacementObjectState)message.State;
        switch (placed.TypeName)
        {
            case ThingKind.CollectionObject or ThingKind.ChestObjectBase or ThingKind.CollectionObjectTree or ThingKind.FishingArea
                or ThingKind.FastTravelObject or ThingKind.RecoveryObject
                when !member.IsNear(places[message.SyncId]):
                return;
            case ThingKind.CollectionObject or ThingKind.ChestObjectBase or ThingKind.CollectionObjectTree:
                Collect(member, placed);
                return;
            case ThingKind.FishingArea:
                Land(member, placed, message.State);
                return;
            case ThingKind.FastTravelObject:
                OpenStop(member, placed);
                return;
            case ThingKind.TouchWarpBox:
                Warp(member, placed);
                return;
            case ThingKind.RecoveryObject:
                DryUp(member, placed);
                return;
            case ThingKind.FieldSwitchTrigger:
                AnswerAtGate(member, placed);
                return;
            case ThingKind.QuestOpenWall:
                TellWays(member);
                return;
            case ThingKind.QuestTargetObject:
                CountForParty(member, placed);
                return;
            case ThingKind.Door or ThingKind.LockArea or ThingKind.PatrolLockArea when !room.HasBegun:
                return;
            case ThingKind.Door or ThingKind.BreakWall:
                Open(member, placed, state);
                return;
            case ThingKind.KeyObject:
                Share(member, message, reliable);
                Unlock(placed.Read<KeyObjectParams>().Doors);
                return;
            case ThingKind.WaveEventObject when Begins(placed, state):
                room.Waves.Call(placed);
                break;
            case ThingKind.LockArea or ThingKind.PatrolLockArea when Begins(placed, state):
                Share(member, message, reliable);
                room.Enemies.Call(placed.Read<LockAreaBaseParams>().Enemies);
                OpenHalls();
                return;
            case ThingKind.WaveEventObject or ThingKind.SpawnPoint or ThingKind.LockArea or ThingKind.PatrolLockArea:
                return;              // only the room knows when the enemies are beaten
            case ThingKind.Pitfall:
                message.Expires = room.Game.Clock.Now.AddSeconds(PitfallTime);
                break;
            case ThingKind.EscapeHatch:
                room.Dungeon?.LetOut(member.Player);
                return;
            case ThingKind.AttackHitSwitch or ThingKind.TouchSwitch or ThingKind.WeightSwitch or ThingKind.EventPot or ThingKind.GimmickEventListeners:
                break;
            default:
                return;              // planks, ropes and the like: each client moves them by itself
        }

        Share(member, message, reliable);
    }

    /// <summary>The room itself has changed an object.</summary>
    public void Show(long syncId, PlacementObjectState state) => Tell(StatusOf(syncId, state));

    /// <summary>A hall is won, and open again, once all whom it has called are beaten.</summary>
    public void OpenHalls()
    {
        foreach (var hall in all.Values)
            if (IsHall(hall) && StateOf(hall) == PlacementObjectState.Active && room.Enemies.AreBeaten(hall.Read<LockAreaBaseParams>().Enemies))
                Show(hall.SyncId, PlacementObjectState.Completed);
    }

    /// <summary>What was emptied fills again, and floors are whole again.</summary>
    public void Step(DateTime now)
    {
        foreach (var state in changed.Values.Where(IsOver).ToArray())
            Show(state.SyncId, FirstState(state.SyncId));
        foreach (var (place, state) in emptied)
            if (IsOver(state))
            {
                emptied.Remove(place);
                TellFinder(place.Finder, StatusOf(place.SyncId, FirstState(place.SyncId)));
            }

        bool IsOver(StatusGimmickApiParam state) => state.Expires != default && state.Expires <= now;
    }

    /// <summary>Also who still loads the field hears it: he was told how all stands when he entered the map.</summary>
    void Share(Member member, StatusGimmickApiParam message, bool reliable)
    {
        changed[message.SyncId] = message;
        foreach (var other in room.Members)
            if (other != member && other.IsInMap)
                room.Rooms.Outbox.Add(other.Connection, StatusOperation, message, reliable);
    }

    static bool IsHall(FieldObjectEvent placed) => placed.TypeName is ThingKind.LockArea or ThingKind.PatrolLockArea;

    /// <summary>Somebody has walked into a fight, and is the first.</summary>
    bool Begins(FieldObjectEvent placed, PlacementObjectState state) =>
        state == PlacementObjectState.Active && StateOf(placed) == PlacementObjectState.Wait;

    /// <summary>
    /// Unlocks a door or opens it, for its own player, too, only when the room says so, or breaks a wall. It never shuts again, and who takes it
    /// for shut hears that it isn't.
    /// </summary>
    void Open(Member member, FieldObjectEvent door, PlacementObjectState state)
    {
        var before = StateOf(door);
        if (state > before && state <= PlacementObjectState.Completed)
            Show(door.SyncId, state);
        else
            member.Send(RoomNotice.StatusGimmick, StatusOf(door.SyncId, before));
    }

    /// <summary>A key fits all doors of its number that are still locked.</summary>
    void Unlock(int eventId)
    {
        foreach (var door in all.Values)
            if (door.TypeName == ThingKind.Door && door.EventId == eventId && StateOf(door) == PlacementObjectState.Wait)
                Show(door.SyncId, PlacementObjectState.Active);
    }

    void Tell(StatusGimmickApiParam state)
    {
        changed[state.SyncId] = state;
        room.Tell(RoomNotice.StatusGimmick, state);
    }

    static StatusGimmickApiParam StatusOf(long syncId, PlacementObjectState state) => new() { SyncId = syncId, State = (int)state };

    PlacementObjectState StateOf(FieldObjectEvent placed) =>
        changed.TryGetValue(placed.SyncId, out var status) ? (PlacementObjectState)status.State : FirstState(placed.SyncId);

    PlacementObjectState FirstState(long syncId) => all[syncId].Read<PlacementObjectParams>().State;

    /// <summary>
    /// In the field the first one who comes gets something; then it is empty for all until it has grown again. In a dungeon each of the party
    /// does: nobody has to run ahead of his friends.
    /// </summary>
    void Collect(Member member, FieldObjectEvent placed)
    {
        if (StateOf(placed) == PlacementObjectState.Completed || emptied.ContainsKey((member.Player, placed.SyncId)))
            return;
        var told = placed.Read<CollectionObjectBaseParams>();
        member.Send(RoomNotice.GetReward, new GetRewardApiParam
        {
            Dropper = ObjectType.StageObject,
            SyncId = placed.SyncId,
            Reward = room.Game.Rewards.OfGroup(member.Player, told.Rewards),
        });
        room.Rooms.Count(member.Player, TargetType.AllCollectItem);
        var state = StatusOf(placed.SyncId, PlacementObjectState.Completed);
        if (told.GrowTime > 0)
            state.Expires = room.Game.Clock.Now.AddSeconds(told.GrowTime);
        if (room.Dungeon is null)
        {
            Tell(state);
            return;
        }

        emptied[(member.Player, placed.SyncId)] = state;
        TellFinder(member.Player, state);
    }

    void TellFinder(Player finder, StatusGimmickApiParam state)
    {
        if (room.MemberOf(finder) is { IsInMap: true } member)
            member.Send(RoomNotice.StatusGimmick, state);
    }

    /// <summary>A spot that one of a party finds counts once for all of them, also for who has just lost his line. In the field each finds it himself.</summary>
    void CountForParty(Member finder, FieldObjectEvent spot)
    {
        var found = StatusOf(spot.SyncId, PlacementObjectState.Completed);
        foreach (var player in room.Dungeon?.Players ?? [finder.Player])
            if (emptied.TryAdd((player, spot.SyncId), found))
            {
                room.Rooms.Count(player, TargetType.Gimmick, spot.Read<QuestTargetObjectParams>().Quest);
                TellFinder(player, found);
            }
    }

    /// <summary>A fish of that difficulty is worth what the row of a quest under way says, or else the row for all. Nobody lands them in heaps.</summary>
    void Land(Member member, FieldObjectEvent placed, int difficulty)
    {
        var rows = placed.Read<FishingAreaParams>().Catches;
        var row = rows.FindIndex(row => row.Quest > 0 && member.Player.Quests.Find(row.Quest) is not null);
        if (row < 0)
            row = rows.FindIndex(static row => row.Quest == 0);
        if (row < 0 || rows[row].GroupOf(difficulty) is not { } rewards || !member.Player.Catches.Allows())
            return;
        member.Send(RoomNotice.GetReward, new GetRewardApiParam
        {
            Dropper = ObjectType.StageObject, SyncId = placed.SyncId, Reward = room.Game.Rewards.OfGroup(member.Player, rewards),
        });
    }

    /// <summary>Whoever touches a stop can ride there from now on, and comes back to life there.</summary>
    void OpenStop(Member member, FieldObjectEvent placed)
    {
        if (!room.Game.World.FastTravels.TryGetValue(placed.Read<FastTravelObjectParams>().Stop, out var stop))
            return;
        member.Player.Journeys.Find(stop);
        member.Player.Place.RespawnTravelId = stop.Id;
        room.Rooms.Changed(member.Player);
    }

    /// <summary>
    /// Whoever has been healed finds all such places dry for a while. The whole party is well again, though clients tell only of the character
    /// that is played.
    /// </summary>
    void DryUp(Member member, FieldObjectEvent tap)
    {
        if (tap.Read<RecoveryObjectParams>().Heals == RecoveryObjectParams.HealType.AllRecovery)
            member.Player.Place.Characters.Clear();
        member.Player.State.RecoveryDisabled = room.Game.Clock.Now.AddSeconds(room.Game.World[GeneralParamsGroupId.RecoveryCoolTime]);
        room.Rooms.Changed(member.Player);
    }

    /// <summary>Only who has asked hears it: others may pass or not.</summary>
    void AnswerAtGate(Member member, FieldObjectEvent gate) => member.Send(RoomNotice.StatusGimmick, StatusOf(
        gate.SyncId, FieldGate.LetsPass(gate.Read<FieldSwitchTriggerParams>(), member.Player) ? PlacementObjectState.Completed : PlacementObjectState.Active));

    /// <summary>Others may stand before a wall that is open to him.</summary>
    void TellWays(Member member)
    {
        foreach (var way in QuestWays.OpenTo(member.Player, all.Values))
            member.Send(RoomNotice.StatusGimmick, StatusOf(way.SyncId, PlacementObjectState.Active));
    }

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
        var told = box.Read<TouchWarpBoxParams>();
        if (told.Stop > 0)
            return room.Game.World.Travels.TryGetValue(told.Stop, out var stop)
                && room.World.Maps.Find(map => map.ZoneId == stop.ZoneId) is { } map
                ? (map.FieldId, stop.Pos)
                : null;
        return room.World.Fields.Find(field => field.FieldId == told.Field) is { } field
            ? (field.FieldId, [field.Rect[0] + told.Place.X, field.Rect[1] + told.Place.Y])
            : null;
    }
}
