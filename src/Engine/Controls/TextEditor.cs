using System;
using System.Text;

namespace Engine;

/// <summary>A text with a caret and a selection, as keys change it. Pairs of surrogates stay together.</summary>
sealed class TextEditor
{
    [Stored] public string Text { get; private set; } = "";

    public int Caret { get; private set; }

    /// <summary>The other end of the selection; equal to the caret without one.</summary>
    public int Anchor { get; private set; }

    public int From => Math.Min(Caret, Anchor);

    public int To => Math.Max(Caret, Anchor);

    public string Selected => Text[From..To];

    /// <summary>Most characters, 0 for no limit. It holds back only what is typed.</summary>
    [Stored] public int Limit { get; set; }

    public bool TakesLineBreaks { get; set; }

    /// <summary>Gets the text, the place and the new character, and returns the one to take, or 0 for none.</summary>
    public Func<string, int, char, char>? Check { get; set; }

    public void Set(string text)
    {
        Text = text;
        (Caret, Anchor) = (Math.Min(Caret, text.Length), Math.Min(Anchor, text.Length));
    }

    public void MoveTo(int index, bool selects)
    {
        Caret = Math.Clamp(index, 0, Text.Length);
        if (!selects)
            Anchor = Caret;
    }

    public void SelectAll() => (Anchor, Caret) = (0, Text.Length);

    /// <summary>Replaces the selection.</summary>
    public void Insert(string typed)
    {
        EraseSelection();
        foreach (var rune in typed.ReplaceLineEndings("\n").EnumerateRunes())
        {
            var taken = Allow(rune);
            if (taken.Length == 0 || Limit > 0 && Text.Length + taken.Length > Limit)
                continue;
            Text = Text.Insert(Caret, taken);
            MoveTo(Caret + taken.Length, false);
        }
    }

    /// <summary>Erases the selection, or the character beside the caret.</summary>
    public void Erase(bool forward)
    {
        if (Caret == Anchor)
            MoveTo(forward ? Next : Previous, true);
        EraseSelection();
    }

    public int Next => Caret + (Caret + 1 < Text.Length && char.IsSurrogatePair(Text, Caret) ? 2 : 1);

    public int Previous => Caret - (Caret > 1 && char.IsSurrogatePair(Text, Caret - 2) ? 2 : 1);

    public void EraseSelection()
    {
        var from = From;
        Text = Text.Remove(from, To - from);
        MoveTo(from, false);
    }

    /// <summary>What is taken of a character; one of its halves alone is nothing.</summary>
    string Allow(Rune rune)
    {
        if (Rune.IsControl(rune) && !(TakesLineBreaks && rune.Value == '\n'))
            return "";
        var text = rune.ToString();
        if (Check is null)
            return text;
        Span<char> taken = stackalloc char[2];
        for (var i = 0; i < text.Length; i++)
            if ((taken[i] = Check(Text, Caret + i, text[i])) == 0)
                return "";
        return new string(taken[..text.Length]);
    }
}
