namespace Yarv.SampleWorld;

/// <summary>Some bars with their harmony.</summary>
/// <param name="Chords">Bars end with "|"; the chords of a bar share it evenly.</param>
sealed record Section(string Chords, params Part[] Parts);
