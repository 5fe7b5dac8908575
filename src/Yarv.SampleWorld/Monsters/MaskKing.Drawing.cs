/*
 * Draws the boss as a puppet of named pieces. Draw lists them, and most come from a helper that
 * returns one cutout; the clips in the other part of the class pose them by these names. The faces
 * are built from the same eyes and mouth with other numbers. For his end there is a second set of
 * pieces: two halves of the ball, a banner and a loose crown, which replace the whole head. The
 * halves reuse the cutouts of brows, beard and nose, the patches of newspaper and the line of the
 * crack, so that he is still the same mask when he opens.
 */
using System;
using SkiaSharp;
using static Yarv.SampleWorld.Palette;
using static Yarv.SampleWorld.Shapes;

namespace Yarv.SampleWorld;

/// <summary>How he looks, with a party blower for a tongue and two flames of crêpe paper.</summary>
sealed partial class MaskKing
{
    /// <summary>He and his flames show by themselves whether they are there.</summary>
    const string UpperFire = "upperFlame";
    /// <summary>
    /// These names serve as groups in Draw and are looked up again in Complete, so both sides must
    /// use the constants.
    /// </summary>
    const string LowerFire = "lowerFlame";
    /// <summary>
    /// PartsIn builds the path of the part to show or hide from this name.
    /// </summary>
    const string Crack = "crack";

    /// <summary>How far above him the cords are held, beyond any view.</summary>
    const float CordLength = 1280;

    static readonly Tone Paint = new(0xEF5B50, 0xA9303F);
    static readonly Tone Pink = new(0xFF9FB2, 0xD9627F);
    static readonly Tone Orange = new(0xFF8A3D, 0xC9432C);
    static readonly Tone Blush = new(0xFF8F80, 0xA9303F);
    static readonly SKColor Throat = Rgb(0x5C2238);

    /// <summary>
    /// The centre of the whole puppet, about which it turns. The length used in Turned is measured
    /// to this height, -245.
    /// </summary>
    static readonly SKPoint Middle = new(0, -245);
    static readonly SKPoint Top = new(4, -390);
    /// <summary>
    /// Head fills this outline, DrawCrack clips to it and Half cuts it in two, so one change
    /// reshapes all three.
    /// </summary>
    static readonly SKPath Ball = Blob(
        "4,-392 66,-384 120,-350 154,-296 160,-238 144,-176 104,-128 48,-104 -14,-102 -72,-114 -122,-148 -152,-200 -158,-262 -140,-322 -100,-366 -48,-388",
        0.17f);

    static readonly Cutout LeftBrow = new Cutout()
        .Add(Blob("0,-314! -30,-318 -70,-334 -92,-330 -96,-312! -112,-334 -92,-358 -50,-354 -4,-338!"), Board, shade: 5);

    static readonly Cutout RightBrow = new Cutout()
        .Add(Blob("52,-314! 80,-318 108,-332 124,-328 128,-312! 142,-334 124,-356 90,-352 54,-338!"), Board, shade: 5);

    static readonly Cutout LeftBeard = new Cutout()
        .Add(Blob("34,-208! 2,-200 -30,-182 -60,-190 -72,-214! -86,-186 -66,-160 -28,-156 8,-166 34,-180!"), Cream, shade: 5);

    static readonly Cutout RightBeard = new Cutout()
        .Add(Blob("32,-208! 62,-200 92,-184 118,-192 128,-214! 140,-188 122,-162 88,-158 56,-168 32,-180!"), Cream, shade: 5);

    /// <summary>
    /// Static fields are filled in the order they are written, and Blush is read here at once, so
    /// it has to stay above.
    /// </summary>
    static readonly Cutout Nose = new Cutout()
        .Add(Oval(34, -226, 30, 27), Blush, canvas => canvas.Dot(24, -236, 8, 6, White.Fade(0.8f)), 7);

