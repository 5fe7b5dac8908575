using System.Collections.Generic;
using Engine;
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>The effects of one character's abilities at their levels.</summary>
sealed class AbilityEffectContainer(Character owner)
{
    const int HighestStep = 100;

    readonly List<(MasterAbility Ability, int Level)> abilities = new(10);

    /// <summary>Levels of the abilities that lengthen a chain, by the type of its attacks.</summary>
    readonly Dictionary<int, int> comboLevels = [];

    public List<EnchantBehavior> Behaviors { get; } = new(10);

    public void Setup(UserCharacter character)
    {
        abilities.Clear();
        foreach (var owned in character.Abilities ?? [])
            if (MasterDataManager.I.MasterAbilities.Get(owned.AbilityId) is { } ability)
                abilities.Add((ability, owned.AbilityLevel));
        Build();
    }

    /// <summary>Adds an ability, or gives it another level.</summary>
    public void Add(MasterAbility ability, int level)
    {
        var index = abilities.FindIndex(known => known.Ability.Id == ability.Id);
        if (index < 0)
            abilities.Add((ability, level));
        else
            abilities[index] = (ability, level);
        Build();
    }

    /// <summary>The picture that an ability gives to the skill that it grants; 0 for none.</summary>
    public int GetSkillIconId(int skillId) =>
        abilities.FindLast(known => AbilityUtils.IsSuperSkill(known.Ability) && known.Ability.SuperSkillId == skillId).Ability?.IconId ?? 0;

    public bool DependsOn(CharacterStateType state)
    {
        foreach (var behavior in Behaviors)
            if (behavior.DependsOn(state))
                return true;
        return false;
    }

    /// <summary>All anew: how much an ability lengthens a chain depends on the others.</summary>
    void Build()
    {
        Behaviors.Clear();
        comboLevels.Clear();
        foreach (var (ability, level) in abilities)
            for (var slot = 0; slot < AbilityUtils.EnchantEffectMaxNum && level > 0; slot++)
                if (Create(ability, level, slot) is { } behavior)
                {
                    Behaviors.Add(behavior);
                    behavior.OnAdd(owner, Clock.Time);
                }
    }

    EnchantBehavior? Create(MasterAbility ability, int level, int slot)
    {
        var effectId = AbilityUtils.GetEnchantEffectId(ability, slot);
        if (MasterDataManager.I.MasterEnchantEffects.Get(effectId) is not { } effect)
            return null;
        var value = 0;
        if (effect.Type != (int)EnchantEffectType.ComboCount)
            value = AbilityUtils.CalcEnchantEffectArg(ability, slot, level);
        else if (!TryGetSteps(effect, level, out value))
            return null;

        return EnchantEffectData.Read(effectId, value) is { } data
            ? EnchantBehavior.Create(data with
            {
                Condition = (EffectiveCondType)ability.AbilityEffectiveCondId,
                ConditionArgument = ability.AbilityEffectiveCondArg,
                SkillId = ability.SuperSkillId >= 1 ? ability.SuperSkillId : ability.ExSkillId >= 1 ? ability.ExSkillId : ability.PeculiarValue,
            })
            : null;
    }

    /// <summary>The levels of all such abilities add up, and each brings the steps that its own levels open.</summary>
    /// <returns>False for who has no such attacks.</returns>
    bool TryGetSteps(MasterEnchantEffect effect, int level, out int steps)
    {
        steps = 0;
        if (owner is not Human human || human.GetSkillNum((SkillType)effect.Param2) is not (> 0 and var attacks))
            return false;
        var known = comboLevels.GetValueOrDefault(effect.Param2);
        var isFull = effect.Param3 > 0;
        comboLevels[effect.Param2] = known + (isFull ? HighestStep : level);
        steps = isFull ? StepsAt(attacks, HighestStep) : StepsAt(attacks, known + level) - StepsAt(attacks, known);
        return true;
    }

    static int StepsAt(int attacks, int level) =>
        level < 1 ? 0 : MasterDataManager.I.MasterAbilityFrequencyLists.Get(attacks, level - 1)?.Frequency ?? 0;
}
