/*
 * Builds the templates for rain, snow and fog and for two kinds of light, and adds them to the
 * stage content. Rain and snow are particle systems, set up by AddStrips and AddDots once for each
 * layer; fog is three still sheets at different depths. Both lights hand two pictures to their
 * component, made by Beam, which starts them transparent. AddTo is the only way in, and the
 * builders share no state.
 */
using System.Numerics;
using Engine;
using SkiaSharp;
using static Yarv.SampleWorld.Palette;
using static Yarv.SampleWorld.Shapes;

namespace Yarv.SampleWorld;

/// <summary>What comes before the camera with the weather, and the lights of the sky or the house.</summary>
static class WeatherContent
{
    public static void AddTo(WorldBuilder world)
    {
        StageContent.Add(world, "bg/rain", Rain());
        StageContent.Add(world, "bg/snow", Snow());
        StageContent.Add(world, "bg/fog", Fog());
        // The lights are found by the environment's own naming, not under bg as the weather is.
        StageContent.Add(world, AssetPath.Environment.GetAssetBundleName("Sunlight"), Sunlight());
        StageContent.Add(world, AssetPath.Environment.GetAssetBundleName("Lamplight"), Lamplight());
    }

    /// <summary>Strips of silver paper, all at one slant.</summary>
    static WeatherObject Rain()
    {
        var rain = SceneObject.Template("rain").Add<WeatherObject>();
        rain.CameraOffset = new Vector3(0, 0, 5);
        // Long, bright and few strips look near; the short, pale and more frequent ones below look
        // far.
        AddStrips(rain, 64, Rgb(0xF3FAFF).Fade(0.8f), 34);
        AddStrips(rain, 38, Rgb(0xD5E6F3).Fade(0.55f), 66);
        return rain;
    }

    /// <summary>
    /// At about 32 units a second for 0.85 seconds a strip travels some 27 units, from 13 above the
    /// middle to nearly 14 below. The higher rate of 66 keeps about 56 strips in the air, well
    /// under the maximum of 100; with a longer lifetime or higher rate the maximum has to grow too.
    /// </summary>
    static void AddStrips(WeatherObject rain, float length, SKColor colour, float rate)
    {
        const float slant = 11, speed = 32;
        var strips = new SceneObject("strips", rain.Transform).Add<ParticleSystem>();
        // The slant carries a strip about 5 units to the left on its way, so it starts half of
        // that to the right.
        strips.Transform.LocalPosition = new Vector3(2.5f, 13, 0);
        strips.Transform.LocalAngles = new Vector3(0, 0, 180 - slant);
        (strips.Shape, strips.Radius, strips.Angle, strips.LaunchSpeed) =
            (ParticleShape.Cone, 10, 0, new Spread(speed * 0.9f, speed * 1.1f));
        (strips.RateOverTime, strips.Maximum, strips.Lifetime) = (rate, 100, 0.85f);
        // The length is in the name because the two layers draw different strips. The area leaves
        // one unit free on either side of the strip.
        strips.Sprite = SpriteBook.Single(
            new Picture($"strip_{length}", new(-3, 0, 3, length), c => c.Fill(-2, 0, 4, length, colour)) { Scale = 1 },
                SceneryContent.Unit);
        strips.SortingLayerId = SortingLayer.Id("FrontBG");
        strips.Add<ParticleSystemIntervalUpdate>().IntervalTime = 0.05f;
    }

    /// <summary>What falls out of hole punches. It stays in the air where it is when the player runs on.</summary>
    static WeatherObject Snow()
    {
        var snow = SceneObject.Template("snow").Add<WeatherObject>();
        snow.CameraOffset = new Vector3(0, 0, 5);
        AddDots(snow, 5, White.Fade(0.95f), 12);
        AddDots(snow, 3.4f, White.Fade(0.8f), 16);
        // The coloured dots are rare: 2 a second of each colour among 32 in all, so one in eight.
        AddDots(snow, 4, Yuzu.Light.Fade(0.85f), 2);
        AddDots(snow, 4, Coral.Light.Fade(0.85f), 2);
        return snow;
    }

    /// <summary>
    /// The maximum is the rate times the lifetime of 11 seconds, such as 132 for a rate of 12,
    /// which is as many as are in the air once the fall is steady. The three numbers have to change
    /// together, or dots would stop coming for a while. Even the slowest, at 2.2 units a second,
    /// sinks some 24 units before it goes.
    /// </summary>
    static void AddDots(WeatherObject snow, float radius, SKColor colour, float rate)
    {
        const float slant = 14;
        var dots = new SceneObject("dots", snow.Transform).Add<ParticleSystem>();
        dots.Transform.LocalPosition = new Vector3(3, 14, 0);
        dots.Transform.LocalAngles = new Vector3(0, 0, 180 - slant);
        (dots.Shape, dots.Radius, dots.Angle, dots.LaunchSpeed) = (ParticleShape.Cone, 16, 12, new Spread(2.2f, 3.6f));
        (dots.RateOverTime, dots.Maximum, dots.Lifetime, dots.WorldSpace) = (rate, (int)rate * 11, 11, true);
        // The name holds the colour as well as the radius, as two of the layers have dots of
        // radius 4.
        dots.Sprite = SpriteBook.Single(
            new Picture($"dot_{radius}_{colour}", new(-radius - 1, -radius - 1, radius + 1, radius + 1), c => c.Dot(0, 0, radius, colour)) { Scale = 2 },
                SceneryContent.Unit);
        dots.SortingLayerId = SortingLayer.Id("FrontBG");
        dots.Add<ParticleSystemIntervalUpdate>().IntervalTime = 0.05f;
    }

