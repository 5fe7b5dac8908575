using System.Numerics;

namespace Yarv;

public sealed class RaccoonDogStateRoll : CharacterStateRollBase<RaccoonDog>
{
    public override void OnEnter()
    {
        base.OnEnter();
        PreloadSoundHolder.I.Play(RollSound);
        Owner.PlayEffect(DustEffectId, Owner.Transform, Vector3.Zero);
    }
}
