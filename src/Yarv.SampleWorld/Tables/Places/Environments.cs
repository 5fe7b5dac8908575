using System.Collections.Generic;
using System.Linq;
using Yarv.WebAPI.Model;
using Environment = Yarv.WebAPI.Model.Environment;

namespace Yarv.SampleWorld;

/// <summary>Sky, light, music and sounds of each kind of place, for every time of day and weather that can come.</summary>
static class Environments
{
    /// <summary>When each time of day begins.</summary>
    public static readonly IReadOnlyList<(int Hour, Timezone Kind)> Times =
        [(5, Timezone.Morning), (8, Timezone.Day), (16, Timezone.Evening), (19, Timezone.Night)];

    public static readonly IReadOnlyList<(Weather Kind, int Weight)> Weathers = [(Weather.Fine, 70), (Weather.Cloud, 20), (Weather.Rain, 10)];

    static readonly (Environment Place, string Music)[] places =
    [
        (Environment.School, "BGM_school"),
        (Environment.Grassland, "BGM_plain"),
        (Environment.Forest, "BGM_plain"),
        (Environment.Wilderness, "BGM_highland"),
        (Environment.Mine, "BGM_dungeon"),
        (Environment.CampingCar, "BGM_school"),
        (Environment.Craft, "BGM_school"),
    ];

    // The sky from the top to the horizon, its right side, and the light on all things.
    static readonly Dictionary<Timezone, (int Top, int Horizon, int Right, int Light, byte Stars)> skies = new()
    {
        [Timezone.Morning] = (0x8FD6E8, 0xFFE9C9, 0xBFE6E4, 0xFFF6E6, 0),
        [Timezone.Day] = (0x6CC8E6, 0xE4F6EE, 0x8AD6EA, 0xFFFFFF, 0),
        [Timezone.Evening] = (0xF09A6C, 0xFFD89A, 0xE88A8A, 0xFFE2C8, 10),
        [Timezone.Night] = (0x2C3270, 0x5B5FA8, 0x3A3F86, 0xB9BFEA, 100),
    };

    static readonly Dictionary<Weather, int> shades = new()
    {
        [Weather.Fine] = 0xFFFFFF, [Weather.Cloud] = 0xE0E2EA, [Weather.Rain] = 0xBFC6D8,
    };

    public static IEnumerable<MasterEnvironment> Rows =>
        from place in places
        from time in Times
        from weather in Weathers
        select Row(place.Place, place.Music, time.Kind, weather.Kind);

    static MasterEnvironment Row(Environment place, string music, Timezone time, Weather weather)
    {
        var isInside = place is Environment.Mine or Environment.CampingCar or Environment.Craft;
        var sky = skies[isInside ? Timezone.Day : time];
        var (fog, top, right, light, shade) = (Bytes(sky.Horizon), Bytes(sky.Top), Bytes(sky.Right), Bytes(sky.Light), Bytes(shades[weather]));
        return new()
        {
            Id = ((int)place * 10 + (int)time) * 10 + (int)weather + 1,
            EnvId = (int)place,
            WeatherId = (int)weather,
            TimezoneId = (int)time,
            FogStart = 40,
            FogEnd = 200,
            FogR = fog.R, FogG = fog.G, FogB = fog.B,
            TopR = top.R, TopG = top.G, TopB = top.B,
            AmbR = light.R, AmbG = light.G, AmbB = light.B,
            WthR = shade.R, WthG = shade.G, WthB = shade.B,
            SkyRightR = right.R, SkyRightG = right.G, SkyRightB = right.B,
            CloudOffset = weather == Weather.Fine ? 0.2f : 0.5f,
            CloudScale = 1,
            StarPower = weather == Weather.Fine ? sky.Stars : (byte)0,
            DefaultBgmName = music,
            DefaultEnvSound = time.ToString(),
        };
    }

    static (byte R, byte G, byte B) Bytes(int colour) => ((byte)(colour >> 16), (byte)(colour >> 8), (byte)colour);
}
