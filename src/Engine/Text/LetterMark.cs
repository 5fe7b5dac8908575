namespace Engine;

/// <summary>What markup says of a letter.</summary>
readonly record struct LetterMark(float Size, Color32? Colour, bool Bold, bool Slanted);
