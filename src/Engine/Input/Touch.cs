using System.Numerics;

namespace Engine;

/// <summary>A finger on the stage, or the mouse with its button down, which is finger 0. Positions are stage pixels, y up.</summary>
public readonly record struct Touch(int Id, Vector2 Position, TouchPhase Phase, int TapCount);
