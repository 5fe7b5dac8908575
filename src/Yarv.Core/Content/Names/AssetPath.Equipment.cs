using System;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <remarks>Clothes, armour and weapons.</remarks>
public static partial class AssetPath
{
    public static class Equip
    {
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

        public static string GetAssetBundleName(
            ItemSubCategory position, EquipArmorTextureType texture, int id, int optionId, bool isTalk = false) =>
            $"equip/{GetEquipName(position)}{(isTalk ? "_talk" : "")}/{GetFileName(position, texture, id, optionId, isTalk)}";

        public static string GetAssetName(
            ItemSubCategory position, EquipArmorTextureType texture, int id, int optionId, bool isTalk = false) =>
            GetFileName(position, texture, id, optionId, isTalk) + ".png";

        public static string GetThumbnailAssetBundleName(ItemSubCategory position, int id, int optionId) =>
            $"equip/{GetEquipName(position)}/{FileName(position, id, optionId)}_thumbnail";

        public static string GetThumbnailAssetName(ItemSubCategory position, int id, int optionId) =>
            FileName(position, id, optionId) + "_thumbnail.png";

        public static string GetIconAssetBundleName(ItemSubCategory position, int id, int optionId) =>
            $"equip/{GetEquipName(position)}/{FileName(position, id, optionId)}_icon";

        public static string GetIconAssetName(ItemSubCategory position, int id, int optionId) =>
            FileName(position, id, optionId) + "_icon.png";

        static string GetFileName(ItemSubCategory position, EquipArmorTextureType texture, int id, int optionId, bool isTalk)
        {
            var part = GetEquipName(position, texture);
            return $"{FileName(position, id, optionId)}{(part.Length > 0 ? "_" : "")}{part}{(isTalk ? "_talk" : "")}";
        }

        static string FileName(ItemSubCategory position, int id, int optionId) => $"eq_{GetEquipName(position)}_{id:D8}_{optionId:D4}";

        /// <summary>What clothes hide of a body.</summary>
        public static class ClearRect
        {
            public static string GetAssetBundleName(int modelId, bool isTalk) => "character/equipclearrects/" + FileName(modelId, isTalk);

            public static string GetAssetName(int modelId, bool isTalk) => FileName(modelId, isTalk) + ".asset";

            static string FileName(int modelId, bool isTalk) => $"{modelId:D8}{(isTalk ? "_talk" : "")}";
        }

        public static class Weapon
        {
            const string TypeFolder = "ui/ref/weapontypetexture/texture/";

            public static string GetTemplateAssetBundleName(int modelId) => $"equip/weapon/{modelId:D8}/{modelId:D8}";

            public static string GetTemplateAssetName(int modelId) => $"{modelId:D8}.prefab";

            public static string GetTextureAssetBundleName(int modelId, int textureId) =>
                $"equip/weapon/{modelId:D8}/{modelId:D8}_{textureId:D8}";

            public static string GetTextureAssetName(int modelId, int textureId) => $"{modelId:D8}_{textureId:D8}.png";

            public static string GetThumbnailTextureAssetBundleName(int modelId, int textureId) =>
                GetTextureAssetBundleName(modelId, textureId) + "_thumb";

            public static string GetThumbnailTextureAssetName(int modelId, int textureId) => $"{modelId:D8}_{textureId:D8}_thumb.png";

            public static string GetIconTextureAssetBundleName(int modelId, int textureId) =>
                GetTextureAssetBundleName(modelId, textureId) + "_icon";

            public static string GetIconTextureAssetName(int modelId, int textureId) => $"{modelId:D8}_{textureId:D8}_icon.png";

            /// <summary>Empty for types without an icon, as are the names below.</summary>
            public static string GetWeaponTypeIconAssetName(WeaponType type) =>
                type == WeaponType.None ? "elm_none" : Short(type) is { } name ? "elm_" + name : "";

            public static string GetWeaponTypeIconAssetBundleName(WeaponType type) => In(TypeFolder, GetWeaponTypeIconAssetName(type));

            public static string GetCollectWeaponTypeIconAssetName(WeaponType type) => Short(type) is { } name ? "collect_" + name : "";

            public static string GetCollectWeaponTypeIconAssetBundleName(WeaponType type) =>
                In(TypeFolder, GetCollectWeaponTypeIconAssetName(type));

            public static string GetElementTypeIconAssetName(ElementType type) => type switch
            {
                ElementType.None => "icn_bg_blank",
                >= ElementType.Fire and <= ElementType.Dark => "icn_bg_" + Lower(type.ToString()),
                _ => "",
            };

            public static string GetElementTypeIconAssetBundleName(ElementType type) =>
                In("ui/ref/weaponeffecttype/texture/", GetElementTypeIconAssetName(type));

            static string In(string folder, string name) => name.Length > 0 ? folder + name : "";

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
