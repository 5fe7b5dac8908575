/*
 * Collects the places of enemies, people and things from the plans and files them for quests to
 * point at. AddTo chooses which plans share a file, SpotsOf lists their spots, and Add groups
 * these by type and Target by id. TargetOf decides what a placed thing counts as.
 */
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Yarv.WebAPI.Model;

namespace Yarv.SampleWorld;

/// <summary>Tells where everything stands to which quests may lead: one file for each province, and one for each dungeon.</summary>
static class NavigationContent
{
    public static void AddTo(WorldBuilder world)
    {
        foreach (var province in FieldPlans.All.Where(plan => !plan.Field.IsDungeon).GroupBy(plan => plan.Field.Province))
            Add(world, AssetPath.NaviData, province.Key, province);
        // A dungeon's file goes by its field id, a province's by the province number, so the two
        // need their different asset kinds.
        foreach (var plan in FieldPlans.All.Where(plan => plan.Field.IsDungeon))
            Add(world, AssetPath.DungeonNaviData, plan.Field.Id, [plan]);
    }

    /// <summary>
    /// Groups twice, by type and then by id: an enemy that stands at three places becomes one
    /// target with three positions.
    /// </summary>
    static void Add(WorldBuilder world, AssetKind names, int id, IEnumerable<FieldPlan> plans) => world.Add(names.Of(id), new NaviData
    {
        NaviTypeDatas =
        [
            .. from spot in plans.SelectMany(SpotsOf)
               group spot by spot.Type into type
               select new NaviTypeData { NaviTargetType = type.Key, NaviTargetDatas = [.. type.GroupBy(spot => spot.Id).Select(Target)] },
        ],
    });

    static NaviTargetData Target(IGrouping<int, Spot> spots) => new()
    {
        TargetId = spots.Key,
        NaviObjectDatas = [.. spots.Select(spot => new NaviTargetObjectData { QuestId = spot.Quest, FieldId = spot.Field, Position = new Vector3(spot.Place, 0) })],
    };

    static IEnumerable<Spot> SpotsOf(FieldPlan plan)
    {
        // Find counts from the field's own left end, so the corner is added: 10.5 in a field with
        // X 200 becomes 210.5.
        var (field, corner) = (plan.Field.Id, new Vector2(plan.Field.X, 0));
        IEnumerable<(char Letter, NaviType Type, int Id)> targets =
        [
            .. plan.Enemies.Select(enemy => (enemy.Key, NaviType.Enemy, enemy.Value.Enemy)),
            .. plan.People.Select(person => (person.Key, NaviType.Npc, person.Value.Number)),
            .. from thing in plan.Things
               let target = TargetOf(thing.Value)
               where target.Type != NaviType.None
               select (thing.Key, target.Type, target.Id),
        ];
        // A letter drawn several times gives a spot for each place. Prey of quests has no letter:
        // it stands on the ground at its X and carries the number of its quest, where the others
        // keep 0.
        return
            (from target in targets
             from place in plan.Find(target.Letter)
             select new Spot(target.Type, target.Id, field, corner + place))
            .Concat(Quests.PreyIn(field).Select(wanted =>
                new Spot(NaviType.Enemy, wanted.Prey.Enemy, field, corner + plan.PlaceAt(wanted.Prey.X), wanted.Quest)));
    }

    /// <summary>
    /// Gives None for things to which no quest leads, and SpotsOf drops those.
    /// </summary>
    static (NaviType Type, int Id) TargetOf(PlacedThing thing)
    {
        var data = new PlacementSaveData();
        // A thing keeps its settings in Fill, so they are written into fresh data and read back
        // below as the parameters of its type.
        thing.Fill?.Invoke(data);
        // The first case that fits wins. Collections are matched with their derived types, the
        // other types exactly, and the last two signs by kind. Fishing areas go by the Easy of
        // their first catch, so they need at least one.
        return thing.Kind.Type switch
        {
            var type when type.IsAssignableTo(typeof(CollectionObjectBase)) =>
                (NaviType.Collection, data.Read<CollectionObjectBaseParams>().Rewards),
            var type when type == typeof(FishingArea) => (NaviType.Collection, data.Read<FishingAreaParams>().Catches[0].Easy),
            var type when type == typeof(LightingQuestSignageObject) =>
                (NaviType.Board, data.Read<LightingQuestSignageObjectParams>().Board),
            var type when type == typeof(LightInstanceDungeonObject) => (NaviType.Dungeon, data.Read<LightDungeonObjectParams>().Group),
            _ when thing.Kind == Signs.Craft => (NaviType.Craft, 0),
            _ when thing.Kind == Signs.Rush => (NaviType.Dungeon, Fields.KingsGym),
            _ => (NaviType.None, 0),
        };
    }

    /// <param name="Place">In the province.</param>
    /// <param name="Quest">For which alone it is there; 0 for all.</param>
    sealed record Spot(NaviType Type, int Id, int Field, Vector2 Place, int Quest = 0);
}