    /// <summary>Three sheets of tracing paper between the layers of the backdrop.</summary>
    static WeatherObject Fog()
    {
        var fog = SceneObject.Template("fog").Add<WeatherObject>();
        for (var i = 1; i <= 3; i++)
        {
            // The tops are at 230, 350 and 470, counted downwards, so each further sheet begins
            // lower; the phase keeps their edges from running alike.
            var (top, phase) = (110 + i * 120, i * 1.7f);
            var sheet = new SceneObject("sheet", fog.Transform).Add<SpriteRenderer>();
            sheet.Transform.LocalPosition = new Vector3(0, 0, SceneryContent.DepthBefore(i));
            // The area begins 30 above the top, to leave room for the crests of the hill.
            sheet.Sprite = SpriteBook.Single(
                new Picture($"mist_{i}", new(-300, top - 30, 300, SceneryLayer.Ground), c =>
                    c.Fill(PaperScenery.Hill(top, 15, 4, phase).At(-500, 0), White.Fade(0.5f)))
                {
                    Scale = 0.5f, Anchor = new(0, 512),
                },
                SceneryContent.Unit);
            // One for each sheet, not the clear material that things share.
            sheet.SharedMaterial = new Material(StageShaders.Mist) { Name = "mist" };
            (sheet.SortingLayerId, sheet.Order) = (SortingLayerID.BackGround, i + 1);
        }

        return fog;
    }

    /// <summary>Beams from the corner where the sun stands.</summary>
    static Sunlight Sunlight()
    {
        var light = SceneObject.Template("sunlight").Add<Sunlight>();
        // Three beams at -24, -2 and 20 degrees.
        light.MySpriteRenderer = Beams("beams", 0, 3);
        // Two beams at -10 and 12 degrees, which fall into the gaps between the first three.
        light.SubSpriteRenderer = Beams("wide", 14, 2);
        return light;

        // A beam is 8 wide at its upper end and 48 at its lower one, and is turned about the point
        // where it begins.
        SpriteRenderer Beams(string name, float turn, int count) => Beam(light, name, new(-220, 0, 220, 560), c =>
        {
            for (var i = 0; i < count; i++)
                c.Fill(Polygon(-4, 0, 4, 0, 24, 560, -24, 560).Turned(turn - 24 + i * 22), Rgb(0xFFF6D0).Fade(0.35f));
        });
    }

    /// <summary>An old lamp above the stage, whose contact is loose.</summary>
    static FixedLight Lamplight()
    {
        const float round = 7, floor = 790;
        var light = SceneObject.Template("lamplight").Add<FixedLight>();
        (light.MySpriteRenderer, light.SubSpriteRenderer) = (Cone("cone", 190), Cone("core", 110));
        (light.TargetViewport, light.IgnoreShild, light.AlphaCurveDuration) = (new Vector2(0.7f, 1), true, round);
        // Times are parts of the round of 7 seconds. The light dips at 0.56 and 0.59, about 3.9
        // and 4.1 seconds in, and both ends are 0.9 so that it can start over without a jump.
        light.AlphaCurve = Clip.Smooth(
            (0, 0.9f), (0.4f, 1), (0.55f, 0.95f), (0.56f, 0.35f), (0.575f, 0.95f), (0.59f, 0.5f), (0.61f, 1), (1, 0.9f));
        return light;

        // The oval rounds off the lower edge and reaches 24 below the floor, which the 30 added to
        // the area leave room for. The core lies within the cone, so the light is stronger in the
        // middle.
        SpriteRenderer Cone(string name, float width) => Beam(
            light, name, new(-200, 0, 200, floor + 30),
            c => c.Fill(Polygon(-12, 0, 12, 0, width, floor, -width, floor).With(Oval(0, floor, width, 24)), Rgb(0xFFEDBE).Fade(0.13f)));
    }

    /// <summary>Light that falls from the screen's upper edge.</summary>
    static SpriteRenderer Beam(EnvironmentScreenEffectBase light, string name, SKRect area, System.Action<SKCanvas> draw)
    {
        // Begins faded to 0, so nothing is seen until the light's component raises the colour.
        var beam = new SceneObject(name, light.Transform).Add<SpriteRenderer>();
        beam.Sprite = SpriteBook.Single(new Picture(name, area, draw) { Scale = 0.5f }, SceneryContent.Unit);
        (beam.Colour, beam.SortingLayerId) = (Color.White.Faded(0), SortingLayer.Id("FrontBG"));
        return beam;
    }
}
