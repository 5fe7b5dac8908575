/*
 * Turns ids, master data rows and a few given names into the bundle and asset names of characters'
 * models, pictures and animations. Nothing is loaded here, and nothing is kept but constant name
 * patterns. In most nested classes GetAssetBundleName and GetAssetName build on a shared FileName
 * or Kind, so that the two agree, and Of joins them to an AssetAddress. Numbers are padded with
 * zeros to a least width, as 12 to "00000012" with D8. Only FaceIcon looks anything up, to find
 * the present look of a UserCharacter.
 */
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <remarks>Characters and how they move.</remarks>
public static partial class AssetPath
{
    public static class Character
    {
        public static readonly PairAssetKind DeckBG = new("character/textures/deckbg/", "{0:D8}_deck_{1:D8}", ".png");

        /// <summary>By model and base character.</summary>
        public static readonly PairAssetKind EquipIcon = new("character/textures/equipicon/", "{0:D8}_equip_{1:D8}", ".png");

        /// <summary>
        /// Of(7) gives the bundle "character/textures/eventcutin/event_00000007" and the asset
        /// "event_00000007.png"; SpriteOf(7) names the asset without the extension.
        /// </summary>
        public static readonly AssetKind EventCutIn = new("character/textures/eventcutin/", "event_{0:D8}", ".png");
        /// <summary>
        /// Without an extension Of names the sprite, "abget_00000007" for 7; the whole picture
        /// comes from TextureOf, which adds ".png".
        /// </summary>
        public static readonly AssetKind AbilityGet = new("character/textures/abilityget/", "abget_{0:D8}");
        public static readonly AssetKind IntroName = new("character/textures/introductionname/", "introname_{0:D8}");
        public static readonly PairAssetKind Standing = new("character/textures/standing/", "stand_{0:D8}_{1:D8}");

        /// <param name="isTalk">The model for talks, seen from near.</param>
        public static string GetAssetBundleName(int id, bool isTalk = false) => $"character/{id:D8}{Talk(isTalk)}";

        /// <summary>
        /// For 12 and a talk this is "00000012_talk.prefab" in the bundle
        /// "character/00000012_talk". The bundle name spells the same pattern out for itself, so
        /// the two must be changed together.
        /// </summary>
        public static string GetAssetName(int id, bool isTalk = false) => $"{id:D8}{Talk(isTalk)}.prefab";

        public static AssetAddress Of(int id, bool isTalk = false) => new(GetAssetBundleName(id, isTalk), GetAssetName(id, isTalk));

        /// <summary>
        /// The nested classes use this suffix too, for folders as well as for files.
        /// </summary>
        static string Talk(bool isTalk) => isTalk ? "_talk" : "";

        /// <summary>
        /// The skin of a model. Textures for talks lie in a folder of their own, "00000005_talk"
        /// beside "00000005" for model 5, so isTalk changes both the folder and the file name.
        /// </summary>
        public static class BodyTexture
        {
            public static string GetAssetBundleName(int modelId, int textureId, bool isTalk = false, bool isHD = false) =>
                $"character/textures/{modelId:D8}{Talk(isTalk)}/{FileName(modelId, textureId, isTalk, isHD)}";

            public static string GetAssetName(int modelId, int textureId, bool isTalk = false, bool isHD = false) =>
                FileName(modelId, textureId, isTalk, isHD) + ".png";

            public static AssetAddress Of(int modelId, int textureId, bool isTalk = false, bool isHD = false) =>
                new(GetAssetBundleName(modelId, textureId, isTalk, isHD), GetAssetName(modelId, textureId, isTalk, isHD));

            /// <summary>
            /// A talk outweighs HD, as there is one suffix at most: model 5 with texture 7 ends in
            /// "_hd" for HD alone, but is "00000005_body_00000007_talk" when both are asked for.
            /// </summary>
            static string FileName(int modelId, int textureId, bool isTalk, bool isHD) =>
                $"{modelId:D8}_body_{textureId:D8}{(isHD && !isTalk ? "_hd" : Talk(isTalk))}";
        }

        /// <summary>
        /// Lies in the folder of the body texture that is not for talks, and has no form for talks
        /// itself.
        /// </summary>
        public static class MaskTexture
        {
            public static string GetAssetBundleName(int modelId, int textureId, bool isHD = false) =>
                $"character/textures/{modelId:D8}/{FileName(modelId, textureId, isHD)}";

            public static string GetAssetName(int modelId, int textureId, bool isHD = false) => FileName(modelId, textureId, isHD) + ".png";

            public static AssetAddress Of(int modelId, int textureId, bool isHD = false) =>
                new(GetAssetBundleName(modelId, textureId, isHD), GetAssetName(modelId, textureId, isHD));

