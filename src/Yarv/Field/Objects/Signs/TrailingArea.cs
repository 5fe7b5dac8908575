using System;
using System.Numerics;
using Dravik;
using Engine;

namespace Yarv;

/// <summary>
/// Lies where the button around it was a moment ago. Such a button goes with the camera, which turns to enemies, and a finger comes to where it was
/// seen.
/// </summary>
public sealed class TrailingArea : BehaviourBase
{
    /// <summary>Seconds from a look to a touch.</summary>
    const float AimTime = 0.3f;

    Vector2 rest;
    Vector3? seen;

    protected override void OnCreated()
    {
        base.OnCreated();
        rest = Object.MakeRect().AnchoredPosition;
    }

    protected override void OnLateFrame()
    {
        var button = Transform.Parent!;
        if (button.LocalScale.X == 0)
            return;
        var late = Vector3.Lerp(seen ?? button.Position, button.Position, MathF.Min((float)Clock.Delta / AimTime, 1));
        seen = late;
        Object.MakeRect().AnchoredPosition = rest + button.InversePoint(late).AsVector2();
    }
}
