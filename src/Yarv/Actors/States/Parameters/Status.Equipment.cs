/*
 * Works out the values of a player's character for display, in parts and as a total.
 * CreateBaseStatus gives the character's own values, and CreateEquipStatus runs AddEquipment over
 * the worn pieces, which may also collect the levels of skill groups in a dictionary.
 * AddEquipmentSkills turns these levels into values later, because they are reckoned on a status
 * that must exist first. The longest GetDisplayStatus sets this order, and the shorter ones call
 * it.
 */
using System.Collections.Generic;
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv;

// What a player's character brings along: its own values, what it wears, and the sums that screens show.
public sealed partial class Status
{
    public static Status CreateBaseStatus(UserCharacter userCharacter)
    {
        var status = new Status(true);
        // Without BaseParams the status is returned as it was created.
        if (userCharacter.BaseParams is { } own)
            status.AddBaseParams(own.Hp, own.Sp, own.Atk, own.Def);
        return status;
    }

    /// <param name="groupIdLevels">Collects the levels of the equipment's skill groups.</param>
    public static Status CreateEquipStatus(UserCharacter userCharacter, Dictionary<int, int>? groupIdLevels = null)
    {
        var status = new Status(false);
        // An empty place is null here, and AddEquipment passes over it.
        UserEquipment?[] worn = [userCharacter.Weapon, userCharacter.Head, userCharacter.Body];
        foreach (var piece in worn)
            status.AddEquipment(piece, groupIdLevels);
        return status;
    }

    /// <summary>All that one piece gives.</summary>
    public static Status GetDisplayEquipmentStatus(UserEquipment? userEquipment)
    {
        var status = new Status(false);
        var levels = new Dictionary<int, int>();
        status.AddEquipment(userEquipment, levels);
        // There is no character to reckon with, so the skills are worked out on a newly made
        // status.
        status.AddEquipmentSkills(levels, new Status(true));
        return status;
    }

    /// <summary>
    /// Passing null makes the character's own abilities count without a check of their conditions.
    /// </summary>
    public static void GetDisplayStatus(UserCharacter userCharacter, out Status totalStatus) =>
        GetDisplayStatus(userCharacter, null, out _, out _, out _, out _, out totalStatus);

    /// <param name="charaStatus">The character with its abilities and titles.</param>
    public static void GetDisplayStatus(
        UserCharacter userCharacter, IReadOnlyList<UserCharacterAbility> userCharacterAbilities,
        out Status charaStatus, out Status equipmentStatus, out Status totalStatus)
    {
        GetDisplayStatus(
            userCharacter, userCharacterAbilities,
            out charaStatus, out equipmentStatus, out var abilityStatus, out var titleStatus, out totalStatus);
        // The total was summed before this and already holds abilities and titles, so folding them
        // into charaStatus doesn't count them twice there. Whoever adds charaStatus and
        // equipmentStatus must not add them again.
        charaStatus.Add(abilityStatus);
        charaStatus.Add(titleStatus);
    }

    /// <param name="allUserCharacterAbilities">Counted where their conditions hold; without them, the character's own count always.</param>
    public static void GetDisplayStatus(
        UserCharacter userCharacter, IReadOnlyList<UserCharacterAbility>? allUserCharacterAbilities,
        out Status baseCharaStatus, out Status equipmentStatus, out Status abilityStatus, out Status titleStatus, out Status totalStatus)
    {
        var weapon = userCharacter.Weapon is { } held ? MasterDataManager.I.MasterDataEquipments.Get(held.EquipmentId) : null;
        // With no weapon, or one without a master record, abilities are judged by type 0 and no
        // element.
        var (weaponType, element) = (weapon?.WeaponType ?? 0, weapon?.ElementType ?? ElementType.None);
        var abilities = allUserCharacterAbilities ?? userCharacter.Abilities;
        var check = allUserCharacterAbilities is not null;
        var levels = new Dictionary<int, int>();

        // Each part reckons with the sum of those before it.
        var sum = new Status(false);
        // The assignment inside the call fills the out parameter and adds the same part to the
        // sum.
        sum.Add(baseCharaStatus = CreateBaseStatus(userCharacter));
        sum.Add(equipmentStatus = CreateEquipStatus(userCharacter, levels));
        sum.Add(abilityStatus = AbilityUtils.CreateAbilityBaseStatusForDisplay(abilities, sum, weaponType, element, check));
        sum.Add(titleStatus = AbilityUtils.CreateHonoraryTitleBuffStatusForDisplay(sum));
        // The sum now holds all four parts and isn't added to again. With attack of 100, 20, 10
        // and 5 in them, equipment skills and ability buffs both reckon with 135, and the buffs
        // don't see what the skills gave.
        equipmentStatus.AddEquipmentSkills(levels, sum);
        abilityStatus.Add(AbilityUtils.CreateAbilityBuffStatusForDisplay(abilities, sum, weaponType, element, check));

        // Equipment and abilities have grown since they went into the sum, so the total is added
        // up anew from the finished parts.
        totalStatus = new Status(false);
        totalStatus.Add(baseCharaStatus);
        totalStatus.Add(equipmentStatus);
        totalStatus.Add(abilityStatus);
        totalStatus.Add(titleStatus);
    }

    void AddEquipment(UserEquipment? piece, Dictionary<int, int>? groupIdLevels)
    {
        // A missing piece, one without BaseParams or one unknown to the master data gives nothing,
        // not even skill levels.
        if (piece?.BaseParams is not { } own || !MasterDataManager.I.MasterDataEquipments.TryGetValue(piece.EquipmentId, out var master))
            return;

        AddBaseParams(own.Hp, own.Sp, own.Atk, own.Def);
        if (master.ElementType != ElementType.None)
        {
            // The piece's element raises attack in that element, while the resistance goes to
            // whichever element GetArmorResistElement returns for it.
            AtkElements.AddValue(master.ElementType, master.ElementValue);
            ResElements.AddValue(BattleUtility.GetArmorResistElement(master.ElementType), master.ResValue);
        }

        // Slots add their own four values and may bring one element for attack and another for
        // resistance, each left out when it is None.
        EquipmentGrowth.GetEquipmentSlotParams(
            master, piece, out var hp, out var sp, out var atk, out var def,
            out var atkElement, out var atkValue, out var resElement, out var resValue);
        AddBaseParams(hp, sp, atk, def);
        if (atkElement != ElementType.None)
            AtkElements.AddValue(atkElement, atkValue);
        if (resElement != ElementType.None)
            ResElements.AddValue(resElement, resValue);
        // Null means that the caller wants the values alone. Otherwise pieces share the
        // dictionary, so the levels of all that is worn come together before they are turned into
        // values.
        if (groupIdLevels is not null)
            EquipmentSkillContainer.AddLevel(master, groupIdLevels, piece);
    }

    /// <summary>
    /// The result goes into this status; the other one only serves as the basis for reckoning.
    /// Elements are not changed here.
    /// </summary>
    void AddEquipmentSkills(Dictionary<int, int> groupIdLevels, Status on)
    {
        EquipmentGrowth.GetDisplayBaseParamsEquipmentSkill(groupIdLevels, on, out var hp, out var sp, out var atk, out var def);
        AddBaseParams(hp, sp, atk, def);
    }
}
