/*
 * Works out where each item can be had, as rows of item, kind of source and place, by searching
 * the other tables of the world. Routes gathers eight sources, turns each match into a row with
 * Route, drops repeats and numbers what is left. Finds and StoryGifts add by hand what those
 * tables don't link, and Homes narrows monsters and finds to open fields outside the event
 * province. Origins reads Routes back and keeps the rows whose first argument is a field.
 */
using System.Collections.Generic;
using System.Linq;
using Yarv.WebAPI.Model;

namespace Yarv.SampleWorld;

/// <summary>The hints where to get an item, from all that the plans of the fields hold.</summary>
static class Habitats
{
    /// <summary>What is found at a spot, and the item that hints name.</summary>
    static readonly (Thing Spot, CollectionType Kind, int RewardGroup, int Item)[] Finds =
    [
        (Treasures.CrayonStone, CollectionType.MetalMining, Rewards.CrayonStones, Materials.CrayonStone),
        (Treasures.PaperFlower, CollectionType.PlantFelling, Rewards.PaperFlowers, Materials.PaperFlower),
        (Treasures.PaintTube, CollectionType.All, Rewards.PaintTubes, Materials.Paint),
        (Treasures.PencilTree, CollectionType.HightPlace, Rewards.PencilTrees, Materials.Button),
        (Treasures.NoteBush, CollectionType.PlantFelling, Rewards.NoteBushes, Materials.DrawingPaper),
        (FishingSpots.Shore, CollectionType.Fishing, Rewards.EasyFish, Materials.RedFish),
        (FishingSpots.Shore, CollectionType.Fishing, Rewards.NormalFish, Materials.BlueFish),
        (FishingSpots.Shore, CollectionType.Fishing, Rewards.HardFish, Materials.GoldFish),
    ];

    /// <summary>What a story gives, so that nobody who holds it hears that it can't be had.</summary>
    static readonly (int Item, int Story)[] StoryGifts =
        [(Materials.Paint, Festival.Number), (Keepsakes.Letter, Festival.Number), (Keepsakes.SomebodysParcel, LateParcels.Number)];

    /// <summary>Where one can always go: hints lead to no event.</summary>
    static readonly IReadOnlyList<FieldPlan> Homes =
        [.. FieldPlans.All.Where(plan => plan.Field is { IsDungeon: false, Province: not Fields.Eve })];

    /// <summary>The fields that hold an item.</summary>
    public static IEnumerable<(int Item, int Field)> Origins => Routes
        .Where(static route => route.TargetType is CraftMaterialHintType.EnemyDrop or CraftMaterialHintType.Collect)
        .Select(static route => (route.ItemId, route.TargetArg1));

    /// <summary>
    /// Nothing is kept: each enumeration searches the tables again and makes new rows, so a caller
    /// that needs the rows more than once does well to hold a list.
    /// </summary>
    public static IEnumerable<MasterItemRoute> Routes
    {
        get
        {
            // One row for each pair of field and monster, however many homes the monster has
            // there, since Any asks only whether there is one.
            var drops =
                from plan in Homes
                from monster in Monsters.All
                where plan.Enemies.Values.Any(home => home.Enemy == monster.Id)
                select Route(monster.Drop, CraftMaterialHintType.EnemyDrop, plan.Field.Id, monster.Id);
            // Homes has no dungeons, so bosses are looked for in all plans, and among the Crowds
            // instead of the Enemies. A boss whose Drop is 0 gets no row.
            var bosses =
                from plan in FieldPlans.All
                where plan.Field.IsDungeon
                from monster in Monsters.All
                where monster is { Type: EnemyType.Boss, Drop: not 0 } && plan.Crowds.Values.Any(hall => hall.Enemy == monster.Id)
                select Route(monster.Drop, CraftMaterialHintType.EnemyDrop, plan.Field.Id, monster.Id);
            // One spot can give several rows: a field with a Shore gets three, for the red, the
            // blue and the gold fish, each with its own reward group.
            var finds =
                from plan in Homes
                from find in Finds
                where plan.Things.Values.Any(thing => thing.Kind == find.Spot)
                select Route(find.Item, CraftMaterialHintType.Collect, plan.Field.Id, (int)find.Kind, find.RewardGroup);
            // The place is the number of the story here, and the second argument the board.
            var gifts = StoryGifts.Select(static gift => Route(gift.Item, CraftMaterialHintType.QuestReward, gift.Story, Quests.Board));

            // What a keeper fetches only for her friends isn't on the shelf for everybody.
            var goods = Shops.Offers
                .Where(offer => offer is { Category: ItemCategory.Item, CondType: UnlockTargetType.None } && offer.ShopId != Shops.MedalShop)
                .Select(offer => Route(offer.ItemId, CraftMaterialHintType.Shop, offer.ShopId, 0));
            var works = Recipes.Rows.Select(recipe => Route(recipe.CraftItemId, CraftMaterialHintType.Craft, recipe.Id, 0));
            // A capsule row names only a reward group; the join opens it into its prizes, of which
            // those of category Item count.
            var prizes =
                from capsule in CapsulePrizes.Rows
                join prize in Rewards.Groups on capsule.RewardGroupId equals prize.GroupId
                where prize.Category == (int)ItemCategory.Item
                select Route(prize.ItemId, CraftMaterialHintType.Core, capsule.CoreId, 0);
            // Zip pairs rows and plans by position, so both lists must keep the same order: the
            // rewards come from the row, the room from the plan.
            var rewards = Dungeons.Rows.Zip(Dungeons.Plans).SelectMany(static dungeon => dungeon.First.ClearRewards.Select(
                item => Route(item.Id, CraftMaterialHintType.Dungeon, dungeon.Second.RoomId, 0)));
            // The same prize in two groups of one capsule would come twice, so rows alike in item,
            // type and first two arguments become one. The reward group isn't compared.
            return drops.Concat(bosses).Concat(finds).Concat(gifts).Concat(goods).Concat(works).Concat(prizes).Concat(rewards)
                .DistinctBy(static route => (route.ItemId, route.TargetType, route.TargetArg1, route.TargetArg2)).Select((route, index) =>
            {
                // Numbers are given after the repeats are gone, so they run from 1 without gaps. A
                // new row early in the order shifts all ids behind it.
                route.Id = index + 1;
                return route;
            });
        }
    }

    /// <summary>
    /// What the arguments mean depends on the type: field and monster for a drop, field and kind of
    /// collecting for a find, shop and 0 for goods. The id stays unset until Routes numbers the
    /// row.
    /// </summary>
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
