using System;
using System.Collections.Generic;
using System.Linq;
using Yarv.Proto.Game2room;
using Yarv.WebAPI.Model;

namespace Yarv.Servers;

/// <summary>Where a player has been, and where taxis take him.</summary>
sealed class Journeys(Player player)
{
    /// <summary>Whoever has been there may travel to dungeons.</summary>
    const int TravellersProvinceId = 2;

    WorldData World => player.Game.World;

    /// <summary>
    /// Provinces that are open for a while. What begins anew each month comes with the running month and the next, for players who are there at the
    /// turn.
    /// </summary>
    public List<ProvinceSchedule> Events => [.. World.Events.SelectMany(WithDates)];

    /// <summary>Where the player is, has been, or can ride to.</summary>
    public IEnumerable<int> ReachedProvinces =>
        player.State.ArrivedProvinces
            .Append(World.RoomOf(player.Place.ZoneId).ProvinceId)
            .Concat(player.State.FastTravelIds.Select(id => World.FastTravels.GetValueOrDefault(id)?.ProvinceId ?? 0))
            .Where(province => province != 0 && !IsOfEvent(province))
            .Distinct().Order();

    /// <summary>All zones of a province are open once the player has reached it, and those of an event as long as it goes on.</summary>
    public IEnumerable<MasterZone> OpenZones
    {
        get
        {
            HashSet<int> open = [.. ReachedProvinces, .. Events.Where(IsOn).Select(static one => one.ProvinceId), World.RoomOf(player.Place.ZoneId).ProvinceId];
            return World.Zones.Values.Where(zone => open.Contains(zone.ProvinceId));
        }
    }

    /// <summary>The last place in the open world, from before a dungeon or an event.</summary>
    public (int ProvinceId, List<float> Pos) Resume
    {
        get
        {
            var place = player.Place;
            foreach (var (zone, pos) in ((int, List<float>)[])[(place.ZoneId, place.Pos), (place.FieldZoneId, place.FieldPos), (place.RideZoneId, place.RidePos)])
                if (zone != 0 && World.RoomOf(zone) is { RoomType: (int)RoomType.Field } room && !IsOfEvent(room.ProvinceId))
                    return (room.ProvinceId, pos);
            return (World.FirstRoom.ProvinceId, World.FirstRoom.StartPos);
        }
    }

    /// <summary>The player has found the stop, or it belongs to an event or to a dungeon that is open now.</summary>
    public bool CanRideTo(int stopId) =>
        player.State.FastTravelIds.Contains(stopId)
        || World.FastTravels.TryGetValue(stopId, out var stop) && Events.Exists(one => one.ProvinceId == stop.ProvinceId && IsOn(one))
        || World.DungeonSchedules.Exists(row => row.FastTravelId == stopId && DungeonList.IsActive(row, player.Game.Clock)) && ReachedProvinces.Contains(TravellersProvinceId);

    /// <summary>He has come by the stop. Nobody can walk into another province: the next stop of the line opens with this one when it lies there.</summary>
    public void Find(MasterFastTravel stop)
    {
        var open = player.State.FastTravelIds;
        foreach (var id in (int[])[stop.Id, stop.LeftNeighbour, stop.RightNeighbour])
            if (World.FastTravels.TryGetValue(id, out var next) && (next == stop || next.ProvinceId != stop.ProvinceId) && !open.Contains(id))
                open.Add(id);
    }

    /// <summary>He has come by all stops of its line.</summary>
    public void Cross(int provinceId)
    {
        foreach (var stop in World.FastTravels.Values)
            if (stop.ProvinceId == provinceId && (stop.LeftNeighbour, stop.RightNeighbour) != default)
                Find(stop);
    }

    bool IsOfEvent(int provinceId) => World.Events.Exists(one => one.ProvinceId == provinceId);

    bool IsOn(ProvinceSchedule dates) => dates.StartAt <= player.Game.Clock.Now && player.Game.Clock.Now < dates.EndAt;

    IEnumerable<ProvinceSchedule> WithDates(ProvinceSchedule schedule)
    {
        if (schedule.EndAt != default)
            return [schedule];
        var clock = player.Game.Clock;
        var month = clock.MonthOf(clock.Now);
        return [In(month), In(month.AddMonths(1))];

        ProvinceSchedule In(DateOnly first) =>
            new() { ProvinceId = schedule.ProvinceId, StartAt = clock.BeginOf(first), EndAt = clock.BeginOf(first.AddMonths(1)) };
    }
}
