using System;
using System.Collections.Generic;
using System.Numerics;
using System.Runtime.InteropServices;
using System.Text;

namespace Engine;

/// <summary>Sets a text into lines. Measuring and drawing both take their places from here.</summary>
sealed class TextLayout
{
    /// <summary>Share of an em above the baseline.</summary>
    const float Ascent = 0.88f;

    /// <summary>Rounding must not break a line that was measured before.</summary>
    const float Tolerance = 0.01f;

    /// <summary>For lines that end wherever they are full.</summary>
    const float NoPhrase = float.PositiveInfinity;

    /// <summary>Share of the room that a line takes at least before it ends with a phrase.</summary>
    const float LeastFilled = 0.3f;

    readonly List<Letter> letters = [];
    readonly List<TextLine> lines = [];
    readonly List<(int Letters, int At)> ends = [];
    readonly Markup markup = new();

    /// <summary>Every character that takes room, blanks too, without line ends.</summary>
    public ReadOnlySpan<Letter> Letters => CollectionsMarshal.AsSpan(letters);

    public ReadOnlySpan<TextLine> Lines => CollectionsMarshal.AsSpan(lines);

    /// <summary>That the text was set in, apart from markup.</summary>
    public float Size { get; private set; }

    public float Width { get; private set; }

    public float Height { get; private set; }

    public void Arrange(string text, in TextStyle style, float width)
    {
        Size = style.Size;
        Read(text, style);
        Break(width, style.JapaneseBreaks);
        Place(style);
    }

    /// <summary>
    /// Takes the largest whole size, within the given ones, at which the text stays inside the rectangle. Lines that should stay whole are
    /// broken only where even the smallest size is too wide.
    /// </summary>
    public void Fit(string text, in TextStyle style, int smallest, int largest, float width, float height, bool wraps)
    {
        var (low, high) = (Math.Max(smallest, 1), Math.Max(largest, Math.Max(smallest, 1)));
        while (low < high)
        {
            var middle = (low + high + 1) / 2;
            Arrange(text, style with { Size = middle }, wraps ? width : float.PositiveInfinity);
            if (Width <= width + Tolerance && Height <= height + Tolerance && !(wraps && BreaksWords()))
                low = middle;
            else
                high = middle - 1;
        }

        Arrange(text, style with { Size = low }, wraps ? width : float.PositiveInfinity);
        if (Width > width + Tolerance)
            Arrange(text, style with { Size = low }, width);
    }

    /// <summary>Upper edge of the text in a rectangle.</summary>
    public float Top(Rect area, TextAlignment alignment) => area.Top - (area.Height - Height) * ((int)alignment / 3) / 2;

    public static float Left(in TextLine line, Rect area, TextAlignment alignment) =>
        area.X + (area.Width - line.Width) * ((int)alignment % 3) / 2;

    /// <summary>Room of a caret before the character at an index of the whole text: no width, and the line's height.</summary>
    public Rect Caret(int index, Rect area, TextAlignment alignment)
    {
        var n = lines.Count - 1;
        while (n > 0 && lines[n].Start > index)
            n--;
        var line = lines[n];
        var x = 0f;
        for (var i = line.First; i < line.End && letters[i].At < index; i++)
            x = letters[i].X + letters[i].Advance;
        return new Rect(Left(line, area, alignment) + x, Top(area, alignment) + line.Bottom, 0, line.Height);
    }

    /// <summary>The index in the whole text at which a caret stands nearest to a point.</summary>
    public int IndexAt(Vector2 point, Rect area, TextAlignment alignment)
    {
        var n = 0;
        while (n < lines.Count - 1 && point.Y < Top(area, alignment) + lines[n].Bottom)
            n++;
        var line = lines[n];
        var x = point.X - Left(line, area, alignment);
        for (var i = line.First; i < line.End; i++)
            if (x < letters[i].X + letters[i].Advance / 2)
                return letters[i].At;
        if (line.First == line.End)
            return line.Start;
        var last = letters[line.End - 1];
        return last.At + new Rune(last.Character).Utf16SequenceLength;
    }

    void Read(string text, in TextStyle style)
    {
        letters.Clear();
        ends.Clear();
        markup.Begin(style.Size);
        for (var at = 0; at < text.Length;)
        {
            if (style.Markup && text[at] == '<' && markup.Read(text.AsSpan(at)) is > 0 and var length)
            {
                at += length;
                continue;
            }

            Rune.DecodeFromUtf16(text.AsSpan(at), out var rune, out var used);
            if (rune.Value == '\n')
                ends.Add((letters.Count, at + 1));
            else if (rune.Value != '\r')
                Add(rune.Value, at, style);
            at += used;
        }
    }

