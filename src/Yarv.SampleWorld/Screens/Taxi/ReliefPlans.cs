/*
 * Describes the two provinces as data: outlines with heights and tones, a road, standing cards and
 * the places of the fields, all in the drawing's units with y down. ReliefPlan.Draw paints a plan
 * as a flat picture, and ReliefMesh cuts the same outlines out of it and raises them. Pile makes
 * the stepped hills, while Corrugation, Pond, Lines and Marks are handed to sheets as details.
 * Draw calls those clipped to the sheet's shape, so they may paint past its edge.
 */
using System.Collections.Generic;
using SkiaSharp;
using static Yarv.SampleWorld.Palette;
using static Yarv.SampleWorld.Shapes;

namespace Yarv.SampleWorld;

/// <summary>The provinces as islands of stacked card.</summary>
static class ReliefPlans
{
    /// <summary>
    /// Base first, then shade. The drawing uses the base; the mesh darkens the cut edge by the
    /// ratio of the two. Shore's red gives 255 * 168 / 233 = 183.
    /// </summary>
    static readonly Tone Shore = new(0xE9C594, 0xA87550), Meadow = new(0x8FD062, 0x4E9A4E), Sand = new(0xF4DDA6, 0xCFA468);
    /// <summary>
    /// From the bottom up, each lighter than the one below. A pile gets as many sheets as it is
    /// given tones, so Hill[..2] is a hill of two.
    /// </summary>
    static readonly Tone[] Hill = [new(0xA2DB70, 0x5FAA52), new(0xB4E383, 0x6DB65C), new(0xC8EC98, 0x7FC267)];
    static readonly Tone[] Wood = [new(0x58AE74, 0x2F7558), new(0x6BBF83, 0x3C8A66)];
    static readonly Tone Notebook = new(0xF7F0DF, 0xD3BD93), Moss = new(0xA5D86E, 0x63A551), Ruler = new(0xFFD96B, 0xD99A2B), Boards = new(0xDDA870, 0x9C6339);

    /// <summary>
    /// Must stay below the tones: static fields are set in the order they are written, and both
    /// plans read the tones while they are built. The plans are built once and shared, so nobody
    /// who uses them may dispose of their shapes.
    /// </summary>
    public static readonly IReadOnlyList<ReliefPlan> All = [Plain(), Highland()];

    /// <summary>
    /// After its shape, a sheet takes its top and its thickness, and each should rest on what lies
    /// below: shore 0 to 14, meadow 14 to 24, sand 24 to 28, piles from 24 up. A card's fourth
    /// value is the top of the sheet it stands on, such as 56 for the wood's second step; with
    /// another it would float or sink.
    /// </summary>
    static ReliefPlan Plain() => new(Fields.Plain)
    {
        Sheets =
        [
            new(Blob("70,700 40,610 60,520 30,430 60,320 110,250 90,190 160,130 270,110 380,130 470,120 530,190 540,290 500,370 520,450 540,560 510,660 430,730 330,720 250,760 140,760"),
                14, 14, Shore, Corrugation),
            new(Blob("84,690 62,610 84,520 56,434 84,330 134,262 116,200 174,152 272,134 380,152 462,144 508,200 516,290 476,372 496,452 514,556 486,642 420,704 330,694 246,732 150,732"),
                24, 10, Meadow, Pond),
            new(Blob("92,680 84,600 130,560 220,566 262,620 236,700 150,716"), 28, 4, Sand),
            .. Pile("-112,26 -96,-44 -20,-74 70,-60 116,0 92,58 0,76 -76,68", 386, 574, Hill),
            .. Pile("-96,10 -88,-56 -20,-82 66,-70 98,-14 84,50 10,72 -64,60", 196, 266, Wood),
            .. Pile("-92,8 -60,-26 20,-34 88,-18 96,16 40,34 -40,32", 372, 190, Hill[..2]),
            .. Pile("-64,4 -30,-30 40,-26 66,4 30,32 -36,30", 140, 462, Hill[..1]),
        ],
        Road = "M150,650 C210,700 262,640 300,650 C350,664 330,508 398,498 C470,488 440,420 386,410 C300,394 300,360 250,350 C200,342 150,360 128,330",
        Cards =
        [
            new("relief/tree", 330, 180, 40), new("relief/tree", 418, 176, 40, 1.1f), new("relief/tree", 470, 236, 24, 0.8f),
            new("relief/pencils", 190, 262, 56), new("relief/brushes", 474, 318, 24), new("relief/tree", 112, 448, 40, 1.1f), new("relief/tree", 160, 454, 40, 0.85f),
            new("relief/pinwheel", 418, 512, 56, 0.8f), new("relief/pinwheel", 356, 530, 56, 0.62f), new("relief/pinwheel", 470, 566, 40, 0.55f),
            new("relief/fir", 318, 604, 40, 0.9f), new("relief/fir", 452, 614, 40, 0.9f), new("relief/cherry", 226, 606, 28), new("relief/school", 156, 614, 28, 0.62f),
            new("relief/cherry", 98, 640, 28),
        ],
        Fields =
        [
            (Fields.SchoolYard, new(176, 660), new(246, 548)), (Fields.EastHill, new(372, 560), new(410, 650)),
            (Fields.Pond, new(392, 412), new(416, 318)), (Fields.PencilForest, new(226, 346), new(170, 306)),
        ],
    };

