using Yarv.MMO.Room.API;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>Hit points that somebody gets back: a number of them, or a share of all.</summary>
public sealed class HealData : ParameterEffectData
{
    /// <summary>In percent of the target's hit points; 0 for a plain number.</summary>
    readonly int maxRatio;

    public HealData(int healValue, BaseObject? attacker, bool isDrawFont) : base(healValue, attacker)
    {
        FontColorType = ColorType.Heal;
        IsDrawFont = isDrawFont;
    }

    public HealData(MasterHit hit, BaseObject? attacker, bool isDrawFont) : this(0, attacker, isDrawFont)
    {
        SetEffectAndEnchant(hit, attacker);
        AttackTarget = hit.Target;
        if (attacker is Character { EnchantController: { } enchants })
            enchants.ModifyEffectValue(this, SkillTypeOf(hit), hit);
        if (Effect != EffectType.HpHeal)
            return;
        Value = EffectValue;
        maxRatio = hit.DamageType == DamageType.Value ? 0 : EffectValue;
    }

    /// <summary>The points that a skill's hit gives back, by the strength of whoever heals.</summary>
    /// <param name="actionSkillBuffRate">Share by which enchants raise the hit, as <paramref name="skilledHealUpRate"/>.</param>
    /// <param name="skilledHealUpValue">Points that come on top.</param>
    public static int CalculateHealValue(
        int attackValue, MasterHit? hit, float actionSkillBuffRate, float skilledHealUpRate, int skilledHealUpValue)
    {
        if (hit is null)
            return 0;
        var factor = hit.AtkFactor * (1 + actionSkillBuffRate + skilledHealUpRate);
        return skilledHealUpValue + hit.DamageType switch
        {
            DamageType.Value => (int)factor,
            DamageType.Rate => (int)(attackValue * factor / 100),
            _ => attackValue,
        };
    }

    /// <summary>A number shows the points.</summary>
    public bool IsDrawFont { get; set; }

    public AttackTarget AttackTarget { get; set; }

    public bool IsFood { get; set; }

    /// <summary>The heal is seen and heard.</summary>
    public bool HasHealEffect { get; set; } = true;

    public override bool IsPlayableEffect(BaseObject target) =>
        base.IsPlayableEffect(target) && !(IsFood && target.CharacterType == CharacterControlType.User && LocalPlayer.IsInEvent);

    /// <summary>The points that it means for somebody.</summary>
    public int CalcHealValue(BaseObject target) => maxRatio >= 1 ? (int)((long)target.MaxHp * maxRatio / 100) : Value;

    public override void Apply(BaseObject target)
    {
        Value = target.ModifyHealedValue(CalcHealValue(target));
        if (target.IsOwnCharacter)
            HpPc.Send(this, target, isReliable: !target.IsMainCharacter);       // nothing else tells of those who wait
        target.ApplyHeal(this);
    }

    public override void PlayEffectInternal(BaseObject target)
    {
        if (!HasHealEffect || Value <= 0)
            return;
        EffectManager.I.Create(Effects.Healed, target.Transform);
        if (IsDrawFont)
            UIManager.I.InstantiateLabelDamage(target, label => label.Setup(Value, HitEfficacy.Normal, FontColorType));
    }

    public override void PlaySEInternal(BaseObject target)
    {
        if (HasHealEffect && Value > 0)
            PreloadSoundHolder.I.Play(Cues.Healed);
    }
}
