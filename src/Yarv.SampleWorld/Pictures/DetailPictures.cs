/*
 * Builds the wide grounds for details, a disc with rays and a few plain slates. Grounds is the one
 * table behind both Names and All, so a name listed in Names has a picture from All under the same
 * name. DrawGround paints the tone, a slanting shade and then, through Strew, a pale pattern of
 * the sign. Signs are looked up in IconBook while painting, by the text in the table.
 */
using System.Collections.Generic;
using System.Linq;
using SkiaSharp;
using static Yarv.SampleWorld.Palette;
using static Yarv.SampleWorld.Shapes;

namespace Yarv.SampleWorld;

/// <summary>The grounds behind things whose details are told, strewn with the sign of their kind, and the rows below.</summary>
static class DetailPictures
{
    public const float Width = 520;
    public const float Height = 176;

    /// <summary>
    /// Hides the Paper of Palette within this class. It has to stand above Grounds, which reads it
    /// while static fields are set in the order of the text.
    /// </summary>
    static readonly Tone Paper = new(0xFFF3DE, 0xEBD3AB);

    /// <summary>
    /// Names gives these out in this order, so moving an entry changes its position there. An empty
    /// sign means a ground without a pattern.
    /// </summary>
    static readonly (string Name, Tone Ground, string Sign)[] Grounds =
    [
        ("plain", ItemGrounds[0], ""), ("fire", ItemGrounds[1], "fire"), ("water", ItemGrounds[2], "water"), ("wood", ItemGrounds[3], "wood"),
        ("light", ItemGrounds[4], "light"), ("dark", ItemGrounds[5], "dark"), ("food", ItemFramePictures.FoodGround, "onigiri"), ("fashion", ItemFramePictures.FashionGround, "heart"),
        ("paper", Paper, "recipe_paper"), ("tablet", new(0xBFE5FF, 0x8CC6EE), "recipe"),
    ];

    /// <summary>As the details count them.</summary>
    public static IEnumerable<string> Names => Grounds.Select(static ground => $"detail/{ground.Name}");

    public static IEnumerable<Picture> All()
    {
        foreach (var (name, ground, sign) in Grounds)
            yield return Picture.Sized($"detail/{name}", Width, Height, canvas => DrawGround(canvas, ground, sign)) with { Scale = 1.5f };
        yield return new("detail/disc", new(-84, -84, 84, 84), DrawDisc);
        yield return Picture.Sized("ui/slate", 40, 40, canvas => canvas.Fill(Rounded(0, 0, 40, 40, 9), Ink)) with { Border = new(12) };
        yield return Picture.Sized("ui/slate_event", 40, 40, canvas =>
        {
            canvas.Fill(Rounded(0, 0, 40, 40, 12), Coral);
            // Leaves 3 of the coral around it as a frame: 40 - 2 * 3 = 34.
            canvas.Fill(Rounded(3, 3, 34, 34, 9.5f), Rgb(0xFFE3DC));
        }) with { Border = new(14) };
        yield return Picture.Element("ui/pill_leaf", 40, 36, new(17, 16, 17, 19), canvas =>
        {
            canvas.Outlined(Rounded(0, 0, 40, 36, 16), Leaf.Shade);
            canvas.Fill(Rounded(0, 0, 40, 32, 15), Leaf);
        }, drop: 0);
    }

    /// <summary>Its upper corners are those of the card that it lies on.</summary>
    static void DrawGround(SKCanvas canvas, Tone tone, string sign) => canvas.Within(Rounded(0, 0, Width, Height + 60, 18), c =>
    {
        // The clip is 60 higher than the picture, so its lower round corners fall outside and the
        // foot stays square.
        c.Fill(0, 0, Width, Height, tone);
        c.Fill(Polygon(0, Height, Width, Height, Width, Height * 0.15f), tone.Shade.Fade(0.5f));
        if (sign != "")
            Strew(c, IconBook.Get(sign));
        // Comes after the signs, or those of the last row would cover it.
        c.Fill(0, Height - 3, Width, 3, Ink);
    });

    static void Strew(SKCanvas canvas, Cutout sign)
    {
        using var pale = new SKPaint { Color = White.Fade(0.2f) };
        // The layer fades the finished pattern as a whole. Fading part by part would let
        // overlapping parts of a sign show through each other.
        canvas.SaveLayer(pale);
        // Odd rows are moved by 39, half of the 78 between signs. Their last sign is centred at 34
        // + 468 + 39 = 541, past the width of 520, so the pattern runs on over the edge.
        for (var row = 0; row < 3; row++)
            for (var column = 0; column < 7; column++)
                sign.Draw(canvas, 34 + column * 78 + row % 2 * 39, 28 + row * 62, 0.7f, new() { Line = 0, InnerLine = 0 });
        canvas.Restore();
    }

    static void DrawDisc(SKCanvas canvas)
    {
        canvas.Dot(0, 0, 66, White.Fade(0.55f));
        // Twelve rays, 30 degrees apart, from 72 to 82: a gap of 6 to the disc, and within the
        // picture's 84.
        for (var ray = 0; ray < 12; ray++)
            canvas.Place(0, 0, 1, ray * 30, c => c.Fill(Polygon(-7, -72, 7, -72, 0, -82), White.Fade(0.7f)));
    }
}
