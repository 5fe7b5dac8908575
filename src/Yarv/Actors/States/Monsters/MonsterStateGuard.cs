/*
 * Holds a monster in its guard for at most half a second. OnEnter locks walking and facing, keeps
 * the animator running out of view and forces the guarding defence; OnExit takes all of this back.
 * A new lock in one needs its release in the other, or the monster keeps it after the guard.
 */
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>The monster covers itself for a moment.</summary>
public sealed class MonsterStateGuard : CharacterStateBase<Monster>
{
    /// <summary>In seconds.</summary>
    const float Duration = 0.5f;

    float elapsed;

    public override CharacterStateType Type => CharacterStateType.Guard;

    public override void OnEnter()
    {
        base.OnEnter();
        Animation.SetCullingAlways(true);
        Animation.PlayAnime(AnimationID.IsGuard, false);
        Owner.MoveSpeed = 0;
        UIManager.I.InstantiateLabelDamage(Owner, static label => label.SetupGuard());
        Owner.HoldDirection = true;
        Param.Locks.ForbiddenMove = ForbidMoveType.Walk;
        Owner.DefenseStateController.SetStateForce(DefenseState.Guard);
        // The state object is used again for the next guard, which would end at once if the old
        // time remained.
        elapsed = 0;
    }

    public override void OnUpdate()
    {
        elapsed += (float)Clock.Delta;
        base.OnUpdate();
    }

    public override void OnExit(CharacterStateType nextStateType)
    {
        base.OnExit(nextStateType);
        Animation.SetCullingAlways(false);
        Owner.DefenseStateController.SetStateForce(DefenseState.None);
        Owner.HoldDirection = false;
        Param.Locks.ForbiddenMove = ForbidMoveType.None;
    }

    /// <summary>
    /// Whichever comes first ends the guard: a motion that stops after 0.3 seconds frees the
    /// monster then, and one that plays on holds it no longer than 0.5.
    /// </summary>
    public override bool IsEnableTransition() => elapsed >= Duration || !Animation.IsPlaying(AnimationID.IsGuard);

    /// <summary>
    /// No monster slips into a guard by the regular check; it must be put there.
    /// </summary>
    public override bool CheckTransition() => false;
}
