/*
 * Makes a YarvText from a Lettering, copying size, weight, colour and spacing from the style and
 * setting the outline just where the style has one.
 */
using Engine;

namespace Yarv.SampleWorld;

/// <summary>Texts with readings and emoji.</summary>
public static class RichTexts
{
    public static YarvText RichText(
        this Kit kit, Component parent, string text, Lettering style, Place place, TextAlignment alignment = TextAlignment.UpperLeft)
    {
        var made = kit.Make<YarvText>(parent, "rich text", place);
        (made.Text, made.Font, made.TextAnchor) = (text, kit.Font, alignment);
        (made.FontSize, made.Weight, made.Color, made.Kerning) = (style.Size, style.Weight, style.Colour.ToColor(), style.Spacing);
        // Wider than a plain line, which gives readings room between the lines.
        made.LineSpacing = 1.6f;
        if (style.Outline is { } line)
            (made.OutlineSize, made.OutlineColor) = (style.OutlineWidth, line.ToColor());
        return made;
    }
}
