/*
 * Registers the calls for listing, renting and opening capsules. Each handler lets player.Capsules
 * do the work and fills the answer from what it returns and from the player's state afterwards.
 */
using Yarv.WebAPI.Model;

namespace Yarv.Servers;

/// <summary>Capsules and their machines.</summary>
static class CoreCalls
{
    public static void Add(CallTable calls)
    {
        calls.Add((CoreListApi call, Player player) => player.Capsules.List(call.Param.IsFreeRentalTutorial));

        calls.Add((CoreRentalApi call, Player player) =>
        {
            // Gold and tickets are read only after renting, so the answer shows what is left. A
            // missing list of tickets counts as an empty one.
            var (before, after, stars) = player.Capsules.Rent(call.Param.Num, call.Param.TicketIds ?? []);
            return new CoreRentalApiResponse
            {
                CurrentGold = player.State.Gold,
                CoreTickets = player.State.CoreTickets,
                BeforeStarPoint = before,
                StarPoint = after,
                StarCoreNum = stars,
                StarPointExpireAt = player.State.StarPointExpireAt,
            };
        });

        calls.Add((CoreFreeRentalApi _, Player player) =>
        {
            var (before, after, stars) = player.Capsules.RentFreely();
            return new CoreFreeRentalApiResponse
            {
                BeforeStarPoint = before, StarPoint = after, StarCoreNum = stars, StarPointExpireAt = player.State.StarPointExpireAt,
            };
        });

        // Initialisers run from top to bottom, so the capsule is opened before the current deck is
        // read. The list of learned super skills is left empty.
        calls.Add((CoreOpenApi call, Player player) => new CoreOpenApiResponse
        {
            CoreResults = player.Capsules.Open([call.Param.UserCoreId]),
            CoreResultsUserSuperSkill = [],
            CurrentDeck = player.Decks.Current,
        });

        // Keeps the same order as for a single capsule; a missing list of ids opens nothing.
        calls.Add((CoreOpenAllApi call, Player player) => new CoreOpenAllApiResponse
        {
            CoreResults = player.Capsules.Open(call.Param.UserCoreIds ?? []),
            CoreResultsUserSuperSkill = [],
            CurrentDeck = player.Decks.Current,
        });
    }
}
