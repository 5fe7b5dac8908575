/*
 * Works out, once and in the constructor, the figures that a status screen lists for a character.
 * Base values are split by where they come from, each worn piece is reduced to one element, and
 * the effects of abilities and of equipment skills are grouped by effect and put into words by
 * Tell. The results are a snapshot: a later change to the character needs a new object.
 */
using System.Collections.Generic;
using System.Linq;
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>What makes a character as strong as he is.</summary>
public sealed class CharacterStatusViewModel
{
    /// <summary>
    /// Caps the skills read from one piece: a count of 5 still gives only the indexes 0 to 2.
    /// </summary>
    const int MostSkills = 3;

    /// <summary>
    /// Decides the order of BaseParams, which the screen pairs with its rows by position.
    /// </summary>
    static readonly BaseParamType[] Types = [BaseParamType.Hp, BaseParamType.Sp, BaseParamType.Atk, BaseParamType.Def];

    readonly UserCharacter character;
    readonly int weaponType;

    public CharacterStatusViewModel(UserCharacter character)
    {
        // Both fields have to be set before the lists below are built, because FindAbilityEffects
        // and FindEquipmentSkills read them and the spreads run those queries at once.
        this.character = character;
        weaponType = (int)character.GetEquippedWeaponType();
        Status.GetDisplayStatus(character, null, out var own, out var equipment, out var abilities, out var titles, out _);
        BaseParams =
        [
            .. Types.Select(type => StatusParams.Split(
                own.BaseParams.GetRawValue(type), equipment.BaseParams.GetRawValue(type), abilities.BaseParams.GetRawValue(type), titles.BaseParams.GetRawValue(type))),
        ];
        // The screen picks the word for attack or resistance by index, so the weapon has to stay
        // first.
        Elements = [FindElement(character.Weapon), FindElement(character.Head), FindElement(character.Body)];
        SkillEnchantEffectInfoList = [.. FindAbilityEffects()];
        EquipmentEnchantEffectInfoList = [.. FindEquipmentSkills()];
    }

    /// <summary>HP, SP, attack and defence.</summary>
    public IReadOnlyList<StatusParams> BaseParams { get; }

    /// <summary>What weapon, head and body do with the elements.</summary>
    public IReadOnlyList<(ElementType Element, int Value)> Elements { get; }

    /// <summary>What his abilities do, all of one effect together.</summary>
    public IReadOnlyList<EnchantEffectInfo> SkillEnchantEffectInfoList { get; }

    /// <summary>The skills of what he wears, all of one effect together.</summary>
    public IReadOnlyList<EnchantEffectInfo> EquipmentEnchantEffectInfoList { get; }

    static MasterDataManager Tables => MasterDataManager.I;

    /// <summary>The first element that the piece knows, by its attack or else by its resistance.</summary>
    static (ElementType Element, int Value) FindElement(UserEquipment? piece)
    {
        var status = Status.GetDisplayEquipmentStatus(piece);
        // The order of the elements outweighs the kind of value: a piece with fire resistance 5
        // and dark attack 20 gives fire and 5. Values below 1 are passed over.
        for (var element = ElementType.Fire; element <= ElementType.Dark; element++)
            foreach (var values in new[] { status.AtkElements, status.ResElements })
                if (values.GetValue(element) is >= 1 and var value)
                    return (element, value);
        return default;
    }

    IEnumerable<EnchantEffectInfo> FindAbilityEffects()
    {
        var jobId = character.TryGetPlayerCharacterJob(out var job) ? job.Id : -1;
        // Abilities without a known row are dropped here, which is what lets the steps below use
        // Row without a check.
        var always = (character.Abilities ?? [])
            .Select(static owned => (Row: Tables.MasterAbilities.Get(owned.AbilityId), owned.AbilityLevel))
            .Where(static ability => ability.Row is { AbilityEffectiveCondId: (int)EffectiveCondType.Always });
        // Values of one effect are added up before the filter: 5 and 3 make a single entry of 8,
        // while 5 and −5 cancel out and leave none.
        return always
            .SelectMany(ability => Enumerable.Range(0, AbilityUtils.EnchantEffectMaxNum).Select(i => (
                Id: AbilityUtils.GetEnchantEffectId(ability.Row!, i),
                Value: AbilityUtils.CalcEnchantEffectArg(ability.Row!, i, ability.AbilityLevel, weaponType, character, jobId))))
            .GroupBy(static effect => effect.Id, static effect => effect.Value)
            .Where(static effects => effects.Sum() != 0 && Tables.MasterEnchantEffects.Get(effects.Key) is { } row && !EnchantUtils.IsEqualType(row, EnchantEffectType.ExSkill))
            .OrderBy(static effects => effects.Key)
            .Select(static effects => Tell(effects.Key, effects.Sum()));
    }

    IEnumerable<EnchantEffectInfo> FindEquipmentSkills()
    {
        UserEquipment?[] worn = [character.Weapon, character.Head, character.Body];
        // Empty places fall out first. Two skills of one effect with levels 2 and 3 become a
        // single entry that reads "Lv 5"; its label comes from the argument of the first. A piece
        // that has the effect twice is listed twice.
        return worn.OfType<UserEquipment>()
            .SelectMany(static piece => FindSkills(piece).Select(skill => (piece.EquipmentId, Skill: skill)))
            .GroupBy(static one => one.Skill.EnchantEffectId)
            .Select(static same => Tell(same.Key, same.First().Skill.EnchantEffectArg) with
            {
                ValueText = $"Lv {same.Sum(static one => one.Skill.Level)}", EquipmentIds = [.. same.Select(static one => one.EquipmentId)],
            });
    }

    static IEnumerable<MasterEquipmentSkillGroup> FindSkills(UserEquipment piece)
    {
        var master = Tables.GetMasterDataEquipment(piece.EquipmentId);
        // A skill that can't be found is skipped, and the ones after it are still read.
        for (var i = 0; i < System.Math.Min(EnchantUtils.GetSkillCount(piece), MostSkills); i++)
            if (EnchantUtils.TryGetEquipmentSkill(master, i, out var group, out var level) && Tables.MasterEquipmentSkillGroups.Get(group, level) is { } skill)
                yield return skill;
    }

    static EnchantEffectInfo Tell(int effect, int value)
    {
        EnchantUtils.TryGetInfo(effect, value, out var label, out _, out var text, out var icon);
        return new(effect, label, text, icon, []);
    }
}
