/*
 * Answers the calls for renting and opening capsules. Add registers the handlers, which leave the
 * work to player.Capsules and then build the answer from its results and the player's state. Both
 * ways of opening, one capsule or several, go through Open, which also finds out which super
 * skills the characters learned by it.
 */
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
            // Rent comes first, so that gold and tickets in the answer are read afterwards. A
            // missing list of tickets counts as an empty one.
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
            // A single capsule is opened as a list of one, so both calls report learned skills
            // alike.
            var (results, learned) = Open(player, [call.Param.UserCoreId]);
            return new CoreOpenApiResponse { CoreResults = results, CoreResultsUserSuperSkill = learned, CurrentDeck = player.Decks.Current };
        });

        calls.Add((CoreOpenAllApi call, Player player) =>
        {
            var (results, learned) = Open(player, call.Param.UserCoreIds ?? []);
            return new CoreOpenAllApiResponse { CoreResults = results, CoreResultsUserSuperSkill = learned, CurrentDeck = player.Decks.Current };
        });
    }

    /// <summary>Who gets experience may learn super skills by it. What isn't set at once is the player's choice.</summary>
    static (List<CoreResult>, List<CoreResultUserSuperSkill>) Open(Player player, IEnumerable<long> ids)
    {
        // The counts have to be taken before the capsules are opened; ConvertAll does so at once,
        // where a lazy Select would count too late. A character with 2 skills before and 3 after
        // reports the third, which relies on new skills being added at the end. Characters that
        // join by the opening aren't in this list and report nothing.
        var known = player.State.Characters.ConvertAll(static one => (Character: one, Skills: one.SuperSkills.Count));
        var results = player.Capsules.Open(ids);
        return (results,
        [
            .. from one in known
            from skill in one.Character.SuperSkills.Skip(one.Skills)
            select new CoreResultUserSuperSkill
            {
                // Each learned skill gets its own entry. The set skill is null if the new one
                // isn't among those equipped.
                CharaId = one.Character.Id, SetUserSuperSkill = one.Character.EquippedSuperSkills.Find(set => set.Id == skill.Id),
                CandidateUserSuperSkills = [skill],
            },
        ]);
    }
}
