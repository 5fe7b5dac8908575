/*
 * Draws the flying dolphin with its cabin and the whale, split into bodies, tails, fins, doors and
 * threads as separate pictures, so that they can be moved against each other. All builds the
 * cutouts once per call and hands them to Part, whose callback draws the same cutout at each
 * painting; doors and threads are drawn afresh by their own callbacks. The cabin's front has a
 * real hole, so cabin_inside and any riders have to be drawn before it. Sizes of doors and
 * openings depend on each other across DrawDoor, Cabin and WhaleBody.
 */
using System.Collections.Generic;
using SkiaSharp;
using static Yarv.SampleWorld.Palette;
using static Yarv.SampleWorld.Shapes;

namespace Yarv.SampleWorld;

/// <summary>
/// What flies from stop to stop, swimming to the left: animals of card on white threads, in parts that move. 52 units are one of the
/// field's.
/// </summary>
static class VehiclePictures
{
    static readonly Tone Dolphin = new(0x79C6EE, 0x3E8FC4);
    static readonly Tone Whale = new(0x6E8FD6, 0x4560A6);
    static readonly SKColor Belly = Rgb(0xEFF8FC);
    static readonly CutoutStyle Touchable = new() { InnerLine = 1.6f };

    public static IEnumerable<Picture> All() =>
    [
        Part("dolphin", new(-190, -84, 150, 34), DolphinBody()),
        Part("dolphin_tail", new(-30, -66, 112, 60),
            Tail("-20,-2 -6,-20 34,-13 66,-26 94,-58! 84,-12 98,46! 62,12 30,13 -4,19", Dolphin, 5)),
        Part("dolphin_fin", new(-16, -12, 58, 66), new Cutout().Add(Blob("-10,-4! 16,-6 34,20 46,56! 12,44 -6,22"), Dolphin, shade: 5)),
        Part("cabin_inside", new(-86, -212, 86, -40), new Cutout().Add(Rounded(-76, -200, 152, 150, 20), Board, shade: 0)),
        Part("cabin", new(-102, -254, 102, -36), Cabin(Yuzu)),
        Part("cabin_hire", new(-102, -254, 102, -36), Cabin(Violet)),
        new("vehicle/door", new(-30, -68, 30, 68), canvas => DrawDoor(canvas, Yuzu)),
        new("vehicle/door_hire", new(-30, -68, 30, 68), canvas => DrawDoor(canvas, Violet)),
        new("vehicle/threads", new(-70, -700, 70, 0), canvas =>
        {
            // The two threads hang 120 units apart and end at the origin's height, so whatever
            // hangs on them is placed with its fastening at y 0.
            foreach (var x in new[] { -60f, 60f })
                canvas.Line(x, -700, x, 0, White.Fade(0.75f), 2);
        }) { Scale = 1 },

        Part("whale", new(-300, -250, 250, 50), WhaleBody()),
        Part("whale_tail", new(-46, -120, 170, 90),
            Tail("-36,0 -12,-34 50,-22 96,-44 146,-108! 134,-26 154,70! 94,16 44,22 -10,34", Whale, 8)),
        Part("whale_sill", new(-76, -18, 76, 14), new Cutout().Add(Rounded(-66, -8, 132, 16, 5), Wood, shade: 3)),
        new("vehicle/whale_door", new(-44, -146, 44, 8), canvas => DrawDoor(canvas, Coral, 74, 138, -138)),
    ];

    /// <summary>
    /// The cutout arrives finished and is shared by later paintings, so nothing may be added to it
    /// after this call.
    /// </summary>
    static Picture Part(string name, SKRect area, Cutout art) => new($"vehicle/{name}", area, canvas => art.Draw(canvas, style: Touchable));

    /// <summary>It hangs on a brass pin at the origin.</summary>
    static Cutout Tail(string outline, Tone tone, float pin) => new Cutout()
        .Add(Blob(outline), tone, shade: 6).Add(Disc(0, 0, pin), Gold, shade: 2);

