using Engine;

namespace Yarv;

/// <summary>Lets the character fall slower or, above 1, dive.</summary>
public sealed class ActionObjectEventGravity : ActionObjectEvent
{
    /// <summary>In seconds; 0 lasts until the character does something else.</summary>
    [Stored] public float Duration;

    [Stored] public float Scale = 1;

    public override float Length => Duration;

    public override void OnReach(ActionEventParam param) => param.Owner.MoveController.SetGravityScaleFromAction(Scale);

    public override void OnEnd(ActionEventParam param) => param.Owner.MoveController.SetGravityScaleFromAction(1);
}
