using System;
using Yarv.WebAPI.Model;

namespace Yarv;

// What the owner's values become: its status and speeds, what skills cost, what food is worth.
public sealed partial class EnchantController
{
    const float RollSpeedRatio = 0.8f;
    const float HighSpeedRatio = 0.2f;
    const float NormalAttackBulletRatio = 0.8f;
    const int DefaultMaxHunger = 100;

    /// <summary>The owner's status with all that shares refer to.</summary>
    readonly Status baseStatus = new(false);

    /// <summary>What abilities and enchants add to the owner's current status.</summary>
    public Status BuffStatus { get; } = new(false);

    public void CalcBuffStatus(WeaponType weaponType)
    {
        var element = owner.AttackElementType;
        baseStatus.Clear();
        baseStatus.Add(owner.CurrentStatus);
        foreach (var effect in passives[EnchantEffectType.Status])
            if (effect.IsAtWork(owner))
                ((EnchantStatusBehavior)effect).AddTo(baseStatus, baseStatus, isBase: true, element, weaponType);

        BuffStatus.Clear();
        foreach (var effect in Of(EnchantEffectType.Status))
            ((EnchantStatusBehavior)effect).AddTo(BuffStatus, baseStatus, isBase: false, element, weaponType);
        BuffStatus.Add(baseStatus);
        BuffStatus.Sub(owner.CurrentStatus);
        CalcSpeed();
    }

    /// <summary>Sets how fast the owner moves and acts.</summary>
    public void CalcSpeed()
    {
        Span<float> ratios = [1, 1, 1, RollSpeedRatio, 1, 1, 1];
        foreach (var effect in Of(EnchantEffectType.Speed))
            for (var i = 0; i < ratios.Length; i++)
                ratios[i] += effect[i] / 10000f;

        if (owner.MoveController is { } move)
        {
            move.SetSpeedRatio(SpeedType.Walk, ratios[1]);
            move.SetSpeedRatio(SpeedType.Run, ratios[2]);
            move.SetSpeedRatio(SpeedType.Roll, ratios[3]);
            move.SetSpeedRatio(SpeedType.Jump, ratios[4]);
            move.HighSpeedAddRatio = ratios[5] * HighSpeedRatio;
            move.SetSpeedRatio(SpeedType.Rope, ratios[6]);
        }

        ChangeMotionSpeed(ratios[0]);
    }

    /// <summary>Sets how fast the owner acts.</summary>
    public void CalcAttackSpeed() => ChangeMotionSpeed(1);

    public int ModifyReactionValue(ReactionType type, int value, MasterHit hit)
    {
        float changed = value;
        foreach (var effect in Of(EnchantEffectType.ReactionValue))
            if (effect[0] == (int)type)
                changed += effect.Strength * hit.AtkFactor / 100;
        return (int)changed;
    }

    /// <summary>How surely the owner keeps its stand, from 0 to 1.</summary>
    public (float Stagger, float HitBack, float Down) GetResistReactionParam() =>
        (ResistanceTo(ReactionType.Stagger), ResistanceTo(ReactionType.HitBack), ResistanceTo(ReactionType.Down));

    public float ModifyDefenseValue(DefenseValueType type, float baseValue) =>
        Sum(EnchantEffectType.Defense, baseValue, new EnchantQuestion { Kind = (int)type }, baseValue);

    public int ModifyHealedValue(int value) => (int)Sum(EnchantEffectType.Healed, value, of: value);

    public int ModifyFoodValue(int foodValue) => (int)Sum(EnchantEffectType.Food, foodValue, of: foodValue);

    public int GetMaxHunger()
    {
        var most = owner.DataSet.MasterPlayerCharacter?.MaxHunger ?? DefaultMaxHunger;
        foreach (var effect in Of(EnchantEffectType.MaxHunger))
            most += effect[0] / 100;
        return most;
    }

    /// <summary>At least 1 for a skill that costs any.</summary>
    public int ModifyUseSp(MasterSkill? skill)
    {
        if (skill is null || skill.Sp == 0)
            return 0;
        float cost = skill.Sp;
        var question = new EnchantQuestion { Skill = (SkillType)skill.Type };
        foreach (var effect in Of(EnchantEffectType.UseSp))
            if (effect.IsAbout(skill.Id) && effect.Answers(question))
                cost += effect.AmountOf(skill.Sp);
        return System.Math.Max(1, (int)cost);
    }

    /// <param name="baseWaitTime">In seconds.</param>
    public float ModifyWaitTime(float baseWaitTime) => Sum(EnchantEffectType.WaitTime, baseWaitTime, of: baseWaitTime);

    /// <summary>The plain attacks of the player's own characters don't fly as far.</summary>
    /// <param name="lifeTime">In seconds.</param>
    public float ModifyBulletLifeTime(float lifeTime, SkillType skillType) => Sum(
        EnchantEffectType.BulletRange, owner.IsOwnCharacter && skillType.IsNormalAttack() ? lifeTime * NormalAttackBulletRatio : lifeTime,
        new EnchantQuestion { Skill = skillType }, lifeTime);

    /// <summary>How many steps of a chain of plain attacks the owner has learnt.</summary>
    public int ClampMaxComboCount(int maxComboCount, SkillType skillType) =>
        System.Math.Clamp((int)Sum(EnchantEffectType.ComboCount, 0, new EnchantQuestion { Skill = skillType }), 1, maxComboCount);

    /// <summary>The chain goes on after what the owner is doing now.</summary>
    public bool EnchantComboContinuation()
    {
        var parameter = owner.CurrentStateType switch
        {
            CharacterStateType.Roll => 0,
            CharacterStateType.Jump => 1,
            CharacterStateType.Idle => 2,
            CharacterStateType.Run => 3,
            _ => -1,
        };
        if (parameter >= 0)
            foreach (var effect in Of(EnchantEffectType.ComboContinuation))
                if (effect[parameter] > 0)
                    return true;
        return false;
    }

    public float GetCollectValueRate(int collectionType) =>
        Sum(EnchantEffectType.CollectSpeed, 1, new EnchantQuestion { Kind = collectionType });

    float ResistanceTo(ReactionType type) => Sum(EnchantEffectType.ResistReaction, 0, new EnchantQuestion { Kind = (int)type });

    /// <param name="ratio">Before what only speeds up attacks.</param>
    void ChangeMotionSpeed(float ratio)
    {
        var state = owner.CurrentStateType;
        foreach (var effect in Of(EnchantEffectType.AttackSpeed))
            if (effect[1] switch { 0 => state.IsNormalAttackState(), 1 => state == CharacterStateType.SkillAttack, _ => true })
                ratio += effect.Strength;
        owner.ChangeMotionSpeed(ratio);
    }
}
