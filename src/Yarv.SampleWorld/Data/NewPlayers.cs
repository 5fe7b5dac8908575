/*
 * Puts together a new player's first characters, items, presents and looks, and equips a pupil for
 * a first appearance. Newcomer serves the starting party and the friend here, and the parties of
 * the residents too, so a change to it reaches them all.
 */
using System.Linq;
using Yarv.Servers;
using Yarv.WebAPI.Model;
using static Yarv.WebAPI.Model.ItemIds;

namespace Yarv.SampleWorld;

/// <summary>What a new player starts with.</summary>
static class NewPlayers
{
    /// <summary>
    /// Gives stamps 1 to 8. Stamp 12, a prize of the medal draw, lies outside and is still to be
    /// won.
    /// </summary>
    const int FirstStamps = 8;

    /// <summary>
    /// Built once and shared by all who read it. The jobs are taken from Jobs.Won by position, so a
    /// new order there changes which job is given and which comes as a present.
    /// </summary>
    public static readonly WorldNewPlayer Row = new()
    {
        Characters = [Newcomer(Pupils.Hinata), Newcomer(Pupils.Sota), Newcomer(Pupils.Tsumugi)],
        Gifts =
        [
            Amount(Currencies.Money, 1000),
            Amount(Currencies.Gold, 300),
            Amount(Foods.Onigiri, 5),
            Amount(Capsules.Red),
            Amount(Foods.VioletInk, 2),
            .. Enumerable.Range(1, FirstStamps).Select(number => Amount(Stamps.Id(number))),
            Amount(Recipes.GrilledFish),
            Amount(Recipes.NoodleBread),
            Amount(Recipes.Onigiri),
            Amount(Recipes.PaperHelmet),
            Amount(Recipes.MasterRuler),

            // For the first draw, and the first two things to cook. One of them is for a quest.
            Amount(Currencies.GachaTicket),
            Amount(Materials.Bread),
            Amount(Materials.Chopsticks, 2),

            // One of ひなた's other jobs, and what it takes to raise it.
            Amount(Jobs.Won[0].ReleaseItem),
            Amount(Materials.GoldOrigami),

            // To change into.
            Amount(Weapons.Plain(WeaponType.Sword)),
            Amount(Weapons.Plain(WeaponType.Spear)),
            Amount(Clothes.Hoodie),
            Amount(Clothes.Beret),
        ],
        Presents =
        [
            new() { Info = "入学おめでとう！", Item = Amount(Currencies.CapsuleTicket) },
            new() { Info = "新聞部が 待っています", Item = Amount(Jobs.Won[1].ReleaseItem) },
            new() { Info = "文化祭の のこりです", Item = Amount(Keepsakes.FestivalMedal, 3) },
        ],
        Looks = [Weapons.Master(WeaponType.Spear), Clothes.FlowerCrown],
        Galleries = [SampleWorld.Galleries.FirstStage, SampleWorld.Galleries.Schoolyard, SampleWorld.Galleries.Festival],
        Lessons = [.. FieldLessons.OnTheWay],
        Friends = [Newcomer(Pupils.Riku)],
    };

    /// <summary>
    /// Looks the pupil up by number and takes weapon and body from that entry.
    /// </summary>
    public static WorldNewCharacter Newcomer(int id)
    {
        // Throws if no pupil, or more than one, has this number.
        var pupil = Pupils.All.Single(one => one.Id == id);
        // The pupil names only a kind of weapon; Weapons.First turns it into an item.
        return new() { PlayerCharaId = id, WeaponId = Weapons.First(pupil.Weapon), BodyId = pupil.Body };
    }
}
