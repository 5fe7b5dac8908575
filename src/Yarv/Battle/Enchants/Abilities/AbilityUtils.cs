using System.Collections.Generic;
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>What the tables say of abilities.</summary>
public static partial class AbilityUtils
{
    public const int EnchantEffectMaxNum = 3;

    const int SuperSkill = 1;
    const int AdvancedJob = 3;

    static MasterDataManager Tables => MasterDataManager.I;

    /// <summary>The ability grants a skill of its own.</summary>
    public static bool IsSuperSkill(MasterAbility masterAbility) => masterAbility.Kind == SuperSkill;

    /// <param name="index">Which of the effects, from 0 to 2.</param>
    /// <returns>0 for none.</returns>
    public static int GetEnchantEffectId(MasterAbility masterAbility, int index) => index switch
    {
        0 => masterAbility.EnchantEffectId1,
        1 => masterAbility.EnchantEffectId2,
        _ => masterAbility.EnchantEffectId3,
    };

    /// <summary>The value that an effect gets at a level of the ability.</summary>
    /// <param name="weaponType">Null for that of the main character.</param>
    /// <param name="targetJobId">Below 1 for the character's current job.</param>
    public static int CalcEnchantEffectArg(
        MasterAbility masterAbility, int index, int abilityLevel, int? weaponType = null, UserCharacter? targetCharacter = null,
        int targetJobId = -1)
    {
        if (abilityLevel == 0)
            return 0;
        if (GetComboSteps(masterAbility, index, abilityLevel, weaponType, targetCharacter, targetJobId) is { } steps)
            return steps;
        return index switch
        {
            0 => masterAbility.EnchantEffectArgOffset1 + abilityLevel * masterAbility.EnchantEffectArg1,
            1 => masterAbility.EnchantEffectArgOffset2 + abilityLevel * masterAbility.EnchantEffectArg2,
            _ => masterAbility.EnchantEffectArgOffset3 + abilityLevel * masterAbility.EnchantEffectArg3,
        };
    }

    /// <summary>What it takes to reach a level from the one before; 0 for levels that there aren't.</summary>
    public static int GetAbilityExp(MasterAbility ability, int level) => level > ability.MaxLevel ? 0 : level switch
    {
        1 => ability.Exp1,
        2 => ability.Exp2,
        3 => ability.Exp3,
        4 => ability.Exp4,
        5 => ability.Exp5,
        6 => ability.Exp6,
        7 => ability.Exp7,
        8 => ability.Exp8,
        9 => ability.Exp9,
        10 => ability.Exp10,
        _ => 0,
    };

    public static string GetExpDescription(MasterAbility data, IReadOnlyList<AbilityGainExpTypeCondDesc>? abilityGainExpTypeCondDescs)
    {
        if (!string.IsNullOrEmpty(data.GainExpTypeDesc))
            return data.GainExpTypeDesc;
        foreach (var desc in abilityGainExpTypeCondDescs ?? [])
            if (desc.Id == data.GainExpTypeId)
                return desc.CondDesc;
        return "";
    }

    public static string GetEffectDescription(MasterAbility masterData) => masterData.EffectCondDesc.Replace("\\n", "\n");

    /// <summary>Which other ability opens this one, and at what level.</summary>
    public static string GetUnlockDescription(MasterAbility masterAbility, AbilityUnlockCondition condition)
    {
        var level = condition.Level == masterAbility.MaxLevel ? "MAX" : condition.Level.ToString();
        return $"【{condition.Name}】のレベルを{level}にする";
    }

    /// <summary>How many steps an ability adds to a chain of attacks. Null for an effect that is about something else.</summary>
    static int? GetComboSteps(MasterAbility ability, int index, int level, int? weaponType, UserCharacter? character, int jobId)
    {
        var attacks = Tables.MasterDataLearnSkills.GetMaxComboCount(ability, index, weaponType, character, jobId);
        if (attacks == 0)
            return null;

        var before = Tables.MasterAbilities.Get(ability.Id - 1) is { } previous && HasSameEffects(previous, ability) ? previous.MaxLevel : 0;
        var reached = character is not null && IsAdvanced(character, jobId) && IsMaximized(ability) ? 100 : level + before;
        if (Tables.MasterAbilityFrequencyLists.Get(attacks, reached - 1) is not { } step)
            return null;
        return step.Frequency - (before > 0 ? Tables.MasterAbilityFrequencyLists.Get(attacks, before - 1)!.Frequency : 1);
    }

    /// <summary>The ability goes on where the one before it has ended.</summary>
    static bool HasSameEffects(MasterAbility a, MasterAbility b) =>
        (a.EnchantEffectId1, a.EnchantEffectId2, a.EnchantEffectId3) == (b.EnchantEffectId1, b.EnchantEffectId2, b.EnchantEffectId3);

    static bool IsAdvanced(UserCharacter character, int jobId) =>
        (jobId < 1 ? character.TryGetPlayerCharacterJob(out var job) : character.TryGetSelectCharacterJob(jobId, out job)) && job.JobType == AdvancedJob;

    static bool IsMaximized(MasterAbility ability)
    {
        for (var i = 0; i < EnchantEffectMaxNum; i++)
            if (Tables.MasterEnchantEffects.Get(GetEnchantEffectId(ability, i)) is { Param3: > 0 })
                return true;
        return false;
    }
}
