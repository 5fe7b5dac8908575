using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>A piece for head or body.</summary>
public sealed class ArmorIcon : EquipIconBase
{
    protected override AssetAddress GetIcon(MasterEquipment equip) =>
        AssetPath.Equip.ThumbnailOf(equip.Type, equip.TextureBaseId, equip.TextureOptId);
}
