using System;

namespace Engine;

/// <summary>All that decides the advances and lines of a text. Sizes are in canvas units, the scale in pixels for each.</summary>
readonly record struct TextStyle(Font Font, float Size, float Scale)
{
    /// <summary>Pause between letters as a share of each advance.</summary>
    public float LetterSpacing { get; init; }

    /// <summary>From baseline to baseline, in sizes.</summary>
    public float LineSpacing { get; init; } = 1;

    public bool Markup { get; init; }

    public bool JapaneseBreaks { get; init; }

    /// <summary>Glyphs are made in whole pixels, and their advances follow.</summary>
    public int Pixels(float size) => Math.Clamp((int)MathF.Floor(size * Scale + 0.001f), 1, 512);
}
