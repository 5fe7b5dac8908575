/*
 * Picks the default equipment id of a character for head, body or weapon; any other position gives
 * -1 instead of an id.
 */
using Yarv.WebAPI.Model;

namespace Yarv;

public static class MasterBaseCharacterExtensions
{
    /// <summary>What a character wears without equipment of its own.</summary>
    public static int GetDefaultEquipmentId(this MasterBaseCharacter character, EquipPositionType position) => position switch
    {
        EquipPositionType.Head => character.DefaultHeadId,
        EquipPositionType.Body => character.DefaultBodyId,
        EquipPositionType.Weapon => character.DefaultWeaponId,
        _ => -1,
    };
}
