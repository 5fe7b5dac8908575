/*
 * Paints facial features straight onto a canvas, in the figure's coordinates. Draw does a whole
 * face, while the methods for eye, brow, mouth and tear can also be called one by one, with the
 * matching areas telling where each feature lies. Features are chosen by name, and names without a
 * case of their own get the normal shape. EyeX and MouthX place everything for both views, so that
 * eyes, brows, glasses, tears and areas move together.
 */
using System;
using System.Linq;
using SkiaSharp;
using static Yarv.SampleWorld.Palette;
using static Yarv.SampleWorld.Shapes;

namespace Yarv.SampleWorld;

/// <summary>Eyes, brows and mouths, and what else is drawn on a face.</summary>
public static class FaceDrawing
{
    /// <summary>
    /// Heights are negative because y grows downwards from the head to the feet at 0.
    /// </summary>
    const float EyeY = -226;
    const float BrowY = -245;
    /// <summary>
    /// Width and height are radii: a normal eye reaches from y = −237.5 to −214.5.
    /// </summary>
    const float EyeWidth = 7.6f;
    const float EyeHeight = 11.5f;

    /// <summary>All eyes that a face can have; those of the moods carry the moods' names.</summary>
    public static readonly string[] Eyes = ["normal", "joy", "angry", "sad", "surprise", "semiopen", "close", "joy_close"];

    /// <summary>
    /// Shorter than the list of eyes: for "semiopen", "close" and "joy_close" Draw falls back to
    /// the normal brows.
    /// </summary>
    public static readonly string[] Brows = ["normal", "joy", "angry", "sad", "surprise"];
    /// <summary>
    /// "open" shares its shape with "joy", and "semiopen" with "surprise".
    /// </summary>
    public static readonly string[] Mouths = ["normal", "joy", "angry", "sad", "surprise", "open", "semiopen", "close", "joy_close"];

    /// <summary>
    /// The member's name in lower case is the key to the cases below, so renaming a mood changes
    /// its face to the normal one unless the strings are renamed too.
    /// </summary>
    public static string NameOf(Mood mood) => mood.ToString().ToLowerInvariant();

    /// <summary>Both eyes, brows, mouth, cheeks and marks.</summary>
    /// <param name="mood">Without one, only what never changes.</param>
    public static void Draw(SKCanvas canvas, Look look, bool isSide, string? mood)
    {
        DrawCheeks(canvas, look, isSide);
        DrawMark(canvas, look, isSide);
        if (mood is null)
            return;

        foreach (int side in new[] { -1, 1 })
        {
            DrawEye(canvas, look, isSide, side, mood);
            DrawBrow(canvas, look, isSide, side, Brows.Contains(mood) ? mood : "normal");
        }
        DrawMouth(canvas, look, isSide, mood);
        // Glasses come last because their tinted lenses and frame lie over the eyes. Without a
        // mood this line is not reached, so whoever draws the eyes apart has to draw the glasses
        // after them.
        if (look.Mark == FaceMark.Glasses)
            DrawGlasses(canvas, isSide);
    }

