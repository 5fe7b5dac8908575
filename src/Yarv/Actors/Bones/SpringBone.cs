using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>Swings with its character: hair, a tail, a skirt, a mantle or a sleeve.</summary>
public sealed class SpringBone : TipBone
{
    /// <summary>The turn at rest, to which each step returns before it swings.</summary>
    public Quaternion LocalRotation { get; private set; }

    protected override void OnCreated() => LocalRotation = MyTransform.LocalRotation;

    protected override void OnFirstFrame() => ResetParam();

    protected override Vector2 AxisOf(Vector3 way) => way == Vector3.Zero ? Vector2.Zero : Vector3.Normalize(way).AsVector2();

    protected override void Step(float sqrDt, Vector2 additionalForce, float influence)
    {
        MyTransform.LocalRotation = LocalRotation;
        var turned = Swing(sqrDt, additionalForce);
        MyTransform.Rotation = influence >= 1 ? turned : Rotations.Blend(MyTransform.Rotation, turned, influence);
        PlaceTip(MyTransform.Rotation);
    }
}
