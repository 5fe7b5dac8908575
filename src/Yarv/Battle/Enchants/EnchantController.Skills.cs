using System.Collections.Generic;
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv;

// What the owner's hits do besides their damage, and the skills that abilities make stronger.
public sealed partial class EnchantController
{
    /// <summary>What an ability adds to a skill, by its parameter 1.</summary>
    const int Attack = 1;

    const int ElementAttack = 2;
    const int EffectOfHits = 3;
    const int EnchantOfHits = 4;

    /// <summary>Adjusts what a hit of the owner does besides its damage.</summary>
    public void ModifyEffectValue(ParameterEffectData effectData, SkillType skillType, MasterHit masterHit)
    {
        var (effectValue, enchantValue) = ((float)effectData.EffectValue, effectData.Enchant.Value);
        if (skillType == SkillType.SpecialSkill)
        {
            GetExSkillParameterEffectValue(owner.CurrentSkill?.Id ?? 0, masterHit, ref effectValue, ref enchantValue);
            if (effectData.Effect != EffectType.None)
                effectData.EffectValue = (int)effectValue;
            if (effectData.Enchant.Id > 0)
                effectData.Enchant.Value = enchantValue;
            return;
        }

        var question = new EnchantQuestion { Skill = skillType };
        foreach (var effect in Of(EnchantEffectType.EffectValue))
        {
            if (!effect.Answers(question))
                continue;
            if (effect[0] == 0 && effect[1] == (int)effectData.Effect)
                effectValue += effect.AmountOf(effectData.EffectValue);
            else if (effect[0] != 0 && effect[1] == effectData.Enchant.Id)
                enchantValue += effect.AmountOf(effectData.Enchant.Value);
        }

        effectData.EffectValue = System.Math.Max(0, (int)effectValue);
        effectData.Enchant.Value = System.Math.Max(0, enchantValue);
    }

    /// <summary>May put an enchant into a hit of the owner.</summary>
    public void AddEnchantValue(ParameterEffectData data, SkillType skillType, MasterHit masterHit)
    {
        var (question, carried) = (new EnchantQuestion { Skill = skillType }, data.Enchant);
        foreach (var effect in Of(EnchantEffectType.AddEnchant))
        {
            var value = effect.Strength * masterHit.AtkFactor / 100;
            if (value <= 0 || !effect.Answers(question))
                continue;
            if (carried.Id == 0)
                (carried.Id, carried.Value, carried.DurationRatio) = (effect[0], value, effect[3] / 10000f);
            else if (carried.Id == effect[0])
                carried.Value += value;
        }
    }

    /// <summary>The attack of an extra skill, or 0 if the owner's attack holds.</summary>
    /// <param name="addAtk">The owner's attack is part of it.</param>
    public float GetExSkillAtk(MasterSkill? skill, float atk, out bool addAtk)
    {
        var sum = SumExSkill(skill, Attack, out addAtk);
        return addAtk ? sum + atk : sum;
    }

    public float GetExSkillElementAtk(MasterSkill? skill) => SumExSkill(skill, ElementAttack, out _);

    /// <summary>What a skill's hits do after the owner's abilities.</summary>
    public void GetExSkillParameterEffectValue(int skillId, MasterHit masterHit, ref float effectValue, ref float enchantValue)
    {
        var question = new EnchantQuestion { Skill = TypeOf(skillId) };
        var (effectRatio, enchantRatio) = (1f, 1f);
        foreach (var effect in Of(EnchantEffectType.ExSkill))
        {
            if (!effect.IsAbout(skillId) || !effect.Answers(question) || !Concerns(effect, masterHit))
                continue;
            var isRatio = effect[2] >= 1;
            var amount = !isRatio && effect[4] > 0 ? effect[3] * masterHit.AtkFactor / 100f : ExSkillAmount(effect);
            if (effect[1] == EffectOfHits)
                Add(ref effectValue, ref effectRatio, amount, isRatio);
            else
                Add(ref enchantValue, ref enchantRatio, amount, isRatio);
        }

        effectValue = System.Math.Max(0, (int)(effectValue * effectRatio));
        enchantValue = System.Math.Max(0, enchantValue * enchantRatio);
    }

    /// <summary>What the other players have to add to a skill that is stronger than its table says.</summary>
    public void GetSkillEffectValues(out List<int>? effectValues)
    {
        effectValues = null;
        if (owner.CurrentSkill is not { } skill)
            return;
        var (effectValue, effectRatio, enchantValue, enchantRatio) = (0f, 1f, 0f, 1f);
        var question = new EnchantQuestion { Skill = (SkillType)skill.Type };
        foreach (var effect in passives[EnchantEffectType.ExSkill])
        {
            if (!effect.IsAtWork(owner) || !effect.IsAbout(skill.Id) || !effect.Answers(question))
                continue;
            if (effect[1] == EffectOfHits)
                Add(ref effectValue, ref effectRatio, ExSkillAmount(effect), effect[2] >= 1);
            else if (effect[1] == EnchantOfHits)
                Add(ref enchantValue, ref enchantRatio, ExSkillAmount(effect), effect[2] >= 1);
        }

        var scale = EnchantUtils.IsForBothSides(skill.Hits) ? 0.5f : 1;
        if (effectValue > 0 || enchantValue > 0)
            effectValues = [(int)(scale * effectRatio * effectValue), (int)(scale * enchantRatio * enchantValue)];
    }

    /// <summary>Shares add up for themselves and then raise the sum of the rest.</summary>
    static void Add(ref float value, ref float ratio, float amount, bool isRatio)
    {
        if (isRatio)
            ratio += amount;
        else
            value += amount;
    }

    /// <summary>Shares are written in percent.</summary>
    static float ExSkillAmount(EnchantBehavior effect) => effect[2] >= 1 ? effect[3] / 100f : effect[3];

    /// <summary>Parameter 5 names the effect or the enchant; 0 stands for any effect, and for any enchant that helps.</summary>
    static bool Concerns(EnchantBehavior effect, MasterHit hit) => effect[1] switch
    {
        EffectOfHits => hit.Effect != EffectType.None && (effect[5] < 1 || effect[5] == (int)hit.Effect),
        EnchantOfHits when hit.Enchant == 0 => false,
        EnchantOfHits when effect[5] != 0 => effect[5] == hit.Enchant,
        EnchantOfHits => MasterDataManager.I.MasterDataEnchant.Get(hit.Enchant) is { } enchant && !EnchantUtils.IsBad(enchant),
        _ => false,
    };

    static SkillType TypeOf(int skillId) => (SkillType)(MasterDataManager.I.MasterDataSkills.Get(skillId)?.Type ?? 0);

    /// <param name="isAddition">No effect takes the place of what the owner has.</param>
    float SumExSkill(MasterSkill? skill, int what, out bool isAddition)
    {
        isAddition = true;
        var (value, ratio) = (0f, 1f);
        var question = new EnchantQuestion { Skill = (SkillType)(skill?.Type ?? 0) };
        foreach (var effect in Of(EnchantEffectType.ExSkill))
        {
            if (effect[1] != what || !effect.IsAbout(skill?.Id ?? 0) || !effect.Answers(question))
                continue;
            Add(ref value, ref ratio, ExSkillAmount(effect), effect[2] >= 1);
            isAddition &= effect[6] > 0;
        }

        return value * ratio;
    }
}
