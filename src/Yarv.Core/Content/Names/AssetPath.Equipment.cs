/*
 * Builds the bundle and asset names, as text, under which pictures and prefabs of clothes, wings
 * and weapons are addressed, without reading or checking any content. Public methods come mostly
 * in threes: one gives the bundle name, one the asset name, and one joins both into an
 * AssetAddress. Clothes names all start from the private FileName, to which texture part, talk,
 * thumbnail or icon endings are added. Weapon names are built from model and texture numbers,
 * while weapon type and element icons are chosen by enum value and may come out empty. No state is
 * kept, so calls can come in any order.
 */
using System;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <remarks>Clothes, armour and weapons.</remarks>
public static partial class AssetPath
{
    public static class Equip
    {
        /// <summary>
        /// A position that is not listed throws, and since the folder and the file name of clothes
        /// both come from here, a new position needs its arm before any address can be built for
        /// it.
        /// </summary>
        public static string GetEquipName(ItemSubCategory position) => position switch
        {
            ItemSubCategory.None => "",
            ItemSubCategory.Head => "head",
            ItemSubCategory.Accessory => "accessory",
            ItemSubCategory.Body => "body",
            _ => throw new InvalidOperationException("Unexpected " + position),
        };

        /// <summary>The part that a texture is for; nothing where the position says it already.</summary>
        public static string GetEquipName(ItemSubCategory position, EquipArmorTextureType texture) => texture switch
        {
            EquipArmorTextureType.None => "",
            EquipArmorTextureType.Head => position == ItemSubCategory.Head ? "" : "head",
            EquipArmorTextureType.Top => "top",
            EquipArmorTextureType.Bottom => "bottom",
            EquipArmorTextureType.Leg => "leg",
            _ => throw new InvalidOperationException("Unexpected " + texture),
        };

        /// <summary>
        /// The talk variant marks both the folder and the file: Body, Top, id 123, option 1 with
        /// isTalk gives "equip/body_talk/eq_body_00000123_0001_top_talk", and without it
        /// "equip/body/eq_body_00000123_0001_top".
        /// </summary>
        public static string GetAssetBundleName(
            ItemSubCategory position, EquipArmorTextureType texture, int id, int optionId, bool isTalk = false) =>
            $"equip/{GetEquipName(position)}{(isTalk ? "_talk" : "")}/{GetFileName(position, texture, id, optionId, isTalk)}";

        /// <summary>
        /// The last segment of the bundle name plus ".png"; both come from GetFileName, which keeps
        /// the two in step.
        /// </summary>
        public static string GetAssetName(
            ItemSubCategory position, EquipArmorTextureType texture, int id, int optionId, bool isTalk = false) =>
            GetFileName(position, texture, id, optionId, isTalk) + ".png";

        public static AssetAddress Of(ItemSubCategory position, EquipArmorTextureType texture, int id, int optionId, bool isTalk = false) =>
            new(GetAssetBundleName(position, texture, id, optionId, isTalk), GetAssetName(position, texture, id, optionId, isTalk));

        /// <summary>
        /// Takes no texture part and no talk flag, so the several textures of one item and option
        /// share a single thumbnail, such as "equip/head/eq_head_00000123_0001_thumbnail".
        /// </summary>
        public static string GetThumbnailAssetBundleName(ItemSubCategory position, int id, int optionId) =>
            $"equip/{GetEquipName(position)}/{FileName(position, id, optionId)}_thumbnail";

        public static string GetThumbnailAssetName(ItemSubCategory position, int id, int optionId) =>
            FileName(position, id, optionId) + "_thumbnail.png";

        public static AssetAddress ThumbnailOf(ItemSubCategory position, int id, int optionId) =>
            new(GetThumbnailAssetBundleName(position, id, optionId), GetThumbnailAssetName(position, id, optionId));

        /// <summary>
        /// Lies in the same folder as the thumbnail and differs from it only by its ending.
        /// </summary>
        public static string GetIconAssetBundleName(ItemSubCategory position, int id, int optionId) =>
            $"equip/{GetEquipName(position)}/{FileName(position, id, optionId)}_icon";

