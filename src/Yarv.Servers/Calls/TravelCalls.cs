using System.Collections.Generic;
using System.Linq;
using Yarv.WebAPI.Model;

namespace Yarv.Servers;

/// <summary>Where players can go.</summary>
static class TravelCalls
{
    public static void Add(CallTable calls) =>
        calls.Add((TravelListApi call, Player player) => new TravelListApiResponse
        {
            UserFastTravels = OpenPoints(player, call.Param.ProvinceIds ?? []),
        });

    /// <summary>One entry for each province, also where no point is open; no province asked for means all.</summary>
    static List<UserFastTravel> OpenPoints(Player player, List<int> provinceIds) =>
        [.. from point in player.Game.World.FastTravels.Values
            where provinceIds.Count == 0 || provinceIds.Contains(point.ProvinceId)
            group point.Id by point.ProvinceId into points
            select new UserFastTravel
            {
                ProvinceId = points.Key,
                FastTravelIds = [.. points.Where(player.State.FastTravelIds.Contains)],
            }];
}
