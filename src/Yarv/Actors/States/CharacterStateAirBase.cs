/*
 * Steers a character in the air by setting the owner's move speed from the requested move type in
 * every fixed step. Derived air states inherit this through OnFixedUpdate and may replace
 * UpdateSpeed; they call PresentOwnJump themselves when a jump is to be heard and seen.
 */
using System.Numerics;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>The character is in the air, where it can still be steered.</summary>
public abstract class CharacterStateAirBase<T> : CharacterStateBase<T> where T : Character
{
    public override void OnFixedUpdate()
    {
        base.OnFixedUpdate();
        UpdateSpeed();
    }

    protected virtual void UpdateSpeed()
    {
        // A move type outside these three leaves MoveSpeed untouched, so the character carries on
        // at the speed it had.
        switch (Param.MoveType)
        {
            case CharacterMoveType.Walk:
                Owner.MoveSpeed = Mover.GetSpeed(SpeedType.Walk);
                break;
            case CharacterMoveType.Run:
                Owner.MoveSpeed = Mover.GetSpeed(SpeedType.Run);
                break;
            case CharacterMoveType.Force:
                Owner.MoveSpeed = 0;
                break;
        }
    }

    /// <summary>What the player hears and sees of his own jump.</summary>
    protected void PresentOwnJump()
    {
        PreloadSoundHolder.I.Play(Preload.JumpSeName);
        if (Random.Int(0, 10) == 0)
            Owner.PlayOneShotVoice(CharacterVoiceUtils.voiceIdJump);
        // No dust for a jump off a rope, nor while the jump speed is reduced below its full ratio
        // of 1.
        if (Owner.PrevStateType != CharacterStateType.Rope && Mover.GetSpeedRatio(SpeedType.Jump) >= 1)
            Owner.PlayEffect(Effects.JumpDust, "", Vector3.Zero);
    }
}
