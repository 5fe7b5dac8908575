namespace Engine;

/// <summary>A character's outline in the face that has it. Advance and shift to the right are in em.</summary>
sealed record FontGlyph(FontFace Face, ushort Number, float Advance, float Shift);
