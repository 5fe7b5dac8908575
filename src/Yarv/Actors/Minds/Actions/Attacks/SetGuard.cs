/*
 * Hands State to the character's defence controller on entry: None is forced and ignores
 * GuardTime, while the other states are set with GuardTime's value as their timer.
 */
using Engine;
using Yarv;

namespace Vistrel.Actions.YarvCharacter;

/// <summary>Protects the character for some seconds, or ends all protection.</summary>
public sealed class SetGuard : CharacterAction
{
    [Stored] public DefenseState State;
    [Stored] public FsmInt GuardTime = new();

    protected override void OnEnter(Character chara)
    {
        if (State == DefenseState.None)
            chara.DefenseStateController.SetStateForce(State);
        else
            chara.DefenseStateController.SetStateTimer(State, GuardTime.Value);
    }
}