    static Cutout DolphinBody() => new Cutout()
        .Add(Blob("-178,-18! -140,-34 -110,-62 -40,-74 60,-68 128,-36 154,-14 128,4 60,22 -50,24 -116,10 -146,-4"), Dolphin, canvas =>
        {
            // The belly reaches past the body on purpose, and the body's outline gives it its
            // lower edge. The mouth, eye and cheek come after it so that it cannot cover them.
            canvas.Fill(Blob("-180,-14! -128,-10 -60,2 40,4 170,-10! 150,40 -60,44 -150,20"), Belly);
            canvas.Line("M-172,-15 Q-140,-10 -120,-16", Ink, 2.6f);
            MonsterFace.Eye(canvas, -104, -32, 7);
            MonsterFace.Cheek(canvas, -88, -18);
        }, 8)
        .Add(Rounded(-52, -78, 14, 104, 4), Coral, shade: 3)
        .Add(Rounded(40, -76, 14, 100, 4), Coral, shade: 3);

    /// <summary>The near side: a frame round the doors, with a lamp on its roof, under which there is room for tall hats.</summary>
    static Cutout Cabin(Tone tone) => new Cutout()
        .Add(Rounded(-18, -244, 36, 26, 7), Coral, shade: 4)
        .Add(Rounded(-92, -222, 184, 178, 24).Without(Rounded(-48, -184, 96, 126, 8)), tone, canvas =>
        {
            // Two rows of squares, shifted by 12, make a checked band. It fills the 14 units
            // between the opening's lower edge at -58 and the cabin's at -44; the last square runs
            // to 96, past the side at 92.
            for (var x = -96; x < 96; x += 24)
            {
                canvas.Fill(x, -58, 12, 7, Ink);
                canvas.Fill(x + 12, -51, 12, 7, Ink);
            }
        }, 6);

    /// <summary>
    /// The default door is centred on its origin, and two of them, 48 wide each, fill the cabin's
    /// opening of 96 by 126. The whale's door is 74 by 138 with its foot at the origin, for the
    /// recess of 76 in WhaleBody.
    /// </summary>
    static void DrawDoor(SKCanvas canvas, Tone tone, float width = 48, float height = 124, float top = -62)
    {
        // The window keeps 8 units from the sides and 10 from the top; on the default door it is
        // 32 wide and about 59.5 high.
        var window = Rounded(-width / 2 + 8, top + 10, width - 16, height * 0.48f, 6);
        // The glass goes down first and the panel has a hole in the same shape, so what is behind
        // the door shows through the tint and the panel's line covers the rim of the glass.
        canvas.Fill(window, Glass.Base.Fade(0.35f));
        new Cutout().Add(Rounded(-width / 2, top, width, height, 5).Without(window), tone, shade: 4)
            .Add(Rounded(-5, top + height * 0.64f, 10, 5, 2), Paper, shade: 0).Draw(canvas, style: Touchable);
        canvas.Line(-width / 2 + 14, top + 34, -width / 2 + 24, top + 18, White.Fade(0.9f), 3.4f);
    }

    static Cutout WhaleBody() => new Cutout()
        .Add(Blob("-286,-90 -250,-190 -120,-236 40,-220 160,-150 222,-66 246,-34 222,-4 120,34 -80,40 -230,20 -282,-30"), Whale, canvas =>
        {
            canvas.Fill(Blob("-300,-40! -180,-26 -20,-10 270,-26! 220,70 -120,80 -300,40"), Belly);
            // Six grooves, from (-250, -18) to (-80, -3), each 34 further right and 3 lower than
            // the last. They need the belly under them, so they come after it.
            for (var i = 0; i < 6; i++)
                canvas.Line($"M{-250 + i * 34},{-18 + i * 3} q10,22 26,44", Rgb(0xC4D6E6), 3);
            canvas.Line("M-290,-44 Q-220,-36 -176,-62", Ink, 3);
            MonsterFace.Eye(canvas, -190, -96, 10);
            MonsterFace.Cheek(canvas, -160, -72);
            // The dark recess comes last and cuts across the belly and the grooves; whale_door is
            // made to stand in front of it.
            canvas.Fill(Rounded(-38, -146, 76, 150, 12), Board);
        }, 16);
}
