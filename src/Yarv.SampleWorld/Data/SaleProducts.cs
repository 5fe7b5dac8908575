/*
 * Lists the gem packs, each made by one helper from its id, counts, price and name.
 */
using System.Collections.Generic;
using Yarv.WebAPI.Model;

namespace Yarv.SampleWorld;

/// <summary>Gems for sale. No money changes hands.</summary>
static class SaleProducts
{
    /// <summary>
    /// The second pack, for example, has 300 gems, 30 free ones and a price of 600.
    /// </summary>
    public static IReadOnlyList<SaleProduct> Rows =>
    [
        Product("gold_060", 60, 0, 120, "ジェム 60こ"),
        Product("gold_300", 300, 30, 600, "ジェム 300こ"),
        Product("gold_900", 900, 150, 1800, "ジェム 900こ"),
    ];

    /// <summary>
    /// The price goes in twice, so tax adds nothing, and the id is also the icon's name.
    /// </summary>
    static SaleProduct Product(string id, int gold, int extra, int price, string name) => new()
    {
        ProductId = id, GoldCount = gold, FreeGoldCount = extra, Price = price, PriceTaxInclude = price, ProductName = name, IconName = id,
    };
}
