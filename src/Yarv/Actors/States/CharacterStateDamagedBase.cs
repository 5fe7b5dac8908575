/*
 * Stops the character and plays a reaction with a pained face, then holds the state until the
 * animation is no longer playing. Derived states supply the voice and may choose another
 * animation. The player's own character is protected from damage meanwhile and shortly after.
 */
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>The character reacts to a blow, for as long as the motion takes.</summary>
public abstract class CharacterStateDamagedBase<T> : CharacterStateBase<T> where T : Character
{
    /// <summary>In seconds, for the player's own character: during the reaction, and after it.</summary>
    const float Protection = 10;
    const float ProtectionAfter = 0.4f;

    /// <summary>
    /// Read when the animation starts and again while waiting for its end, so it must give the same
    /// value throughout a visit.
    /// </summary>
    protected virtual int AnimationId => AnimationID.Damaged;

    public override void OnEnter()
    {
        base.OnEnter();
        Animation.SetCullingAlways(true);
        Animation.PlayAnime(AnimationId, false);
        Owner.MoveSpeed = 0;
        // Characters of other control types react without a voice.
        if (Owner.CharacterType is CharacterControlType.User or CharacterControlType.Enemy)
            PlayVoice();
        ShowPain();
        if (IsUser)
            Owner.DefenseStateController.SetStateTimer(DefenseState.AvoidDamage, Protection);
    }

    public override void OnExit(CharacterStateType nextStateType)
    {
        base.OnExit(nextStateType);
        Animation.SetCullingAlways(false);
        Owner.FacialController?.ResetDefaultExpression();
        // Counts from the moment of leaving, so the player has 0.4 seconds to get away before the
        // next blow.
        if (IsUser)
            Owner.DefenseStateController.SetStateTimer(DefenseState.AvoidDamage, ProtectionAfter);
    }

    public override bool IsEnableTransition() => !Animation.IsPlaying(AnimationId);

    /// <summary>Blows come from outside.</summary>
    public override bool CheckTransition() => false;

    protected abstract void PlayVoice();

    void ShowPain()
    {
        if (Owner.FacialController is not { } face)
            return;
        face.EyeMode = CharacterEyeMode.Close;
        face.MouthMode = CharacterMouthMode.Open;
        face.ChangeEyeBrowExpression(FacialExpression.Sad);
        face.ChangeMouth(FacialExpression.Sad);
    }
}
