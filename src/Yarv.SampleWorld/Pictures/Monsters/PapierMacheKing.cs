/*
 * Assembles a giant head around the axis x = 0, and separately the three-layered flames that are
 * puppets of their own. Build lists the parts with their joints; cheeks and horns are drawn for
 * the left and mirrored by Side, while brows and eyes hold both halves in one part. The hurt look
 * does not use MonsterFace: "eyes_hurt" is an alternative part with the same joint as "eyes".
 * Flame stacks one outline at three sizes through FlamePiece.
 */
using SkiaSharp;
using static Yarv.SampleWorld.Palette;
using static Yarv.SampleWorld.Shapes;

namespace Yarv.SampleWorld;

/// <summary>ハリボテ大王: a festival mask as high as three pupils, with a paper tongue and two flames of crêpe paper.</summary>
static class PapierMacheKing
{
    static readonly Tone Face = new(0xE8574E, 0xA32F3F);
    static readonly Tone MouthTone = new(0x5C2238, 0x3A1428);
    /// <summary>
    /// Joint of the head and of the mane behind it. The mane's own fan is centred at -204, close to
    /// this point but set apart from it.
    /// </summary>
    static readonly SKPoint Middle = new(0, -200);

    /// <summary>
    /// Side mirrors only the art, so the joints of the right horn and cheek are written out with
    /// the opposite x. Move a left joint and its right twin must be moved by hand.
    /// </summary>
    public static Puppet Build() => new("papier_mache_king",
    [
        new("mane", Mane(), Middle),
        new("horn_left", Horn(false), new SKPoint(-110, -330)),
        new("horn_right", Horn(true), new SKPoint(110, -330)),
        new("head", Head(), Middle),
        new("mouth", Mouth(), new SKPoint(0, -120)),
        new("tongue", Tongue(), new SKPoint(0, -104)),
        new("cheek_left", Cheek(false), new SKPoint(-100, -160)),
        new("cheek_right", Cheek(true), new SKPoint(100, -160)),
        new("eyes", Eyes(), new SKPoint(0, -236)),
        new("eyes_hurt", new Cutout().Draw(Rounded(-130, -290, 260, 100, 0), DrawHurt), new SKPoint(0, -236)) { IsAlternative = true },
        new("brows", Brows(), new SKPoint(0, -280)),
        new("nose", Nose(), new SKPoint(0, -190)),
        new("crest", Crest(), new SKPoint(0, -350)),
    ]);

    /// <summary>A flame that can be fought by itself; the lower one hangs upside down.</summary>
    public static Puppet Flame(string name, bool isLower) => new(name,
    [
        new("outer", FlamePiece(Coral, 1, isLower)),
        new("inner", FlamePiece(Yuzu, 0.62f, isLower)),
        new("core", FlamePiece(Cream, 0.32f, isLower)),
    ]);

    /// <summary>
    /// The foot of the outline lies on y = 0, and scaling and turning happen about the origin, so
    /// the three layers share one foot and nest. The tip at -150 comes to -93 at 0.62 and to -48 at
    /// 0.32; for a lower flame the half turn sends it to positive y. The shade shrinks by the same
    /// scale, from 8 to about 5 and 2.6.
    /// </summary>
    static Cutout FlamePiece(Tone tone, float scale, bool isLower) => new Cutout().Add(
        Blob("-40,0! -62,-34 -44,-70 -50,-100! -24,-86 -14,-112 -4,-150! 16,-116 20,-92 40,-112! 46,-72 62,-38 40,0!")
            .At(0, 0, scale, isLower ? 180 : 0), tone, shade: 8 * scale);

    /// <summary>
    /// Eleven tufts make a fan from -110 to 110 degrees in steps of 22. The sixth, i = 5, gets 0
    /// and stands upright.
    /// </summary>
    static Cutout Mane()
    {
        var mane = new Cutout();
        for (int i = 0; i < 11; i++)
        {
            // The order matters: the tuft is first pushed 146 away from the origin, then turned
            // about it, and only then is the fan moved to the head. Turned after the last move,
            // the tufts would swing about the ground instead of the head's centre.
            mane.Add(Svg("M-26,0 L-18,-72 L-6,-58 L4,-80 L14,-60 L24,-70 L28,0 Z").At(0, -146).Turned(i * 22 - 110).At(0, -204),
                i % 2 == 0 ? Yuzu : Cream, shade: 5);
        }
        return mane;
    }

    static Cutout Horn(bool isRight) =>
        Side(new Cutout().Add(Blob("-84,-318! -132,-336 -168,-392 -166,-430! -132,-396 -96,-376 -66,-342!"), Gold, canvas =>
        canvas.Line("M-106,-360 L-88,-326 M-130,-382 L-112,-338 M-150,-404 L-138,-362", Gold.Shade, 5), 9), isRight);

