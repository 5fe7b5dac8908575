/*
 * Wears down the armour of a charging character hit by hit. CheckDpsArmorReaction subtracts the
 * break value, updates gauge and label, then either shows that the armour holds or calls
 * BreakArmor, which ends the attack by changing the state.
 */
using System.Numerics;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

// The armour of an enemy that charges an attack: it takes the hits until it breaks, and the attack with it.
public abstract partial class Character
{
    /// <summary>The armour is up.</summary>
    public bool IsArmorCheck { get; set; }

    /// <summary>What is left of it; negative for none at all.</summary>
    public int ChargeArmor { get; set; }

    public int ChargeArmorMax { get; set; }

    protected void CreateArmorEffect()
    {
        // Divides by the scale and mirrors X for a character turned left: a centre 3 above the
        // root at scale 2 gives 1.5.
        var offset = (GetCenterPosition() - Transform.Position) / BaseScale;
        EffectManager.I.Create(Effects.ArmourHolds, this, new Vector3(isLeft ? -offset.X : offset.X, offset.Y, 0));
    }

    void CheckDpsArmorReaction(DamageData damage)
    {
        if (!IsArmorCheck || ChargeArmor < 0 || CurrentStateType is not (CharacterStateType.SkillAttack or CharacterStateType.Charge))
            return;
        damage.Enchant.Id = 0;
        // From 100, a hit of 40 leaves 60 and the armour holds; a further 60 leaves 0, which
        // already breaks it.
        ChargeArmor -= damage.BreakValue;
        if (BreakGauge != null)
            BreakGauge.SetUpGaugeData(ChargeArmor, ChargeArmorMax);
        UIManager.I.InstantiateLabelDamage(this, label =>
        {
            // The label splits the hit: 50 with 20 from the element shows as 30 and 20.
            label.Setup(
                damage.BreakValue - damage.ElementDamageValue, HitEfficacy.Normal, ParameterEffectData.ColorType.ToEnemyDamage,
                damage.ElementDamageValue, damage.Element);
            label.SetOffsetClear();
        });
        if (ChargeArmor > 0)
            CreateArmorEffect();
        else
            BreakArmor();
    }

    void BreakArmor()
    {
        // Later hits now return at the first check above.
        IsArmorCheck = false;
        SetState(CharacterStateType.Damaged);
        UIManager.I.InstantiateLabelDamage(this, static label =>
        {
            label.Setup(0, HitEfficacy.ResistWeapon, ParameterEffectData.ColorType.ToEnemyDamage, 0, ElementType.None);
            label.SetupType(LabelDamage.LabelType.Crush);
        });
        EffectManager.I.Create(Effects.ArmourBreaks, GetCenterPosition(), Quaternion.Identity);
        SESoundSource?.Play(Cues.ArmourBreaks);
    }
}