            /// <summary>
            /// Unlike the body's, this name can carry two suffixes, and "_mask" comes first:
            /// "00000005_body_00000007_mask_hd".
            /// </summary>
            static string FileName(int modelId, int textureId, bool isHD) => $"{modelId:D8}_body_{textureId:D8}_mask{(isHD ? "_hd" : "")}";
        }

        /// <summary>
        /// The icon can be asked for by plain ids, by a master row or by a user's character. The
        /// last two are first reduced to a model id and a texture id, so every way ends in the same
        /// Kind.
        /// </summary>
        public static class FaceIcon
        {
            static readonly PairAssetKind Kind = new("character/textures/faceicon/", "{0:D8}_face_{1:D8}", ".png");

            public static string GetAssetBundleName(int modelId, int textureId) => Kind.GetAssetBundleName(modelId, textureId);

            public static string GetAssetName(int modelId, int textureId) => Kind.GetAssetName(modelId, textureId);

            public static AssetAddress Of(int modelId, int textureId) =>
                new(GetAssetBundleName(modelId, textureId), GetAssetName(modelId, textureId));

            public static string GetAssetBundleName(MasterBaseCharacter character) =>
                GetAssetBundleName(character.TemplateId, IconOf(character));

            public static string GetAssetName(MasterBaseCharacter character) => GetAssetName(character.TemplateId, IconOf(character));

            public static AssetAddress Of(MasterBaseCharacter character) => new(GetAssetBundleName(character), GetAssetName(character));

            /// <summary>
            /// The look is found anew for each name, so Of looks it up twice for a UserCharacter.
            /// </summary>
            public static string GetAssetBundleName(UserCharacter character)
            {
                var (modelId, textureId) = LookOf(character);
                return GetAssetBundleName(modelId, textureId);
            }

            public static string GetAssetName(UserCharacter character)
            {
                var (modelId, textureId) = LookOf(character);
                return GetAssetName(modelId, textureId);
            }

            public static AssetAddress Of(UserCharacter character) => new(GetAssetBundleName(character), GetAssetName(character));

            /// <summary>
            /// An IconId of 0 means that the character has no icon number of its own; the number of
            /// its body texture then serves.
            /// </summary>
            static int IconOf(MasterBaseCharacter character) => character.IconId != 0 ? character.IconId : character.TextureId;

            /// <summary>The look comes with the job.</summary>
            static (int ModelId, int TextureId) LookOf(UserCharacter character)
            {
                // A job decides both model and texture, and the base character isn't looked at.
                // With IconId 0 and TextureId 30 the icon is number 30.
                if (character.TryGetPlayerCharacterJob(out var job))
                    return (job.TemplateId, job.IconId > 0 ? job.IconId : job.TextureId);
                var row = MasterDataManager.I.MasterDataBaseCharas.Get(character.BaseCharaId);
                // Without a row both ids are 0. The caller then gets a name made of zeros rather
                // than an exception or null, and can't tell from it that the row was missing.
                return row is null ? default : (row.TemplateId, IconOf(row));
            }
        }

        /// <summary>
        /// Sprite and texture share one bundle and differ in the asset name alone.
        /// </summary>
        public static class Square
        {
            static readonly PairAssetKind Kind = new("character/textures/square/", "square_{0:D8}_{1:D8}");

            public static string GetAssetBundleName(int modelId, int textureId) => Kind.GetAssetBundleName(modelId, textureId);

            public static string GetSpriteAssetName(int modelId, int textureId) => Kind.GetSpriteAssetName(modelId, textureId);

            public static string GetTexture2DAssetName(int modelId, int textureId) => Kind.GetTextureAssetName(modelId, textureId);

            public static AssetAddress TextureOf(int modelId, int textureId) =>
                new(GetAssetBundleName(modelId, textureId), GetTexture2DAssetName(modelId, textureId));

            /// <summary>
            /// Goes by TextureId; the IconId that FaceIcon prefers plays no part here.
            /// </summary>
            public static string GetAssetBundleName(MasterBaseCharacter character) =>
                GetAssetBundleName(character.TemplateId, character.TextureId);

            public static string GetSpriteAssetName(MasterBaseCharacter character) =>
                GetSpriteAssetName(character.TemplateId, character.TextureId);

            public static AssetAddress TextureOf(MasterBaseCharacter character) => TextureOf(character.TemplateId, character.TextureId);

            public static AssetAddress SpriteOf(MasterBaseCharacter character) =>
                new(GetAssetBundleName(character), GetSpriteAssetName(character));
        }