    void Add(int character, int at, in TextStyle style)
    {
        var glyph = style.Font.Find(character);
        var pixels = style.Pixels(markup.Current.Size);
        letters.Add(new Letter
        {
            Character = character,
            At = at,
            Glyph = glyph,
            Pixels = pixels,
            Advance = glyph.Advance * pixels / style.Scale * (1 + style.LetterSpacing),
            Mark = markup.Current,
        });
    }

    void Break(float width, bool japanese)
    {
        lines.Clear();
        var (from, start) = (0, 0);
        foreach (var (end, next) in ends)
        {
            BreakParagraph(from, end, start, width, japanese);
            (from, start) = (end, next);
        }

        BreakParagraph(from, letters.Count, start, width, japanese);
    }

    /// <summary>Japanese lines end with a phrase as long as that takes no further line.</summary>
    void BreakParagraph(int from, int end, int start, float width, bool japanese)
    {
        for (var left = japanese ? CountLines(from, end, width) : 0; ; left--)
        {
            var next = EndLine(from, end, width, japanese, japanese ? LeastFilled : NoPhrase);
            if (japanese && next < end && CountLines(next, end, width) >= left)
                next = EndLine(from, end, width, japanese, NoPhrase);
            AddLine(from, next, start);
            if (next == end)
                return;
            (from, start) = (next, letters[next].At);
        }
    }

    /// <summary>As few as Japanese text can take.</summary>
    int CountLines(int from, int end, float width)
    {
        var lines = 1;
        while ((from = EndLine(from, end, width, true, NoPhrase)) < end)
            lines++;
        return lines;
    }

    /// <summary>Finds where the next line begins.</summary>
    int EndLine(int from, int end, float width, bool japanese, float leastFilled)
    {
        var all = CollectionsMarshal.AsSpan(letters);
        var (used, last, phrase) = (0f, from, from);
        for (var i = from; i < end; i++)
        {
            if (i > from && LineBreaks.Allowed(all[i - 1].Character, all[i].Character, japanese))
            {
                last = i;
                if (used > width * leastFilled && LineBreaks.EndsPhrase(all[i - 1].Character, all[i].Character))
                    phrase = i;
            }

            used += all[i].Advance;
            if (used > width + Tolerance && i > from && !LineBreaks.IsBlank(all[i].Character))
                return phrase > from ? phrase : last > from ? last : i;
        }

        return end;
    }

    void AddLine(int first, int end, int start)
    {
        var all = CollectionsMarshal.AsSpan(letters);
        var shown = end;
        while (shown > first && LineBreaks.IsBlank(all[shown - 1].Character))
            shown--;
        var width = 0f;
        var x = 0f;
        for (var i = first; i < end; i++)
        {
            all[i].X = x;
            x += all[i].Advance;
            if (i < shown)
                width = x;
        }

        lines.Add(new TextLine { First = first, End = end, Start = start, Width = width });
    }

    void Place(in TextStyle style)
    {
        var all = CollectionsMarshal.AsSpan(letters);
        var y = 0f;
        Width = 0;
        for (var n = 0; n < lines.Count; n++)
        {
            var line = lines[n];
            var size = line.First == line.End ? style.Pixels(style.Size) : 0;
            for (var i = line.First; i < line.End; i++)
                size = Math.Max(size, all[i].Pixels);
            var height = size / style.Scale;
            y -= n == 0 ? height : height * style.LineSpacing;
            for (var i = line.First; i < line.End; i++)
                all[i].Baseline = y + height * (1 - Ascent);
            lines[n] = line with { Bottom = y, Height = height };
            Width = MathF.Max(Width, line.Width);
        }

        Height = -y;
    }

    /// <summary>Whether some line ends in the middle of a word, for want of room.</summary>
    bool BreaksWords()
    {
        for (var n = 1; n < lines.Count; n++)
        {
            var at = lines[n].First;
            if (at > 0 && at < letters.Count && !EndsAt(at) && !LineBreaks.Allowed(letters[at - 1].Character, letters[at].Character, false))
                return true;
        }

        return false;
    }

    bool EndsAt(int letter)
    {
        foreach (var end in ends)
            if (end.Letters == letter)
                return true;
        return false;
    }
}
