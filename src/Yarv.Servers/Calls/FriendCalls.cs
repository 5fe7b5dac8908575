/*
 * Keeps whom a player follows as plain ids in State.FollowIds, and answers with records that
 * Friends.Describe makes for him. Ids become players through Game.Players, and those it can't find
 * drop out.
 */
using System.Linq;
using Yarv.WebAPI.Model;

namespace Yarv.Servers;

/// <summary>Following others, and lists of those who are followed or follow.</summary>
static class FriendCalls
{
    public static void Add(CallTable calls)
    {
        calls.Add((FollowFollowListApi _, Player player) => new FollowFollowListApiResponse
        {
            UserFollows = [.. player.State.FollowIds.Select(player.Game.Players.Find).OfType<Player>().Select(other => Friends.Describe(other, player))],
        });
        calls.Add((FollowFollowerListApi _, Player player) =>
        {
            UserFollow[] followers = [.. player.Game.Players.FollowersOf(player).Select(other => Friends.Describe(other, player))];
            return new FollowFollowerListApiResponse { UserFollows = [.. followers], Count = followers.Length };
        });
        calls.Add((FollowFollowApi call, Player player) =>
        {
            // Repeated ids, the player himself and those he follows already fall out, so FollowIds
            // gains no duplicates. If he follows 5, a wish for 5, 7, 7 adds just 7.
            Player[] added =
            [
                .. (call.Param.ToUserIds ?? []).Distinct().Where(id => id != player.State.Id && !player.State.FollowIds.Contains(id))
                    .Select(player.Game.Players.Find).OfType<Player>(),
            ];
            player.State.FollowIds.AddRange(added.Select(static other => other.State.Id));
            return new FollowFollowApiResponse
            {
                Success = added.Length > 0, StatusMessage = added.Length > 0 ? "" : "フォローできませんでした",
                UserFollows = [.. added.Select(other => Friends.Describe(other, player))], Tickets = [],
            };
        });
        calls.Add((FollowUnfollowApi call, Player player) =>
        {
            // Remove runs inside Where and returns true just for an id that was there, so asking
            // for 7 twice removes and reports it once.
            int[] removed = [.. (call.Param.ToUserIds ?? []).Where(player.State.FollowIds.Remove)];
            return new FollowUnfollowApiResponse { Success = removed.Length > 0, StatusMessage = "", UnfollowUserIds = [.. removed] };
        });
    }
}