        /// <summary>Who begins a special skill, in the clothes of his job, before a background of his own.</summary>
        public static class SkillCutIn
        {
            /// <summary>
            /// The bundle is called by the bare number while the asset has a stem: character 3 with
            /// texture 21 gives "character/textures/skillcutin/00000003/00000021" and
            /// "skill_chara_00000021".
            /// </summary>
            public static string GetAssetBundleName(int baseCharacterId, int textureId) => Folder(baseCharacterId) + $"{textureId:D8}";

            public static string GetAssetName(int textureId) => $"skill_chara_{textureId:D8}";

            public static AssetAddress Of(int baseCharacterId, int textureId) =>
                new(GetAssetBundleName(baseCharacterId, textureId), GetAssetName(textureId));

            /// <summary>
            /// Here the bundle ends in the asset's own name, "skill_chara_00000003_bg" for
            /// character 3, in the same folder as the pictures of that character.
            /// </summary>
            public static string GetBGAssetBundleName(int baseCharacterId) => Folder(baseCharacterId) + GetBGAssetName(baseCharacterId);

            public static string GetBGAssetName(int baseCharacterId) => $"skill_chara_{baseCharacterId:D8}_bg";

            public static AssetAddress BGOf(int baseCharacterId) =>
                new(GetBGAssetBundleName(baseCharacterId), GetBGAssetName(baseCharacterId));

            static string Folder(int baseCharacterId) => $"character/textures/skillcutin/{baseCharacterId:D8}/";
        }

        public static class Profile
        {
            /// <summary>By base character.</summary>
            public static readonly AssetKind BG = new("character/textures/profile/profiletopbg/", "bg_profile_{0:D8}");

            public static readonly AssetKind FaceIcon = new("character/textures/profile/profilefaceicon/", "profile_{0:D8}");
        }

        public static class TalkMaterial
        {
            /// <summary>
            /// The name passes through Lower here and in GetAssetName, so the caller may hand it
            /// over as the content spells it.
            /// </summary>
            public static string GetAssetBundleName(string materialName) => "talk/material/" + Lower(materialName);

            public static string GetAssetName(string materialName) => Lower(materialName) + ".mat";

            public static AssetAddress Of(string materialName) => new(GetAssetBundleName(materialName), GetAssetName(materialName));
        }

        /// <summary>
        /// The material for the face that goes with a talk material. The caller gives the name of
        /// the plain one; "_facial" is added before TalkMaterial builds the rest, so a change of
        /// folder or extension there holds here too.
        /// </summary>
        public static class TalkFacialMaterial
        {
            public static string GetAssetBundleName(string materialName) => TalkMaterial.GetAssetBundleName(materialName + "_facial");

            public static string GetAssetName(string materialName) => TalkMaterial.GetAssetName(materialName + "_facial");

            public static AssetAddress Of(string materialName) => new(GetAssetBundleName(materialName), GetAssetName(materialName));
        }

        public static class TalkFacialTexture
        {
            /// <summary>
            /// The same folder as that of the body textures for talks, so the folder part must stay
            /// in step with BodyTexture.
            /// </summary>
            public static string GetAssetBundleName(int modelId, int textureId, string entryName) =>
                $"character/textures/{modelId:D8}_talk/{FileName(modelId, textureId, entryName)}";

            public static string GetAssetName(int modelId, int textureId, string entryName) =>
                FileName(modelId, textureId, entryName) + ".png";

            public static AssetAddress Of(int modelId, int textureId, string entryName) =>
                new(GetAssetBundleName(modelId, textureId, entryName), GetAssetName(modelId, textureId, entryName));

            static string FileName(int modelId, int textureId, string entryName) =>
                $"{modelId:D8}_body_{textureId:D8}_face_{Lower(entryName)}";
        }

        /// <summary>
        /// Takes no texture id: all textures of a model share one picture for each entry. The
        /// bundles of all models lie in one folder, and the model's number in the file name keeps
        /// them apart.
        /// </summary>
        public static class TalkFacialReactionTexture
        {
            public static string GetAssetBundleName(int modelId, string entryName) =>
                $"character/textures/expressions/{modelId:D8}_talk_{Lower(entryName)}";

            public static string GetAssetName(int modelId, string entryName) => $"{modelId:D8}_talk_{Lower(entryName)}.png";

            public static AssetAddress Of(int modelId, string entryName) =>
                new(GetAssetBundleName(modelId, entryName), GetAssetName(modelId, entryName));
        }
    }

    /// <summary>How clothes and weapons are shown off.</summary>
    public static class EquipAnimation
    {
        public static string GetAssetBundleName(int index, bool isFemale, MasterEquipment? weapon) =>
            "animation/00000001/equip/" + FileName(index, isFemale, weapon);

        public static string GetAssetName(int index, bool isFemale, MasterEquipment? weapon) =>
            FileName(index, isFemale, weapon) + ".asset";

