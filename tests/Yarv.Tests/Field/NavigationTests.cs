/*
 * Checks which spot NaviTargetSearch picks for a quest's target, seen from the origin. The field
 * data holds the spots by type and target, and the constructor adds the routes that lead from an
 * item to its enemy or collection target. Both tests go through Find, which turns the result into
 * the X of the spot, or into an empty text if there is none.
 */
using System.Numerics;
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv.Tests;

/// <summary>The way from 0 to what quests want. Each spot is named by its place.</summary>
public sealed class NavigationTests : ServiceTest
{
    const int Item = 5;

    readonly NaviData data = new()
    {
        NaviTypeDatas =
        [
            new() { NaviTargetType = NaviType.Enemy, NaviTargetDatas = [Target(1, Spot(30), Spot(10, quest: 8)), Target(2, Spot(20))] },
            new() { NaviTargetType = NaviType.Collection, NaviTargetDatas = [Target(70, Spot(40), Spot(45)), Target(71, Spot(1))] },
            new() { NaviTargetType = NaviType.Craft, NaviTargetDatas = [Target(0, Spot(50))] },
            new() { NaviTargetType = NaviType.Npc, NaviTargetDatas = [Target(3, Spot(60, field: 102), Spot(-70, field: 101))] },
        ],
    };

    public NavigationTests()
    {
        MasterDataManager.CreateObject();
        // Enemy 2 drops the item, by TargetArg2, and collection target 70 yields it, by
        // TargetArg4. Target 71 lies nearer, at 1, but no route names it, so it must not be found.
        MasterDataManager.I.MasterItemRoutes.Set(
        [
            new() { Id = 1, ItemId = Item, TargetType = CraftMaterialHintType.EnemyDrop, TargetArg2 = 2 },
            new() { Id = 2, ItemId = Item, TargetType = CraftMaterialHintType.Collect, TargetArg4 = 70 },
        ]);
    }

    [Theory]
    [InlineData(NaviType.Enemy, 1, 7, "30")]
    [InlineData(NaviType.Enemy, 1, 8, "10")]
    [InlineData(NaviType.Enemy, 9, 8, "")]
    [InlineData(NaviType.EnemyAll, 0, 7, "20")]
    [InlineData(NaviType.EnemyDropItem, Item, 7, "20")]
    [InlineData(NaviType.Collection, Item, 7, "40")]
    [InlineData(NaviType.CollectionAndEnemyDropItem, Item, 7, "20")]
    [InlineData(NaviType.Craft, 99, 7, "50")]
    [InlineData(NaviType.Npc, 3, 7, "-70")]
    [InlineData(NaviType.Dungeon, 1, 7, "")]
    public void The_nearest_spot_that_suits_the_quest_is_found(NaviType type, int id, int quest, string place) =>
        Assert.Equal(place, Find(type, id, quest));

    [Fact]
    public void What_is_empty_is_passed_over_as_long_as_there_is_more()
    {
        var spots = data.NaviTypeDatas[1].NaviTargetDatas[0].NaviObjectDatas;
        // With the spot at 40 empty the search moves on to 45. With both empty it falls back to
        // the nearest, as if none were.
        Assert.Equal(("45", "40"), (Find(NaviType.Collection, Item, 7, spots[0]), Find(NaviType.Collection, Item, 7, spots)));
        var enemies = data.NaviTypeDatas[0].NaviTargetDatas[0].NaviObjectDatas;
        Assert.Equal(("30", "10"), (Find(NaviType.Enemy, 1, 8, enemies[1]), Find(NaviType.Enemy, 1, 8, enemies)));
        // The fallback also spans both types: all that suits the item is empty, and 20 is again
        // the nearest.
        Assert.Equal("20", Find(NaviType.CollectionAndEnemyDropItem, Item, 7, [.. spots, .. data.NaviTypeDatas[0].NaviTargetDatas[1].NaviObjectDatas]));
    }

    /// <summary>
    /// Static, like Spot, because the initializer of an instance field cannot call instance
    /// methods.
    /// </summary>
    static NaviTargetData Target(int id, params NaviTargetObjectData[] spots) => new() { TargetId = id, NaviObjectDatas = spots };

    /// <summary>
    /// A quest or field of 0 binds the spot to none: it is found for quest 7 as for quest 8, and
    /// although only one field is open.
    /// </summary>
    static NaviTargetObjectData Spot(float x, int quest = 0, int field = 0) => new() { Position = new Vector3(x, 0, 0), QuestId = quest, FieldId = field };

    /// <summary>Only field 101 is open.</summary>
    string Find(NaviType type, int id, int quest, params NaviTargetObjectData[] empty) =>
        NaviTargetSearch.Search(data, type, id, quest, Vector3.Zero, empty, [101])?.Position.X.ToString() ?? "";
}
