/*
 * Lists the four ranks of the lottery, each made by Rank with its weight and prizes. The weights
 * 3, 12, 30 and 55 add up to 100, so raising one means lowering another.
 */
using System.Collections.Generic;
using Yarv.Servers;
using Yarv.WebAPI.Model;
using static Yarv.WebAPI.Model.ItemIds;

namespace Yarv.SampleWorld;

/// <summary>What the weekly lots can win. Each of a hundred wins something.</summary>
static class Lots
{
    /// <summary>
    /// Rank puts it on each row, so all ranks share one header.
    /// </summary>
    public const int Header = 1;

    public static IReadOnlyList<WorldLottery> Rows =>
    [
        Rank(1, 3, Amount(Currencies.Gold, 100), Amount(Currencies.GachaTicket)),
        Rank(2, 12, Amount(Currencies.Gold, 30), Amount(Foods.Pudding, 2)),
        Rank(3, 30, Amount(Currencies.CapsuleTicket), Amount(Currencies.Money, 300)),
        Rank(4, 55, Amount(Foods.Onigiri, 3)),
    ];

    static WorldLottery Rank(int rank, int weight, params GeneralItem[] prizes) =>
        new() { Rank = rank, Weight = weight, Prizes = [.. prizes], HeaderImgId = Header };
}
