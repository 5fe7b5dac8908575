/*
 * Registers with the world what the ride app loads by asset path: the phone panel, the landmark
 * icons, the event screen with its banners, and a map with pictures and field data for each relief
 * plan. AddTo is the way in and hands every plan to AddProvince, which files its assets under the
 * plan's province id. Reliefs come from ReliefPlans but field data from FieldPlans, and the
 * province id is what joins the two.
 */
using System.Linq;
using Engine;

namespace Yarv.SampleWorld;

/// <summary>The taxi's app and its maps.</summary>
static class TaxiContent
{
    public static void AddTo(WorldBuilder world)
    {
        world.AddScreen($"OmbrPhone/{nameof(PanelSmartPhoneTaxi)}", TaxiScreen.Build(world.Kit));
        // Landmarks may share an icon id, so Distinct registers each id once.
        foreach (var icon in Stops.Landmarks.Select(static landmark => landmark.IconId).Distinct())
            world.AddPicture(AssetPath.Taxi.Icon.Of(icon), icon == "door" ? "taxi/door" : "taxi/stop");
        foreach (var plan in ReliefPlans.All)
            AddProvince(world, plan);

        world.AddScreen(EventBoardScreen.Build(world.Kit));
        Add(AssetPath.TravelBanner.EventField, 0, "event/back");
        Add(AssetPath.TravelBanner.EventField, Stops.EveTower, "event/festival");
        Add(AssetPath.TravelBanner.Dungeon, Dungeons.Cellar, "event/cellar");
        Add(AssetPath.TravelBanner.Dungeon, Dungeons.Gift, "event/gift");
        Add(AssetPath.TravelBanner.Dungeon, Dungeons.Star, "event/star");
        Add(AssetPath.EventFieldEventBanner, Fields.Eve, "event/festival_banner");
        Add(AssetPath.EventFieldEventBanner, EventBonuses.Festival, "event/medal_banner");

        void Add(AssetKind names, int id, string picture) => world.AddPicture(names.Of(id), picture);
    }

    static void AddProvince(WorldBuilder world, ReliefPlan plan)
    {
        var id = plan.Province;
        world.Add(AssetPath.Taxi.Map.Of(id), TaxiStage.Province(world, plan));
        Add(AssetPath.Taxi.Depth, "_depth");
        Add(AssetPath.Taxi.HD, "_hd");
        Add(AssetPath.Taxi.AreaButton, "_button");
        // Outdoor fields come first, then one entry of no width for each door, at the door's x.
        world.Add(AssetPath.MapData.Of(id), new MapData
        {
            Maps =
            [
                .. from field in FieldPlans.All
                   where field.Field.Province == id && !field.Field.IsDungeon
                   select new MapData.Map
                   {
                       // OfType drops a neighbour that is null, so a field at the end of a road
                       // lists one neighbour, followed by the dungeons behind its doors.
                       FieldId = field.Field.Id,
                       FieldRect = new Rect(field.Field.X, 0, field.Field.Width, field.Field.Height),
                       AdjacentFieldId =
                       [
                           .. new[] { field.Left, field.Right }.OfType<FieldPlan>().Select(static neighbour => neighbour.Field.Id),
                           .. Stops.DoorsIn(field).Select(static door => door.Dungeon),
                       ],
                       LandMarks = [.. Stops.OnMap(field)],
                   },

                // The road leads on to their doors where the map has a point for them.
                .. from field in FieldPlans.All
                   where field.Field.Province == id && !field.Field.IsDungeon
                   from door in Stops.DoorsIn(field)
                   select new MapData.Map { FieldId = door.Dungeon, FieldRect = new Rect(door.X, 0, 0, field.Field.Height) },
            ],
        });

        // Province 3 with "_hd" reads "taximap/3_hd"; the id is not padded here.
        void Add(AssetKind names, string picture) =>
            world.AddPicture(names.Of(id), $"taximap/{id}{picture}");
    }
}