    /// <param name="side">−1 for the eye on the left of the picture, 1 for the one on the right.</param>
    public static void DrawEye(SKCanvas canvas, Look look, bool isSide, int side, string eye)
    {
        // From the side, the eye on the right is the farther one and is narrowed to 6.08.
        float x = EyeX(isSide, side), width = isSide && side > 0 ? EyeWidth * 0.8f : EyeWidth;
        // These three shapes are complete in themselves and return before the canvas is saved,
        // which keeps Save and Restore paired.
        switch (eye)
        {
            case "joy" or "joy_close":
                canvas.Line($"M{x - width},{EyeY + 3} Q{x},{EyeY - 11} {x + width},{EyeY + 3}", Ink, 5);
                return;
            case "close":
                canvas.Line($"M{x - width},{EyeY + 1} Q{x},{EyeY + 7} {x + width},{EyeY + 1}", Ink, 4.4f);
                return;
            case "surprise":
                canvas.Dot(x, EyeY, width + 2.4f, EyeHeight + 2.4f, Ink);
                canvas.Dot(x, EyeY, width, EyeHeight, White);
                canvas.Dot(x, EyeY, width * 0.5f, EyeHeight * 0.5f, Ink);
                return;
        }

        canvas.Save();
        if (eye is "semiopen" or "angry" or "sad")
        {
            // The lid is a clip whose upper edge is lowered by drop and tilted by slant. For an
            // angry right eye (side = 1) the edge runs from y = −230.1 at the inner end to −238.1
            // at the outer one; a sad eye tilts the other way, and a half-open one is cut level at
            // −229.5.
            float drop = eye == "semiopen" ? 8 : 3.4f, slant = eye == "angry" ? 4 * side : eye == "sad" ? -4 * side : 0;
            canvas.ClipPath(Polygon(
                x - 14, EyeY - EyeHeight + drop + slant, x + 14, EyeY - EyeHeight + drop - slant, x + 14, EyeY + 16, x - 14, EyeY + 16),
                SKClipOperation.Intersect, true);
        }
        canvas.Dot(x, EyeY, width, EyeHeight, Ink);
        // The iris colour is centred 8 below the eye's middle and kept 2 inside its edge, so it
        // fills the lower part and leaves a dark rim.
        canvas.Within(Oval(x, EyeY, width - 2, EyeHeight - 2), c => c.Dot(x, EyeY + 8, width, 7.5f, look.Eyes));
        canvas.Dot(x - width * 0.28f, EyeY - EyeHeight * 0.42f, width * 0.36f, EyeHeight * 0.27f, White);
        canvas.Restore();
        // The lash is drawn after Restore, as the lid's clip could cut it. Multiplying by side
        // makes it point outwards on both eyes.
        if (look.IsGirl && eye != "semiopen")
            canvas.Line($"M{x + side * width * 0.7f},{EyeY - EyeHeight * 0.62f} l{side * 5},-3", Ink, 3.6f);
    }

    public static void DrawBrow(SKCanvas canvas, Look look, bool isSide, int side, string brow)
    {
        float x = EyeX(isSide, side), y = BrowY;
        // Multiplying by side mirrors the slanted brows. Angry ones have the inner end low (y =
        // −239 against −246 outside), sad ones have it high (−248 against −242).
        string line = brow switch
        {
            "angry" => $"M{x - 7 * side},{y + 6} L{x + 7 * side},{y - 1}",
            "sad" => $"M{x - 6 * side},{y - 3} L{x + 7 * side},{y + 3}",
            "surprise" => $"M{x - 6},{y - 4} Q{x},{y - 9} {x + 6},{y - 4}",
            _ => $"M{x - 6},{y + 1} Q{x},{y - 4} {x + 6},{y + 1}",
        };
        bool isBushy = look.Mark is FaceMark.Moustache or FaceMark.Beard;
        // Ink of width 9 under hair of width 6 leaves an outline of 1.5 on either side.
        if (isBushy)
            canvas.Line(line, Ink, 9);
        canvas.Line(line, isBushy ? look.Hair.Base : look.Hair.Shade.Mix(Ink, 0.35f), isBushy ? 6 : 3.6f);
    }

    /// <summary>
    /// Beards are pieces laid over the face later, so HumanDrawing.AddBeard draws a mouth of its
    /// own on them.
    /// </summary>
    public static void DrawMouth(SKCanvas canvas, Look look, bool isSide, string mouth)
    {
        float x = MouthX(isSide);
        switch (mouth)
        {
            case "joy" or "open":
                DrawOpenMouth(canvas, $"M{x - 8},-210 Q{x},-212 {x + 8},-210 Q{x + 6},-198 {x},-198 Q{x - 6},-198 {x - 8},-210 Z");
                break;
            case "surprise" or "semiopen":
                DrawOpenMouth(canvas,
                    $"M{x},-209 Q{x + 5},-209 {x + 5},-204 Q{x + 5},-199 {x},-199 Q{x - 5},-199 {x - 5},-204 Q{x - 5},-209 {x},-209 Z");
                break;
            case "angry":
                canvas.Line($"M{x - 6},-206 Q{x},-210 {x + 6},-206", Ink, 3);
                break;
            case "sad":
                canvas.Line($"M{x - 5},-204 Q{x},-209 {x + 5},-204", Ink, 3);
                break;
            case "close":
                canvas.Line($"M{x - 5},-206 H{x + 5}", Ink, 3);
                break;
            case "joy_close":
                canvas.Line($"M{x - 8},-209 Q{x},-200 {x + 8},-209", Ink, 3);
                break;
            default:
                canvas.Line($"M{x - 6},-208 Q{x},-202 {x + 6},-208", Ink, 3);
                break;
        }
    }