    static Cutout Head() => new Cutout().Add(
        Blob("0,-366 96,-350 150,-280 158,-190 128,-92 62,-40 0,-28 -62,-40 -128,-92 -158,-190 -150,-280 -96,-350"), Face, canvas =>
        {
            // Strips of newspaper show through the paint.
            foreach (var (x, y, turn) in new[] { (-96f, -318f, -30f), (104f, -300f, 24f), (-120f, -130f, 40f), (96f, -78f, -34f),
                (0f, -330f, 4f) })
                canvas.Place(x, y, 1, turn, c =>
                {
                    // The strip is centred on 0,0, so each one turns about its own middle, at the
                    // place its tuple names.
                    c.Fill(-26, -12, 52, 24, Paper.Base.Fade(0.24f));
                    c.Line("M-20,-5 H18 M-20,3 H12", Face.Shade.Fade(0.5f), 2.4f);
                });
        }, 18);

    /// <summary>
    /// The tops of the teeth follow the curve of the upper lip, which dips from -132 at the corners
    /// to -118 in the middle. Change the curve and the teeth need new heights.
    /// </summary>
    static Cutout Mouth() => new Cutout()
        .Add("M-92,-132 Q0,-104 92,-132 Q88,-58 0,-50 Q-88,-58 -92,-132 Z", MouthTone, shade: 0)
        .Add("M-84,-130 L-62,-122 L-70,-92 Z M-50,-120 L-24,-115 L-38,-90 Z M84,-130 L62,-122 L70,-92 Z M50,-120 L24,-115 L38,-90 Z", Paper,
            shade: 3);

    /// <summary>
    /// Starts at -100, inside the mouth, and hangs past the chin at -28 down to about the ground.
    /// </summary>
    static Cutout Tongue() =>
        new Cutout().Add(Blob("-34,-100! 34,-100! 40,-60 34,-14 0,4 -34,-14 -40,-60", 0.16f), new(0xF79AA0, 0xCB5A70), canvas =>
    {
        canvas.Line("M0,-92 V-24", Rgb(0xCB5A70), 5);
        canvas.Line("M-40,-44 H40", Rgb(0xCB5A70).Fade(0.5f), 2.4f);
    }, 8);

    static Cutout Cheek(bool isRight) => Side(new Cutout().Add(Disc(-112, -168, 30), new(0xF98579, 0xC9483F), canvas =>
        canvas.Line("M-112,-186 Q-94,-184 -96,-166 Q-100,-152 -114,-156 Q-126,-164 -116,-172", Paper, 5), 7), isRight);

    /// <summary>
    /// Each round has its own side for the lambda to keep. Multiplying by it mirrors the eye: the
    /// white sits at 64 and the pupil at 52, which is 12 nearer the nose, so both eyes squint
    /// inwards.
    /// </summary>
    static Cutout Eyes()
    {
        var eyes = new Cutout();
        foreach (int side in new[] { -1, 1 })
            eyes.Add(Oval(side * 64, -236, 42, 36), Paper, canvas =>
            {
                canvas.Dot(side * 54, -232, 22, 24, Yuzu);
                canvas.Dot(side * 52, -232, 10, 15, Ink);
                // The 5 is not multiplied by side, so the glint sits on the left of both pupils,
                // as from one light.
                canvas.Dot(side * 52 - 5, -240, 4, 5, White);
            }, 6);
        return eyes;
    }

    static void DrawHurt(SKCanvas canvas) =>
        canvas.Line("M-96,-262 L-42,-236 L-96,-210 M96,-262 L42,-236 L96,-210", Ink, 13);

    /// <summary>
    /// Both brows belong to one part and are written out with opposite x, so a change to one has to
    /// be repeated in the other.
    /// </summary>
    static Cutout Brows() => new Cutout()
        .Add(Blob("-18,-262! -60,-276 -118,-286 -134,-312! -88,-318 -40,-302 -14,-284!"), Board, shade: 6)
        .Add(Blob("18,-262! 60,-276 118,-286 134,-312! 88,-318 40,-302 14,-284!"), Board, shade: 6);

    static Cutout Nose() => new Cutout().Add(Blob("0,-226 26,-200 40,-170 22,-154 -22,-154 -40,-170 -26,-200"), Face, canvas =>
    {
        canvas.Dot(-16, -164, 6, 4, Ink);
        canvas.Dot(16, -164, 6, 4, Ink);
    }, 8);

    static Cutout Crest() => new Cutout()
        .Add(Star(0, -352, 34, 0.55f, 8), Gold, shade: 6)
        .Add(Disc(0, -352, 13), Teal, shade: 4);

    /// <summary>
    /// Mirrors about x = 0, which works because the whole head is centred there: the horn's corner
    /// at -84,-318 lands on 84,-318.
    /// </summary>
    static Cutout Side(Cutout left, bool isRight) => isRight ? left.Through(SKMatrix.CreateScale(-1, 1)) : left;
}
