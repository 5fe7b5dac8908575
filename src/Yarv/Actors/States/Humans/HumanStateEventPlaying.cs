/*
 * Stops the character for an event and, for the player's own, locks the input and tells the user
 * object that an event has started. The lock kept in input ties exit to entry.
 */
using Dravik;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>The character stands still for an event. The player's own keeps the player from acting.</summary>
public sealed class HumanStateEventPlaying : CharacterStateBase<Human>
{
    LockingContext? input;

    public override CharacterStateType Type => CharacterStateType.EventPlaying;

    public override void OnEnter()
    {
        base.OnEnter();
        Param.MoveType = CharacterMoveType.Stop;
        Owner.MoveSpeed = 0;
        if (!IsUser)
            return;
        input = InputManager.I.Lock(this);
        if (LocalPlayer.User() is { } user)
            user.StartEvent(fadeOutCharas: false);
    }

    public override void OnExit(CharacterStateType nextStateType)
    {
        base.OnExit(nextStateType);
        // No lock means that OnEnter began no event, so there is none to end.
        if (input is null)
            return;
        input.Dispose();
        // Forgotten once disposed, so a later exit can't release it again.
        input = null;
        if (LocalPlayer.User() is { } user)
            user.EndEvent();
    }

    public override bool CheckTransition() => false;
}
