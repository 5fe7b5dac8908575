/*
 * Makes the weighted groups from which rewards are drawn, and the rows that tell what each monster
 * gives. Groups makes four rows for each monster with a drop, adds the fixed table Found, and lets
 * Row number them all in one sequence. A monster's four weights are its DropWeight, 10, 2 and the
 * rest up to 100, the last for nothing at all: with 60 they are 60, 10, 2 and 28. DropWeight must
 * therefore not exceed 88. Another monster with a drop moves the ids of the rows behind it by
 * four, but not their group numbers.
 */
using System.Collections.Generic;
using System.Linq;
using Yarv.WebAPI.Model;

namespace Yarv.SampleWorld;

/// <summary>What is drawn when a monster falls, something is collected or a capsule opens. A monster's group has its number.</summary>
static class Rewards
{
    /// <summary>
    /// These numbers share one space with the monsters' ids, which are group numbers as well, so no
    /// monster may have one of them.
    /// </summary>
    public const int CrayonStones = 10001;
    public const int PaperFlowers = 10002;
    public const int PaintTubes = 10003;
    public const int NoteBushes = 10004;
    public const int PencilTrees = 10005;
    public const int Satchels = 10006;
    /// <summary>
    /// Each of the three fish groups holds a single kind of fish; only the amount can vary.
    /// </summary>
    public const int EasyFish = 10011;
    public const int NormalFish = 10012;
    public const int HardFish = 10013;
    public const int RedCapsule = 20001;
    public const int BlueCapsule = 20002;
    public const int StarCapsule = 20003;
    public const int FestivalCapsule = 20004;
    public const int PupilCapsule = 20005;
    /// <summary>
    /// Gives further capsules rather than what is in them.
    /// </summary>
    public const int CapsuleBox = 20006;
    /// <summary>
    /// The fine ones lie ten above the plain ones: 20001 becomes 20011, and 20002 becomes 20012.
    /// </summary>
    public const int FineRedCapsule = 20011;
    public const int FineBlueCapsule = 20012;

    /// <summary>
    /// The weights of each group add up to 100, so they read as percentages: PaperFlowers has 60,
    /// 25 and 15. There is no row for nothing here, so unlike a monster these groups hold an item
    /// in every row.
    /// </summary>
    static readonly (int Group, int Item, int Amount, int Weight)[] Found =
    [
        (CrayonStones, Materials.CrayonStone, 1, 70), (CrayonStones, Materials.Button, 1, 30),
        (PaperFlowers, Materials.PaperFlower, 1, 60), (PaperFlowers, Materials.DrawingPaper, 1, 25), (PaperFlowers, Materials.Cord, 1, 15),
        (PaintTubes, Materials.Paint, 1, 60), (PaintTubes, Materials.Cloth, 1, 40),
        (NoteBushes, Materials.DrawingPaper, 2, 60), (NoteBushes, Materials.StickyNotes, 1, 40),
        (PencilTrees, Materials.Button, 1, 50), (PencilTrees, Materials.Chopsticks, 2, 50),
        (Satchels, Materials.Paint, 3, 35), (Satchels, Materials.Cardboard, 5, 35), (Satchels, Materials.GoldPin, 3, 30),

        // The player has held the fish up already, so nothing else may come.
        (EasyFish, Materials.RedFish, 1, 90), (EasyFish, Materials.RedFish, 2, 10),
        (NormalFish, Materials.BlueFish, 1, 70), (NormalFish, Materials.BlueFish, 2, 30),
        (HardFish, Materials.GoldFish, 1, 100),

        (RedCapsule, Currencies.Money, 100, 35), (RedCapsule, Currencies.Experience, 80, 35), (RedCapsule, Materials.Cardboard, 3, 30),
        (BlueCapsule, Currencies.AbilityExperience, 20, 35), (BlueCapsule, Materials.Chopsticks, 3, 35), (BlueCapsule, Materials.Cloth, 3, 30),
        (FineRedCapsule, Currencies.Experience, 300, 50), (FineRedCapsule, Currencies.Money, 300, 50),
        (FineBlueCapsule, Recipes.LunchBox, 1, 30), (FineBlueCapsule, Recipes.Flower, 1, 30), (FineBlueCapsule, Materials.Paint, 3, 40),
        (StarCapsule, Currencies.Experience, 1000, 20), (StarCapsule, Currencies.Money, 1000, 40), (StarCapsule, Materials.GoldOrigami, 1, 40),
        (FestivalCapsule, Keepsakes.FestivalMedal, 3, 60), (FestivalCapsule, Keepsakes.FestivalMedal, 6, 15), (FestivalCapsule, Materials.Origami, 3, 25),
        (PupilCapsule, Jobs.Invitation(Pupils.Hinata), 1, 20), (PupilCapsule, Jobs.Invitation(Pupils.Sota), 1, 20),
        (PupilCapsule, Jobs.Invitation(Pupils.Tsumugi), 1, 20), (PupilCapsule, Jobs.Invitation(Pupils.Riku), 1, 40),

        (CapsuleBox, Capsules.Blue, 1, 45), (CapsuleBox, Capsules.Festival, 1, 35), (CapsuleBox, Capsules.Star, 1, 20),
    ];

    /// <summary>Three in five monsters leave something, strong ones three times as much. One in ten leaves a capsule, one in fifty that of the festival.</summary>
    public static IEnumerable<MasterRewardGroup> Groups => Monsters.All.Where(monster => monster.Drop != 0)
        .SelectMany(monster => new[]
        {
            (monster.Id, monster.Drop, monster.IsStrong ? 3 : 1, monster.DropWeight), (monster.Id, monster.IsStrong ? Capsules.Blue : Capsules.Red, 1, 10),
            (monster.Id, Capsules.Festival, 1, 2), (monster.Id, 0, 0, 88 - monster.DropWeight),
        })
        .Concat(Found)
        .Select((row, index) => Row(index + 1, row));

    /// <summary>
    /// Uses the same condition as Groups, so each RewardGroupId has its rows there. One row covers
    /// levels 1 to 99, and the amounts follow from Worth: 600 gives 12 to 15 for Brave and 10 to 20
    /// for Money.
    /// </summary>
    public static IEnumerable<MasterEnemyReward> OfMonsters => Monsters.All.Where(monster => monster.Drop != 0).Select(monster => new MasterEnemyReward
    {
        Id = monster.Id,
        EnemyId = monster.Id,
        LevelMin = 1,
        LevelMax = 99,
        BraveMin = monster.Worth / 50,
        BraveMax = monster.Worth / 40,
        MoneyMin = monster.Worth / 60,
        MoneyMax = monster.Worth / 30,
        RewardGroupId = monster.Id,
    });

    /// <summary>
    /// Category and type are worked out from the item's number, so the tables need not repeat them.
    /// The monsters' empty row comes through here too, with item 0 and amount 0.
    /// </summary>
    static MasterRewardGroup Row(int id, (int Group, int Item, int Amount, int Weight) row) => new()
    {
        Id = id,
        GroupId = row.Group,
        Category = (int)ItemIds.Category(row.Item),
        Type = (int)ItemIds.Kind(row.Item),
        ItemId = row.Item,
        Num = row.Amount,
        Weight = row.Weight,
    };
}