    /// <summary>
    /// Pieces are listed from back to front, and those with On follow the head. half1_open takes
    /// the place of the head and half2_open that of the tassel, so both vanish when he opens. The
    /// crown sits on the head, which is then gone, hence crown_open as a piece of its own.
    /// </summary>
    public override Puppet Draw() => new("papier_mache_king",
    [
        new("cords", Cords(), new(0, -372)) { Group = "cords" },
        new("b_lether", Tassel(), new(0, -104)),
        new("low", BurningDown(), new(0, -122)) { Group = LowerFire },
        new("head", Head(), Middle),
        new("crack", new Cutout().Draw(Rounded(-140, -396, 290, 270, 0), DrawCrack), Middle) { On = "head", Group = Crack },
        new("f_cheek1", Cheek(-100, 28), new(-100, -204)) { On = "head" },
        new("f_cheek2", Cheek(134, 19), new(134, -204)) { On = "head" },
        .. MonsterFace.On("head", new(26, -220), Rounded(-84, -320, 216, 216, 0), DrawFace,
            ("tell", c => DrawOpen(c, 0, 14, 8)), ("up", c => DrawCalm(c, 12, 10, -16)), ("down", c => DrawCalm(c, 8, 14, 14)), ("hurt", DrawHurt)),
        new("brow1", LeftBrow, new(-34, -326)) { On = "head" },
        new("brow2", RightBrow, new(88, -326)) { On = "head" },
        new("tangue", new Cutout().Add(Disc(66, -140, 25), Pink, c => Spiral(c, 66, -140, 22, White, 6), 4), new(62, -146)) { On = "head" },
        new("tangue_out", Blower(), new(62, -143)) { On = "head", InPlaceOf = "tangue", IsAlternative = true },
        new("beard2", RightBeard, new(40, -190)) { On = "head" },
        new("beard1", LeftBeard, new(24, -190)) { On = "head" },
        new("nose", Nose, new(32, -226)) { On = "head" },
        new("crown", Crown(), new(0, -384)) { On = "head" },
        new("banner_open", Banner(), new(4, -340)) { IsAlternative = true },
        new("half1_open", Half(-1), Top) { IsAlternative = true, InPlaceOf = "head" },
        new("half2_open", Half(1), Top) { IsAlternative = true, InPlaceOf = "b_lether" },
        new("crown_open", Crown(), new(0, -384)) { IsAlternative = true },
        new("up", BurningUp(), new(4, -372)) { Group = UpperFire },
        MonsterFace.Ticks(190, -120, 75, 1.6f),
    ]) { Middle = Middle };

    /// <summary>
    /// Each cord runs from -372 up to -1652, leaning in slightly. The path is text, so the numbers
    /// are written in the invariant culture, where no local sign or decimal comma can spoil it.
    /// </summary>
    static Cutout Cords() => new Cutout()
        .Add(Svg(FormattableString.Invariant($"M-70,-372 L-62,{-372 - CordLength}")).Inked(7, SKStrokeCap.Butt), Cream, shade: 0)
        .Add(Svg(FormattableString.Invariant($"M78,-372 L68,{-372 - CordLength}")).Inked(7, SKStrokeCap.Butt), Cream, shade: 0);

    static Cutout Tassel() => new Cutout()
        .Add(Svg("M0,-106 V-66").Inked(5), Cream, shade: 0, line: 0.8f)
        .Add("M-9,-70 H9 L14,-38 L5,-44 L0,-36 L-5,-44 L-14,-38 Z", Yuzu, shade: 4);

    /// <summary>
    /// The two patches are at half strength, as if newsprint showed faintly through the paint; the
    /// bare ones come with DrawCrack.
    /// </summary>
    static Cutout Head() => new Cutout().Add(Ball, Paint, canvas =>
    {
        Newspaper(canvas, -104, -332, 60, 38, -38, 0.5f);
        Newspaper(canvas, -84, -138, 62, 36, 30, 0.5f);
    }, 20);

    /// <summary>Where it is worn through, one sees of what he is made.</summary>
    static void DrawCrack(SKCanvas canvas) => canvas.Within(Ball, c =>
    {
        Newspaper(c, -24, -358, 92, 46, -8);
        Newspaper(c, 104, -304, 58, 40, 34);
        Newspaper(c, -96, -172, 66, 44, 34);
        c.Line("M8,-394 L-8,-352 L18,-330 L-6,-296 L20,-268 L8,-250 M18,-330 L44,-340 M-6,-296 L-30,-286", Ink, 9);
    });

    /// <summary>
    /// The shape is one unit larger than the dot, which leaves a narrow margin around its edge. In
    /// Draw the joint is the centre of the disc, so a turn spins the spiral on the spot.
    /// </summary>
    static Cutout Cheek(float x, float radius) => new Cutout().Draw(Disc(x, -204, radius + 1), canvas =>
    {
        canvas.Dot(x, -204, radius, Blush);
        Spiral(canvas, x, -204, radius * 0.66f, Cream, 5);
    });

    static void DrawFace(SKCanvas canvas) => DrawCalm(canvas, 26, 12, 4);

    /// <param name="lid">How far his eyes are closed.</param>
    static void DrawCalm(SKCanvas canvas, float lid, float lookX, float lookY)
    {
        DrawEyes(canvas, lid, lookX, lookY);
        canvas.Line("M-14,-152 Q36,-132 84,-152", Ink, 6);
    }

    static void DrawOpen(SKCanvas canvas, float lid, float lookX, float lookY)
    {
        DrawEyes(canvas, lid, lookX, lookY);
        DrawMouth(canvas);
    }

