/*
 * Builds the rows of two draws, one paid with gold or tickets and one with medals, out of two
 * tables of prize tuples. Rows reads both tables: Prize and MedalPrize turn each tuple into the
 * item a player is shown, and the weight is taken from the same tuple into a list beside it. The
 * two lists match by position only, so whatever is put into one must go into the other at the same
 * place. In both draws the weights come to 100, so a weight can be read as a percentage as long as
 * that sum is kept.
 */
using System.Collections.Generic;
using System.Linq;
using Yarv.Servers;
using Yarv.WebAPI.Model;
using static Yarv.WebAPI.Model.ItemIds;

namespace Yarv.SampleWorld;

/// <summary>The ふくびき: for gold or tickets, and for medals. Each button is a draw of its own, since a request names nothing else.</summary>
static class Gachas
{
    /// <summary>One in three is to be worn: of a hundred who spend all their first gems, one gets nothing but food.</summary>
    static readonly (int Item, int Amount, int Stars, int Weight)[] Prizes =
    [
        (Foods.Candy, 3, 1, 18), (Foods.Onigiri, 2, 1, 16), (Foods.Croquette, 1, 2, 11), (Foods.MelonBread, 1, 2, 11),
        (Foods.NoodleBread, 2, 3, 6), (Foods.Pudding, 3, 3, 5), (Clothes.Apron, 1, 3, 11), (Clothes.PaperHelmet, 1, 3, 11), (Clothes.BoxArmour, 1, 4, 7),
    ];

    /// <summary>Stamps come once; after that the most common prize comes in their place.</summary>
    static readonly (int Item, int Amount, int Stars, int Weight)[] MedalPrizes =
    [
        (Clothes.FlowerCrown, 1, 4, 2), (Recipes.BoxArmour, 1, 4, 3), (Clothes.Apron, 1, 3, 5), (Capsules.Star, 1, 3, 5), (Materials.GoldOrigami, 1, 3, 10),
        (Stamps.Id(12), 1, 2, 5), (Currencies.Money, 300, 2, 15), (Materials.Paint, 2, 2, 20), (Materials.DrawingPaper, 3, 1, 35),
    ];

    /// <summary>The golden ball: four in a hundred.</summary>
    static readonly GachaItem Riku = new()
    {
        Type = GachaItemType.Chara, Rarity = 4, Job = new GachaJob { JobId = Jobs.FirstOf(Pupils.Riku), AbilityId = Abilities.Special(WeaponType.Glove) },
    };

    /// <summary>
    /// Made anew at each read, apart from Riku, which is one shared object that stands in both
    /// lists of the first draw. Each row sets either Gacha or MedalGacha, never both. The two draws
    /// may both have the Id 1, while the numbers on their buttons differ: 101 to 103 and 201.
    /// </summary>
    public static IReadOnlyList<WorldGacha> Rows =>
    [
        new()
        {
            // Riku comes first in ItemList, so his 4 comes first in Weights; the nine prizes after
            // him add 96. The items picked up are found by their place in Prizes, counted from the
            // end: box armour, paper helmet, apron. A row added at the end of the table would
            // therefore change what is picked up. Eleven draws cost 300, as much as ten single
            // ones at 30.
            Gacha = new Gacha
            {
                Id = 1,
                Name = "ふくびき",
                HeaderImgId = 1,
                BackGroundImgId = 1,
                Description = "ガラガラ回して、なかまや服をあてよう！",
                StartAt = Calendar.Start,
                EndAt = Calendar.End,
                NewsUrl = "/pages/news.html",
                PickUpItemList = [Prize(Prizes[^1]), Riku, Prize(Prizes[^2]), Prize(Prizes[^3])],        // the first one goes at once
                ItemList = [Riku, .. Prizes.Select(Prize)],
                GachaButtonList =
                [
                    new() { GachaId = 101, Name = "1回", DrawCount = 1, PaymentType = GachaPaymentType.Gold, NeedNum = 30, ButtonImgId = 1 },
                    new() { GachaId = 102, Name = "11回", DrawCount = 11, PaymentType = GachaPaymentType.Gold, NeedNum = 300, ButtonImgId = 2 },
                    new()
                    {
                        GachaId = 103, Name = "ふくびき券で1回", DrawCount = 1, PaymentType = GachaPaymentType.Ticket,
                        TicketId = Currencies.GachaTicket, NeedNum = 1, ButtonImgId = 3,
                    },
                ],
            },
            Weights = [4, .. Prizes.Select(prize => prize.Weight)],
        },
        new()
        {
            MedalGacha = new MedalGacha
            {
                Id = 1,
                Name = "メダルふくびき",
                HeaderImgId = 2,
                BackGroundImgId = 2,
                Description = "文化祭メダルで、ここだけの服や材料をあてよう！",
                StartAt = Calendar.Start,
                EndAt = Calendar.End,
                NewsUrl = "/pages/news.html",
                PickUpItemList = [MedalPrize(MedalPrizes[2]), MedalPrize(MedalPrizes[0]), MedalPrize(MedalPrizes[4])],
                ItemList = [.. MedalPrizes.Select(MedalPrize)],
                GachaButtonList =
                [
                    new() { MedalGachaId = 201, Name = "1回", DrawCount = 1, ItemId = Keepsakes.FestivalMedal, NeedNum = 3, ButtonImgId = 4 },
                ],
            },
            Weights = [.. MedalPrizes.Select(prize => prize.Weight)],
        },
    ];

    /// <summary>
    /// Whatever is not equipment is marked as food, which fits a table that holds only foods and
    /// clothes. A prize of another category would need a case here first.
    /// </summary>
    static GachaItem Prize((int Item, int Amount, int Stars, int Weight) prize) =>
        new()
        {
            Type = Category(prize.Item) == ItemCategory.Equipment ? GachaItemType.Equipment : GachaItemType.Food,
            Rarity = prize.Stars, Item = Amount(prize.Item, prize.Amount),
        };

    /// <summary>
    /// Medals can win more kinds of things than gold, so the type follows the item's category.
    /// </summary>
    static MedalGachaItem MedalPrize((int Item, int Amount, int Stars, int Weight) prize)
    {
        // Made before the entry, since its Category decides the type below.
        var item = Amount(prize.Item, prize.Amount);
        // The stars are written on the item as well as on the entry; Prize sets them on the entry
        // alone.
        item.Rarity = prize.Stars;
        // Categories without a line of their own end up as Item, so a new one raises no error
        // here.
        return new()
        {
            Type = item.Category switch
            {
                ItemCategory.Value => MedalGachaItemType.Value,
                ItemCategory.Stamp => MedalGachaItemType.Stamp,
                ItemCategory.StarCore => MedalGachaItemType.StarCore,
                ItemCategory.Recipe => MedalGachaItemType.Recipe,
                ItemCategory.Equipment => MedalGachaItemType.Equipment,
                _ => MedalGachaItemType.Item,
            },
            Rarity = prize.Stars, Item = item,
        };
    }
}
