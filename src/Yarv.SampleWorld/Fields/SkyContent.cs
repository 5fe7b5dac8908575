/*
 * Makes the templates of the sky and gives them to the world through StageContent.Add, while
 * StageContent.AddTo calls the AddTo here. The plane, the small stars and a hidden cloud plane are
 * built one by one. Suns and moon all come out of AddHeaven, which paints one picture behind and
 * one before and hangs both on a Moon. LightOf yields the numbers that name their bundles, so a
 * light is found only under the number it was added with.
 */
using System.Numerics;
using Engine;
using SkiaSharp;
using Yarv.WebAPI.Model;
using static Yarv.SampleWorld.Palette;
using static Yarv.SampleWorld.Shapes;

namespace Yarv.SampleWorld;

/// <summary>The sky behind all backdrops, with what hangs in it on threads.</summary>
static class SkyContent
{
    const string Vertex = """
        out vec4 tint;
        uniform vec4 _Scale;
        void main()
        {
            tint = colour;
            gl_Position = _ViewProjection * (_Object * vec4(position.xy * _Scale.xy, position.z, 1));
        }
        """;

    /// <summary>
    /// Evening is scaled by the strongest channel, so a dark sky stays dark. At a rate of 1, a tint
    /// of (0.5, 0.7, 1) becomes (0.8, 0.724, 0.73); at 0 it is unchanged.
    /// </summary>
    const string Fragment = """
        in vec4 tint;
        out vec4 result;
        uniform float _ChangeRate;
        void main()
        {
            vec3 evening = vec3(1.0, 0.74, 0.55) * max(tint.r, max(tint.g, tint.b));
            result = vec4(mix(tint.rgb, evening, 0.6 * _ChangeRate), tint.a);
        }
        """;

    const int Moonlight = 1;

    /// <summary>Number of the sun or moon at a time of day.</summary>
    public static byte LightOf(Timezone time) =>
        time switch { Timezone.Day => 2, Timezone.Morning => 3, Timezone.Evening => 4, _ => Moonlight };

    public static void AddTo(WorldBuilder world)
    {
        StageContent.Add(world, "bg/skyplane", Plane());
        StageContent.Add(world, "bg/star", Stars());
        StageContent.Add(world, "bg/cloudplanefine", Clouds());

        AddLight(world, Timezone.Day, -56, 316, 1, Rgb(0xFFE58F));
        AddLight(world, Timezone.Morning, 150, 182, 1, Rgb(0xFFDE91));
        AddLight(world, Timezone.Evening, -168, 112, 1.6f, Rgb(0xFFE08A));
        AddHeaven(world, Moonlight, 142, 298, DrawStars, DrawMoon);
    }

    static SkyPlane Plane()
    {
        var sky = SceneObject.Template("skyplane").Add<SkyPlane>();
        sky.MeshObj = new SceneObject("mesh", sky.Transform);
        sky.SkyPlaneMats = [new Material(new Shader("Sky", new ShaderPass(Vertex, Fragment) { Blend = Blend.None })) { Name = "sky" }];
        return sky;
    }

    /// <summary>The farthest stars, which have no threads. Lengths are shares of half the view.</summary>
    static Star Stars()
    {
        var stars = SceneObject.Template("star").Add<Star>();
        // The star must bring its particle system with it. Nine a second that live six seconds on
        // average make about 54 at once, just below the maximum of 60.
        var particles = stars.Get<ParticleSystem>()!;
        (particles.RateOverTime, particles.Maximum, particles.Lifetime) = (9, 60, new Spread(4, 8));
        (particles.Shape, particles.Radius, particles.LaunchSpeed, particles.Size) =
            (ParticleShape.Disc, 0.6f, 0, new Spread(0.006f, 0.014f));
        // Stars fade in and out rather than pop: one that lives five seconds takes 1.5 to appear
        // and 1.5 to vanish.
        particles.ColourOverLife = new Gradient { Alphas = [new(0, 0), new(0.3f, 0.9f), new(0.7f, 0.9f), new(1, 0)] };
        particles.Sprite = Paint("star", new(-8, -8, 8, 8), c => c.Dot(0, 0, 7, Rgb(0xFFF3D0)), 16);
        (particles.SortingLayerId, particles.Order) = (SortingLayerID.SkyPlane, 1);
        return stars;
    }

