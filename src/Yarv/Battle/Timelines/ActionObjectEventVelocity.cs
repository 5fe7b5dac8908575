using Engine;

namespace Yarv;

/// <summary>Lets the action carry its character along.</summary>
public sealed class ActionObjectEventVelocity : ActionObjectEvent
{
    [Stored] public ActionVelocityType Type;

    /// <summary>In units per second.</summary>
    [Stored] public float Speed;

    public override void OnReach(ActionEventParam param) => param.State?.SetActionVelocity(Type, Speed);
}
