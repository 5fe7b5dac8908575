/*
 * Adds up what abilities and titles give to a status, reckoned from a base status that the caller
 * hands in. CreateStatus picks the abilities that count and works out each effect's value at the
 * owned level; Add then puts it into a fresh sum, which is returned apart from the base. Abilities
 * that depend on the whole party's weapons look at the party given to SetTemporaryDeckMembers, or
 * else at the one in the field.
 */
using System.Collections.Generic;
using Yarv.WebAPI.Model;

namespace Yarv;

// What abilities and titles add to a status, for screens that show a character who isn't in the field.
public static partial class AbilityUtils
{
    /// <summary>Only the first effects of an ability show.</summary>
    const int ShownEffects = 2;

    const int AllWeaponsAlike = 25;
    const int AllWeaponsDifferent = 26;

    /// <summary>
    /// Shared by all callers and kept until replaced: a party left here goes on deciding the weapon
    /// checks.
    /// </summary>
    static IReadOnlyList<UserCharacter>? shownParty;

    /// <param name="needCheckEnabledCond">Some abilities only count with certain weapons.</param>
    public static Status CreateAbilityBaseStatusForDisplay(
        IReadOnlyList<UserCharacterAbility>? abilities, Status baseStatus, int weaponType, ElementType elementType, bool needCheckEnabledCond) =>
        CreateStatus(abilities, baseStatus, weaponType, elementType, needCheckEnabledCond, isBase: true);

    /// <inheritdoc cref="CreateAbilityBaseStatusForDisplay"/>
    public static Status CreateAbilityBuffStatusForDisplay(
        IReadOnlyList<UserCharacterAbility>? abilities, Status baseStatus, int weaponType, ElementType elementType, bool needCheckEnabledCond) =>
        CreateStatus(abilities, baseStatus, weaponType, elementType, needCheckEnabledCond, isBase: false);

    /// <summary>
    /// Counts the title effects whose first parameter is 0, the same kind as the base status of
    /// abilities.
    /// </summary>
    public static Status CreateHonoraryTitleBuffStatusForDisplay(Status baseStatus)
    {
        var sum = new Status(false);
        foreach (var id in GlobalDataManager.I.ItemManager.HonoraryTitleIds)
            foreach (var effect in Tables.MasterHonoraryTitleList.Get(id)?.EnchantEffects ?? [])
                Add(sum, baseStatus, effect.EnchantEffectId, effect.EnchantEffectArg, ElementType.None, isBase: true);
        return sum;
    }

    /// <summary>The party that is being put together counts in place of the one in the field.</summary>
    /// <param name="members">Without the empty places; null when the one in the field counts again.</param>
    public static void SetTemporaryDeckMembers(IReadOnlyList<UserCharacter>? members) => shownParty = members;

    static Status CreateStatus(
        IReadOnlyList<UserCharacterAbility>? abilities, Status baseStatus, int weaponType, ElementType elementType, bool checksWeapons, bool isBase)
    {
        var sum = new Status(false);
        foreach (var owned in abilities ?? [])
        {
            // An ability is left out if it has no row or only works under some condition, if it is
            // a job ability and the weapon type is 0, or, when asked for, if the weapons don't
            // fit.
            if (Tables.MasterAbilities.Get(owned.AbilityId) is not { AbilityEffectiveCondId: (int)EffectiveCondType.Always } ability
                || weaponType == 0 && ability.Type == (int)AbilityType.Job
                || checksWeapons && !IsEnabled(ability.AbilityEnabledCondId1, (WeaponType)weaponType))
                continue;
            // The value grows with the level: an offset of 5 and 2 per level give 5 + 3 * 2 = 11
            // at level 3, unless the effect lengthens a chain.
            for (var i = 0; i < ShownEffects; i++)
                Add(sum, baseStatus, GetEnchantEffectId(ability, i), CalcEnchantEffectArg(ability, i, owned.AbilityLevel, weaponType), elementType, isBase);
        }

        return sum;
    }

    /// <summary>
    /// The first parameter parts the effects: 0 goes to the base status, anything else to the
    /// buffs. So an effect counts in just one of the two.
    /// </summary>
    static void Add(Status sum, Status of, int effectId, int value, ElementType attackElement, bool isBase)
    {
        if (EnchantEffectData.Read(effectId, value) is { Type: EnchantEffectType.Status, Parameters: var p } data && isBase == (p[0] == 0))
            EnchantStatusBehavior.Add(sum, of, p[1], p[2], data.Layout.IsShare(p), data.Layout.Strength(p), attackElement);
    }

    /// <param name="condition">As in <see cref="MasterAbility.AbilityEnabledCondId1"/>.</param>
    static bool IsEnabled(int condition, WeaponType weapon) => condition switch
    {
        0 => true,
        >= (int)WeaponType.Sword and <= (int)WeaponType.Rod => (int)weapon == condition,
        7 => weapon is WeaponType.Sword or WeaponType.Glove,
        8 => weapon is WeaponType.LargeSword or WeaponType.Spear,
        9 => weapon is WeaponType.Bow or WeaponType.Rod,
        AllWeaponsAlike => ComparePartyWeapons(alike: true),
        AllWeaponsDifferent => ComparePartyWeapons(alike: false),
        _ => false,
    };

    /// <summary>
    /// One pair that breaks the rule is enough for false. Sword, Sword, Bow fails both ways: the
    /// first two aren't different, and the first and last aren't alike. Fewer than two members make
    /// no pair, so both checks pass, as they do without a user.
    /// </summary>
    static bool ComparePartyWeapons(bool alike)
    {
        var party = shownParty ?? (LocalPlayer.User() is { } user ? user.Charas.ConvertAll(static member => member.DataSet.UserCharacter!) : []);
        for (var i = 0; i < party.Count; i++)
            for (var k = i + 1; k < party.Count; k++)
                if (party[i].GetEquippedWeaponType() == party[k].GetEquippedWeaponType() != alike)
                    return false;
        return true;
    }
}
