using System.Collections.Generic;
using System.Linq;
using Yarv.WebAPI.Model;

namespace Yarv.Servers;

/// <summary>Capsules and their machines.</summary>
static class CapsuleCalls
{
    public static void Add(CallTable calls)
    {
        calls.Add((CoreListApi call, Player player) => player.Capsules.List(call.Param.IsFreeRentalTutorial));

        calls.Add((CoreRentalApi call, Player player) =>
        {
            var (before, after, stars, presents) = player.Capsules.Rent(call.Param.Num, call.Param.TicketIds ?? []);
            return new CoreRentalApiResponse
            {
                CurrentGold = player.State.Gold,
                CoreTickets = player.State.CoreTickets,
                BeforeStarPoint = before,
                StarPoint = after,
                StarCoreNum = stars,
                StarPointExpireAt = player.State.StarPointExpireAt,
                PresentStarCoreNum = presents,
            };
        });

        calls.Add((CoreFreeRentalApi _, Player player) =>
        {
            var (before, after, stars, presents) = player.Capsules.RentFreely();
            return new CoreFreeRentalApiResponse
            {
                BeforeStarPoint = before, StarPoint = after, StarCoreNum = stars, StarPointExpireAt = player.State.StarPointExpireAt,
                PresentStarCoreNum = presents,
            };
        });

        calls.Add((CoreOpenApi call, Player player) =>
        {
            var (results, learned) = Open(player, [call.Param.UserCoreId]);
            return new CoreOpenApiResponse { CoreResults = results, CoreResultsUserSuperSkill = learned, CurrentDeck = player.Decks.Current };
        });

        calls.Add((CoreOpenAllApi call, Player player) =>
        {
            var (results, learned) = Open(player, call.Param.UserCoreIds ?? []);
            return new CoreOpenAllApiResponse { CoreResults = results, CoreResultsUserSuperSkill = learned, CurrentDeck = player.Decks.Current };
        });
    }

    /// <summary>Experience goes to the leader, who may learn super skills by it. What isn't set at once is the player's choice.</summary>
    static (List<CoreResult>, List<CoreResultUserSuperSkill>) Open(Player player, IEnumerable<long> ids)
    {
        var leader = player.Decks.Leader;
        var known = leader.SuperSkills.Count;
        return (player.Capsules.Open(ids), [.. leader.SuperSkills.Skip(known).Select(skill => new CoreResultUserSuperSkill
        {
            CharaId = leader.Id, SetUserSuperSkill = leader.EquippedSuperSkills.Find(set => set.Id == skill.Id), CandidateUserSuperSkills = [skill],
        })]);
    }
}