        public static string GetIconAssetName(ItemSubCategory position, int id, int optionId) =>
            FileName(position, id, optionId) + "_icon.png";

        public static AssetAddress IconOf(ItemSubCategory position, int id, int optionId) =>
            new(GetIconAssetBundleName(position, id, optionId), GetIconAssetName(position, id, optionId));

        /// <summary>
        /// A wing has no position or option; its number serves as both folder and file, so 12 gives
        /// "equip/wing/00000012/00000012".
        /// </summary>
        public static AssetAddress WingOf(int wing) => TemplateAt($"equip/wing/{wing:D8}/{wing:D8}");

        static string GetFileName(ItemSubCategory position, EquipArmorTextureType texture, int id, int optionId, bool isTalk)
        {
            // Empty when the texture is None or when a Head texture belongs to a Head item; the
            // underscore below is then dropped too, giving "eq_head_00000123_0001" and not a name
            // with a trailing underscore.
            var part = GetEquipName(position, texture);
            return $"{FileName(position, id, optionId)}{(part.Length > 0 ? "_" : "")}{part}{(isTalk ? "_talk" : "")}";
        }

        /// <summary>
        /// The common stem of clothes names. The widths are minimums: id 123 with option 1 gives
        /// "00000123_0001", while a longer number is written in full and never cut.
        /// </summary>
        static string FileName(ItemSubCategory position, int id, int optionId) => $"eq_{GetEquipName(position)}_{id:D8}_{optionId:D4}";

        /// <summary>What clothes hide of a body.</summary>
        public static class ClearRect
        {
            /// <summary>
            /// Keyed by model number alone, with no position or option; model 12 in talk gives
            /// "character/equipclearrects/00000012_talk".
            /// </summary>
            public static string GetAssetBundleName(int modelId, bool isTalk) => "character/equipclearrects/" + FileName(modelId, isTalk);

            public static string GetAssetName(int modelId, bool isTalk) => FileName(modelId, isTalk) + ".asset";

            public static AssetAddress Of(int modelId, bool isTalk) =>
                new(GetAssetBundleName(modelId, isTalk), GetAssetName(modelId, isTalk));

            /// <summary>
            /// Hides the outer FileName inside this class, so the names here don't get the "eq_"
            /// stem.
            /// </summary>
            static string FileName(int modelId, bool isTalk) => $"{modelId:D8}{(isTalk ? "_talk" : "")}";
        }

        public static class Weapon
        {
            /// <summary>
            /// Shared by the "elm_" and "collect_" icons, which only their prefixes keep apart.
            /// </summary>
            const string TypeFolder = "ui/ref/weapontypetexture/texture/";

            /// <summary>
            /// The model number is both folder and file name, and the folder also holds the
            /// textures of that model.
            /// </summary>
            public static string GetTemplateAssetBundleName(int modelId) => $"equip/weapon/{modelId:D8}/{modelId:D8}";

            public static string GetTemplateAssetName(int modelId) => $"{modelId:D8}.prefab";

            public static AssetAddress TemplateOf(int modelId) => new(GetTemplateAssetBundleName(modelId), GetTemplateAssetName(modelId));

            /// <summary>
            /// Model 12 with texture 3 gives "equip/weapon/00000012/00000012_00000003"; thumbnail
            /// and icon bundle names add their ending to this result, so a change here moves all
            /// three.
            /// </summary>
            public static string GetTextureAssetBundleName(int modelId, int textureId) =>
                $"equip/weapon/{modelId:D8}/{modelId:D8}_{textureId:D8}";

            public static string GetTextureAssetName(int modelId, int textureId) => $"{modelId:D8}_{textureId:D8}.png";

            public static AssetAddress TextureOf(int modelId, int textureId) =>
                new(GetTextureAssetBundleName(modelId, textureId), GetTextureAssetName(modelId, textureId));

