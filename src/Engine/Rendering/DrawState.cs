namespace Engine;

/// <summary>What surrounds a draw: clipping to stage pixels (an empty rectangle is none), the stencil's level, the depth's ends.</summary>
record struct DrawState(Rect Clip, byte Stencil, bool Uncut);
