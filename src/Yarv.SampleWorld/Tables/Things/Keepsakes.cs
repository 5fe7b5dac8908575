/*
 * Turns a table of quest items and event medals into item rows and icons under the same ids.
 */
using System.Collections.Generic;
using System.Linq;
using Yarv.WebAPI.Model;

namespace Yarv.SampleWorld;

/// <summary>Things of quests and the medals of events. Nobody buys them.</summary>
static class Keepsakes
{
    public const int FestivalMedal = 201000101;
    public const int Letter = 202000101;
    public const int StoreKey = 202000201;

    /// <summary>Lets one player into the great king's second show.</summary>
    public const int EncoreTicket = 202000301;

    public const int SomebodysParcel = 202000401;

    /// <summary>
    /// Each description starts with a line on the item's use, written out here by hand because Rows
    /// adds none, unlike the one for dishes. A new item needs that line and the \\n after it.
    /// </summary>
    static readonly (int Id, string Picture, string Name, string Desc)[] All =
    [
        (FestivalMedal, "medal", "文化祭メダル", "メダル交換所で使えます。\\nスペアの装備とも、とりかえてもらえる。"),
        (Letter, "letter", "わすれものの手紙", "クエストで使います。\\nあて名は「もちぬしさんへ」。うらの地図には、線が一本だけ。"),
        (StoreKey, "key", "倉庫のカギ", "クエストで使います。\\nわすれもの倉庫のカギ。なくさないでね、と書いてある。"),
        (EncoreTicket, "encore_ticket", "アンコール券", "アンコール公演で使います。\\n金曜の午後四時から三日間、前夜祭の とびらから。"),
        (SomebodysParcel, "parcel", "だれかの小包", "二十年後にあけます。\\n「二十年後のひなたへ」。ふると、だれかがわらう。"),
    ];

    public static IEnumerable<(int IconId, string Picture)> Icons => All.Select(item => (item.Id, item.Picture));

    /// <summary>
    /// All share rarity 3, and no selling price is passed.
    /// </summary>
    public static IEnumerable<MasterItem> Rows => All.Select(item => Things.Row(item.Id, item.Name, item.Desc, 3));
}
