using Dravik;
using Engine;
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>The small picture of an item, without frame and marks.</summary>
public class ItemIconImage : Component
{
    [Stored] public RawImage Thumbnail;
    [Stored] public Image LoadingImage;

    readonly AssetHolder<Texture> holder = new();

    public static void SetItemName(string name, Label? text)
    {
        if (text != null)
            text.Text = name;
    }

    /// <summary>For items, food and equipment; the sign of loading stays for all else.</summary>
    public void SetThumbnailImage(GeneralItem item, Label? nameText)
    {
        holder.Release();
        LoadingImage.Object.Active = true;
        Thumbnail.Texture = null;
        Thumbnail.Object.Active = false;
        if (Find(item) is not var (name, bundle, asset))
            return;
        SetItemName(name, nameText);
        holder.Load(bundle, asset, Show);
    }

    protected override void OnDestroyed() => holder.Release();

    static (string Name, string Bundle, string Asset)? Find(GeneralItem item)
    {
        var masters = MasterDataManager.I;
        return item.Category switch
        {
            ItemCategory.Item when masters.GetMasterDataItem(item.Id) is { } row => OfIcon(row.Name, row.IconId),
            ItemCategory.Food when masters.GetMasterFood(item.Id) is { } row => OfIcon(row.Name, row.IconId),
            ItemCategory.Equipment when masters.GetMasterDataEquipment(item.Id) is { } row =>
                item.Type is ItemSubCategory.Body or ItemSubCategory.Head ? OfArmor(row) : OfWeapon(row),
            _ => null,
        };
    }

    static (string Name, string Bundle, string Asset) OfIcon(string name, int iconId) =>
        (name, AssetPath.ItemIcon.Thumbnail.GetAssetBundleName(iconId), AssetPath.ItemIcon.Thumbnail.GetTextureAssetName(iconId));

    static (string Name, string Bundle, string Asset) OfArmor(MasterEquipment row) =>
        (row.Name,
            AssetPath.Equip.GetThumbnailAssetBundleName(row.Type, row.TextureBaseId, row.TextureOptId),
            AssetPath.Equip.GetThumbnailAssetName(row.Type, row.TextureBaseId, row.TextureOptId));

    static (string Name, string Bundle, string Asset) OfWeapon(MasterEquipment row) =>
        (row.Name,
            AssetPath.Equip.Weapon.GetThumbnailTextureAssetBundleName(row.ModelId, row.TextureBaseId),
            AssetPath.Equip.Weapon.GetThumbnailTextureAssetName(row.ModelId, row.TextureBaseId));

    void Show(Texture texture)
    {
        if (Thumbnail == null)
            return;
        Thumbnail.Texture = texture;
        Thumbnail.Object.Active = true;
        LoadingImage.Object.Active = false;
    }
}
