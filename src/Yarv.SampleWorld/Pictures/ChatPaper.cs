/*
 * Builds the background, balloon and small signs of the chat, and a wide photo for each entry of
 * Places. All yields the pictures, and AddPlacesTo tells a world which of them belongs to which
 * location. Both go through the same table and form the same name from the location number, so
 * that name has to be changed in both. A photo is a cut from a scenery, painted over a sky by
 * DrawPlace.
 */
using System.Collections.Generic;
using SkiaSharp;
using static Yarv.SampleWorld.Palette;
using static Yarv.SampleWorld.Shapes;

namespace Yarv.SampleWorld;

/// <summary>What chats on the phone are written on, and pictures of the places from where the player writes.</summary>
static class ChatPaper
{
    const float PhotoWidth = 520;
    const float PhotoHeight = 210;
    /// <summary>
    /// The height in the scenery that lands on the photo's lower edge: 210 - 715 * 0.62 + 715 *
    /// 0.62 = 210. With this zoom a photo shows about 839 by 339 of the scenery.
    /// </summary>
    const float Horizon = 715;
    const float Zoom = 0.62f;

    static readonly SKColor Ground = Rgb(0xCFEBDD);
    static readonly SKColor Mark = Rgb(0xBFE2D1);

    /// <summary>
    /// X is the left edge of the cut, measured in the scenery before zooming. Two entries may share
    /// a scenery and differ in light and X, as the school yard does.
    /// </summary>
    static readonly (int Location, IReadOnlyList<SceneryLayer> Scenery, SkyLight Light, float X)[] Places =
    [
        (10, EastHillScenery.Layers, SkyLight.Of(WebAPI.Model.Timezone.Day, default), 260), (11, SchoolYardScenery.Layers, SkyLight.Of(WebAPI.Model.Timezone.Day, default), 60),
        (12, PencilForestScenery.Layers, SkyLight.Of(WebAPI.Model.Timezone.Day, default), 200), (13, RuledPassScenery.Layers, SkyLight.Of(WebAPI.Model.Timezone.Day, default), 200),
        (14, LostStoreScenery.Layers, SkyLight.Inside, 200),
        (StagePieces.DrumTower, SchoolYardScenery.Layers, SkyLight.Of(WebAPI.Model.Timezone.Evening, default), 300),
    ];

    public static IEnumerable<Picture> All()
    {
        yield return Picture.Sized("chat/ground", 576, 1024, DrawGround) with { Scale = 1 };
        yield return Picture.Element("chat/balloon", 60, 60, new(22), canvas => new PaperPiece(Rounded(0, 0, 60, 60, 16), Paper, ShadeWidth: 0).Draw(canvas), drop: 6);
        yield return new Picture("chat/spike", new(-22, -14, 6, 14), DrawSpike);
        yield return new Picture("chat/next", new(-20, -20, 20, 20), canvas =>
        {
            canvas.Dot(0, 0, 17, Ink);
            canvas.Dot(0, 0, 14, Coral);
            canvas.Line("M-6,-2 L0,4 L6,-2", White, 4.4f);
        });
        foreach (var (location, scenery, light, x) in Places)
            yield return Picture.Sized($"chat/place_{location}", PhotoWidth, PhotoHeight, canvas => DrawPlace(canvas, scenery, light, x));
    }

    public static void AddPlacesTo(WorldBuilder world)
    {
        var names = AssetPath.FieldData.LocationImage;
        foreach (var (location, _, _, _) in Places)
            world.AddPicture(names.Of(location), $"chat/place_{location}");
    }

    static void DrawPlace(SKCanvas canvas, IReadOnlyList<SceneryLayer> scenery, SkyLight light, float x)
    {
        // Painted before the canvas is moved and scaled, so that it fills the photo exactly. The
        // move isn't undone afterwards, so whatever follows is in the scenery's measures.
        canvas.Sky(new(0, 0, PhotoWidth, PhotoHeight), light.Top, light.Right, light.Horizon);
        canvas.Translate(-x * Zoom, PhotoHeight - Horizon * Zoom);
        canvas.Scale(Zoom);
        foreach (var layer in scenery)
            layer.Draw(canvas);
    }

    /// <summary>Scattered stationery.</summary>
    static void DrawGround(SKCanvas canvas)
    {
        canvas.Fill(0, 0, 576, 1024, Ground);
        SKPath[] marks =
        [
            Star(0, 0, 13, 0.5f), Disc(0, 0, 11).Without(Disc(0, 0, 6)), Rounded(-16, -4, 32, 8, 4), Star(0, 0, 12, 0.72f, 10), Rounded(-9, -9, 18, 18, 4),
        ];
        const float step = 96;
        var row = 0;
        // Odd rows begin half a step further right, 0.8 - 0.3 = 0.5, so the marks stand staggered.
        // Mark and turn are worked out from the place and come out alike each time: at x 28.8 and
        // y 38.4 the sum is 700.8, and 700 % 5 picks the first star. The turn stays between -25
        // and 24.
        for (var y = step * 0.4f; y < 1024; y += step * 0.8f, row++)
            for (var x = row % 2 == 0 ? step * 0.3f : step * 0.8f; x < 576; x += step)
                canvas.Place(x, y, 1, (int)(x + y * 3) % 50 - 25, c => c.Fill(marks[(int)(x * 7 + y * 13) % marks.Length], Mark));
    }

    /// <summary>Lies over the balloon's line and opens it.</summary>
    static void DrawSpike(SKCanvas canvas)
    {
        var spike = Polygon(6, -10, 6, 10, -16, 0);
        // The clip ends at 2, while the line of the side at 6 covers 3 to 9 and so drops out. The
        // fill reaches on to 6 and hides the balloon's line.
        canvas.Within(Svg("M-22,-14 H2 V14 H-22 Z"), c => c.Line(spike, Ink, 6));
        canvas.Fill(spike, Paper);
    }
}