    static void DrawHurt(SKCanvas canvas)
    {
        canvas.Line("M-56,-292 L-14,-272 L-56,-252 M108,-292 L66,-272 L108,-252", Ink, 12);
        DrawMouth(canvas);
    }

    static void DrawEyes(SKCanvas canvas, float lid, float lookX, float lookY)
    {
        foreach (var (x, width) in new[] { (-34f, 35f), (86f, 31f) })
        {
            var eye = Oval(x, -272, width, 34);
            // White goes down first; pupil, glint and lid are then clipped to the same oval and
            // cannot spill onto the paint.
            canvas.Outlined(eye, White);
            canvas.Within(eye, c =>
            {
                c.Dot(x + lookX, -268 + lookY, 12, 16, Ink);
                c.Dot(x + lookX - 4, -275 + lookY, 4, 5, White);
                // With lid 0 the eye is wide open and there is no lid line to draw. The return
                // leaves only this callback, so the other eye is still drawn.
                if (lid <= 0)
                    return;
                // The lid is filled from -310, a little above the top of the eye at -306. At rest
                // lid is 26, so its edge lies at -284 and covers 22 of the eye's 68.
                c.Fill(x - 50, -310, 100, lid, Rgb(0xC9483F));
                c.Line(x - 50, -310 + lid, x + 50, -310 + lid, Ink, 5);
            });
        }
    }

    static void DrawMouth(SKCanvas canvas)
    {
        canvas.Outlined(Svg("M-22,-166 Q34,-178 92,-166 Q88,-120 36,-116 Q-16,-120 -22,-166 Z"), Throat);
        // The teeth begin at -174, above the lip, so no gap shows between them and the edge of the
        // mouth.
        canvas.Fill(Svg("M14,-174 V-152 H34 V-174 Z M38,-174 V-152 H58 V-174 Z"), White);
    }

    /// <summary>
    /// The tip lies 268 units ahead of the joint at x 62, so a clip that sets w1.45 brings it to
    /// about 389, and w.1 leaves a stub of 27.
    /// </summary>
    static Cutout Blower() => new Cutout().Add("M52,-160 H300 Q330,-160 330,-142 Q330,-126 312,-126 H52 Z", Pink, canvas =>
    {
        // Gives six slanted stripes, at 76, 120, 164, 208, 252 and 296; the next would be at 340,
        // where the loop stops.
        for (var x = 76f; x < 340; x += 44)
            canvas.Fill(Polygon(x, -170, x + 20, -170, x + 10, -110, x - 10, -110), White.Fade(0.85f));
    }, 6);

    static Cutout Crown() => new Cutout().Add("M-82,-366 L-96,-424 L-50,-398 L-30,-444 L4,-404 L38,-446 L56,-398 L102,-422 L86,-366 Q4,-346 -82,-366 Z", Yuzu, canvas =>
    {
        canvas.Line("M-90,-382 Q4,-360 94,-382", Yuzu.Shade, 4);
        foreach (var (x, jewel) in new[] { (-44f, Teal), (4f, Coral), (50f, Teal) })
        {
            canvas.Dot(x, -386, 9, Ink);
            canvas.Dot(x, -386, 6.6f, jewel);
        }
    }, 8);

    static Cutout BurningUp() => new Cutout()
        .Add(Blob("-90,-364! -136,-398 -124,-434 -138,-468! -100,-452 -86,-464 -80,-490! -42,-474 6,-482 50,-474 88,-492! 94,-464 108,-452 146,-468! 132,-434 144,-398 98,-364! 50,-350 4,-346 -42,-350"), Orange, shade: 10)
        .Add(Blob("-66,-360! -92,-392 -84,-430! -56,-420 -40,-446 6,-452 50,-446 66,-420 94,-430! 102,-392 74,-360! 40,-352 4,-350 -32,-352"), Yuzu, shade: 6, line: 0.8f)
        .Add("M-52,-452 L-62,-496 L-28,-478 L4,-512 L36,-478 L70,-496 L60,-452 Q4,-438 -52,-452 Z", Yuzu, canvas =>
        {
            foreach (var x in new[] { -26f, 4, 34 })
                canvas.Dot(x, -463, 5.6f, x == 4 ? Coral : Teal);
        }, 6);

    static Cutout BurningDown() => new Cutout()
        .Add(Blob("-92,-150! 96,-150! 122,-112 104,-72 108,-40! 78,-54 62,-36 50,-8! 24,-34 8,-26 -8,4! -32,-32 -50,-36 -72,-12! -82,-50 -100,-56 -116,-40! -122,-100"), Orange, shade: 10)
        .Add(Blob("-66,-150! 70,-150! 86,-100 76,-66! 52,-78 38,-48! 16,-70 0,-38! -22,-70 -42,-46! -56,-76 -80,-66! -84,-104"), Yuzu, shade: 6, line: 0.8f);

