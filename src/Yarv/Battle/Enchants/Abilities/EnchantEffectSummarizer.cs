/*
 * Gathers a character's behaviors from abilities, equipment skills and titles, and keeps them
 * merged by type. Each method that changes a source then calls Refresh, which builds the merged
 * lists anew from all three, so the sources can be set in any order. Readers get the merged lists
 * through the indexer, and OnUpdate lets the kinds in Stepping act from them.
 */
using System.Collections.Generic;
using Engine;
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>
/// What a character always has: the effects of its abilities, of its equipment's skills and of the player's titles. Like ones count as one.
/// </summary>
sealed class EnchantEffectSummarizer(Character owner)
{
    /// <summary>The kinds that do something by themselves.</summary>
    static readonly EnchantEffectType[] Stepping = [EnchantEffectType.Hp, EnchantEffectType.Sp, EnchantEffectType.ComboCritical];

    readonly AbilityEffectContainer abilities = new(owner);
    readonly List<EnchantBehavior> equipmentSkills = [];
    readonly List<EnchantBehavior> titles = [];
    readonly EnchantBehaviorLists behaviors = new();

    public List<EnchantBehavior> this[EnchantEffectType type] => behaviors[type];

    public void SetupAbilities(UserCharacter character)
    {
        abilities.Setup(character);
        Refresh();
    }

    public void AddAbility(MasterAbility ability, int level)
    {
        abilities.Add(ability, level);
        Refresh();
    }

    public void SetupEquip(UserCharacter character)
    {
        equipmentSkills.Clear();
        EquipmentSkillContainer.AddBehaviors(character, equipmentSkills);
        Refresh();
    }

    public void SetupHonoraryTitles(IReadOnlyList<int> titleIds)
    {
        titles.Clear();
        foreach (var id in titleIds)
            foreach (var effect in MasterDataManager.I.MasterHonoraryTitleList.Get(id)?.EnchantEffects ?? [])
                if (EnchantEffectData.Read(effect.EnchantEffectId, effect.EnchantEffectArg) is { } data)
                    titles.Add(EnchantBehavior.Create(data));
        Refresh();
    }

    public int GetSkillIconId(int skillId) => abilities.GetSkillIconId(skillId);

    /// <summary>
    /// A change of state touches conditions tied to the state entered as well as those tied to the
    /// one left.
    /// </summary>
    public bool DependsOn(CharacterStateType current, CharacterStateType previous) => abilities.DependsOn(current) || abilities.DependsOn(previous);

    /// <param name="isMainChara">Who waits in the party neither gains nor loses.</param>
    public void OnUpdate(bool isMainChara)
    {
        if (!owner.IsOwnCharacter || !EnchantUtils.IsUpdatableEnchant(owner))
            return;
        // A behavior out of its condition is told to wait, even for a character in the party. One
        // in its condition runs for the main character only; in the party it gets neither call.
        foreach (var type in Stepping)
            foreach (var behavior in behaviors[type])
                if (!behavior.IsInCondition(owner))
                    behavior.OnWait(Clock.Time);
                else if (isMainChara)
                    behavior.OnUpdate(owner, Clock.Time);
    }

    /// <summary>What has grown in the last scene begins anew.</summary>
    public void ResetScene()
    {
        // The cast relies on EnchantBehavior.Create making this class for the type.
        foreach (var behavior in behaviors[EnchantEffectType.UninjuredAttack])
            ((EnchantUninjuredAttackBehavior)behavior).Reset();
    }

    public void OnChangeMainChara() => behaviors.OnChangeMainChara();

    /// <summary>
    /// Abilities go first, so an ability's behavior takes in a like one from equipment or titles,
    /// not the other way round.
    /// </summary>
    void Refresh()
    {
        behaviors.Clear();
        File(abilities.Behaviors);
        File(equipmentSkills);
        File(titles);
    }

    void File(List<EnchantBehavior> source)
    {
        foreach (var behavior in source)
        {
            // The sources keep their objects from one refresh to the next. Without restoring them
            // first, what a behavior took in last time could count again.
            behavior.Restore();
            if (!IsTakenIn(behavior))
                behaviors.Add(behavior);
        }
    }

    /// <summary>
    /// A behavior that an earlier one has taken in must not be listed as well, or it would count
    /// twice.
    /// </summary>
    bool IsTakenIn(EnchantBehavior behavior)
    {
        foreach (var earlier in behaviors[behavior.Type])
            if (earlier.TryAdd(behavior))
                return true;
        return false;
    }
}
