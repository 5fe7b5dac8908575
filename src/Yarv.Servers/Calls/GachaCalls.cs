/*
 * Shows and turns the machines, with player.GachaDraws holding the lists and doing the draws.
 * Ordinary and medal machines have a pair of calls each, one to show and one to draw.
 */
using Yarv.WebAPI.Model;

namespace Yarv.Servers;

/// <summary>Machines that are turned for gold, tickets and medals.</summary>
static class GachaCalls
{
    /// <summary>
    /// Sent with both lists, whether they hold machines or not.
    /// </summary>
    const string NoGacha = "いまは、ふくびきをしていません。";

    public static void Add(CallTable calls)
    {
        calls.Add((GachaTopApi _, Player player) => new GachaTopApiResponse
        {
            GachaList = player.GachaDraws.Gachas,
            GachaTicketList = player.GachaDraws.Tickets,
            Gold = player.State.Gold,
            Message = NoGacha,
        });

        // Initializers run from top to bottom, so Draw comes before gold and tickets are read, and
        // the answer shows what is left after it. Keep that order.
        calls.Add((GachaDrawApi call, Player player) => new GachaDrawApiResponse
        {
            ResultItemList = player.GachaDraws.Draw(call.Param.Id),
            Gold = player.State.Gold,
            GachaTicketList = player.GachaDraws.Tickets,
            EnableRedraw = true,
        });

        calls.Add((MedalGachaTopApi _, Player player) => new MedalGachaTopApiResponse
        {
            MedalGachaList = player.GachaDraws.MedalGachas,
            UserMedalList = player.GachaDraws.Medals,
            Message = NoGacha,
        });

        calls.Add((MedalGachaDrawApi call, Player player) =>
        {
            var (prizes, medal) = player.GachaDraws.DrawForMedals(call.Param.Id);
            return new MedalGachaDrawApiResponse { ResultItemList = prizes, UserMedal = medal, EnableRedraw = true };
        });
    }
}
