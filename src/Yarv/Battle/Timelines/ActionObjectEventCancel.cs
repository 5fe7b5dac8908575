using Engine;

namespace Yarv;

/// <summary>Lets the player cut the action short.</summary>
public sealed class ActionObjectEventCancel : ActionObjectEvent
{
    [Stored] public ActionCancelTarget Target;

    /// <summary>In seconds; 0 for the rest of the timeline.</summary>
    [Stored] public float Duration;

    /// <summary>Only once the action has hit something.</summary>
    [Stored] public bool ReqHit;

    public override float Length => Duration;

    public override void OnReach(ActionEventParam param) => param.State?.SetCancelable(Target, ReqHit);

    public override void OnEnd(ActionEventParam param) => param.State?.ResetCancelable(Target);
}
