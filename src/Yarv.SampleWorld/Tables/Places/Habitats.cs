using System.Collections.Generic;
using System.Linq;
using Yarv.WebAPI.Model;

namespace Yarv.SampleWorld;

/// <summary>Where monsters live and where things can be collected, and with them the hints where to get an item.</summary>
static class Habitats
{
    public static readonly IReadOnlyDictionary<int, int[]> MonstersOf = new Dictionary<int, int[]>
    {
        [Fields.EastHill] = [Monsters.PinChick, Monsters.Eraser, Monsters.BandRabbit],
        [Fields.Pond] = [Monsters.TapeSnail, Monsters.GlueFrog],
        [Fields.PencilForest] = [Monsters.StampMushroom, Monsters.BrushTanuki, Monsters.PaperCrow],
        [Fields.RuledPass] = [Monsters.SharpenerLizard, Monsters.StickyNote],
        [Fields.RulerBridge] = [.. from monster in Monsters.All where monster.IsStrong select monster.Id],
    };

    static readonly (int Field, CollectionType Kind, int RewardGroup, int Item)[] Collecting =
    [
        (Fields.EastHill, CollectionType.MetalMining, Rewards.CrayonStones, Materials.CrayonStone),
        (Fields.EastHill, CollectionType.PlantFelling, Rewards.PaperFlowers, Materials.PaperFlower),
        (Fields.Pond, CollectionType.PlantFelling, Rewards.PaperFlowers, Materials.PaperFlower),
        (Fields.Pond, CollectionType.All, Rewards.PaintTubes, Materials.Paint),
        (Fields.PencilForest, CollectionType.HightPlace, Rewards.PencilTrees, Materials.Button),
        (Fields.RuledPass, CollectionType.MetalMining, Rewards.CrayonStones, Materials.CrayonStone),
        (Fields.RuledPass, CollectionType.PlantFelling, Rewards.NoteBushes, Materials.DrawingPaper),
        (Fields.Pond, CollectionType.Fishing, Rewards.EasyFish, Materials.RedFish),
        (Fields.Pond, CollectionType.Fishing, Rewards.NormalFish, Materials.BlueFish),
        (Fields.Pond, CollectionType.Fishing, Rewards.HardFish, Materials.GoldFish),
    ];

    public static IEnumerable<MasterItemRoute> Routes
    {
        get
        {
            var drops =
                from home in MonstersOf
                from monster in Monsters.All
                where home.Value.Contains(monster.Id)
                select Route(monster.Drop, CraftMaterialHintType.EnemyDrop, home.Key, monster.Id);
            var boss = Route(Materials.GoldOrigami, CraftMaterialHintType.EnemyDrop, Fields.Backstage, Monsters.MaskKing);
            var finds = Collecting.Select(place => Route(place.Item, CraftMaterialHintType.Collect, place.Field, (int)place.Kind, place.RewardGroup));
            var reward = Route(Materials.Paint, CraftMaterialHintType.QuestReward, Quests.Festival, Quests.Board);
            var goods = Shops.Offers.Where(offer => offer.Category == ItemCategory.Item)
                .Select(offer => Route(offer.ItemId, CraftMaterialHintType.Shop, offer.ShopId, 0));
            var works = Recipes.Rows.Select(recipe => Route(recipe.CraftItemId, CraftMaterialHintType.Craft, recipe.Id, 0));
            var prizes =
                from capsule in CapsulePrizes.Rows
                join prize in Rewards.Groups on capsule.RewardGroupId equals prize.GroupId
                where prize.Category == (int)ItemCategory.Item
                select Route(prize.ItemId, CraftMaterialHintType.Core, capsule.CoreId, 0);
            var rewards = Dungeons.Rows.Zip(Dungeons.Plans).SelectMany(static dungeon => dungeon.First.ClearRewards.Select(
                item => Route(item.Id, CraftMaterialHintType.Dungeon, dungeon.Second.RoomId, 0)));
            return drops.Append(boss).Concat(finds).Append(reward).Concat(goods).Concat(works).Concat(prizes).Concat(rewards)
                .DistinctBy(static route => (route.ItemId, route.TargetType, route.TargetArg1, route.TargetArg2)).Select((route, index) =>
            {
                route.Id = index + 1;
                return route;
            });
        }
    }

    static MasterItemRoute Route(int item, CraftMaterialHintType type, int where, int what, int rewardGroup = 0) => new()
    {
        ItemId = item,
        Category = ItemIds.Category(item),
        Type = ItemIds.Kind(item),
        TargetType = type,
        TargetArg1 = where,
        TargetArg2 = what,
        TargetArg4 = rewardGroup,
    };
}
