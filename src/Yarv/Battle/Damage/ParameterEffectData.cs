using System.Collections.Generic;
using System.Numerics;
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>
/// A change of somebody's hit points on its way: made where the hit happens, queued with the target, applied in the next frame and dropped.
/// </summary>
public abstract class ParameterEffectData(int value, BaseObject? attacker)
{
    /// <summary>Hit points to take or to give.</summary>
    public int Value { get; set; } = value;

    public BaseObject? Attacker { get; } = attacker;

    /// <summary>The visual effect of the hit; below 1 there is none.</summary>
    public int HitEffect { get; set; }

    /// <summary>What the hit takes off the target's armour.</summary>
    public int BreakValue { get; set; }

    /// <summary>Where the hit box was.</summary>
    public Vector3 AttackCollisionPosition { get; set; }

    public DistanceType DistanceType { get; set; }

    public EffectType Effect { get; set; }

    public int EffectValue { get; set; }

    public EnchantData Enchant { get; } = new();

    public int SkillId { get; set; }

    /// <summary>None, or <see cref="GimmickType"/> values.</summary>
    public IReadOnlyList<int> Gimmicks { get; set; } = [];

    public ColorType FontColorType { get; set; }

    public HitEfficacy HitEfficacy { get; set; }

    public virtual bool IsShakeCamera => false;

    public virtual bool IsPlayableEffect(BaseObject target) => target.IsPlayableEffect;

    public abstract void PlayEffectInternal(BaseObject target);

    public abstract void PlaySEInternal(BaseObject target);

    public abstract void Apply(BaseObject target);

    /// <summary>Takes over what the hit does besides its damage.</summary>
    protected void SetEffectAndEnchant(MasterHit hit, BaseObject? by)
    {
        SkillId = hit.SkillId;
        Effect = hit.Effect;
        EffectValue = hit.EffectValue;
        Enchant.Id = hit.Enchant;
        Enchant.Value = hit.EnchantValue;
        Gimmicks = hit.Gimmicks ?? [];
        DistanceType = (DistanceType)hit.DistanceType;
        if (by != null)
            by.SetSkillEffectValues(this, hit.SkillId);
    }

    protected static SkillType SkillTypeOf(MasterHit hit) =>
        (SkillType)(MasterDataManager.I.MasterDataSkills.Get(hit.SkillId)?.Type ?? 0);

    /// <summary>The enchant that a hit leaves behind.</summary>
    public sealed class EnchantData
    {
        /// <summary>0 for none.</summary>
        public int Id { get; set; }

        /// <summary>How surely it takes hold.</summary>
        public float Value { get; set; }

        public float DurationRatio { get; set; } = 1;
    }

    /// <summary>Whose hit points a number tells of.</summary>
    public enum ColorType
    {
        ToUserDamage,
        ToEnemyDamage,
        Heal,
        SpHeal,
    }
}