        public static AssetAddress Of(int index, bool isFemale, MasterEquipment? weapon) =>
            new(GetAssetBundleName(index, isFemale, weapon), GetAssetName(index, isFemale, weapon));

        /// <summary>
        /// Large swords have animations by the weapon's Motion, and isFemale is ignored for them:
        /// index 3 with Motion 2 gives "00000001@largesword@02@equip03". Other weapons, and null,
        /// which doesn't match the pattern, go by gender: "00000001@f@equip03".
        /// </summary>
        static string FileName(int index, bool isFemale, MasterEquipment? weapon) => weapon is { Type: ItemSubCategory.LargeSword }
            ? $"00000001@largesword@{weapon.Motion:D2}@equip{index:D2}"
            : $"00000001@{Gender(isFemale)}@equip{index:D2}";
    }

    public static class PartyEditAnimation
    {
        public static string GetAssetBundleName(int standingIndex, bool isFemale) =>
            "animation/00000001/partyedit/" + FileName(standingIndex, isFemale);

        public static string GetAssetName(int standingIndex, bool isFemale) => FileName(standingIndex, isFemale) + ".asset";

        public static AssetAddress Of(int standingIndex, bool isFemale) =>
            new(GetAssetBundleName(standingIndex, isFemale), GetAssetName(standingIndex, isFemale));

        /// <summary>
        /// The index has four digits here, not two as in EquipAnimation: 3 gives
        /// "00000001@m@idle@0003" for a man.
        /// </summary>
        static string FileName(int standingIndex, bool isFemale) => $"00000001@{Gender(isFemale)}@idle@{standingIndex:D4}";
    }

    public static class FishingAnimation
    {
        /// <summary>
        /// The index is text and goes in as it is, so any leading zeros must come from the caller.
        /// </summary>
        public static string GetAssetBundleName(string index) => "animation/00000001/fishing/00000001@fishing" + index;

        public static string GetAssetName(string index) => $"00000001@fishing{index}.asset";

        public static AssetAddress Of(string index) => new(GetAssetBundleName(index), GetAssetName(index));
    }

    public static class Animation
    {
        public static string GetAssetBundleName(string bundleName) => "animation/" + bundleName;

        public static string GetAssetName(string fileName) => fileName + ".asset";

        /// <param name="path">Below the animations' folder.</param>
        public static AssetAddress Of(string path) => new(GetAssetBundleName(path), GetAssetName(path[(path.LastIndexOf('/') + 1)..]));
    }

    public static class AnimationClip
    {
        /// <summary>
        /// No folder is put in front, unlike in Animation, so fileName must bring its own.
        /// </summary>
        public static string GetAssetBundleName(string fileName) => Lower(fileName);

        public static string GetAssetName(string fileName) => Lower(Stem(fileName)) + ".asset";

        public static AssetAddress Of(string fileName) => new(GetAssetBundleName(fileName), GetAssetName(fileName));
    }

    /// <summary>The animations that characters of a kind share. Whoever names no folder or file has none.</summary>
    public static class CommonAnimationInfo
    {
        /// <summary>
        /// Both parts are needed for a bundle: "00000002", "walk" and "_f" give
        /// "animation/00000002/walk_f", but if either is null or empty the result is "" and the
        /// suffix is dropped.
        /// </summary>
        public static string GetAssetBundleName(string? directoryName, string? fileName, string suffix = "") =>
            string.IsNullOrEmpty(directoryName) || string.IsNullOrEmpty(fileName) ? "" : $"animation/{directoryName}/{fileName}{suffix}";

        /// <summary>
        /// Knows nothing of the folder. If that alone is missing, Of has an empty Bundle but still
        /// a Name, so Bundle is the part that shows whether there is an animation.
        /// </summary>
        public static string GetAssetName(string? fileName, string suffix = "") =>
            string.IsNullOrEmpty(fileName) ? "" : $"{fileName}{suffix}.asset";

        public static AssetAddress Of(string? directoryName, string? fileName, string suffix = "") =>
            new(GetAssetBundleName(directoryName, fileName, suffix), GetAssetName(fileName, suffix));

        /// <summary>
        /// Monsters are grouped by how they move, not by model: all with MotionType 4 share
        /// "animation/00000004/cmnanm_mns_00000004".
        /// </summary>
        public static string GetAssetBundleMonsterName(MasterBaseCharacter model) =>
            $"animation/{model.MotionType:D8}/cmnanm_mns_{model.MotionType:D8}";
    }

    /// <summary>
    /// The letter is part of the file names in EquipAnimation and PartyEditAnimation.
    /// </summary>
    static char Gender(bool isFemale) => isFemale ? 'f' : 'm';
}
