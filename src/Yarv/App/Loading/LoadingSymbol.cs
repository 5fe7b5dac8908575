using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>Turns the symbol of the loading screens.</summary>
public sealed class LoadingSymbol : Component
{
    /// <summary>Degrees a second; clockwise.</summary>
    const float Speed = -300;

    [Stored] public Transform TargetTransform;

    float angle;

    protected override void OnFrame()
    {
        angle = (angle + (float)Clock.Delta * Speed) % 360;
        TargetTransform.LocalAngles = new Vector3(0, 0, angle);
    }
}