    /// <summary>The ball, torn along a zigzag.</summary>
    /// <param name="side">−1 for the left half.</param>
    static Cutout Half(int side)
    {
        // The zigzag follows the line in DrawCrack down to 20,-268. From there the path goes out
        // to x -260 or 260 and back along -420, well clear of the ball, so only the zigzag cuts
        // it.
        var outside = Svg(FormattableString.Invariant(
            $"M8,-420 L8,-392 L-8,-352 L18,-330 L-6,-296 L20,-268 L-2,-232 L24,-200 L2,-168 L20,-140 L4,-90 H{side * 260} V-420 Z"));
        return new Cutout().Add(Ball.Op(outside, SKPathOp.Intersect), Paint, canvas =>
        {
            Newspaper(canvas, -24, -358, 92, 46, -8);
            Newspaper(canvas, 104, -304, 58, 40, 34);
            Newspaper(canvas, -96, -172, 66, 44, 34);
            // The same crosses for eyes as in DrawHurt, so the look does not change as he bursts.
            canvas.Line("M-56,-292 L-14,-272 L-56,-252 M108,-292 L66,-272 L108,-252", Ink, 12);
            // Each half paints the whole set of features, and its outline decides which of them,
            // or how much, it shows.
            foreach (var piece in new[] { Cheek(-100, 28), Cheek(134, 19), LeftBrow, RightBrow, RightBeard, LeftBeard, Nose })
                piece.Draw(canvas, 0, 0, 1, new() { Line = 3, InnerLine = 0 });
            // The wide dark line goes first and the narrower pale one over it, which leaves 3.5
            // units of ink on either side of the torn edge.
            canvas.Line(outside, Ink, 18);
            canvas.Line(outside, Cream, 11);
        }, 20);
    }

    /// <summary>The teacher's flower says: well done.</summary>
    static Cutout Banner() => new Cutout().Add("M-40,-380 H48 V-92 L26,-104 L4,-90 L-18,-104 L-40,-92 Z", Paper, canvas =>
    {
        // DrawFlower works around 0,0; it is placed and enlarged here.
        canvas.Place(4, -216, 1.1f, 0, DrawFlower);
        foreach (var x in new[] { -20f, 4, 28 })
            canvas.Fill(Star(x, -130, 11), Yuzu);
    }, 6);

    static void DrawFlower(SKCanvas canvas)
    {
        Spiral(canvas, 0, 0, 18, Coral, 4.6f);
        canvas.Line(Shapes.Build(path =>
        {
            path.MoveTo(21, 0);
            // Eight petals of 45 degrees. The first runs from 0 to 45 degrees on radius 21 and is
            // pulled towards radius 39 at 22.5, which bulges it to about 29. The eighth ends at
            // 360 degrees, where the path began.
            for (var i = 0; i < 8; i++)
                path.QuadTo(OnCircle(default, 39, (i + 0.5f) * MathF.PI / 4), OnCircle(default, 21, (i + 1) * MathF.PI / 4));
            path.Close();
        }), Coral, 4.6f);
    }

    static void Newspaper(SKCanvas canvas, float x, float y, float width, float height, float turn, float strength = 1) => canvas.Place(x, y, 1, turn, c =>
    {
        var (right, bottom) = (width / 2, height / 2);
        // The corners are pushed in by 3 or 4 units so that the scrap looks torn and not like a
        // clean rectangle.
        c.Fill(Polygon(-right, -bottom, right, 3 - bottom, right - 4, bottom, 3 - right, bottom - 3), Cream.Base.Fade(strength));
        // Lines of print, 9 apart. For a height of 46 they fall at -14, -5, 4 and 13; those below
        // the middle stop 20 short of the edge and not 9, like the end of a paragraph.
        for (var line = 9 - bottom; line < bottom - 4; line += 9)
            c.Line(8 - right, line, right - (line > 0 ? 20 : 9), line, Ink.Shade.Fade(0.55f * strength), 3);
    });

    static void Spiral(SKCanvas canvas, float x, float y, float radius, SKColor colour, float width) => canvas.Line(Shapes.Build(path =>
    {
        path.MoveTo(x, y);
        // Forty steps of 18 degrees make two turns, while the radius grows evenly; after step 20
        // it has gone round once and reached half the radius.
        for (var i = 1; i <= 40; i++)
            path.LineTo(OnCircle(new(x, y), radius * i / 40, i * MathF.PI / 10));
    }), colour, width);
}
