using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>A piece for head or body.</summary>
public sealed class ArmorIcon : EquipIconBase
{
    protected override (string Bundle, string Asset) GetIcon(MasterEquipment equip) => (
        AssetPath.Equip.GetThumbnailAssetBundleName(equip.Type, equip.TextureBaseId, equip.TextureOptId),
        AssetPath.Equip.GetThumbnailAssetName(equip.Type, equip.TextureBaseId, equip.TextureOptId));
}
