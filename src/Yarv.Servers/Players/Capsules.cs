/*
 * Carries a capsule from its arrival to its opening. Add puts it into State.Capsules as waiting
 * (None), Rent turns it to Setting, Charge fills it until it is Complete, and Open takes it out
 * and lets CapsulePrize hand over what is inside. A kind that needs no ether, or a free rental, is
 * complete at once. List, Rent and RentFreely call Expire first, so that nothing lapsed is shown
 * or used, and RentFreely works only after a List that has set State.IsFreeRental.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using Yarv.WebAPI.Model;

namespace Yarv.Servers;

/// <summary>The player's capsules: they wait, charge in a rented machine while the player fights, and are opened.</summary>
sealed class Capsules(Player player)
{
    const int Machines = 1000;
    const int FreeRentals = 4;

    /// <summary>Who leaves in the middle of the lesson takes it again, but not for ever.</summary>
    const int MostLessons = 5;

    /// <summary>
    /// Counts from the moment a capsule arrives. Expire looks at it only while the capsule still
    /// waits, so one that charges or is complete doesn't lapse.
    /// </summary>
    static readonly TimeSpan Patience = TimeSpan.FromDays(7);

    PlayerState State => player.State;
    WorldData World => player.Game.World;
    DateTime Now => player.Game.Clock.Now;

    public int CompleteCount => State.Capsules.Count(static capsule => capsule.Status == CoreStatus.Complete);

    /// <returns>Null if there is no room.</returns>
    public UserCore? Add(int coreId)
    {
        if (State.Capsules.Count >= World[GeneralParamsGroupId.MaxCoreNum])
            return null;

        var kinds = World.Capsules[coreId].ToList();
        // Draw finds nothing when the weights are all 0; then the first kind is taken. There must
        // be at least one kind, or kinds[0] throws.
        var kind = Draw(kinds, static kind => kind.Weight) ?? kinds[0];
        var capsule = new UserCore
        {
            Id = player.NextId(), CoreId = coreId, CoreRare = (CoreRare)kind.Rarity, ReqEther = kind.Ether,
            Status = kind.Ether > 0 ? CoreStatus.None : CoreStatus.Complete, ExpireAt = Now + Patience,
        };
        State.Capsules.Add(capsule);
        if (capsule.Status == CoreStatus.Complete)
            TellComplete();
        return capsule;
    }

    /// <summary>Takes a capsule out of a reward box. One that there is no room for waits in the present box.</summary>
    public RewardBoxResult OpenBox(int boxId)
    {
        var found = Draw([.. World.RewardGroups[World.Capsules[boxId].First().RewardGroupId]], static row => row.Weight)
            ?? throw new InvalidOperationException($"Box {boxId} holds nothing.");
        var capsule = Add(found.ItemId);
        if (capsule is null)
            player.Gifts.Send(ItemIds.Amount(found.ItemId), 1, Gifts.NoRoom);
        // Without a capsule no rarity has been drawn yet, so C is told for one that went to the
        // present box.
        return new()
        {
            CoreId = found.ItemId, Rarity = capsule?.CoreRare ?? CoreRare.C, IsPresent = capsule is null, FromBoxIconId = World.Cores[boxId].BoxIconId,
        };
    }

    /// <summary>For a while they charge faster, as the enchant says.</summary>
    public void BringLuck(int enchantId)
    {
        var enchant = World.Enchants[enchantId];
        // Only effects of type EtherUp count, and their sum replaces the luck of an earlier
        // enchant instead of adding to it.
        State.CapsuleLuck = (enchant.EnchantEffectOverrideInfos ?? [])
            .Where(effect => World.EnchantEffects[effect.EnchantEffectId].Type == (int)EnchantEffectType.EtherUp)
            .Sum(static effect => effect.Param);
        (State.CapsuleLuckEnchantId, State.CapsuleLuckEnds) = (enchantId, Now.AddSeconds(enchant.EffectiveTime));
    }

    /// <summary>Every rented capsule gets the same.</summary>
    /// <returns>Whether one is complete by it.</returns>
    public bool Charge(int ether)
    {
        // Luck is in ten-thousandths: 100 ether with a luck of 5000 become 150. The division drops
        // fractions, so 1 ether stays 1.
        if (Now < State.CapsuleLuckEnds)
            ether += ether * State.CapsuleLuck / 10000;
        var before = CompleteCount;
        foreach (var capsule in State.Capsules.Where(static capsule => capsule.Status == CoreStatus.Setting))
        {
            // Ether beyond what is needed is lost, which lets the next line test for equality.
            capsule.Ether = Math.Min(capsule.Ether + ether, capsule.ReqEther);
            if (capsule.Ether == capsule.ReqEther)
                capsule.Status = CoreStatus.Complete;
        }

        return CompleteCount > before;
    }

    public CoreListApiResponse List(bool isLesson)
    {
        Expire();
        // Free only in a lesson, with nothing complete and fewer than MostLessons counted; any
        // other call takes back a free rental that is still open.
        State.IsFreeRental = isLesson && CompleteCount == 0 && State.CapsuleLessons < MostLessons;
        if (State.IsFreeRental)
        {
            State.CapsuleLessons++;
            // Tops the waiting capsules up to FreeRentals: with 1 there, 3 are added. The core
            // chosen is the first whose kinds all need ether, as others could arrive complete and
            // leave nothing to rent. The loop counts attempts, so it ends even when Add finds no
            // room.
            for (var i = State.Capsules.Count(static capsule => capsule.Status == CoreStatus.None); i < FreeRentals; i++)
                Add(World.Capsules.First(static kinds => kinds.All(static kind => kind.Ether > 0)).Key);
        }

        // The list is handed out once and a new one begun, so the next answer tells only what
        // lapses after this.
        var lapsed = State.LapsedCapsules;
        State.LapsedCapsules = [];
        return new()
        {
            CoreTutorialStatus = State.IsFreeRental ? 20 : 30,
            CurrentGold = State.Gold,
            LimitNum = Machines,
            CompletedLimitNum = World[GeneralParamsGroupId.MaxCoreNum],
            RentalGold = World[GeneralParamsGroupId.NeedGoldRentalMachine],
            CoreMachinePages = [new() { UserCores = [.. State.Capsules.OrderBy(static capsule => capsule.Status == CoreStatus.None)] }],
            CoreTickets = State.CoreTickets,
            Tickets = [],
            MedalEventInfo = player.GachaDraws.Medals is [var medal, ..] ? new() { Item = ItemIds.Amount(medal.ItemId, medal.Amount) } : null,
            StarPoint = State.StarPoint,
            StarCoreId = World[GeneralParamsGroupId.StarCoreId],
            StarPointExpireAt = State.StarPointExpireAt,
            TicketPoint = State.TicketPoint,
            TicketPointActivateAt = State.TicketPointsRestUntil,
            ExpiredCoreInfoList = lapsed,
        };
    }

    /// <returns>The points before and after, how many star capsules they have brought, and how many of those wait in the present box.</returns>
    public (int Before, int After, int StarCapsules, int Presents) Rent(int count, List<long> ticketIds)
    {
        Expire();
        // Capsules, tickets and gold are checked before the payment, so a refusal takes no gold.
        var waiting = Waiting(count);
        var tickets = State.CoreTickets.Where(ticket => ticketIds.Contains(ticket.Id)).ToList();
        var gold = (count - tickets.Count) * World[GeneralParamsGroupId.NeedGoldRentalMachine];
        // Gold is negative when there are more tickets than capsules. The counts differ when an id
        // is unknown, lapsed or given twice: 7 and 7 find one ticket for two ids.
        if (gold < 0 || tickets.Count != ticketIds.Count)
            throw new Refusal(StatusCode.ErrCoreNotExistUserCore, "そのチケットは、もう使えません。");
        if (gold > State.Gold)
            throw new Refusal(StatusCode.ErrGoldNotEnough, "ジェムが足りません。");
        State.Gold -= gold;
        State.CoreTickets.RemoveAll(tickets.Contains);
        return Start(waiting, isFull: false);
    }

    /// <summary>The lesson fills machines for nothing.</summary>
    public (int Before, int After, int StarCapsules, int Presents) RentFreely()
    {
        Expire();
        if (!State.IsFreeRental)
            throw new Refusal(StatusCode.ErrCoreNotExistUserCore, "いまは、ただでかりられません。");
        // With nothing waiting the count is 0, which Waiting refuses. The flag is cleared only
        // afterwards, so it survives a refusal and serves for one rental.
        var waiting = Waiting(Math.Min(State.Capsules.Count(static capsule => capsule.Status == CoreStatus.None), FreeRentals));
        State.IsFreeRental = false;
        var started = Start(waiting, isFull: true);
        TellComplete();
        return started;
    }

    /// <summary>Clients count down by themselves, but not up.</summary>
    void TellComplete() => player.Game.Rooms.MainMemberOf(player)?.TellCapsules();

    List<UserCore> Waiting(int count)
    {
        var waiting = State.Capsules.Where(static capsule => capsule.Status == CoreStatus.None).Take(count).ToList();
        return count > 0 && waiting.Count == count ? waiting : throw new Refusal(StatusCode.ErrCoreNotExistUserCore, "そのカプセルは、もうありません。");
    }

    (int Before, int After, int StarCapsules, int Presents) Start(List<UserCore> capsules, bool isFull)
    {
        foreach (var capsule in capsules)
            (capsule.Status, capsule.Ether) = isFull ? (CoreStatus.Complete, capsule.ReqEther) : (CoreStatus.Setting, 0);

        var (before, full) = (State.StarPoint, World[GeneralParamsGroupId.StarCoreGaugeMaxPoint]);
        var points = before + capsules.Count * World[GeneralParamsGroupId.DefaultStarPoint];
        // With a full gauge of 100, 90 points and 2 capsules at 10 each make 110: one star
        // capsule, and 10 points stay. The capsules are counted before the gift, because the stars
        // by which the list doesn't grow are the ones told as presents.
        var (stars, count) = (points / full, State.Capsules.Count);
        if (stars > 0)
            player.Gifts.Give(new() { Category = ItemCategory.StarCore, Type = ItemSubCategory.NormalCore, Id = World[GeneralParamsGroupId.StarCoreId], Amount = stars });
        State.StarPoint = points % full;
        State.StarPointExpireAt = State.StarPoint > 0 ? Now.AddSeconds(World[GeneralParamsGroupId.StarPointLifeTime]) : default;
        return (before, State.StarPoint, stars, stars - (State.Capsules.Count - count));
    }

    /// <summary>Opens all of them, or none if one can't be opened.</summary>
    public List<CoreResult> Open(IEnumerable<long> ids)
    {
        // ToList runs Complete for all of them before one is opened. Distinct keeps an id given
        // twice from being opened twice.
        var capsules = ids.Distinct().Select(Complete).ToList();
        var results = capsules.ConvertAll(Open);
        player.Game.Rooms.Count(player, TargetType.ReleaseCore, times: capsules.Count);
        return results;
    }

    UserCore Complete(long id)
    {
        var capsule = State.Capsules.Find(capsule => capsule.Id == id)
            ?? throw new Refusal(StatusCode.ErrCoreNotExistUserCore, "そのカプセルは、もうありません。");
        return capsule.Status == CoreStatus.Complete ? capsule : throw new Refusal(StatusCode.ErrCoreNotCompleted, "そのカプセルは、まだあきません。");
    }

    CoreResult Open(UserCore capsule)
    {
        var kind = World.Capsules[capsule.CoreId].First(kind => kind.Rarity == (int)capsule.CoreRare);
        var prizes = World.RewardGroups[kind.RewardGroupId].ToList();
        // Useful prizes come first; if there are none, or they weigh nothing, any prize will do. A
        // recipe that an earlier capsule of the same call has brought counts here already.
        var prize = Draw(prizes.FindAll(IsOfUse), static row => row.Weight) ?? Draw(prizes, static row => row.Weight)
            ?? throw new InvalidOperationException($"Capsule {capsule.CoreId} holds nothing.");
        // Removed only after a prize is found, so a capsule without one stays, and before the
        // prize is given, so its place is free by then.
        State.Capsules.Remove(capsule);
        var result = new CoreResult { CoreId = capsule.CoreId, CoreRare = capsule.CoreRare };
        new CapsulePrize(player, result).Give(
            new() { Category = (ItemCategory)prize.Category, Type = (ItemSubCategory)prize.Type, Id = prize.ItemId, Amount = prize.Num });
        if (capsule.CoreRare >= CoreRare.A && player.GachaDraws.Medals is [var medal, ..])
            player.Gifts.Give(result.Bonus = ItemIds.Amount(medal.ItemId));
        return result;
    }

    /// <summary>A recipe that lasts for ever would be nothing the second time.</summary>
    bool IsOfUse(MasterRewardGroup prize) => (ItemCategory)prize.Category != ItemCategory.Recipe
        || !World.Recipes[prize.ItemId].IsPermanent || player.Belongings.CountOf(prize.ItemId) == 0;

    /// <summary>Takes what the player has waited with for too long. Capsules leave points towards a ticket.</summary>
    void Expire()
    {
        State.CoreTickets.RemoveAll(ticket => ticket.ExpireAt <= Now);
        if (State.StarPoint > 0 && State.StarPointExpireAt <= Now)
            (State.StarPoint, State.StarPointExpireAt) = (0, default);
        // Has to come before the lapsed capsules are counted, so that their points go to the new
        // gauge instead of being wiped with the old.
        if (State.TicketPointsRestUntil != default && State.TicketPointsRestUntil <= Now)
            (State.TicketPoint, State.TicketPointsRestUntil) = (0, default);

        var lapsed = State.Capsules.FindAll(capsule => capsule.Status == CoreStatus.None && capsule.ExpireAt <= Now);
        State.Capsules.RemoveAll(lapsed.Contains);
        foreach (var group in lapsed.GroupBy(static capsule => capsule.CoreRare))
        {
            // A rarity with the value 2 gives 3 points apiece, so 4 such capsules give 12.
            var points = group.Count() * ((int)group.Key + 1);
            if (State.LapsedCapsules.Find(info => info.CoreRare == group.Key) is not { } told)
                State.LapsedCapsules.Add(told = new() { CoreRare = group.Key });
            (told.Num, told.Point) = (told.Num + group.Count(), told.Point + points);
            AddTicketPoints(points);
        }
    }

    /// <summary>Points beyond the last ticket bring nothing, but they count: clients reckon back from the sum to where the gauge stood before.</summary>
    void AddTicketPoints(int points)
    {
        var (full, most) = (World[GeneralParamsGroupId.TicketGaugeMaxPoint], World[GeneralParamsGroupId.TicketGaugeRewardMaxNum]);
        var before = State.TicketPoint;
        State.TicketPoint += points;
        // Compares the tickets earned before and after, both capped. With 100 points to a ticket
        // and 3 tickets at most, going from 250 to 350 brings one, and from 350 to 450 none.
        if (Math.Min(State.TicketPoint / full, most) - Math.Min(before / full, most) is > 0 and var tickets)
            player.Gifts.Give(new() { Category = ItemCategory.Value, Type = ItemSubCategory.CoreTicket, Amount = tickets });
        // The end of the rest is set once, when the last ticket is reached; Expire empties the
        // gauge when that time has come.
        if (State.TicketPoint >= full * most && State.TicketPointsRestUntil == default)
            State.TicketPointsRestUntil = player.Game.Clock.NextDay;
    }

    T? Draw<T>(List<T> rows, Func<T, int> weight) where T : class
    {
        // Each row takes its weight off the ticket, and the one that brings it below 0 wins: with
        // weights 3, 1 and 6, ticket 3 falls to the second row. A row of weight 0 can't win. No
        // rows, or no weight at all, gives null, which callers have to deal with.
        var ticket = player.Game.Random.Next(Math.Max(rows.Sum(weight), 1));
        return rows.Find(row => (ticket -= weight(row)) < 0);
    }
}
