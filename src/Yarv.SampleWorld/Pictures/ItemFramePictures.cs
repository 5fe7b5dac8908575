/*
 * Yields the pictures that go around or behind an item: frames in two sizes, shelves, the empty
 * and chosen states, stars, and grounds for weapons. All is an iterator that pairs names with
 * colours and hands each picture a callback to one of the drawing methods below. Names and colours
 * are matched by index across separate arrays, so their order has to agree.
 */
using System.Collections.Generic;
using SkiaSharp;
using static Yarv.SampleWorld.Palette;
using static Yarv.SampleWorld.Shapes;

namespace Yarv.SampleWorld;

/// <summary>What surrounds an item's icon: a white frame with the ground of its element, stars, marks.</summary>
static class ItemFramePictures
{
    const float Size = 92;
    const float SmallSize = 58;

    /// <summary>Behind what is eaten, and what is worn for its looks.</summary>
    public static readonly Tone FoodGround = new(0xFFDCC4, 0xF7C29A);
    public static readonly Tone FashionGround = new(0xFFD3E4, 0xF2A4C4);

    /// <summary>
    /// In the order of ItemGrounds, which needs an entry for each name here.
    /// </summary>
    static readonly string[] Elements = ["plain", "fire", "water", "wood", "light", "dark"];

    public static IEnumerable<Picture> All()
    {
        for (int i = 0; i < Elements.Length; i++)
        {
            // Copied into a local because the callbacks may run after the loop has moved on. A
            // callback that read ItemGrounds[i] itself would see the final value of i, which is 6.
            var ground = ItemGrounds[i];
            yield return Picture.Element($"ui/item_{Elements[i]}", Size, Size, default, canvas => DrawFrame(canvas, Size, ground, Ink), drop: 0);
            yield return Picture.Element(
                $"ui/item_small_{Elements[i]}", SmallSize, SmallSize, default, canvas => DrawFrame(canvas, SmallSize, ground, Ink), drop: 0);
            yield return Picture.Sized($"ui/shelf_{Elements[i]}", 170, 106, canvas => DrawShelf(canvas, ground));
        }
        foreach (var (kind, ground) in new[] { ("food", FoodGround), ("fashion", FashionGround) })
            yield return Picture.Element($"ui/item_{kind}", Size, Size, default, canvas => DrawFrame(canvas, Size, ground, Ink), drop: 0);
        yield return Picture.Element("ui/item_off", Size, Size, default, canvas => DrawFrame(canvas, Size, ItemGrounds[0], OffLine), drop: 0);
        yield return Picture.Element("ui/item_empty", Size, Size, default, DrawEmpty, drop: 0);
        // Reaches 8 units beyond the frame on each side: from -8, a width of 92 + 16 ends at 100.
        // Frame and Anchor still describe the inner 92 units, so it lines up with an ordinary
        // frame.
        yield return new Picture("ui/item_chosen", new(-8, -8, Size + 8, Size + 8),
            canvas => canvas.Fill(Rounded(-8, -8, Size + 16, Size + 16, 25), Yuzu))
        {
            Frame = new(0, 0, Size, Size),
            Anchor = new(Size / 2, Size / 2),
        };
        yield return new Picture("ui/star_gold", new(-13, -13, 13, 13), canvas => DrawStar(canvas, Yuzu));
        yield return new Picture("ui/star_silver", new(-13, -13, 13, 13), canvas => DrawStar(canvas, Silver));
        yield return new Picture("ui/star_none", new(-13, -13, 13, 13), canvas => DrawStar(canvas, new(0x6A6288, 0x4A4268)));

        // The index also selects the entry of WeaponColors. The names are those WeaponCutouts
        // knows, in the same order, so a weapon added there needs a name and a colour here too.
        string[] weapons = ["sword", "glove", "large_sword", "spear", "bow", "rod"];
        for (int i = 0; i < weapons.Length; i++)
        {
            var color = WeaponColors[i];
            yield return Picture.Sized($"ui/weapon_tile_{weapons[i]}", 48, 48,
                canvas => canvas.Fill(Rounded(0, 0, 48, 48, 12), color.Mix(White, 0.74f)))
                with { Border = new(14) };
            yield return new Picture($"ui/face_ground_{weapons[i]}", new(-48, -48, 48, 48), canvas => DrawFaceGround(canvas, color));
        }
    }

    /// <summary>
    /// Radius and shadow scale with the size, while the white rim stays 4 units wide. The radius is
    /// 16.56 for size 92 and 10.44 for 58; the ground's is 3 less, so that its corners follow the
    /// rim.
    /// </summary>
    static void DrawFrame(SKCanvas canvas, float size, Tone ground, SKColor line)
    {
        var radius = size * 0.18f;
        var frame = Rounded(0, 0, size, size, radius);
        canvas.Outlined(frame, White, lineColor: line);
        canvas.Within(Rounded(4, 4, size - 8, size - 8, radius - 3), c =>
        {
            c.Fill(0, 0, size, size, ground);
            // A triangle over the lower right: its slanted edge rises from the lower left corner
            // to 30 percent of the height at the right.
            c.Fill(Polygon(0, size, size, size, size, size * 0.3f), ground.Shade.Fade(0.55f));
        });
    }

    static void DrawEmpty(SKCanvas canvas)
    {
        canvas.Fill(Rounded(0, 0, Size, Size, 16.5f), Paper.Light);
        // Inset by 1 with the radius reduced by 1, so the dashes run parallel to the edge.
        canvas.Dashes(Rounded(1, 1, Size - 2, Size - 2, 15.5f), Rgb(0xCDBB97), 2.4f, 7, 5);
    }

    static void DrawShelf(SKCanvas canvas, Tone ground)
    {
        // The clip is 130 high while the picture ends at 106, so only the upper corners come out
        // round and the foot is straight.
        canvas.Within(Rounded(0, 0, 170, 130, 15), c =>
        {
            c.Fill(0, 0, 170, 106, ground);
            c.Fill(Polygon(0, 106, 170, 106, 170, 40), ground.Shade.Fade(0.5f));
            // Ends exactly at the lower edge, 103.6 + 2.4 = 106.
            c.Fill(0, 103.6f, 170, 2.4f, Ink);
        });
    }

    static void DrawStar(SKCanvas canvas, Tone tone) =>
        new PaperPiece(Star(0, 0.6f, 9.5f, 0.55f), tone, ShadeWidth: 2.4f).Draw(canvas, 2.2f);

    /// <summary>
    /// The disc of radius 47 leaves 1 unit free within the picture's bounds of 48.
    /// </summary>
    static void DrawFaceGround(SKCanvas canvas, SKColor color) => canvas.Within(Disc(0, 0, 47), c =>
    {
        c.Fill(-48, -48, 96, 96, color.Mix(White, 0.35f));
        c.Fill(Polygon(-48, 48, 48, 48, 48, -10), color.Fade(0.35f));
    });
}
