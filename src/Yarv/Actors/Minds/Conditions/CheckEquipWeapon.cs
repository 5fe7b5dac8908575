/*
 * Compares the id of the weapon in the character's hands with WeaponID.
 */
using Engine;
using Yarv;

namespace Vistrel.Conditions;

/// <summary>The character holds that weapon; 0 for none.</summary>
public sealed class CheckEquipWeapon : Condition
{
    [Stored] public FsmCharacter Chara = new();
    [Stored] public int WeaponID;

    /// <summary>
    /// Empty hands count as 0, but a character without an EquipController fails even when 0 is
    /// asked for.
    /// </summary>
    public override bool Validate() =>
        Chara.Value.Alive() is { } chara && chara.EquipController is { } equipment
        && (equipment.CurrentWeapon?.WeaponModel.Id ?? 0) == WeaponID;
}
