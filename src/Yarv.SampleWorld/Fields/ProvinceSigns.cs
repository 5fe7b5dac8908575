/*
 * Builds the kite of the sky and registers one sign for each of three provinces. AddTo makes a
 * template with two sprite layers and paints the kite into the lower one; the upper one gets no
 * picture here, as the signs are stored apart, each under the asset path of its province. Kite and
 * signs are drawn around the same X and Y, which is what makes a sign land on the sail.
 */
using System;
using Engine;
using SkiaSharp;
using static Yarv.SampleWorld.Palette;
using static Yarv.SampleWorld.Shapes;

namespace Yarv.SampleWorld;

/// <summary>A paper kite in the middle of each sky, with the sign of its province. It hangs on a thread, as all does up there.</summary>
static class ProvinceSigns
{
    /// <summary>Where the kite hangs, from the middle of the view, in units of the stage; y runs down.</summary>
    const float X = 42, Y = -256;

    /// <summary>
    /// The order of the kite; the sign takes the next number so that it is drawn over the sail.
    /// </summary>
    const int BehindMoon = 0;

    static readonly SKColor Sail = White.Fade(0.62f);

    /// <summary>
    /// Call it once for a world: it adds the template under a fixed path and the signs under the
    /// paths of their provinces.
    /// </summary>
    public static void AddTo(WorldBuilder world)
    {
        var symbol = SceneObject.Template("bgsymbol").Add<BGSymbol>();
        symbol.EdgeSprite = Layer("edge", BehindMoon);
        symbol.SymbolSprite = Layer("symbol", BehindMoon + 1);
        // The area must hold all that DrawKite paints: the thread from -700, the sail 46 to each
        // side, and the tail down to 142 below Y, of 150 allowed.
        symbol.EdgeSprite.Sprite = Paint("kite", new(X - 60, -700, X + 60, Y + 150), DrawKite);
        StageContent.Add(world, "bgsymbol/bgsymbol", symbol);

        AddSign(Fields.Plain, DrawSprout);
        AddSign(Fields.Highland, DrawPeak);
        AddSign(Fields.Eve, DrawLantern);

        // Makes a child of the symbol, so that it moves with it. It starts disabled, and nothing
        // here enables it.
        SpriteRenderer Layer(string name, int order)
        {
            var layer = new SceneObject(name, symbol.Transform).Add<SpriteRenderer>();
            (layer.SortingLayerId, layer.Order, layer.Enabled) = (SortingLayerID.SkyPlane, order, false);
            return layer;
        }

        // Paints around X and Y like the kite, but 40 to each side. A sign is drawn from its own
        // middle and must stay within that; the widest now reaches 30.
        void AddSign(int province, Action<SKCanvas> draw) => world.Add(
            AssetPath.BGSymbol.Of(province), Paint($"sign_{province}", new(X - 40, Y - 40, X + 40, Y + 40), c => c.Place(X, Y, 1, 0, draw)));
    }

    static Sprite Paint(string name, SKRect area, Action<SKCanvas> draw) =>
        SpriteBook.Single(new Picture(name, area, draw) { Scale = 1.5f }, SceneryContent.Unit);

    static void DrawKite(SKCanvas canvas)
    {
        // The thread ends 52 above the middle and the sail begins at 54, so the sail covers its
        // end and no gap shows.
        canvas.Line(X, -700, X, Y - 52, White.Fade(0.6f), 1.6f);
        canvas.Place(X, Y, 1, 0, c =>
        {
            var sail = Polygon(0, -54, 46, -6, 0, 62, -46, -6);
            c.Fill(sail, Sail);
            c.Line(sail, White.Fade(0.8f), 2.6f);
            c.Line("M0,62 Q14,82 0,102 Q-14,122 0,142", White.Fade(0.6f), 2);
            // The bows sit on the tail's line: each half of it is a curve bent by 14, whose middle
            // lies 7 aside, at (7, 82) and (-7, 122). Whoever bends the tail must move them too.
            foreach (var (x, y, colour) in new[] { (7f, 82f, Coral), (-7f, 122f, Yuzu) })
                c.Fill(Polygon(x, y, x - 11, y - 7, x - 11, y + 7).With(Polygon(x, y, x + 11, y - 7, x + 11, y + 7)), colour.Base.Fade(0.7f));
        });
    }

    static void DrawSprout(SKCanvas canvas)
    {
        canvas.Line("M0,26 V-2", Leaf.Shade, 4);
        canvas.Fill(Svg("M0,0 C-4,-20 -20,-22 -28,-16 C-24,0 -12,4 0,0 Z"), Leaf.Base);
        canvas.Fill(Svg("M0,-2 C4,-24 20,-26 28,-20 C24,-4 12,2 0,-2 Z"), Leaf.Base);
    }

    static void DrawPeak(SKCanvas canvas)
    {
        var peak = Polygon(-30, 20, 0, -30, 30, 20);
        canvas.Fill(peak, Sky.Base);
        // The lines run over the full width and are cut at the slopes. They lie at -14, -5, 4 and
        // 13.
        canvas.Within(peak, c =>
        {
            for (var y = -14; y < 20; y += 9)
                c.Line(-30, y, 30, y, White, 2);
        });
    }

    static void DrawLantern(SKCanvas canvas)
    {
        canvas.Fill(Oval(0, 0, 22, 25), Coral.Base);
        // At 8 above and below the middle the oval is 20.8 wide to each side, so bands of 20 stay
        // inside it.
        canvas.Line("M-20,-8 H20 M-20,8 H20", Coral.Shade, 2);
        canvas.Fill(-11, -29, 22, 7, Ink.Base);
        canvas.Fill(-11, 22, 22, 7, Ink.Base);
    }
}
