using System.Collections.Generic;
using System.Linq;
using Yarv.WebAPI.Model;
using static Yarv.WebAPI.Model.ItemIds;

namespace Yarv.SampleWorld;

/// <summary>What players get for coming back: a week that begins again and again, and two weeks of medals for the festival.</summary>
static class LoginBonuses
{
    /// <summary>Of days with medals. Cards have the others themselves: plain ones, and gold ones for the seventh day.</summary>
    public const int FestivalFrame = 2;

    const int GoldFrame = 1;
    const int Week = 1;
    const int Festival = 2;

    static readonly GeneralItem[] Gifts =
    [
        Amount(Foods.Onigiri, 3), Amount(Currencies.Money, 300), Amount(Foods.Milk, 2), Amount(Currencies.CapsuleTicket),
        Amount(Materials.Paint, 3), Amount(Foods.Feast), Amount(Currencies.Gold, 50),
    ];

    static readonly GeneralItem[] FestivalGifts =
        [.. Enumerable.Range(1, 14).Select(day => day % 7 == 0 ? Amount(Currencies.Gold, 30) : Amount(Keepsakes.FestivalMedal, 1 + day % 3))];

    public static IReadOnlyList<MasterLoginBonus> Rows =>
    [
        new() { Id = Week, StartAt = Calendar.Start, EndAt = Calendar.End },
        new() { Id = Festival, StartAt = Calendar.Start, EndAt = Calendar.End, ResourceId = 1 },
    ];

    public static IEnumerable<MasterLoginBonusPresent> Presents => [.. Days(Week, Gifts), .. Days(Festival, FestivalGifts)];

    static IEnumerable<MasterLoginBonusPresent> Days(int campaign, GeneralItem[] gifts) => gifts.Select((present, day) => new MasterLoginBonusPresent
    {
        Id = (campaign - 1) * 100 + day + 1,
        LoginBonusId = campaign,
        Times = day + 1,
        Presents = [present],
        FrameId = (day + 1) % 7 == 0 ? GoldFrame : campaign == Festival ? FestivalFrame : 0,
    });
}
