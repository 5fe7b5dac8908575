/*
 * Turns a table of cooked dishes into item rows and icons, using the dish's id for both.
 */
using System.Collections.Generic;
using System.Linq;
using Yarv.WebAPI.Model;

namespace Yarv.SampleWorld;

/// <summary>What the craft room cooks to be sold.</summary>
static class Dishes
{
    public const int Stew = 250000101;
    public const int GrilledFish = 251000101;
    public const int Soup = 253000101;
    public const int LunchBox = 254000101;

    /// <summary>
    /// Sell is the only number that differs between dishes.
    /// </summary>
    static readonly (int Id, string Picture, string Name, string Desc, int Sell)[] All =
    [
        (Stew, "stew", "給食シチュー", "おかわりの列ができる一品。", 60),
        (GrilledFish, "grilled_fish", "焼きアカペン", "赤ペンなのに、こげ目は黒。", 45),
        (Soup, "soup", "えのぐスープ", "きれいな色は野菜の色。絵の具は入っていません。", 50),
        (LunchBox, "lunch_box", "遠足べんとう", "ふたをあけるまでが、おべんとう。", 90),
    ];

    public static IEnumerable<(int IconId, string Picture)> Icons => All.Select(dish => (dish.Id, dish.Picture));

    /// <summary>
    /// Puts the same first line before each description, so Desc holds only what is special to the
    /// dish. The 2 is the rarity shared by all.
    /// </summary>
    public static IEnumerable<MasterItem> Rows => All.Select(dish => Things.Row(dish.Id, dish.Name, "売るための料理です。工作室の「アイテム」でつくります。\\n" + dish.Desc, 2, dish.Sell));
}
