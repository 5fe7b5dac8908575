using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>
/// Follows the tip of a bone as a point with inertia, at a fixed distance from the bone, and turns the bone towards it by a limited angle.
/// </summary>
public abstract class TipBone : PhysicsBoneBase
{
    /// <summary>From the bone to its tip, in the bone's own frame.</summary>
    [Stored] public Vector2 BoneAxis = Vector2.UnitY;

    [Stored] public float Radius = 0.5f;

    /// <summary>Most degrees that the bone turns away from its pose.</summary>
    [Stored] public float LimitDegree = 40;

    /// <summary>A constant force on the tip.</summary>
    [Stored] public Vector2 SpringForce = new(0, -0.05f);

    public float SpringLength { get; private set; }

    public Vector2 CurrTipPos { get; private set; }

    public Vector2 PrevTipPos { get; private set; }

    public bool IsCompleteSetup { get; private set; }

    /// <summary>Starts anew from the pose as it is. Without a tip the bone stays as it was.</summary>
    public void ResetParam()
    {
        if (Child == null)
            return;
        var way = Child.Position - MyTransform.Position;
        SpringLength = way.Length();
        CurrTipPos = PrevTipPos = Child.Position.AsVector2();
        BoneAxis = AxisOf(way);
        Radius = SpringLength;
        SpringForce = Vector2.Zero;
        IsCompleteSetup = true;
    }

    public sealed override void UpdateSpring(float sqrDt, Vector2 additonalForce, float infruence)
    {
        if (!IsEnable)
            return;
        if (!IsCompleteSetup)
            ResetParam();
        else if (sqrDt > 0 && BoneAxis != Vector2.Zero)
            Step(sqrDt, additonalForce, infruence);
    }

    protected abstract Vector2 AxisOf(Vector3 way);

    protected abstract void Step(float sqrDt, Vector2 additionalForce, float influence);

    /// <summary>Moves the tip on and tells how the bone should be turned in the world to point there.</summary>
    protected Quaternion Swing(float sqrDt, Vector2 additionalForce)
    {
        var (bone, rotation) = (MyTransform.Position.AsVector2(), MyTransform.Rotation);
        var rest = Turned(BoneAxis * StiffnessForce, rotation);
        var force = rest + (PrevTipPos - CurrTipPos) * DragForce + SpringForce + additionalForce * sqrDt;
        var way = 2 * CurrTipPos - PrevTipPos + force - bone;
        PrevTipPos = CurrTipPos;
        if (way == Vector2.Zero)
            return rotation;
        CurrTipPos = bone + Vector2.Normalize(way) * SpringLength;
        var leaning = Vector3.Transform(new Vector3(BoneAxis, 0), rotation);      // a bone out of the plane is drawn back into it
        var aim = Rotations.Between(leaning, new Vector3(way, 0));
        return Rotations.Towards(rotation, aim * rotation, LimitDegree);
    }

    /// <summary>Puts the tip where the bone, turned so, points.</summary>
    protected void PlaceTip(Quaternion rotation) => CurrTipPos = MyTransform.Position.AsVector2() + Turned(BoneAxis, rotation);

    static Vector2 Turned(Vector2 way, Quaternion rotation) => Vector3.Transform(new Vector3(way, 0), rotation).AsVector2();
}
