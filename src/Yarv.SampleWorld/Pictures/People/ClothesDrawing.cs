/*
 * Adds the garments that cover the trunk to a cutout, in front or side view. Add lays the bottom
 * first and then one top chosen by the outfit, so that the top overlaps the waist. Each garment is
 * a stack of tagged pieces in which later ones cover earlier ones. Sleeves and trouser legs follow
 * the limbs and are made by HumanDrawing, which also leans the finished trunk as a whole.
 */
using static Yarv.SampleWorld.Palette;
using static Yarv.SampleWorld.Shapes;

namespace Yarv.SampleWorld;

/// <summary>Clothes of the trunk, in the figure's coordinates.</summary>
static class ClothesDrawing
{
    /// <summary>
    /// HumanDrawing gives sleeves and trouser legs tags that begin with the same words, such as
    /// "top_arm_near" and "bottom_leg_far"; keep the two in step.
    /// </summary>
    const string TopTag = "top";
    const string BottomTag = "bottom";

    /// <summary>
    /// The front outline comes first, then the narrower side one. AddCoat repeats the shoulder
    /// points of both in its longer outline, so a change of the shoulders belongs in both places.
    /// </summary>
    static readonly View Trunk = new(
        "-20,-184 20,-184 33,-162 31,-116! 0,-110 -31,-116! -33,-162", "-15,-184 13,-184 22,-160 23,-117! 0,-111 -23,-117! -23,-160");

    public static void Add(Cutout figure, Outfit outfit, bool isSide)
    {
        AddBottom(figure, outfit, isSide);
        // There is no default case: a kind without one here gets the bottom alone.
        switch (outfit.Top)
        {
            case TopKind.Blazer: AddBlazer(figure, outfit, isSide); break;
            case TopKind.Hoodie: AddHoodie(figure, outfit, isSide); break;
            case TopKind.Apron: AddApron(figure, outfit, isSide); break;
            case TopKind.Box: AddBox(figure, outfit, isSide); break;
            case TopKind.Coat: AddCoat(figure, outfit, isSide); break;
        }
    }

    static void AddBottom(Cutout figure, Outfit outfit, bool isSide)
    {
        // Shorts and trousers share this hip piece; what tells them apart is the length of the
        // legs, which HumanDrawing.AddLeg draws.
        if (outfit.Bottom != BottomKind.Skirt)
        {
            figure.Add(Blob(isSide ? "-18,-122! 18,-122! 20,-92 0,-86 -20,-92" : "-25,-122! 25,-122! 28,-92 0,-84 -28,-92"), outfit.Lower,
                shade: 4, tag: BottomTag);
            return;
        }
        figure.Add(Blob(isSide ? "-19,-124! 18,-124! 34,-80! 4,-76 -31,-80!" : "-23,-124! 23,-124! 39,-79! 0,-74 -39,-79!"), outfit.Lower,
            canvas =>
        {
            // The line is wider than the hem (±44 against ±39 in front), so that it reaches both
            // edges.
            canvas.Line(isSide ? "M-34,-88 Q2,-82 38,-88" : "M-44,-87 Q0,-81 44,-87", outfit.LowerLine, 4);
            // Each fold fans outwards on its way down: for x = 13 it runs from 9.1 at y = −112 to
            // 16.25 at y = −70.
            foreach (float x in isSide ? new[] { -9f, 10f } : new[] { -13f, 13f })
                canvas.Line(x * 0.7f, -112, x * 1.25f, -70, outfit.Lower.Shade, 3);
        }, 6, tag: BottomTag);
    }

    static void AddBlazer(Cutout figure, Outfit outfit, bool isSide)
    {
        figure.Add(Blob(Trunk.Get(isSide)), outfit.Cloth, canvas =>
        {
            canvas.Line(isSide ? "M-30,-122 Q0,-115 30,-122" : "M-36,-121 Q0,-114 36,-121", outfit.Trim, 5);
            canvas.Line(isSide ? "M16,-160 L18,-110" : "M0,-160 V-108", Ink, 2.4f);
        }, 7, tag: TopTag);
        AddCollar(figure, outfit, isSide);

        // The side view faces right, so the bow moves 14 units to the front and shrinks a little.
        float x = isSide ? 14 : 0;
        figure.Add(
            Svg("M0,0 L-15,-8 L-15,9 Z M0,0 L15,-8 L15,9 Z M-4,1 L-9,22 L1,17 Z M4,1 L9,22 L-1,17 Z").At(x, -160, isSide ? 0.85f : 1),
            outfit.Tie, line: 0.7f, tag: TopTag);
        // Added after the bow, so that the knot covers the point where its loops and ends meet.
        figure.Add(Disc(x, -160, 5), outfit.Tie, shade: 0, line: 0.7f, tag: TopTag);
    }

    /// <summary>
    /// Filled with Trim and striped with Cloth. It must be added after the trunk piece, on which it
    /// lies.
    /// </summary>
    static void AddCollar(Cutout figure, Outfit outfit, bool isSide) =>
        figure.Add(Blob(isSide ? "-18,-190! 16,-190! 25,-166 16,-156! -2,-162 -24,-150! -26,-170" : "-23,-190! 23,-190! 37,-164! 20,-152! 0,-166 -20,-152! -37,-164!"),
            outfit.Trim,
            canvas => canvas.Line(isSide ? "M-24,-158 Q0,-170 18,-162" : "M-32,-163 L-19,-158 Q0,-174 19,-158 L32,-163", outfit.Cloth, 3),
                4, tag: TopTag);

