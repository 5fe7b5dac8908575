/*
 * Adds a medium voice to the shared reaction, and halts the rise or fall of a human who was struck
 * out of a jump attack.
 */
using System.Numerics;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>A light blow.</summary>
public sealed class CharacterStateDamaged : CharacterStateDamagedBase<Character>
{
    public override CharacterStateType Type => CharacterStateType.Damaged;

    public override void OnEnter()
    {
        base.OnEnter();
        if (Owner is not Human || Owner.PrevStateType != CharacterStateType.JumpAttack || !Owner.DamageMotion)
            return;
        // Only the vertical part goes: (6, -9) becomes (6, 0).
        Mover.Velocity = new Vector2(Mover.Velocity.X, 0);
        Owner.MaximumAltitude = 0;
    }

    protected override void PlayVoice() => Owner.PlayVoice(CharacterVoiceUtils.GetVoiceIdDamageM());
}
