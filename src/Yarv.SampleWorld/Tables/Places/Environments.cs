/*
 * Crosses each place with each time of day and each weather, and writes one row for every
 * combination. Row picks the sky first, a fixed one indoors or one made from time, weather and the
 * place's air outdoors, and then derives fog, light, stars, moon and sounds from it and from the
 * same conditions. A time or weather added to the lists therefore gets rows for all places by
 * itself.
 */
using System.Collections.Generic;
using System.Linq;
using SkiaSharp;
using Yarv.WebAPI.Model;
using static Yarv.SampleWorld.Palette;
using Environment = Yarv.WebAPI.Model.Environment;

namespace Yarv.SampleWorld;

/// <summary>Sky, light, music and sounds of each kind of place, for every time of day and weather that can come.</summary>
static class Environments
{
    /// <summary>When each time of day begins.</summary>
    public static readonly IReadOnlyList<(int Hour, Timezone Kind)> Times =
        [(5, Timezone.Morning), (8, Timezone.Day), (16, Timezone.Evening), (19, Timezone.Night)];

    /// <summary>
    /// The weights add up to 100, so each can be read as a percentage.
    /// </summary>
    public static readonly IReadOnlyList<(Weather Kind, int Weight)> Weathers =
        [(Weather.Fine, 65), (Weather.Cloud, 17), (Weather.Rain, 10), (Weather.Snow, 8)];

    /// <summary>
    /// A place that is missing here gets no rows at all.
    /// </summary>
    static readonly (Environment Place, string Music)[] Places =
    [
        (Environment.School, "BGM_school"),
        (Environment.Grassland, "BGM_plain"),
        (Environment.Forest, "BGM_forest"),
        (Environment.Wilderness, "BGM_highland"),
        (Environment.Mine, "BGM_dungeon"),
        (Environment.CampingCar, "BGM_equip"),
        (Environment.Craft, "BGM_school"),
    ];

    /// <summary>
    /// Seven places, four times and four weathers make 112 rows.
    /// </summary>
    public static IEnumerable<MasterEnvironment> Rows =>
        from place in Places
        from time in Times
        from weather in Weathers
        select Row(place.Place, place.Music, time.Kind, weather.Kind);

    static MasterEnvironment Row(Environment place, string music, Timezone time, Weather weather)
    {
        // Indoors neither time nor weather shows: the sixteen rows of such a place differ only in
        // their ids, time and weather.
        var isInside = place is Environment.Mine or Environment.CampingCar or Environment.Craft;
        var isFine = weather == Weather.Fine;
        var sky = isInside ? SkyLight.Inside : SkyLight.Of(time, weather).In(AirOf(place));
        // White blended with the sky's light, used for the Wth colours below.
        var near = White.Mix(sky.Light, 0.6f);
        // The id holds place, time and weather as decimal digits, plus one: numbers 3, 2 and 1
        // give 322. It stays unique only while time and weather are below 10. Stars need a fine
        // night outdoors, but the moon fields are filled at every time of a fine day.
        return new()
        {
            Id = ((int)place * 10 + (int)time) * 10 + (int)weather + 1,
            EnvId = (int)place,
            WeatherId = (int)weather,
            TimezoneId = (int)time,
            FogStart = 40,
            FogEnd = 200,
            FogR = sky.Horizon.Red, FogG = sky.Horizon.Green, FogB = sky.Horizon.Blue,
            TopR = sky.Top.Red, TopG = sky.Top.Green, TopB = sky.Top.Blue,
            AmbR = sky.Light.Red, AmbG = sky.Light.Green, AmbB = sky.Light.Blue,
            WthR = near.Red, WthG = near.Green, WthB = near.Blue,
            SkyRightR = sky.Right.Red, SkyRightG = sky.Right.Green, SkyRightB = sky.Right.Blue,
            CloudScale = 1,
            StarPower = (byte)(!isInside && isFine && time == Timezone.Night ? 100 : 0),
            MoonTemplateId = !isInside && isFine ? SkyContent.LightOf(time) : (byte)0,
            MoonPower = (byte)(!isInside && isFine ? 100 : 0),
            Screen = place == Environment.Mine ? "Lamplight" : !isInside && isFine && time == Timezone.Day ? "Sunlight" : "",
            FrontWeather = isInside ? "" : weather switch { Weather.Rain => "Rain", Weather.Cloud => "Fog", Weather.Snow => "Snow", _ => "" },
            SkyTemplateName = "",
            DefaultBgmName = music,
            DefaultEnvSound = !isInside && weather == Weather.Rain ? "Rain" : "",
        };
    }

    /// <summary>
    /// Tints the sky of outdoor places only, since indoor ones skip this call. Places not named
    /// keep white.
    /// </summary>
    static SKColor AirOf(Environment place) => place switch
    {
        Environment.Forest => Rgb(0xD3F0D0),
        Environment.Wilderness => Rgb(0xFFF7EA),
        _ => White,
    };
}
