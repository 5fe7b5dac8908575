using Yarv.WebAPI.Model;

namespace Yarv;

public sealed class WeaponIcon : EquipIconBase
{
    protected override (string Bundle, string Asset) GetIcon(MasterEquipment equip) => (
        AssetPath.Equip.Weapon.GetThumbnailTextureAssetBundleName(equip.ModelId, equip.TextureBaseId),
        AssetPath.Equip.Weapon.GetThumbnailTextureAssetName(equip.ModelId, equip.TextureBaseId));
}
