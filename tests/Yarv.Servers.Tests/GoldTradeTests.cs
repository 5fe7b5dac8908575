/*
 * Drives player.GoldTrade through its two steps: Ask grants a permission for a product, and Buy
 * uses it up and credits the gold. The constructor writes one product and registers one player;
 * the tests then set his birthday and compare status codes and his gold before and after.
 */
using System;
using Yarv.WebAPI.Model;

namespace Yarv.Servers.Tests;

/// <summary>Buying gold, and who has a say in it.</summary>
public sealed class GoldTradeTests : RuleTest
{
    const string Product = "chest";
    const int Amount = 1050, Yen = 1800;

    readonly Player player;

    public GoldTradeTests()
    {
        World.WriteRows(new SaleProduct { ProductId = Product, GoldCount = Amount - 150, FreeGoldCount = 150, PriceTaxInclude = Yen });
        player = Register();
    }

    [Theory]
    [InlineData(30, 20, null)]
    [InlineData(17, 11, StatusCode.ErrGoldOverLimitOfCharge)]
    [InlineData(15, 2, StatusCode.ErrGoldOverLimitOfCharge)]
    [InlineData(null, 0, StatusCode.ErrGoldChargeIsNotEnabled)]
    public void The_younger_the_player_the_less_can_be_bought_in_a_month(int? age, int most, StatusCode? refusal)
    {
        if (age is { } years)
            player.State.Setting.Birthday = Clock.Now.UtcDateTime.AddYears(-years);
        var (before, bought) = (player.State.Gold, 0);
        // Ends at the first refusal or at 20 purchases. Age 17 is refused after 11; age 30 stops
        // only at the cap, so no refusal is expected of him.
        while (bought < 20 && player.GoldTrade.Ask(Product, "").Result && player.GoldTrade.Buy(Amount))
            bought++;
        Assert.Equal((most, most * Amount), (bought, player.State.Gold - before));
        if (refusal is not { } code)
            return;

        Assert.Equal(code, player.GoldTrade.Ask(Product, "").StatusCode);
        Clock.Now = Clock.Now.AddMonths(1);
        // A new month opens the limit again, but not for the player without a birthday.
        Assert.Equal(age is not null, player.GoldTrade.Ask(Product, "").Result);
    }

    [Theory]
    [InlineData("nothing", Amount)]
    [InlineData(Product, Amount + 1)]
    [InlineData(null, Amount)]
    public void Nobody_gets_what_he_was_not_allowed_to_buy(string? asked, int amount)
    {
        player.State.Setting.Birthday = new DateTime(1990, 1, 1);
        if (asked is not null)
            player.GoldTrade.Ask(asked, "");
        Assert.False(player.GoldTrade.Buy(amount));
    }

    [Fact]
    public void A_permission_serves_once_and_the_stopper_only_makes_the_player_think()
    {
        player.State.Setting.Birthday = new DateTime(1990, 1, 1);
        player.State.Setting.StopperFlag = true;
        // Ask answers with an error code and still grants the permission: the first Buy succeeds,
        // the second finds it spent.
        Assert.Equal(StatusCode.ErrGoldOverLimiterOveruse, player.GoldTrade.Ask(Product, "").StatusCode);
        Assert.Equal((true, false), (player.GoldTrade.Buy(Amount), player.GoldTrade.Buy(Amount)));
    }
}