    /// <summary>
    /// Two islands joined by a ruler. The road's straight piece from 284,416 to 408,276 runs
    /// between the middles of the ruler's short ends, so ruler, road and Marks have to be moved
    /// together.
    /// </summary>
    static ReliefPlan Highland() => new(Fields.Highland)
    {
        Sheets =
        [
            new(Blob("72,690 50,590 84,500 60,410 118,334 224,318 316,352 352,440 336,540 384,620 330,716 222,762 118,752"), 14, 14, Shore, Corrugation),
            new(Blob("296,236 324,150 420,108 512,142 536,232 494,306 404,328 326,304"), 14, 14, Shore, Corrugation),
            new(Blob("88,682 70,594 102,504 80,414 130,352 222,336 302,366 334,446 318,542 364,620 318,700 220,742 128,734"), 26, 12, Notebook, Lines),
            new(Blob("314,234 340,164 420,126 498,156 518,230 482,290 402,310 338,290"), 26, 12, Notebook, Lines),
            .. Pile("-78,20 -70,-30 -10,-52 60,-40 82,8 50,46 -20,54", 176, 640, [Moss]),
            .. Pile("-96,30 -84,-50 -16,-84 66,-64 94,4 66,62 -16,76 -70,66", 214, 474, [Notebook, Moss, Notebook]),
            new(Polygon(268, 402, 392, 262, 424, 290, 300, 430), 40, 8, Ruler, Marks),
            new(Blob("404,250 396,196 432,158 484,172 498,222 470,262 430,270"), 36, 10, Boards),
        ],
        Road = "M150,690 C230,720 300,640 250,590 C190,540 130,520 176,470 C220,430 270,470 284,416 L408,276 C430,250 440,240 448,222",
        Cards =
        [
            new("relief/peak", 446, 176, 36, 0.6f), new("relief/peak", 130, 400, 26, 0.9f), new("relief/peak", 206, 420, 72, 1.1f),
            new("relief/peak", 278, 408, 26, 0.7f), new("relief/tree", 126, 636, 42, 0.9f), new("relief/markers", 330, 640, 26),
            new("relief/tree", 222, 650, 42, 1.1f), new("relief/markers", 112, 560, 26, 0.8f),
        ],
        Fields =
        [
            (Fields.RuledPass, new(214, 510), new(206, 582)), (Fields.RulerBridge, new(376, 312), new(414, 352)),
            (Fields.Backstage, new(457, 221), null),
        ],
    };

    /// <summary>Sheets of one shape, each smaller than the one below.</summary>
    static IEnumerable<ReliefSheet> Pile(string shape, float x, float y, IReadOnlyList<Tone> tones)
    {
        // Sizes go 1, 0.75, 0.5, and a fifth tone would shrink to nothing. Tops go 40, 56, 72 at a
        // thickness of 16, so each sheet begins where the one below ends. The shape has to be
        // drawn around 0,0, or the smaller sheets would slide aside.
        for (var i = 0; i < tones.Count; i++)
            yield return new(Blob(shape).At(x, y, 1 - 0.25f * i), 40 + 16 * i, 16, tones[i]);
    }

    static void Corrugation(SKCanvas canvas)
    {
        // Lines run from 100 to 797 across the whole drawing. The shores' corners lie between 108
        // and 762, so both provinces are covered.
        for (var y = 100f; y < 800; y += 17)
            canvas.Line(0, y, ReliefPlan.Width, y, Rgb(0xDDB37E), 2);
    }

    static void Pond(SKCanvas canvas)
    {
        // Only painted on the meadow: the mesh knows nothing of it, and the water lies as high as
        // the grass.
        var pond = Blob("-98,6 -74,-48 -6,-62 70,-48 102,0 78,44 8,60 -66,48").At(398, 312);
        canvas.Fill(pond, Meadow.Shade);
        canvas.Within(pond, water =>
        {
            // The water is the same shape 12 lower, clipped to the pond, so a strip of dark bank
            // stays visible along the upper edge.
            water.Fill(pond.At(0, 12), Sky.Base);
            foreach (var (x, y, width, colour) in new[] { (336f, 316f, 60f, 0xFACBD8u), (420f, 338f, 74f, 0xCFC3F6u), (396f, 296f, 40f, 0xBDEFF2u) })
                water.Fill(Rounded(x, y, width, 6, 3), Rgb(colour));
        });
    }

    static void Lines(SKCanvas canvas)
    {
        for (var y = 110f; y < 800; y += 22)
            canvas.Line(0, y, ReliefPlan.Width, y, Rgb(0xB9D3EA), 2);
        // Both notebook islands get this margin line, but the smaller one begins near 314, so
        // clipping leaves it on the large one only.
        canvas.Line(112, 320, 112, 800, Rgb(0xF3A79B), 2.6f);
    }

    static void Marks(SKCanvas canvas)
    {
        // Nineteen marks along the ruler's long edge, from 268,402 to 392,262, both ends included.
        for (var i = 0; i <= 18; i++)
        {
            var (x, y) = (268 + 124f * i / 18, 402 - 140f * i / 18);
            // A share of the ruler's width, whose full step across is 32,28. Marks 0, 5, 10 and 15
            // are long and reach 22.4,19.6 inwards.
            var length = i % 5 == 0 ? 0.7f : 0.4f;
            canvas.Line(x, y, x + 32 * length, y + 28 * length, Ink.Shade, 2);
        }
    }
}
