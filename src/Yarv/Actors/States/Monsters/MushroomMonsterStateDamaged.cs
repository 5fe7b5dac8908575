/*
 * Picks the damage motion of a mushroom by whether it is out of the ground at the moment of the
 * blow.
 */
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>In the ground only the cap shows that it hurts.</summary>
public sealed class MushroomMonsterStateDamaged : CharacterStateDamagedBase<MushroomMonster>
{
    static readonly int DamageOut = Crc32.Of("DamageOut");
    static readonly int DamageUnder = Crc32.Of("DamageUnder");

    int animation;

    public override CharacterStateType Type => CharacterStateType.Damaged;

    protected override int AnimationId => animation;

    public override void OnEnter()
    {
        // Must come before the base call; until then AnimationId still gives the motion of the
        // previous blow, or 0 at first.
        animation = Owner.IsOutGround ? DamageOut : DamageUnder;
        base.OnEnter();
    }

    protected override void PlayVoice() => Owner.PlayVoice(CharacterVoiceUtils.GetVoiceIdDamageS());
}