    /// <summary>Below the eye on the left of the picture.</summary>
    public static void DrawTear(SKCanvas canvas, bool isSide) =>
        canvas.Fill(Blob("0,-8! 4.6,0 4,5 0,7 -4,5 -4.6,0").At(EyeX(isSide, -1) - EyeWidth - 3, EyeY + 13), Sky);

    /// <summary>
    /// Must hold the largest eye: the surprised one has a radius of 13.9 upwards, within the 17
    /// given here. Enlarge the area along with the drawing.
    /// </summary>
    public static SKRect EyeArea(bool isSide, int side) => Around(EyeX(isSide, side), EyeY, 18, 17);

    /// <summary>
    /// One area for both brows, centred between the eyes: x = 0 in front and 19 from the side.
    /// </summary>
    public static SKRect BrowArea(bool isSide) => Around((EyeX(isSide, -1) + EyeX(isSide, 1)) / 2, BrowY, 36, 13);

    public static SKRect MouthArea(bool isSide) => Around(MouthX(isSide), -205, 13, 12);

    static SKRect Around(float x, float y, float halfWidth, float halfHeight) =>
        new(x - halfWidth, y - halfHeight, x + halfWidth, y + halfHeight);

    /// <summary>
    /// In front the eyes are at −20 and 20. From the side they are at 3 and 35: 17 ∓ 14, with 4
    /// more for the farther one.
    /// </summary>
    static float EyeX(bool isSide, int side) => isSide ? 17 + side * 14 + (side > 0 ? 4 : 0) : side * 20;

    static float MouthX(bool isSide) => isSide ? 21 : 0;

    /// <summary>
    /// The outline is used for both fill and line, so it should be a closed path.
    /// </summary>
    static void DrawOpenMouth(SKCanvas canvas, string outline)
    {
        canvas.Fill(Svg(outline), Rgb(0xA8323F));
        canvas.Line(outline, Ink, 2.6f);
    }

    static void DrawCheeks(SKCanvas canvas, Look look, bool isSide)
    {
        // Mixed from the skin's own shade, so that the blush suits light and dark skin alike.
        var blush = look.Skin.Shade.Mix(Coral, 0.45f).Fade(0.75f);
        canvas.Dot(isSide ? -5 : -30, -211, 8, 4.6f, blush);
        canvas.Dot(isSide ? 38 : 30, -211, isSide ? 6 : 8, 4.6f, blush);
    }

    /// <summary>
    /// Handles the marks that are painted on the skin. Those that are separate pieces come from
    /// AddMark and AddBeard in HumanDrawing.
    /// </summary>
    static void DrawMark(SKCanvas canvas, Look look, bool isSide)
    {
        if (look.Mark == FaceMark.Plaster)
            canvas.Place(isSide ? -3 : 28, -214, 1, -24, c =>
            {
                c.Fill(Rounded(-9, -4, 18, 8, 4), Rgb(0xFFF1D6));
                c.Line(Rounded(-9, -4, 18, 8, 4), Rgb(0xC98A5E), 1.6f);
                c.Fill(-3, -3, 6, 6, Rgb(0xEFC79C));
            });
        else if (look.Mark == FaceMark.Stubble)
            canvas.Fill(Oval(MouthX(isSide), -188, 30, 16), look.Hair.Shade.Fade(0.25f));
    }

    internal static void DrawGlasses(SKCanvas canvas, bool isSide)
    {
        foreach (int side in new[] { -1, 1 })
            canvas.Dot(EyeX(isSide, side), EyeY + 1, 14.5f, White.Fade(0.22f));
        canvas.Fill(Glasses(isSide), Coral.Shade);
    }

    /// <summary>The frame.</summary>
    internal static SKPath Glasses(bool isSide)
    {
        float left = EyeX(isSide, -1), right = EyeX(isSide, 1);
        // The bridge spans the gap between the lenses, from −5 to 5 in front and from 18 to 20
        // from the side. The side view gets a single temple, at the nearer lens.
        string wires = $"M{left + 15},{EyeY} H{right - 15} M{left - 15},{EyeY} L{left - 30},{EyeY - 3}";
        if (!isSide)
            wires += $" M{right + 15},{EyeY} L{right + 30},{EyeY - 3}";
        return Disc(left, EyeY + 1, 14.5f).With(Disc(right, EyeY + 1, 14.5f)).Inked(3).With(Svg(wires).Inked(3));
    }
}
