/*
 * Registers the handlers for fast travel points and for the provinces a player has arrived in. The
 * two calls that add something check the id against the world and the player's saved list, then
 * answer with a fresh list, as the reading calls do. OpenPoints and Arrivals build these lists
 * through the player's Journeys rather than from the saved lists directly.
 */
using System.Collections.Generic;
using System.Linq;
using Yarv.WebAPI.Model;

namespace Yarv.Servers;

/// <summary>Where players can go.</summary>
static class TaxiCalls
{
    public static void Add(CallTable calls)
    {
        calls.Add((TravelListApi call, Player player) => new TravelListApiResponse
        {
            UserFastTravels = OpenPoints(player, call.Param.ProvinceIds ?? []),
        });
        calls.Add((TravelReleaseFastTravelApi call, Player player) =>
        {
            // Unknown points and those already saved are skipped silently, so the list holds no
            // duplicates from here.
            if (player.Game.World.FastTravels.ContainsKey(call.Param.OpenTravelId) && !player.State.FastTravelIds.Contains(call.Param.OpenTravelId))
                player.State.FastTravelIds.Add(call.Param.OpenTravelId);
            // The empty list asks for all provinces.
            return new TravelReleaseFastTravelApiResponse { UserFastTravels = OpenPoints(player, []) };
        });
        calls.Add((TravelArrivalProvinceListApi _, Player player) =>
        {
            var (provinceId, pos) = player.Journeys.Resume;
            return new TravelArrivalProvinceListApiResponse { UserArrivalProvinces = Arrivals(player), ResumeProvinceId = provinceId, ResumePos = pos };
        });
        calls.Add((TravelAddArrivalProvinceApi call, Player player) =>
        {
            // A province counts as known if some room of the world belongs to it.
            if (player.Game.World.RoomsOfWorld.Exists(room => room.ProvinceId == call.Param.ProvinceId) &&
                !player.State.ArrivedProvinces.Contains(call.Param.ProvinceId))
                player.State.ArrivedProvinces.Add(call.Param.ProvinceId);
            return new TravelAddArrivalProvinceApiResponse { UserArrivalProvinces = Arrivals(player) };
        });
    }

    /// <summary>
    /// Ids are positions counted from 1, so the third reached province gets Id 3.
    /// </summary>
    static List<UserArrivalProvince> Arrivals(Player player) =>
        [.. player.Journeys.ReachedProvinces.Select((id, index) => new UserArrivalProvince { Id = index + 1, ProvinceId = id })];

    /// <summary>One entry for each province, also where no point is open; no province asked for means all.</summary>
    static List<UserFastTravel> OpenPoints(Player player, List<int> provinceIds) =>
        [.. from point in player.Game.World.FastTravels.Values
            where provinceIds.Count == 0 || provinceIds.Contains(point.ProvinceId)
            group point.Id by point.ProvinceId into points
            select new UserFastTravel
            {
                // Open points are picked after grouping; a test in the where clause would lose
                // provinces that have none.
                ProvinceId = points.Key,
                FastTravelIds = [.. points.Where(player.Journeys.CanRideTo)],
            }];
}
