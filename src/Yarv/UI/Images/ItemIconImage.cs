/*
 * Shows the thumbnail of one item and, if wanted, its name. SetThumbnailImage clears the old
 * picture, finds name and address in the master data and starts loading; Show then swaps the sign
 * of loading for the picture. The holder owns the texture, and is released before each new item
 * and on destruction.
 */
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
        // Without a row, nameText keeps its former text too.
        if (Find(item) is not var (name, picture))
            return;
        SetItemName(name, nameText);
        holder.Load(picture, Show);
    }

    protected override void OnDestroyed() => holder.Release();

    static (string Name, AssetAddress Picture)? Find(GeneralItem item)
    {
        var masters = MasterDataManager.I;
        // A row that is missing gives null, just like a category that isn't listed.
        return item.Category switch
        {
            ItemCategory.Item when masters.GetMasterDataItem(item.Id) is { } row => (row.Name, ThumbnailOf(row.IconId)),
            ItemCategory.Food when masters.GetMasterFood(item.Id) is { } row => (row.Name, ThumbnailOf(row.IconId)),
            ItemCategory.Equipment when masters.GetMasterDataEquipment(item.Id) is { } row => (row.Name, ThumbnailOf(row)),
            _ => null,
        };
    }

    static AssetAddress ThumbnailOf(int iconId) => AssetPath.ItemIcon.Thumbnail.TextureOf(iconId);

    /// <summary>
    /// Body and head are found by type and two texture ids; all other types are taken for weapons
    /// and found by model.
    /// </summary>
    static AssetAddress ThumbnailOf(MasterEquipment row) => row.Type is ItemSubCategory.Body or ItemSubCategory.Head
        ? AssetPath.Equip.ThumbnailOf(row.Type, row.TextureBaseId, row.TextureOptId)
        : AssetPath.Equip.Weapon.ThumbnailTextureOf(row.ModelId, row.TextureBaseId);

    void Show(Texture texture)
    {
        // The component may be gone by the time the texture arrives.
        if (Thumbnail == null)
            return;
        Thumbnail.Texture = texture;
        Thumbnail.Object.Active = true;
        LoadingImage.Object.Active = false;
    }
}
