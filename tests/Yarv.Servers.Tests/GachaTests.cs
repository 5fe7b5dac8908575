/*
 * Checks what the draw machines cost and give, on a player's state without servers. The
 * constructor writes one machine for each case and registers a player with 300 gold, just enough
 * for one press of the gold button. The tests then draw through GachaDraws and compare gold,
 * tickets, medals and belongings before and after. Refusals are checked with the same calls once
 * the means are used up.
 */
using System;
using System.Linq;
using Yarv.WebAPI.Model;

namespace Yarv.Servers.Tests;

/// <summary>Machines take what they cost and give what they show.</summary>
public sealed class GachaTests : RuleTest
{
    const int Onigiri = 800000101, Candy = 800000102, Medal = 201000101;
    const int ForGold = 1, ForTicket = 2, Ended = 3, ForMedals = 4, ForPupils = 5;

    readonly Player player;

    public GachaTests()
    {
        // Far enough ahead that these machines stay open whatever the test clock says; the ended
        // one gets no such date.
        var always = new DateTime(3000, 1, 1, 0, 0, 0, DateTimeKind.Utc);
        GachaItem[] prizes = [new() { Type = GachaItemType.Food, Item = ItemIds.Amount(Onigiri, 2) }, new() { Type = GachaItemType.Food, Item = ItemIds.Amount(Candy) }];
        GachaButton[] buttons =
        [
            new() { GachaId = ForGold, DrawCount = 11, PaymentType = GachaPaymentType.Gold, NeedNum = 300 },
            new() { GachaId = ForTicket, DrawCount = 1, PaymentType = GachaPaymentType.Ticket, NeedNum = 1 },
        ];
        // A weight belongs to the prize at the same place in ItemList, so 93 and 7 make the candy
        // come in 7 of 100 turns.
        World.WriteRows(
            new WorldGacha { Gacha = new() { EndAt = always, ItemList = [.. prizes], GachaButtonList = [.. buttons] }, Weights = [93, 7] },
            new WorldGacha
            {
                Gacha = new()
                {
                    EndAt = always,
                    ItemList = [new() { Type = GachaItemType.Chara, Job = new() { JobId = TestWorld.WonJob } }],
                    GachaButtonList = [new() { GachaId = ForPupils, DrawCount = 2, PaymentType = GachaPaymentType.Gold, NeedNum = 60 }],
                },
                Weights = [1],
            },
            new WorldGacha { Gacha = new() { ItemList = [.. prizes], GachaButtonList = [new() { GachaId = Ended, DrawCount = 1 }] }, Weights = [93, 7] },
            new WorldGacha
            {
                MedalGacha = new()
                {
                    EndAt = always,
                    ItemList = [new() { Type = MedalGachaItemType.Food, Item = ItemIds.Amount(Candy) }],
                    GachaButtonList = [new() { MedalGachaId = ForMedals, DrawCount = 1, ItemId = Medal, NeedNum = 3 }],
                },
                Weights = [1],
            });
        player = Register();
        player.State.Gold = 300;
    }

    [Fact]
    public void Gold_pays_all_turns_of_a_button_together()
    {
        // Counted before, because a new player may already own some food.
        var before = player.Belongings.CountOf(Onigiri) + player.Belongings.CountOf(Candy);
        var prizes = player.GachaDraws.Draw(ForGold);
        // One press costs 300 for its 11 turns together, not 300 for each.
        Assert.Equal((11, 0), (prizes.Count, player.State.Gold));
        Assert.Equal(before + prizes.Sum(prize => prize.Item.Amount), player.Belongings.CountOf(Onigiri) + player.Belongings.CountOf(Candy));
        Assert.Throws<Refusal>(() => player.GachaDraws.Draw(ForGold));
    }

    [Fact]
    public void The_ticket_that_ends_first_is_taken_and_ended_ones_are_worth_nothing()
    {
        player.State.GachaTickets =
        [
            new() { Id = 1, ExpireAt = Clock.Now.UtcDateTime.AddDays(2) }, new() { Id = 2, ExpireAt = Clock.Now.UtcDateTime.AddDays(1) },
            new() { Id = 3, ExpireAt = Clock.Now.UtcDateTime.AddDays(-1) },
        ];
        player.GachaDraws.Draw(ForTicket);
        // Ticket 2 ends a day before ticket 1 and is taken first. Ticket 3 is over and does not
        // appear in the list, so the third draw is refused.
        Assert.Equal([1L], player.GachaDraws.Tickets.Select(ticket => ticket.Id));
        player.GachaDraws.Draw(ForTicket);
        Assert.Throws<Refusal>(() => player.GachaDraws.Draw(ForTicket));
    }

    [Fact]
    public void Medals_pay_their_own_machine()
    {
        player.Belongings.AddItem(Medal, ItemSubCategory.Medal, 4);
        // One press costs 3 of the 4 medals, and the one left over is too little for another.
        Assert.Equal(1, player.GachaDraws.DrawForMedals(ForMedals).Medal.Amount);
        Assert.Throws<Refusal>(() => player.GachaDraws.DrawForMedals(ForMedals));
    }

    [Fact]
    public void Who_draws_a_job_twice_gets_something_else_instead()
    {
        var before = player.Belongings.CountOf(TestWorld.EntryTicket);
        // The only prize is a job and the button draws twice, so the second turn must repeat it
        // without any luck involved.
        var prizes = player.GachaDraws.Draw(ForPupils);
        Assert.Equal([true, false], prizes.Select(prize => prize.IsNew));
        // The first win carries no item, the repeated one brings tickets instead, two of them by
        // the count below.
        Assert.Equal((null, TestWorld.EntryTicket), (prizes[0].Item, prizes[1].Item.Id));
        Assert.Equal(before + 2, player.Belongings.CountOf(TestWorld.EntryTicket));
    }

    [Theory]
    [InlineData(Ended)]
    [InlineData(99)]
    public void Machines_that_are_gone_give_nothing(int button) => Assert.Throws<Refusal>(() => player.GachaDraws.Draw(button));

    [Fact]
    public void Prizes_come_as_often_as_their_weights_say()
    {
        const int turns = 200_000;
        // Over 18,000 presses at 300 gold need about 5.5 million, so the gold cannot run out on
        // the way.
        player.State.Gold = int.MaxValue;
        var candies = 0;
        for (var i = 0; i < turns / 11; i++)
            candies += player.GachaDraws.Draw(ForGold).Count(prize => prize.Item.Id == Candy);
        // The expected share is 0.07. With about 200,000 turns chance moves it by some 0.0006, so
        // the bounds are more than three times that away and a correct draw rarely fails.
        Assert.InRange(candies / (double)turns, 0.068, 0.072);
    }
}
