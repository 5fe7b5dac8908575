/*
 * Builds the thumbnail address from the equipment's model id and texture base id.
 */
using Yarv.WebAPI.Model;

namespace Yarv;

public sealed class WeaponIcon : EquipIconBase
{
    protected override AssetAddress GetIcon(MasterEquipment equip) =>
        AssetPath.Equip.Weapon.ThumbnailTextureOf(equip.ModelId, equip.TextureBaseId);
}
