/*
 * Hands a player the rewards of a won dungeon and sums them up for the client. DungeonRun.End
 * calls Give and keeps the answer in the seat; that is what prevents a second payment, as Give
 * itself would pay finds and clear rewards again. ToReward only adds up, so DungeonRun.FindsOf can
 * use it during the run, too.
 */
using System.Collections.Generic;
using System.Linq;
using Yarv.Proto.Game2room;
using Yarv.WebAPI.Model;

namespace Yarv.Servers;

/// <summary>What a won dungeon gives.</summary>
static class DungeonPay
{
    /// <summary>For whoever hasn't seen it.</summary>
    public const string PaidNews = "クリアの ごほうび、とどけておきました！";

    /// <summary>All that the player has found and won, and more for the first time.</summary>
    /// <param name="capsules">Found, too, and the player's already.</param>
    public static FinishDungeonApiResponse Give(Player player, MasterDungeon dungeon, List<GeneralItem> finds, List<CoreInfo>? capsules = null)
    {
        // Must be read before the dungeon is added, or no win would count as the first.
        var isFirst = !player.State.ClearedDungeonIds.Contains(dungeon.Id);
        if (isFirst)
            player.State.ClearedDungeonIds.Add(dungeon.Id);
        // Copied into a new list, so that adding the money doesn't alter the master data.
        List<GeneralItem> won = [.. dungeon.ClearRewards ?? []];
        if (dungeon.Money > 0)
            won.Add(new() { Type = ItemSubCategory.Money, Amount = dungeon.Money });
        List<GeneralItem> first = isFirst ? [.. dungeon.FirstRewards ?? []] : [];
        if (isFirst && dungeon.TicketNum > 0)
            first.Add(new() { Type = ItemSubCategory.CoreTicket, Amount = dungeon.TicketNum });
        // Capsules aren't given here, only listed in the answer.
        foreach (var gift in (IEnumerable<GeneralItem>)[.. finds, .. won, .. first])
            player.Gifts.Give(gift);
        return new()
        {
            Complete = true,
            Drop = ToReward(finds, capsules),
            Clear = ToReward(won),
            First = isFirst ? ToReward(first) : null,
        };
    }

    /// <summary>
    /// Sums the three currencies by type and merges the rest by Id: money of 30 and 20 and item 7
    /// found once and then twice become Money 50 and one entry of 3.
    /// </summary>
    public static Reward ToReward(List<GeneralItem> gifts, List<CoreInfo>? capsules = null)
    {
        return new()
        {
            Money = Sum(ItemSubCategory.Money),
            Brave = Sum(ItemSubCategory.StarEnergy),
            TicketNum = Sum(ItemSubCategory.CoreTicket),
            Items =
            [
                .. gifts
                    .Where(static gift => gift.Type is not (ItemSubCategory.Money or ItemSubCategory.StarEnergy or ItemSubCategory.CoreTicket))
                    .GroupBy(static gift => gift.Id, static gift => gift.Amount)
                    .Select(static item => new Item { Id = item.Key, Num = item.Sum() }),
            ],
            Cores = [.. capsules ?? []],
            EventItems = [],
        };

        int Sum(ItemSubCategory type) => gifts.Where(gift => gift.Type == type).Sum(static gift => gift.Amount);
    }
}
