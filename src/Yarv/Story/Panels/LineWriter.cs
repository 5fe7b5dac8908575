using System;
using System.Collections;
using Engine;

namespace Yarv;

/// <summary>Writes a text letter by letter onto labels, one for each line. Lines for which there is no label are left out.</summary>
sealed class LineWriter(Label[] labels)
{
    static readonly string[] Breaks = ["\n", @"\n"];

    bool isHurried;

    public int Length { get; private set; }

    /// <summary>Puts the lines there, with nothing to be read yet.</summary>
    public void Show(string text)
    {
        var lines = text.Split(Breaks, StringSplitOptions.RemoveEmptyEntries);
        (isHurried, Length) = (false, 0);
        for (var i = 0; i < labels.Length; i++)
        {
            labels[i].Object.Active = i < lines.Length;
            (labels[i].Text, labels[i].VisibleCharacters) = (i < lines.Length ? lines[i] : "", 0);
            Length += labels[i].Text.Length;
        }
    }

    /// <summary>Ends when all can be read.</summary>
    public IEnumerator Write(float secondsEach)
    {
        foreach (var label in labels)
            for (var time = 0.0; label.VisibleCharacters < label.Text.Length; time += Clock.Delta)
            {
                label.VisibleCharacters = isHurried || secondsEach <= 0 ? label.Text.Length : Math.Min((int)(time / secondsEach), label.Text.Length);
                if (label.VisibleCharacters < label.Text.Length)
                    yield return null;
            }
    }

    /// <summary>All can be read at once.</summary>
    public void Hurry()
    {
        isHurried = true;
        foreach (var label in labels)
            label.VisibleCharacters = label.Text.Length;
    }
}