    /// <summary>Our clouds hang in the backdrops, so there are none here.</summary>
    static CloudPlane Clouds()
    {
        var clouds = SceneObject.Template("cloudplanefine").Add<CloudPlane>();
        // The mesh is there but inactive, so the reference is filled and yet nothing is drawn.
        clouds.MeshObj = new SceneObject("mesh", clouds.Transform) { Active = false };
        clouds.CloudPlaneMat = new Material(Shaders.Flat) { Name = "clouds" };
        return clouds;
    }

    static void AddLight(WorldBuilder world, Timezone time, float x, float y, float scale, SKColor core) => AddHeaven(
        world, LightOf(time), x, y,
        c =>
        {
            c.Line(0, -700, 0, -44 * scale, White.Fade(0.7f), 1.6f);
            c.Fill(Star(0, 0, 56 * scale, 0.8f, 16), White.Fade(0.45f));
        },
        c => c.Dot(0, 0, 39 * scale, core));

    /// <param name="x">From the middle of the view, in units of the stage; y runs up.</param>
    static void AddHeaven(WorldBuilder world, int id, float x, float y, System.Action<SKCanvas> behind, System.Action<SKCanvas> before)
    {
        // Two digits, so the day's light, number 2, lies in "bg/moon02".
        var name = $"moon{id:D2}";
        var light = SceneObject.Template(name).Add<Moon>();
        // Turns stage units into shares of the view: the day's sun at (-56, 316) gets about
        // (-0.097, 0.309).
        light.Offset = new Vector3(x / 576, y / 1024, 0);
        // Pictures count y downwards, so -700 is the upper edge, where the threads begin. Order 2
        // keeps this layer over the small stars, which have 1, and under the disc, which has 3.
        light.Big = Layer("big", new(-480, -700, 240, 240), behind, 2);
        light.Small = Layer("small", new(-70, -70, 70, 70), before, 3);
        StageContent.Add(world, "bg/" + name, light);

        SpriteRenderer Layer(string part, SKRect area, System.Action<SKCanvas> draw, int order)
        {
            var layer = new SceneObject(part, light.Transform).Add<SpriteRenderer>();
            (layer.Sprite, layer.SortingLayerId, layer.Order) = (Paint($"{name}_{part}", area, draw), SortingLayerID.SkyPlane, order);
            return layer;
        }
    }

    static void DrawStars(SKCanvas canvas)
    {
        // Ends on the upper tip of the crescent: (0, -42) is within the moon's radius of 44, and
        // 36.06 from the centre of the cut, just outside its 36.
        canvas.Line(0, -700, 0, -42, White.Fade(0.45f), 1.8f);
        foreach (var (x, y, radius) in new[] { (-360f, -24f, 9f), (-280f, 86f, 7f), (-202f, -64f, 10f), (-100f, 42f, 7f), (82f, 116f, 8f),
            (106f, -54f, 9f) })
        {
            canvas.Line(x, -700, x, y - radius, White.Fade(0.22f), 1.4f);
            canvas.Fill(Star(x, y, radius), Rgb(0xFFE9A6));
        }
    }

    static void DrawMoon(SKCanvas canvas)
    {
        var crescent = Disc(0, 0, 44).Without(Disc(20, -12, 36));
        canvas.Fill(crescent, Rgb(0xE8B45A));
        // The lighter copy is shifted up and left but kept within the crescent, so a darker rim
        // stays at the lower right.
        canvas.Within(crescent, c => c.Fill(crescent.At(-2, -5), Rgb(0xFFEDB5)));
    }

    static Sprite Paint(string name, SKRect area, System.Action<SKCanvas> draw, float unit = SceneryContent.Unit) =>
        SpriteBook.Single(new Picture(name, area, draw) { Scale = 1 }, unit);
}
