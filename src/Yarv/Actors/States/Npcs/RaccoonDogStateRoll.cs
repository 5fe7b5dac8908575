/*
 * Starts the shared roll, then plays the jump sound and a dust effect at the character.
 */
using System.Numerics;

namespace Yarv;

public sealed class RaccoonDogStateRoll : CharacterStateRollBase<RaccoonDog>
{
    public override void OnEnter()
    {
        base.OnEnter();
        PreloadSoundHolder.I.Play(Preload.JumpSeName);
        Owner.PlayEffect(Effects.RollDust, Owner.Transform, Vector3.Zero);
    }
}
