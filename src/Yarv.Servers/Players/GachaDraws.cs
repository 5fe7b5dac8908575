/*
 * Draws prizes from the machines in the world data, paid for with gold or tickets in Draw and with
 * medals in DrawForMedals. Both find the machine through the id of its button, check its period,
 * take the payment and then let Pick choose places in the prize list by weight. Pick yields one
 * place at a time, so each prize is handed over before the next is drawn, and checks for a later
 * prize see what earlier ones gave.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using Yarv.WebAPI.Model;

namespace Yarv.Servers;

/// <summary>The machines that the player can turn. Each button is a draw of its own; its prizes are drawn one by one, by weight.</summary>
sealed class GachaDraws(Player player)
{
    PlayerState State => player.State;
    DateTime Now => player.Game.Clock.Now;

    /// <summary>
    /// A row may lack this kind of machine; OfType drops those nulls.
    /// </summary>
    public List<Gacha> Gachas =>
        [.. player.Game.World.Gachas.Select(row => row.Gacha).OfType<Gacha>().Where(gacha => IsNow(gacha.StartAt, gacha.EndAt))];

    public List<MedalGacha> MedalGachas =>
        [.. player.Game.World.Gachas.Select(row => row.MedalGacha).OfType<MedalGacha>().Where(gacha => IsNow(gacha.StartAt, gacha.EndAt))];

    /// <summary>Those that still hold, the first to end first.</summary>
    public List<GachaTicket> Tickets => [.. State.GachaTickets.Where(ticket => ticket.ExpireAt > Now).OrderBy(ticket => ticket.ExpireAt)];

    /// <summary>Every medal that a machine takes, also those that the player has none of.</summary>
    public List<UserMedal> Medals =>
        [.. MedalGachas.SelectMany(gacha => gacha.GachaButtonList).Select(button => button.ItemId).Distinct().Select(MedalOf)];

    /// <summary>Each machine that takes medals belongs to an event, which lasts as long.</summary>
    public List<BannerInfo> Banners => [.. MedalGachas.Select(gacha => new BannerInfo
    {
        BannerId = gacha.Id, EventId = gacha.Id, EndAt = gacha.EndAt, CloseAt = gacha.EndAt, UserCharacterActiveBonusGroups = player.Wardrobe.FindBonuses(gacha.Id),
    })];

    public List<GachaResultItem> Draw(int buttonId)
    {
        // Machines out of their period are searched too, so that a closed one gets a different
        // refusal from a button that doesn't exist. Without a match both parts of the pair are
        // null.
        var (row, button) = player.Game.World.Gachas
            .SelectMany(row => row.Gacha?.GachaButtonList.Select(button => (row, button)) ?? [])
            .FirstOrDefault(way => way.button.GachaId == buttonId);
        if (button is null)
            throw new Refusal(StatusCode.ErrGachaExeInvalid, "そのふくびきは、ありません。");
        if (!IsNow(row.Gacha!.StartAt, row.Gacha.EndAt))
            throw new Refusal(StatusCode.ErrGachaInvalidTerm, "開催期間を過ぎています。");
        Pay(button);
        return [.. Pick(row, button.DrawCount).Select(index => Hand(row.Gacha.ItemList[index]))];
    }

    public (List<MedalGachaResultItem> Prizes, UserMedal Medal) DrawForMedals(int buttonId)
    {
        var (row, button) = player.Game.World.Gachas
            .SelectMany(row => row.MedalGacha?.GachaButtonList.Select(button => (row, button)) ?? [])
            .FirstOrDefault(way => way.button.MedalGachaId == buttonId);
        if (button is null)
            throw new Refusal(StatusCode.ErrMedalGachaExeInvalid, "そのふくびきは、ありません。");
        if (!IsNow(row.MedalGacha!.StartAt, row.MedalGacha.EndAt))
            throw new Refusal(StatusCode.ErrMedalGachaInvalidTerm, "開催期間を過ぎています。");
        if (player.Belongings.CountOf(button.ItemId) < button.NeedNum)
            throw new Refusal(StatusCode.ErrMedalGachaNotEnoughItem, "メダルが足りません。");
        player.Belongings.Take(button.ItemId, button.NeedNum);
        List<MedalGachaResultItem> prizes = [.. Pick(row, button.DrawCount).Select(index =>
        {
            var prize = row.MedalGacha.ItemList[index];
            // A stamp that the player already has is replaced by the prize with the greatest
            // weight, the first of them if several are equal. With weights 5, 80 and 15 that is
            // the prize at place 1.
            if (State.StampIds.Contains(prize.Item.Id))
                prize = row.MedalGacha.ItemList[row.Weights.IndexOf(row.Weights.Max())];
            return new MedalGachaResultItem { Type = prize.Type, Rarity = prize.Rarity, Item = prize.Item, IsNew = Give(prize.Item) };
        })];
        // The medal is read after the prizes are given, so the amount reflects both the payment
        // and anything won.
        return (prizes, MedalOf(button.ItemId));
    }

    void Pay(GachaButton button)
    {
        if (button.PaymentType == GachaPaymentType.Gold)
        {
            if (State.Gold < button.NeedNum)
                throw new Refusal(StatusCode.ErrGachaNotEnough, "ジェムが足りません。");
            State.Gold -= button.NeedNum;
            return;
        }

        // Tickets leaves out expired ones and puts the first to end in front, so those are spent
        // first, one ticket for each that the button needs.
        var given = Tickets.Take(button.NeedNum).ToList();
        if (given.Count < button.NeedNum)
            throw new Refusal(StatusCode.ErrGachaDoNotHaveTicket, "ふくびき券が足りません。");
        State.GachaTickets.RemoveAll(given.Contains);
    }

    /// <summary>The places of the prizes in the machine's list.</summary>
    IEnumerable<int> Pick(WorldGacha row, int count)
    {
        for (; count > 0; count--)
        {
            // With weights 5, 80 and 15 the ball is 0 to 99. A ball of 30 becomes 25 after the
            // first weight and -55 after the second, so place 1 is drawn. A weight of 0 is never
            // drawn, and the ball always falls below zero within the list if the sum is positive.
            // Weights must stand in the same order as the machine's prizes.
            var ball = player.Game.Random.Next(row.Weights.Sum());
            yield return row.Weights.FindIndex(weight => (ball -= weight) < 0);
        }
    }

    /// <summary>A pupil who is a friend already sends something instead.</summary>
    GachaResultItem Hand(GachaItem prize)
    {
        var result = new GachaResultItem { Type = prize.Type, Rarity = prize.Rarity, Item = prize.Item, Job = prize.Job };
        // GiveJob returns null when the job is new to the player, and otherwise the item given in
        // its place. Either result overwrites the item in the answer.
        if (prize.Job is { } job)
            result.IsNew = (result.Item = player.Gifts.GiveJob(job.JobId)!) is null;
        else
            result.IsNew = Give(prize.Item);
        return result;
    }

    /// <returns>Whether the player had none of it. Money and capsules are nothing to collect.</returns>
    bool Give(GeneralItem prize)
    {
        // Has to be found out before the gift is given, since afterwards the count would no longer
        // be 0.
        var isNew = prize.Category is not (ItemCategory.Value or ItemCategory.StarCore) && player.Belongings.CountOf(prize.Id) == 0;
        player.Gifts.Give(prize);
        return isNew;
    }

    /// <summary>
    /// Amount is what the player holds now; the total comes from his medal record and is 0 while he
    /// has none.
    /// </summary>
    UserMedal MedalOf(int itemId) => new()
    {
        ItemId = itemId,
        Amount = player.Belongings.CountOf(itemId),
        TotalAmount = State.Medals.Find(medal => medal.ItemId == itemId)?.TotalAmount ?? 0,
    };

    /// <summary>
    /// The start belongs to the period, the end doesn't.
    /// </summary>
    bool IsNow(DateTime start, DateTime end) => start <= Now && Now < end;
}
