using System.Collections.Generic;
using System.Linq;
using Yarv.Proto.Game2room;
using Yarv.Servers;
using Yarv.WebAPI.Model;
using Environment = Yarv.WebAPI.Model.Environment;

namespace Yarv.SampleWorld;

/// <summary>The fields of the world. A field, its zone and its map have one number.</summary>
static class Fields
{
    public const int SchoolYard = 101;
    public const int EastHill = 102;
    public const int Pond = 103;
    public const int PencilForest = 104;
    public const int RuledPass = 201;
    public const int RulerBridge = 202;
    public const int EvePlaza = 301;
    public const int LostStore = 901;
    public const int Backstage = 902;
    public const int KingsGym = 903;
    public const int PostOffice = 904;
    public const int ParcelHill = 905;
    public const int GiftRoom = 906;
    public const int StarRoom = 907;
    public const int EraserStreet = 908;
    public const int GlueSwamp = 909;
    public const int PaintWell = 910;
    public const int TestHall = 990;

    /// <summary>As the one before, for bosses.</summary>
    public const int TestArena = 991;

    /// <summary>For the parcel beasts.</summary>
    public const int BeastHall = 992;

    public const int Plain = 1;
    public const int Highland = 2;

    /// <summary>There only for events, and no way but a taxi's leads there.</summary>
    public const int Eve = 3;

    /// <summary>Dungeons belong to the province whose field has their entrance.</summary>
    const int FirstDungeon = 900;

    /// <param name="X">Where the field begins in its province; all begin at the same height.</param>
    public sealed record Field(int Id, int Province, string Name, int X, int Width, int Height, Environment Environment)
    {
        public bool IsDungeon => Id > FirstDungeon;

        /// <summary>Whose chips and backdrops the field has.</summary>
        public int Location { get; init; }

        /// <summary>Tells the looks of a location apart.</summary>
        public int Look { get; init; } = 1;

        /// <summary>What the ground is made of.</summary>
        public GroundPaper Paper { get; init; } = GroundPaper.Plain;

        public FieldTypes Type { get; init; }

        /// <summary>It doesn't share the room of its province.</summary>
        public bool HasOwnRoom { get; init; }

        /// <summary>What fields lay on everybody in them.</summary>
        public int Enchant { get; init; }
    }

    public static readonly IReadOnlyList<Field> All =
    [
        SchoolYardPlan.Field, EastHillPlan.Field, PondPlan.Field, PencilForestPlan.Field, RuledPassPlan.Field, RulerBridgePlan.Field,
        EvePlazaPlan.Field, LostStorePlan.Field, BackstagePlan.Field, KingsGymPlan.Field, PostOfficePlan.Field, ParcelHillPlan.Field, GiftRoomPlan.Field, StarRoomPlan.Field,
        EraserStreetPlan.Field, GlueSwampPlan.Field, PaintWellPlan.Field,
        SampleWorld.TestHall.Field, SampleWorld.TestArena.Field, SampleWorld.BeastHall.Field,
    ];

    public static IEnumerable<MasterZone> Zones =>
        All.GroupBy(zone => zone.Province).SelectMany(province => province.Select((zone, index) => new MasterZone
        {
            Id = zone.Id,
            ProvinceId = zone.Province,
            Name = zone.Name,
            PosId = index + 1,
            GroupId = [zone.Id],
            MapFieldId = zone.Id,
            EnvironmentId = (int)zone.Environment,
            EnchantId = zone.Enchant,
        }));

    /// <summary>What a room tells about a field.</summary>
    public static MapGroup Map(Field field) => new()
    {
        FieldId = field.Id,
        PlacementId = 1,
        ZoneId = field.Id,
        EnvId = (int)field.Environment,
        WeatherIds = [.. Environments.Weathers.SelectMany(weather => new[] { (int)weather.Kind, weather.Weight })],
        WeatherSeed = field.Province,       // one for all, or it would change at the seams
        TimezoneIds = [.. Environments.Times.SelectMany(time => new[] { time.Hour, (int)time.Kind })],
        MapGroupId = field.Id,
        FieldObjects = Placement.ForRoom(field.Id),
    };

    public static WorldField Rectangle(Field field) => new() { FieldId = field.Id, Rect = [field.X, 0, field.Width, field.Height] };
}
