using Yarv.Proto.Game2room;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>Turns hits into hit points.</summary>
public static class BattleUtility
{
    /// <summary>
    /// Reckons a hit. With a record for its factors it also draws criticals and the spread; without one it is always the same.
    /// </summary>
    /// <param name="totalDamage">With the element's part.</param>
    public static void CalculateDamage(
        MasterHit hitData, BaseObject? attacker, BaseObject defender, ElementType elementType, WeaponType weaponType,
        out HitEfficacy hitEfficacy, out int totalDamage, out int elementDamage, DamageArguments? args = null)
    {
        var calculator = new DamageCalculator(hitData, attacker, defender, elementType, weaponType, args);
        calculator.Run();
        (hitEfficacy, totalDamage, elementDamage) = (calculator.Efficacy, calculator.TotalDamage, calculator.ElementDamage);
    }

    /// <summary>What an attacker holds.</summary>
    public static WeaponType GetWeaponType(BaseObject? attacker) =>
        attacker is Character character ? character.EquipController?.CurrentWeaponType ?? WeaponType.None : WeaponType.None;

    /// <summary>An enemy of that element bears the attack well.</summary>
    public static bool IsResistElementType(ElementType atkElementType, ElementType defenseElementType) => atkElementType switch
    {
        ElementType.None => false,
        ElementType.Fire => defenseElementType == ElementType.Water,
        ElementType.Water => defenseElementType == ElementType.Wood,
        ElementType.Wood => defenseElementType == ElementType.Fire,
        _ => defenseElementType == atkElementType,
    };

    /// <summary>An enemy of that element suffers from the attack.</summary>
    public static bool IsEffectiveElementType(ElementType atkElementType, ElementType defenseElementType) =>
        defenseElementType.IsWeakTo(atkElementType);

    /// <summary>What an armour of an element protects from.</summary>
    public static ElementType GetArmorResistElement(ElementType armorElementType) => armorElementType.GetVictim();

    /// <summary>How strong somebody is, in one number.</summary>
    public static float GetAtkEvaluation(Status? status) =>
        status is null ? 0 : status.BaseParams.GetValue(BaseParamType.Atk) + 2 * status.GetTotalAtkElement();

    public static int GetAtkEvaluation(int atk, int atkElement) => atk + 2 * atkElement;

    public static int GetAtkEvaluation(Status status, ElementType atkElementType) =>
        GetAtkEvaluation(status.BaseParams.GetValue(BaseParamType.Atk), status.AtkElements.GetValue(atkElementType));
}
