using System.Collections.Generic;
using System.Linq;
using Yarv.WebAPI.Model;
using static Yarv.WebAPI.Model.ItemIds;

namespace Yarv.SampleWorld;

/// <summary>A present for each of the first seven days.</summary>
static class LoginBonuses
{
    static readonly GeneralItem[] Gifts =
    [
        Amount(Foods.Onigiri, 3), Amount(Currencies.Money, 300), Amount(Foods.Milk, 2), Amount(Currencies.CapsuleTicket),
        Amount(Materials.Paint, 3), Amount(Foods.Pudding, 2), Amount(Currencies.Gold, 50),
    ];

    public static IReadOnlyList<MasterLoginBonus> Rows => [new() { Id = 1, StartAt = Calendar.Start, EndAt = Calendar.End }];

    public static IEnumerable<MasterLoginBonusPresent> Presents => Gifts.Select((present, day) => new MasterLoginBonusPresent
    {
        Id = day + 1,
        LoginBonusId = 1,
        Times = day + 1,
        Presents = [present],
        FrameId = day + 1 == Gifts.Length ? 1 : 0,
    });
}
