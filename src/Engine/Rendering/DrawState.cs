namespace Engine;

/// <summary>
/// What surrounds a draw: clipping to stage pixels (an empty rectangle is none), the stencil's level, whether the near and far planes cut
/// nothing, whether it is part of a canvas, which knows neither depth nor back sides, and the only pass that is drawn, if not all are.
/// </summary>
record struct DrawState(Rect Clip, byte Stencil, bool Uncut, bool IsCanvas = false, int? OnlyPass = null);
