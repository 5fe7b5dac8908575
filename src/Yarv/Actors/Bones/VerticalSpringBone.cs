using System.Numerics;

namespace Yarv;

/// <summary>Lets its tip bounce up and down; the bone itself keeps its pose.</summary>
public sealed class VerticalSpringBone : TipBone
{
    protected override Vector2 AxisOf(Vector3 way) => way.AsVector2();

    protected override void Step(float sqrDt, Vector2 additionalForce, float influence)
    {
        PlaceTip(Swing(sqrDt, additionalForce));
        if (Child != null)
            Child!.Position = Child.Position with { Y = CurrTipPos.Y };
    }
}
