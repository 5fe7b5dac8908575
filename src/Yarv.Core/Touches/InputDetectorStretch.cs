using System;
using System.Numerics;

namespace Yarv;

/// <summary>Waits for strokes that end within a box around the pad's middle. Its sides are centimetres, and no part of it.</summary>
public sealed class InputDetectorStretch(
    float minDiffX, float maxDiffX, float minDiffY, float maxDiffY, InputState state, bool withActionButton,
    Func<Vector2, bool> containsFunc, Action<Vector2>? notContainsFunc = null)
    : InputDetectorBase(state, withActionButton, containsFunc, notContainsFunc)
{
    protected override bool Contains(Vector2 stroke) =>
        minDiffX < stroke.X && stroke.X < maxDiffX && minDiffY < stroke.Y && stroke.Y < maxDiffY;
}
