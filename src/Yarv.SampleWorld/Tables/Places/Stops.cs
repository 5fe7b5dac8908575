using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Yarv.Servers;
using Yarv.WebAPI.Model;

namespace Yarv.SampleWorld;

/// <summary>The stops between which players travel.</summary>
static class Stops
{
    public const int SchoolGate = 1;
    public const int PondSide = 2;
    public const int PassTop = 3;

    /// <param name="X">In its province.</param>
    sealed record Stop(int Id, string Name, string Desc, int Province, int Field, int X, int Left, int Right);

    static readonly Stop[] All =
    [
        new(SchoolGate, "校門まえ", "ここから、どこへでも。", Fields.Plain, Fields.SchoolYard, 5, 0, PondSide),
        new(PondSide, "池のほとり", "つりざおを、わすれずに。", Fields.Plain, Fields.Pond, 211, SchoolGate, PassTop),
        new(PassTop, "峠のてっぺん", "線のむこうまで、見わたせる。", Fields.Highland, Fields.RuledPass, 75, PondSide, 0),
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

    public static IEnumerable<MasterLandmark> Landmarks => All.Select(stop => new MasterLandmark
    {
        Id = stop.Id, Name = stop.Name, Desc = stop.Desc, FastTravelId = stop.Id, IconId = "stop", ZoomClip = 1,
    });

    /// <summary>A province is one room.</summary>
    public static IEnumerable<WorldTravel> Travels => All.Select(stop => new WorldTravel
    {
        TravelId = stop.Id, RoomId = stop.Province, ZoneId = stop.Field, Pos = [stop.X, SurfaceAt(stop)],
    });

    public static IEnumerable<FastTravelObjectData> In(int field) =>
        from stop in All
        where stop.Field == field
        select new FastTravelObjectData { FastTravelId = stop.Id, Position = new Vector2(stop.X, SurfaceAt(stop)) };

    static int SurfaceAt(Stop stop) => FieldPlans.Find(stop.Field) is { } plan ? plan.SurfaceAt(stop.X - plan.Field.X) : Ground;
}
