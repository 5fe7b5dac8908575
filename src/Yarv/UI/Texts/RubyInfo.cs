namespace Yarv;

/// <summary>A reading in small type above a part of a line.</summary>
/// <param name="Markup">The reading with the colour that surrounds it.</param>
/// <param name="Start">Of its base among the line's visible characters.</param>
readonly record struct RubyInfo(string Text, string Markup, int Start, int Length)
{
    /// <summary>A reading appears once so many characters are shown: from the middle of its base on.</summary>
    public int ValidIndex => Start + Length / 2;
}