    static void AddHoodie(Cutout figure, Outfit outfit, bool isSide)
    {
        figure.Add(Blob(Trunk.Get(isSide)), outfit.Cloth, canvas =>
        {
            canvas.Line(isSide ? "M-30,-118 Q0,-112 30,-118" : "M-36,-117 Q0,-111 36,-117", outfit.Trim, 6);
            canvas.Line(isSide ? "M4,-122 L8,-140 L30,-140" : "M-19,-121 L-14,-140 L14,-140 L19,-121", outfit.Cloth.Shade, 3.4f);
        }, 7, tag: TopTag);
        figure.Add(Blob(isSide ? "-26,-194! 8,-196! 22,-180 10,-168 -20,-160 -36,-176" : "-30,-196! 30,-196! 41,-180 24,-166 -24,-166 -41,-180"),
            outfit.Cloth, canvas => canvas.Line(isSide ? "M-22,-186 Q-6,-170 20,-180" : "M-26,-186 Q0,-162 26,-186", outfit.Cloth.Shade, 6),
                5, tag: TopTag);
        // The strings are open paths without an area, so they are inked to a width before they can
        // be filled as pieces. From the side one string shows.
        figure.Add(Svg(isSide ? "M13,-168 v14" : "M-9,-168 v15 M9,-168 v15").Inked(4.4f), outfit.Trim, shade: 0, line: 0.6f, tag: TopTag);
    }

    static void AddApron(Cutout figure, Outfit outfit, bool isSide)
    {
        // Cloth is the shirt here; the apron that follows takes its colour from Tie.
        figure.Add(Blob(Trunk.Get(isSide)), outfit.Cloth, shade: 7, tag: TopTag);
        figure.Add(Blob(isSide ? "-16,-190! 14,-190! 22,-172 4,-164 -20,-170!" : "-20,-190! 20,-190! 28,-172! 0,-162 -28,-172!"),
            outfit.Trim, shade: 3, tag: TopTag);
        figure.Add(Blob(isSide ? "4,-164! 17,-162! 20,-138! 30,-132! 32,-84! 2,-80! -6,-132! 2,-138!" : "-17,-164! 17,-164! 19,-138! 34,-132! 36,-84 0,-78 -36,-84 -34,-132! -19,-138!"),
            outfit.Tie, canvas =>
            {
                var pocket = isSide ? Rounded(8, -116, 17, 16, 4) : Rounded(-16, -118, 32, 19, 5);
                canvas.Line(pocket, outfit.Tie.Shade, 3);
                canvas.Line(isSide ? "M6,-158 H16" : "M-12,-158 H12", White.Fade(0.5f), 3);
            }, 6, tag: TopTag);
    }

    static void AddBox(Cutout figure, Outfit outfit, bool isSide)
    {
        // The body under the box takes Tie, while the box itself takes Cloth.
        figure.Add(Blob(Trunk.Get(isSide)), outfit.Tie, shade: 5, tag: TopTag);
        figure.Add(Svg(isSide ? "M-26,-180 H24 L28,-108 H-28 Z" : "M-36,-180 H-16 Q0,-166 16,-180 H36 L39,-108 H-39 Z"), outfit.Cloth,
            canvas =>
        {
            // Seven stripes, from x = −34 to 32. The band and the star are painted afterwards,
            // since the stripes would otherwise run across them.
            for (float x = -34; x < 40; x += 11)
                canvas.Line(x, -186, x, -100, outfit.Cloth.Light, 3);
            canvas.Fill(-44, -134, 88, 12, outfit.Tie);
            canvas.Fill(Star(isSide ? 12 : 0, -152, 11, 0.5f), Coral);
        }, 6, tag: TopTag);
    }

    static void AddCoat(Cutout figure, Outfit outfit, bool isSide)
    {
        figure.Add(Blob(isSide ? "-15,-184 13,-184 22,-160 30,-94! 0,-88 -30,-94! -23,-160" : "-20,-184 20,-184 33,-162 40,-93! 0,-87 -40,-93! -33,-162"), outfit.Cloth, canvas =>
        {
            canvas.Line(isSide ? "M16,-166 L20,-84" : "M0,-166 V-84", Ink, 2.4f);
            canvas.Line(isSide ? "M-36,-100 Q0,-92 36,-100" : "M-46,-99 Q0,-91 46,-99", outfit.Tie, 4);
            foreach (float y in new[] { -146f, -130f, -114f })
                canvas.Dot(isSide ? 11 : 7, y, 2.6f, outfit.Tie);
        }, 8, tag: TopTag);
        // The collar stripes itself with Cloth, which would be the coat's own colour; a copy of
        // the outfit with Cloth replaced gives the stripe the colour of Tie and leaves the
        // caller's outfit as it was.
        AddCollar(figure, outfit with { Cloth = outfit.Tie }, isSide);
        figure.Add(Polygon(-5, -164, 5, -164, 7, -140, 0, -132, -7, -140).At(isSide ? 14 : 0, 0), outfit.Tie, shade: 2, line: 0.7f,
            tag: TopTag);
    }
}
