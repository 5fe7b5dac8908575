using System;
using System.Collections.Generic;
using System.Linq;
using Yarv.WebAPI.Model;

namespace Yarv.Network;

/// <summary>The skills that each group learns.</summary>
public sealed class LearnSkillMaster() : MasterData<int, MasterLearnSkill>("LearnSkill", row => row.Id)
{
    /// <summary>How many normal attacks of a type the groups learn; counted on first use, as it takes the table of skills.</summary>
    ILookup<(int SkillType, int GroupId), MasterLearnSkill>? attacks;

    /// <summary>The weapon type that the player's main character holds, 0 for none. Set by whoever keeps the players.</summary>
    public static Func<int>? MainCharaWeaponType { get; set; }

    static MasterDataManager Tables => MasterDataManager.I;

    /// <summary>The length that an ability gives to combos; 0 when it has to do with something else.</summary>
    /// <param name="index">Which effect of the ability, from 0 to 2.</param>
    /// <param name="weaponType">Null for that of the main character.</param>
    /// <param name="targetJobId">0 for the character's current job.</param>
    public int GetMaxComboCount(MasterAbility masterAbility, int index, int? weaponType, UserCharacter? targetCharacter, int targetJobId)
    {
        var effectId = index switch
        {
            0 => masterAbility.EnchantEffectId1,
            1 => masterAbility.EnchantEffectId2,
            _ => masterAbility.EnchantEffectId3,
        };
        if (Tables.MasterEnchantEffects.Get(effectId) is not { Type: (int)EnchantEffectType.ComboCount } effect)
            return 0;

        var group = targetCharacter is null ? masterAbility.AbilityEnabledCondId1 : JobOf(targetCharacter, targetJobId)?.AtkGroup1 ?? 0;
        if (group == 0)
            group = weaponType ?? MainCharaWeaponType?.Invoke() ?? 0;
        attacks ??= Values.Where(IsNormalAttack).ToLookup(row => (Tables.MasterDataSkills.Get(row.SkillId)!.Type, row.GroupId));
        return attacks[(effect.Param2, group)].Count();
    }

    protected override Action OnEndLoad(IReadOnlyList<MasterLearnSkill> rows) => () => attacks = null;

    static bool IsNormalAttack(MasterLearnSkill row) =>
        Tables.MasterDataSkills.Get(row.SkillId)?.Type is (int)SkillType.NormalAttackGround or (int)SkillType.NormalAttackAerial;

    static MasterPlayerCharacterJob? JobOf(UserCharacter character, int jobId) =>
        (jobId > 0 ? character.TryGetSelectCharacterJob(jobId, out var job) : character.TryGetPlayerCharacterJob(out job)) ? job : null;
}
