using System;
using Yarv.WebAPI.Model;
using Random = Engine.Random;

namespace Yarv;

/// <summary>
/// An effect at work on a character. Most only change a number that the game asks for, as their layout says; those that do more have a class
/// of their own.
/// </summary>
class EnchantBehavior
{
    readonly EnchantEffectData data;
    readonly int[] parameters;
    readonly int[]? summed;
    float? changedStrength;

    protected EnchantBehavior(EnchantEffectData data)
    {
        this.data = data;
        parameters = [.. data.Parameters];
        summed = Type == EnchantEffectType.Speed ? FirstGain(parameters) : data.Layout.Summed;
    }

    public EnchantEffectType Type => data.Type;

    /// <summary>Which parameter the giver's value went into, counted from 1.</summary>
    protected int ExternalIndex => data.Row.ExternalIndex;

    /// <summary>Null for what the character always has.</summary>
    public EnchantEntity? Parent { get; init; }

    /// <summary>In points, or as a share of what the effect changes.</summary>
    public float Strength
    {
        get => changedStrength ?? data.Layout.Strength(parameters);
        protected set => changedStrength = value;
    }

    public bool IsShare => data.Layout.IsShare(parameters);

    protected float OwnStrength => data.Layout.Strength(data.Parameters);

    /// <summary>A parameter, counted from 0, with what like effects have added.</summary>
    public int this[int index]
    {
        get => parameters[index];
        protected set => parameters[index] = value;
    }

    public static EnchantBehavior Create(EnchantEffectData data, EnchantEntity? parent = null) => data.Type switch
    {
        EnchantEffectType.Status => new EnchantStatusBehavior(data) { Parent = parent },
        EnchantEffectType.Hp or EnchantEffectType.Sp => new EnchantIntervalBehavior(data) { Parent = parent },
        EnchantEffectType.Absorb or EnchantEffectType.TriggerHp or EnchantEffectType.Curse => new EnchantPointsBehavior(data) { Parent = parent },
        EnchantEffectType.Forbid => new EnchantForbidBehavior(data) { Parent = parent },
        EnchantEffectType.Critical => new EnchantCriticalBehavior(data) { Parent = parent },
        EnchantEffectType.ComboCritical => new EnchantComboCriticalBehavior(data) { Parent = parent },
        EnchantEffectType.UninjuredAttack => new EnchantUninjuredAttackBehavior(data) { Parent = parent },
        _ => new EnchantBehavior(data) { Parent = parent },
    };

    /// <param name="chance">In ten-thousandths.</param>
    public static bool Draw(int chance) => Random.Int(0, 10000) < chance;

    /// <summary>A stronger enchant of its kind silences an effect, and so does its own condition.</summary>
    public bool IsAtWork(Character owner) => Parent is not { IsEnabledEffect: false } && IsInCondition(owner);

    public bool IsInCondition(Character owner)
    {
        var argument = data.ConditionArgument;
        return data.Condition switch
        {
            EffectiveCondType.HpLess => owner.HpPercent <= argument,
            EffectiveCondType.HpGreater => argument == 100 ? owner.Hp >= owner.MaxHp : owner.HpPercent >= argument,
            EffectiveCondType.CharacterState => (int)owner.CurrentStateType == argument,
            EffectiveCondType.EnableEnchantGroup => owner.EnchantController.ContainsGroup(argument),
            EffectiveCondType.DisableEnchantGroup => !owner.EnchantController.ContainsGroup(argument),
            EffectiveCondType.SpLess => owner is Human human && human.SpPercent <= argument,
            EffectiveCondType.SpGreater => owner is Human human && (argument == 100 ? human.Sp >= human.MaxSp : human.SpPercent >= argument),
            _ => true,
        };
    }

    /// <summary>The effect begins or ends to work when the character enters or leaves that state.</summary>
    public bool DependsOn(CharacterStateType state) =>
        data.Condition == EffectiveCondType.CharacterState && data.ConditionArgument == (int)state;

    public bool Answers(in EnchantQuestion question)
    {
        foreach (var (filter, parameter) in data.Layout.Filters)
            if (!question.Passes(filter, parameters[parameter]))
                return false;
        return true;
    }

    /// <summary>Of an ability that is about one skill, the effect counts for that skill alone.</summary>
    public bool IsAbout(int skillId) => data.SkillId < 1 || data.SkillId == skillId;

    /// <summary>Whether the effect shows this time.</summary>
    public bool Draws() => data.Layout.Chance is not { } chance || Draw(parameters[chance]);

    public float AmountOf(float value) => IsShare ? Strength * value : Strength;

    /// <summary>Takes in another effect that differs in nothing but its strength.</summary>
    public bool TryAdd(EnchantBehavior other)
    {
        if (summed is null || other.Type != Type || other.data.Condition != data.Condition || other.data.ConditionArgument != data.ConditionArgument
            || Type == EnchantEffectType.ExSkill && other.data.SkillId != data.SkillId)
            return false;
        for (var i = 0; i < parameters.Length; i++)
            if (!summed.Contains(i) && parameters[i] != other.parameters[i])
                return false;
        foreach (var i in summed)
            parameters[i] += other.parameters[i];
        return true;
    }

    /// <summary>Back to what the effect was granted as.</summary>
    public virtual void Restore()
    {
        data.Parameters.CopyTo(parameters, 0);
        changedStrength = null;
    }

    /// <summary>Another effect makes this one stronger or weaker. Few care.</summary>
    public virtual void Modify(float change, bool isShare)
    {
    }

    /// <summary>Whoever gave the enchant has chosen its strength. Few care.</summary>
    public virtual void Overwrite(int strength)
    {
    }

    /// <param name="time">In seconds, as in the other steps.</param>
    public virtual void OnAdd(Character owner, double time)
    {
    }

    public virtual void OnRemove(Character owner)
    {
    }

    /// <summary>Runs in every frame in which the character plays.</summary>
    public virtual void OnUpdate(Character owner, double time)
    {
    }

    /// <summary>Runs in its place while the condition doesn't hold.</summary>
    public virtual void OnWait(double time)
    {
    }

    /// <summary>The character begins or ceases to play.</summary>
    public virtual void OnChangeMainChara()
    {
    }

    /// <summary>Slowdowns don't add up.</summary>
    static int[] FirstGain(int[] speeds) => Array.FindIndex(speeds, speed => speed > 0) is >= 0 and var index ? [index] : [];
}
