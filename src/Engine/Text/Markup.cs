/*
 * Keeps track of what inline tags say of the letters after them, so that a text can be read in one
 * pass. Begin must come first, since Current is taken from the tops of two stacks that it fills.
 * Read is then offered the text at a '<'; it finds the tag, lets Apply change the stacks or
 * counters, and Update publishes the outcome as Current, which TextLayout copies into each letter.
 */
using System;
using System.Collections.Generic;
using System.Globalization;

namespace Engine;

/// <summary>Reads the tags color, size, b and i. Others are passed over.</summary>
sealed class Markup
{
    /// <summary>
    /// The lowest entry is the base and is never taken off, so the top can be read without a check.
    /// </summary>
    readonly List<float> sizes = [];
    /// <summary>
    /// Null leaves the choice to the whole text's colour, which TextMesh fills in.
    /// </summary>
    readonly List<Color32?> colours = [];
    /// <summary>
    /// Depth of nesting: after b, b and /b one is left, and letters are still bold.
    /// </summary>
    int bold;
    int slanted;

    public LetterMark Current { get; private set; }

    public void Begin(float size)
    {
        sizes.Clear();
        sizes.Add(size);
        colours.Clear();
        colours.Add(null);
        bold = slanted = 0;
        Update();
    }

    /// <summary>Length of the tag at the beginning of the text, or 0 where none begins.</summary>
    public int Read(ReadOnlySpan<char> text)
    {
        // Expects '<' at index 0. An end below 2 means that '>' is missing or has nothing before
        // it, and is tested first so that text[1] exists. In "a < b > c" a blank follows the sign,
        // so it stays an ordinary character.
        var end = text.IndexOf('>');
        if (end < 2 || !char.IsAsciiLetter(text[1]) && text[1] != '/' || text[1..end].IndexOfAny('<', '\n') >= 0)
            return 0;
        Apply(text[1..end]);
        Update();
        // Tags that Apply doesn't know are skipped at full length too.
        return end + 1;
    }

    void Apply(ReadOnlySpan<char> tag)
    {
        var equals = tag.IndexOf('=');
        var value = equals < 0 ? default : tag[(equals + 1)..].Trim(" \"'");
        switch (equals < 0 ? tag : tag[..equals])
        {
            case "b":
                bold++;
                break;
            case "/b":
                bold = Math.Max(bold - 1, 0);
                break;
            case "i":
                slanted++;
                break;
            case "/i":
                slanted = Math.Max(slanted - 1, 0);
                break;
            case "size":
                var readable = float.TryParse(value, NumberStyles.Float, CultureInfo.InvariantCulture, out var size);
                // An unreadable value or one out of range repeats the top, so that the closing tag
                // takes off this entry and not an outer one.
                sizes.Add(readable && size is > 0 and < 1000 ? size : sizes[^1]);
                break;
            case "color":
                colours.Add(TryReadColour(value, out var colour) ? colour : colours[^1]);
                break;
            // With only the base left, a stray closing tag matches no case and does nothing.
            case "/size" when sizes.Count > 1:
                sizes.RemoveAt(sizes.Count - 1);
                break;
            case "/color" when colours.Count > 1:
                colours.RemoveAt(colours.Count - 1);
                break;
        }
    }

    void Update() => Current = new LetterMark(sizes[^1], colours[^1], bold > 0, slanted > 0);

    static bool TryReadColour(ReadOnlySpan<char> text, out Color32 colour)
    {
        if (text.StartsWith('#'))
            return TryReadHex(text[1..], out colour);
        colour = text switch
        {
            "white" => Color32.White,
            "black" => new Color32(0, 0, 0),
            "red" => new Color32(255, 0, 0),
            "green" => new Color32(0, 128, 0),
            "blue" => new Color32(0, 0, 255),
            "yellow" => new Color32(255, 255, 0),
            "cyan" or "aqua" => new Color32(0, 255, 255),
            "magenta" or "fuchsia" => new Color32(255, 0, 255),
            "orange" => new Color32(255, 165, 0),
            "lime" => new Color32(0, 255, 0),
            "grey" or "gray" => new Color32(128, 128, 128),
            "silver" => new Color32(192, 192, 192),
            "maroon" => new Color32(128, 0, 0),
            "brown" => new Color32(165, 42, 42),
            "navy" => new Color32(0, 0, 128),
            "olive" => new Color32(128, 128, 0),
            "purple" => new Color32(128, 0, 128),
            "teal" => new Color32(0, 128, 128),
            "lightblue" => new Color32(173, 216, 230),
            "darkblue" => new Color32(0, 0, 160),
            _ => default,
        };
        // Default marks an unknown name, so no name above may stand for that value.
        return colour != default;
    }

    static bool TryReadHex(ReadOnlySpan<char> digits, out Color32 colour)
    {
        colour = default;
        if (digits.Length is not (3 or 4 or 6 or 8)
            || !uint.TryParse(digits, NumberStyles.HexNumber, CultureInfo.InvariantCulture, out var v))
            return false;
        // "f80" gives 255, 136 and 0.
        colour = digits.Length switch
        {
            3 => new Color32(Twice(v >> 8), Twice(v >> 4), Twice(v)),
            4 => new Color32(Twice(v >> 12), Twice(v >> 8), Twice(v >> 4), Twice(v)),
            6 => new Color32((byte)(v >> 16), (byte)(v >> 8), (byte)v),
            _ => new Color32((byte)(v >> 24), (byte)(v >> 16), (byte)(v >> 8), (byte)v),
        };
        return true;
    }

    /// <summary>
    /// The mask drops the digits further left; times 17 writes a digit twice, so a becomes aa, or
    /// 170.
    /// </summary>
    static byte Twice(uint digit) => (byte)((digit & 15) * 17);
}
