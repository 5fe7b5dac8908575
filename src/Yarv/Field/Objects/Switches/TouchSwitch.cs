using Engine;

namespace Yarv;

/// <summary>A switch on which the player's character stands, or doesn't.</summary>
public sealed class TouchSwitch : HitSwitch
{
    protected override bool IsHit => TargetController.HasTargetObject;

    protected override void OnTouchEvent(Collider2D coll)
    {
        base.OnTouchEvent(coll);
        TellGraph();
    }

    protected override void OnExitEvent(Collider2D coll)
    {
        base.OnExitEvent(coll);
        TellGraph();
    }
}
