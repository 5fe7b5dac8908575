using System;
using Engine;

namespace Yarv;

/// <summary>Protects the character for a while; the time runs on when the action is over.</summary>
public sealed class ActionObjectEventDefenceState : ActionObjectEvent
{
    [Stored] public DefenseState State;

    /// <summary>In seconds.</summary>
    [Stored] public float Duration;

    public override void OnReach(ActionEventParam param)
    {
        if (Duration > 0 && Enum.IsDefined(State))
            param.Owner.DefenseStateController.SetStateTimer(State, Duration);
    }
}
