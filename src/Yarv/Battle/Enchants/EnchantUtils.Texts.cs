using System;
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv;

// How an effect reads on a screen: its name, its picture and what it is worth.
public static partial class EnchantUtils
{
    /// <param name="paramValue">What the ability, the equipment or the title brings.</param>
    /// <param name="effectStr">Such as "+12.5%".</param>
    /// <param name="masterAbility">The ability that grants the effect, if one does.</param>
    /// <returns>False for an effect that isn't listed.</returns>
    public static bool TryGetInfo(
        int enchantEffectId, int paramValue, out string labelStr, out float effectValue, out string effectStr, out int iconId,
        MasterAbility? masterAbility = null)
    {
        (labelStr, effectValue, effectStr, iconId) = ("", 0, "+0", 0);
        if (EnchantEffectData.Read(enchantEffectId, paramValue) is not { } data
            || MasterDataManager.I.MasterEnchantEffectInfos.Get(data.Row.InfoId) is not { } info)
            return false;

        (labelStr, iconId) = (info.Name, info.IconId);
        var (isPercent, isPlus) = (false, true);
        if (data.Type == EnchantEffectType.ExSkill)
            (effectValue, isPercent, isPlus) = ShownSkill(masterAbility, data.Parameters, ref labelStr, ref iconId);
        else if (Shown(data) is var (value, isShare))
            (effectValue, isPercent) = (value, isShare);
        effectStr = GetEffectStr(effectValue, isPercent, isPlus);
        return true;
    }

    /// <param name="isPlus">Gains have a sign.</param>
    public static string GetEffectStr(float effectValue, bool isRatio, bool isPlus) =>
        (isPlus && effectValue >= 0 ? "+" : "") + effectValue.ToString("G7") + (isRatio ? "%" : "");

    /// <summary>The strength, but for the kinds of which something else says more. Null for those that have none to show.</summary>
    static (float Value, bool IsPercent)? Shown(EnchantEffectData data)
    {
        var parameters = data.Parameters;
        return data.Type switch
        {
            EnchantEffectType.WaitTime => null,
            EnchantEffectType.ComboCount => (Math.Max(parameters[0], 0), false),
            EnchantEffectType.Speed => (Array.Find(parameters, static speed => speed > 0) / 100f, true),
            EnchantEffectType.DamageRatio when parameters[0] < 10000 => (parameters[0] / 100f, true),
            EnchantEffectType.Critical or EnchantEffectType.PositionCritical when parameters[1] >= 1 => (parameters[1] / 100f, true),
            EnchantEffectType.UseSp => (-parameters[1] / 100f, parameters[0] > 0),
            EnchantEffectType.ModifyEnchant => (parameters[3] / ((parameters[4] & Bad) != 0 ? -100f : 100f), parameters[2] > 0),
            _ => data.Layout.Shown(parameters),
        };
    }

    /// <summary>An ability that makes a skill stronger shows the enchant of the skill, if it is about that.</summary>
    static (float Value, bool IsPercent, bool IsPlus) ShownSkill(MasterAbility? ability, int[] parameters, ref string label, ref int iconId)
    {
        const int attack = 1;
        const int enchantOfHits = 4;
        var scale = 1f;
        var skillId = ability is null ? 0 : ability.SuperSkillId != 0 ? ability.SuperSkillId : ability.ExSkillId;
        if (MasterDataManager.I.MasterDataSkills.Get(skillId) is { } skill)
        {
            if (parameters[1] == enchantOfHits && HelpfulEnchant(skill) is { } enchant)
                (label, iconId) = (enchant.Name, enchant.IconId);
            if (parameters[4] >= 1 && IsForBothSides(skill.Hits))
                scale = 0.5f;
        }

        var value = parameters[1] switch
        {
            attack => parameters[3] * scale / 10,
            <= enchantOfHits and > attack => parameters[3] * scale,
            _ => parameters[3],
        };
        return (value, parameters[2] > 0, parameters[2] > 0 || parameters[6] > 0);
    }

    /// <summary>The first that helps; if none does, the last.</summary>
    static MasterEnchant? HelpfulEnchant(MasterSkill skill)
    {
        MasterEnchant? found = null;
        foreach (var hit in skill.Hits)
            if ((found is null || IsBad(found)) && MasterDataManager.I.MasterDataEnchant.Get(hit.Enchant) is { } enchant)
                found = enchant;
        return found;
    }
}
