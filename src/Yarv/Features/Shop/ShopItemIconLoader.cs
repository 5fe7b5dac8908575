using Dravik;
using Engine;
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>
/// Loads the small pictures of things into an image, which stays hidden until its picture has come. The holder keeps the picture, and its
/// owner lets go of it.
/// </summary>
public static class ShopItemIconLoader
{
    static MasterDataManager Masters => MasterDataManager.I;

    extension(AssetHolder<Texture> holder)
    {
        /// <param name="iconId">0 for none.</param>
        public void LoadItemIcon(int iconId, RawImage image)
        {
            if (iconId > 0)
                holder.LoadIcon(AssetPath.ItemIcon.Thumbnail.TextureOf(iconId), image);
            else
                holder.Clear(image);
        }

        public void LoadEquipmentIcon(MasterEquipment piece, RawImage image)
        {
            if (EquipmentUtil.IsWeapon(piece.Type))
                holder.LoadIcon(AssetPath.Equip.Weapon.ThumbnailTextureOf(piece.ModelId, piece.TextureBaseId), image);
            else
                holder.LoadIcon(AssetPath.Equip.ThumbnailOf(piece.Type, piece.TextureBaseId, piece.TextureOptId), image);
        }

        /// <summary>What the recipe makes.</summary>
        public void LoadProductIcon(MasterRecipe recipe, RawImage image)
        {
            if (recipe.GetCraftedEquipment() is { } piece)
                holder.LoadEquipmentIcon(piece, image);
            else
                holder.LoadItemIcon(recipe.CraftItemCategory switch
                {
                    ItemCategory.Food => Masters.GetMasterFood(recipe.CraftItemId)?.IconId ?? 0,
                    ItemCategory.Item => Masters.GetMasterDataItem(recipe.CraftItemId)?.IconId ?? 0,
                    _ => 0,
                }, image);
        }

        public void LoadStampIcon(MasterStamp stamp, RawImage image)
        {
            if (stamp.ImgId > 0)
                holder.LoadIcon(AssetPath.Stamp.ThumbnailOf(stamp.ImgId), image);
            else
                holder.Clear(image);
        }

        /// <summary>Also gives up a picture that is still on its way.</summary>
        public void Clear(RawImage image)
        {
            holder.Release();
            (image.Enabled, image.Texture) = (false, null);
        }

        public void LoadIcon(AssetAddress asset, RawImage image)
        {
            holder.Clear(image);
            holder.Load(asset, texture =>
            {
                if (image != null)
                    (image.Texture, image.Enabled) = (texture, true);
            });
        }
    }
}
