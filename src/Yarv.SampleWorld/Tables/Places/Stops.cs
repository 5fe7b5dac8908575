using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Yarv.Servers;
using Yarv.WebAPI.Model;

namespace Yarv.SampleWorld;

/// <summary>The stops between which players travel.</summary>
static class Stops
{
    public const int QuestBoard = 1;
    public const int PondSide = 2;
    public const int PassTop = 3;
    public const int EveTower = 4;

    /// <summary>Before the way down to the cellar, for those who travel to dungeons.</summary>
    public const int CellarDoor = 5;

    /// <summary>Before the last door: who falls behind it doesn't have to cross the bridge again.</summary>
    public const int BridgeEnd = 6;

    /// <summary>Before the door at the pond, for those who travel to dungeons.</summary>
    public const int PondDoor = 7;

    /// <param name="X">In its province.</param>
    /// <param name="Aside">From the road, on the map, in hundred-thousandths of its units.</param>
    sealed record Stop(int Id, string Name, string Desc, int Province, int Field, int X, int Left, int Right, (int X, int Y) Aside = default)
    {
        public bool IsOnMap { get; init; } = true;
    }

    static readonly (int Dungeon, int Field, (int X, int Y) Aside)[] Doors =
        [(Fields.LostStore, Fields.PencilForest, (60000, 12000)), (Fields.Backstage, Fields.RulerBridge, (0, 0))];

    /// <summary>No field lies behind the tower's door, only floors.</summary>
    static readonly MasterLandmark Tower = new() { Id = Dungeons.Tower, Name = "教科書の塔", Desc = "", IconId = "door", ZoomClip = 1 };

    static readonly Stop[] All =
    [
        new(QuestBoard, "学園前", "ここから、どこへでも。", Fields.Plain, Fields.SchoolYard, 47, 0, PondSide, (6000, -38000)),
        new(PondSide, "池のほとり", "つりざおを、わすれずに。", Fields.Plain, Fields.Pond, 211, QuestBoard, PassTop),
        new(PassTop, "峠のてっぺん", "線のむこうまで、見わたせる。", Fields.Highland, Fields.RuledPass, 75, PondSide, BridgeEnd, (-80000, 6000)),
        new(BridgeEnd, "橋のむこう", "まくが 上がるまで、ひと休み。", Fields.Highland, Fields.RulerBridge, 208, PassTop, 0, (51000, -29000)),
        new(EveTower, "やぐらの下", "お祭りは、もう はじまっている。", Fields.Eve, Fields.EvePlaza, 9, 0, 0),
        new(CellarDoor, "けしごむ通りの入口", "足もとに、お気をつけて。", Fields.Plain, Fields.EastHill, 94, 0, 0) { IsOnMap = false },
        new(PondDoor, "日がわりの とびら", "あけてからの、おたのしみ。", Fields.Plain, Fields.Pond, 251, 0, 0) { IsOnMap = false },
    ];

    /// <summary>The ground at both ends of every field stands at this height.</summary>
    public const int Ground = 5;

    public static IEnumerable<MasterFastTravel> Rows => All.Select(stop => new MasterFastTravel
    {
        Id = stop.Id,
        Name = stop.Name,
        ProvinceId = stop.Province,
        ZoneId = stop.Field,
        LeftNeighbour = stop.Left,
        RightNeighbour = stop.Right,
        DisplayOrder = 100 - stop.Id,
    });

    /// <summary>What the taxi's map shows: the stops, and the entrances of dungeons.</summary>
    public static IEnumerable<MasterLandmark> Landmarks =>
    [
        .. All.Where(static stop => stop.IsOnMap).Select(static stop => new MasterLandmark
        {
            Id = stop.Id, Name = stop.Name, Desc = stop.Desc, FastTravelId = stop.Id, IconId = stop.Id == QuestBoard ? "stop" : "oasisu_stop", ZoomClip = 1,
            OffsetX = stop.Aside.X, OffsetZ = stop.Aside.Y,
        }),
        .. Doors.Select(static door => new MasterLandmark
        {
            Id = door.Dungeon, Name = Fields.All.First(place => place.Id == door.Dungeon).Name, Desc = "", IconId = "door", ZoomClip = 1,
            OffsetX = door.Aside.X, OffsetZ = door.Aside.Y,
        }),
        Tower,
    ];

    public static IEnumerable<WorldTravel> Travels => All.Select(stop => new WorldTravel
    {
        TravelId = stop.Id, RoomId = Rooms.Of(Fields.All.First(place => place.Id == stop.Field)), ZoneId = stop.Field, Pos = [stop.X, SurfaceAt(stop)],
    });

    public static IEnumerable<MapData.LandMark> OnMap(FieldPlan plan) =>
    [
        .. In(plan.Field.Id).Select(stop => new MapData.LandMark { LandMarkId = stop.FastTravelId, Position = stop.Position - new Vector2(plan.Field.X, 0) }),
        .. Doors.Where(door => door.Field == plan.Field.Id).Select(door => new MapData.LandMark { LandMarkId = door.Dungeon, Position = plan.Find('D').First() }),
        .. from door in plan.Find('W')
           where plan.Field.Id == Fields.RuledPass
           select new MapData.LandMark { LandMarkId = Tower.Id, Position = door },
    ];

    /// <summary>The dungeons that are entered from a field, and where in its province.</summary>
    public static IEnumerable<(int Dungeon, float X)> DoorsIn(FieldPlan plan) =>
        Doors.Where(door => door.Field == plan.Field.Id).Select(door => (door.Dungeon, plan.Field.X + plan.Find('D').First().X));

    public static IEnumerable<FastTravelObjectData> In(int field) =>
        from stop in All
        where stop.Field == field && stop.IsOnMap
        select new FastTravelObjectData { FastTravelId = stop.Id, Position = new Vector2(stop.X, SurfaceAt(stop)) };

    static int SurfaceAt(Stop stop) => FieldPlans.Find(stop.Field) is { } plan ? plan.SurfaceAt(stop.X - plan.Field.X) : Ground;
}