            public static string GetThumbnailTextureAssetBundleName(int modelId, int textureId) =>
                GetTextureAssetBundleName(modelId, textureId) + "_thumb";

            /// <summary>
            /// Written out instead of derived from GetTextureAssetName, because the ending has to
            /// stand before ".png".
            /// </summary>
            public static string GetThumbnailTextureAssetName(int modelId, int textureId) => $"{modelId:D8}_{textureId:D8}_thumb.png";

            public static AssetAddress ThumbnailTextureOf(int modelId, int textureId) =>
                new(GetThumbnailTextureAssetBundleName(modelId, textureId), GetThumbnailTextureAssetName(modelId, textureId));

            public static string GetIconTextureAssetBundleName(int modelId, int textureId) =>
                GetTextureAssetBundleName(modelId, textureId) + "_icon";

            public static string GetIconTextureAssetName(int modelId, int textureId) => $"{modelId:D8}_{textureId:D8}_icon.png";

            public static AssetAddress IconTextureOf(int modelId, int textureId) =>
                new(GetIconTextureAssetBundleName(modelId, textureId), GetIconTextureAssetName(modelId, textureId));

            /// <summary>Empty for types without an icon, as are the names below.</summary>
            public static string GetWeaponTypeIconAssetName(WeaponType type) =>
                type == WeaponType.None ? "elm_none" : Short(type) is { } name ? "elm_" + name : "";

            /// <summary>
            /// Passes the asset name through In, so a type without an icon gets an empty bundle
            /// name and not the bare folder.
            /// </summary>
            public static string GetWeaponTypeIconAssetBundleName(WeaponType type) => In(TypeFolder, GetWeaponTypeIconAssetName(type));

            public static AssetAddress WeaponTypeIconOf(WeaponType type) =>
                new(GetWeaponTypeIconAssetBundleName(type), GetWeaponTypeIconAssetName(type));

            /// <summary>
            /// Unlike the "elm_" icons there is no picture for None: Short gives null for it, and
            /// the name is empty.
            /// </summary>
            public static string GetCollectWeaponTypeIconAssetName(WeaponType type) => Short(type) is { } name ? "collect_" + name : "";

            public static string GetCollectWeaponTypeIconAssetBundleName(WeaponType type) =>
                In(TypeFolder, GetCollectWeaponTypeIconAssetName(type));

            public static AssetAddress CollectWeaponTypeIconOf(WeaponType type) =>
                new(GetCollectWeaponTypeIconAssetBundleName(type), GetCollectWeaponTypeIconAssetName(type));

            /// <summary>
            /// The range pattern compares the numbers of the enum, so it depends on the elements
            /// with an icon lying between Fire and Dark. Their member names become part of the file
            /// name, which means that renaming a member changes the address.
            /// </summary>
            public static string GetElementTypeIconAssetName(ElementType type) => type switch
            {
                ElementType.None => "icn_bg_blank",
                >= ElementType.Fire and <= ElementType.Dark => "icn_bg_" + Lower(type.ToString()),
                _ => "",
            };

            public static string GetElementTypeIconAssetBundleName(ElementType type) =>
                In("ui/ref/weaponeffecttype/texture/", GetElementTypeIconAssetName(type));

            public static AssetAddress ElementTypeIconOf(ElementType type) =>
                new(GetElementTypeIconAssetBundleName(type), GetElementTypeIconAssetName(type));

            /// <summary>
            /// Keeps an empty name empty, so that a caller can test either half of the address for
            /// a missing icon.
            /// </summary>
            static string In(string folder, string name) => name.Length > 0 ? folder + name : "";

            /// <summary>
            /// Null stands for a type without an abbreviation, which the callers turn into an empty
            /// name instead of an exception.
            /// </summary>
            static string? Short(WeaponType type) => type switch
            {
                WeaponType.Sword => "swd",
                WeaponType.Glove => "glv",
                WeaponType.LargeSword => "bld",
                WeaponType.Spear => "lnc",
                WeaponType.Bow => "bow",
                WeaponType.Rod => "rod",
                _ => null,
            };
        }
    }
}
