using System;
using System.Collections.Generic;
using Dravik;
using Engine;
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>
/// Pictures of all that can be won, and of those who win it. Each load can be waited for; one that fails ends without a word to the caller.
/// All pictures stay until <see cref="CleanupResources"/>.
/// </summary>
public class PrizePictures
{
    readonly List<AssetRef> pictures = [];

    /// <summary>Counts the clean-ups. What was asked for before the last one comes too late.</summary>
    int cleanups;

    static MasterDataManager Masters => MasterDataManager.I;

    public AssetBundleLoading LoadItemSprite(int iconId, Action<Sprite>? onLoaded = null) =>
        Load(AssetPath.ItemIcon.GetAssetBundleName(iconId), AssetPath.ItemIcon.GetAssetName(iconId), onLoaded);

    public AssetBundleLoading LoadItemTexture(int iconId, Action<Texture>? onLoaded = null) =>
        Load(AssetPath.ItemIcon.GetAssetBundleName(iconId), AssetPath.ItemIcon.GetTextureAssetName(iconId), onLoaded);

    public AssetBundleLoading LoadAbilitySprite(int iconId, Action<Sprite>? onLoaded = null) =>
        Load(AssetPath.Ability.GetIconTypeAssetBundleName(iconId), AssetPath.Ability.GetIconTypeAssetName(iconId), onLoaded);

    public AssetBundleLoading LoadAbilityTexture(int iconId, Action<Texture>? onLoaded = null) =>
        Load(AssetPath.Ability.GetBigIconTypeAssetBundleName(iconId), AssetPath.Ability.GetBigIconTypeTextureAssetName(iconId), onLoaded);

    /// <summary>What the recipe makes.</summary>
    public AssetBundleLoading? LoadRecipeSprite(int recipeId, Action<Sprite>? onLoaded = null) =>
        IconManager.LoadIconRecipe(recipeId, Keep<Texture>(picture => onLoaded?.Invoke(
            new Sprite(picture.Name, picture, new Rect(0, 0, picture.Width, picture.Height), default))));

    /// <inheritdoc cref="LoadRecipeSprite"/>
    public AssetBundleLoading? LoadRecipeTexture(int recipeId, Action<Texture>? onLoaded = null) =>
        IconManager.LoadBigIconRecipe(recipeId, Keep(onLoaded));

    public AssetBundleLoading LoadCharacterFaceSprite(UserCharacter character, Action<Sprite>? onLoaded = null) => Load(
        AssetPath.Character.FaceIcon.GetAssetBundleName(character), AsSprite(AssetPath.Character.FaceIcon.GetAssetName(character)), onLoaded);

    public AssetBundleLoading LoadCharacterFaceSprite(MasterBaseCharacter character, Action<Sprite>? onLoaded = null) => Load(
        AssetPath.Character.FaceIcon.GetAssetBundleName(character), AsSprite(AssetPath.Character.FaceIcon.GetAssetName(character)), onLoaded);

    public AssetBundleLoading? LoadStandingCharacterSprite(int baseCharacterId, Action<Sprite>? onLoaded = null) =>
        Masters.MasterDataBaseCharas.Get(baseCharacterId) is { } body ? LoadStandingCharacterSprite(body.TemplateId, body.TextureId, onLoaded) : null;

    public AssetBundleLoading LoadStandingCharacterSprite(int templateId, int textureId, Action<Sprite>? onLoaded = null) => Load(
        AssetPath.Character.Standing.GetAssetBundleName(templateId, textureId), AssetPath.Character.Standing.GetAssetName(templateId, textureId),
        onLoaded);

    public AssetBundleLoading LoadWeaponTypeIcon(WeaponType type, Action<Sprite>? onLoaded = null) => Load(
        AssetPath.Equip.Weapon.GetWeaponTypeIconAssetBundleName(type), AssetPath.Equip.Weapon.GetWeaponTypeIconAssetName(type), onLoaded);

    public AssetBundleLoading LoadElementTypeIcon(ElementType type, Action<Sprite>? onLoaded = null) => Load(
        AssetPath.Equip.Weapon.GetElementTypeIconAssetBundleName(type), AssetPath.Equip.Weapon.GetElementTypeIconAssetName(type), onLoaded);

    /// <summary>Of what a skill or an event does.</summary>
    public AssetBundleLoading LoadSkillInfoIcon(int iconId, Action<Sprite>? onLoaded = null) =>
        Load(AssetPath.SkillInfoIcon.GetAssetBundleName(iconId), AssetPath.SkillInfoIcon.GetAssetName(iconId), onLoaded);

    public AssetBundleLoading? LoadCapsuleTexture(int masterCoreId, CoreRare rare, Action<Texture>? onLoaded = null) =>
        IconManager.LoadCapsuleTexture(masterCoreId, rare, Keep(onLoaded));

    public AssetBundleLoading LoadEventItemParticleTexture(int iconId, Action<Texture>? onLoaded = null) =>
        IconManager.LoadEventItemParticleTexture(iconId, Keep(onLoaded));

    public AssetBundleLoading LoadEventItemBigTexture(int iconId, Action<Texture>? onLoaded = null) =>
        IconManager.LoadEventItemBigTexture(iconId, Keep(onLoaded));

    public AssetBundleLoading LoadEventItemFrame(int iconId, Action<Sprite>? onLoaded = null) =>
        IconManager.LoadEventItemFrame(iconId, Keep(onLoaded));

    public AssetBundleLoading? LoadEquipmentIconTexture(int equipmentId, Action<Texture>? onLoaded = null) =>
        Masters.GetMasterDataEquipment(equipmentId) switch
        {
            null => null,
            { Type: ItemSubCategory.Body or ItemSubCategory.Head } armor => IconManager.LoadBigIconArmor(armor, Keep(onLoaded)),
            var weapon => IconManager.LoadBigIconWeapon(weapon, Keep(onLoaded)),
        };

    public AssetBundleLoading? LoadStampTexture(int stampId, Action<Texture>? onLoaded = null) => IconManager.LoadIconStamp(stampId, Keep(onLoaded));

    /// <summary>Such as a medal that pays for a draw.</summary>
    public AssetBundleLoading? LoadSmallItemTexture(int itemId, Action<Texture>? onLoaded = null) => IconManager.LoadIconItem(itemId, Keep(onLoaded));

    /// <summary>The face of a button that draws.</summary>
    public AssetBundleLoading LoadButtonImage(int id, Action<Sprite>? onLoaded = null) =>
        Load(AssetPath.Gacha.Button.GetAssetBundleName(id), AssetPath.Gacha.Button.GetAssetName(id), onLoaded);

    /// <summary>The banner of a machine.</summary>
    public AssetBundleLoading LoadHeaderImage(int id, Action<Sprite>? onLoaded = null) =>
        Load(AssetPath.Gacha.HeaderImage.GetAssetBundleName(id), AssetPath.Gacha.HeaderImage.GetAssetName(id), onLoaded);

    /// <summary>Behind the prize that a machine boasts of.</summary>
    public AssetBundleLoading LoadPickupBackground(int id, Action<Sprite>? onLoaded = null) => Load(
        AssetPath.Gacha.PickupBackGround.GetPickupBGAssetBundleName(id), AssetPath.Gacha.PickupBackGround.GetPickupBGAssetName(id), onLoaded);

    /// <summary>Behind what is told about it.</summary>
    public AssetBundleLoading LoadStatusBackground(int id, Action<Sprite>? onLoaded = null) => Load(
        AssetPath.Gacha.PickupBackGround.GetStatusBGAssetBundleName(id), AssetPath.Gacha.PickupBackGround.GetStatusBGAssetName(id), onLoaded);

    /// <summary>A pupil as his job dresses him.</summary>
    public AssetBundleLoading LoadJobCharaIcon(int textureId, Action<Sprite>? onLoaded = null) => Load(
        AssetPath.Character.EventCutIn.GetAssetBundleName(textureId), AssetPath.Character.EventCutIn.GetSpriteAssetName(textureId), onLoaded);

    /// <summary>His name, written large.</summary>
    public AssetBundleLoading LoadJobCharacterName(int baseCharacterId, Action<Sprite>? onLoaded = null) =>
        Load(AssetPath.Gacha.JobCharaName.GetAssetBundleName(baseCharacterId), AssetPath.Gacha.JobCharaName.GetAssetName(baseCharacterId), onLoaded);

    public AssetBundleLoading LoadJobName(int jobId, Action<Sprite>? onLoaded = null) =>
        Load(AssetPath.Gacha.JobName.GetAssetBundleName(jobId), AssetPath.Gacha.JobName.GetAssetName(jobId), onLoaded);

    public AssetBundleLoading LoadJobFace(MasterPlayerCharacterJob job, Action<Texture>? onLoaded = null) => Load(
        AssetPath.Character.FaceIcon.GetAssetBundleName(job.TemplateId, job.TextureId),
        AssetPath.Character.FaceIcon.GetAssetName(job.TemplateId, job.TextureId), onLoaded);

    /// <summary>The small picture of anything that can be owned.</summary>
    public AssetBundleLoading? LoadThumbnail(GeneralItem item, Action<Texture>? onLoaded = null) => item.Category == ItemCategory.StarCore
        ? IconManager.LoadCapsuleThumbnailImage(item.Id, (CoreRare)item.Rarity, Keep(onLoaded))
        : IconManager.LoadThumbnailImage(item, Keep(onLoaded));

    /// <summary>Gives all pictures back, also those that are still on their way. Whoever shows one shows it no more.</summary>
    public void CleanupResources()
    {
        cleanups++;
        foreach (var picture in pictures)
            picture.Release();
        pictures.Clear();
    }

    static string AsSprite(string textureName) => textureName[..textureName.LastIndexOf('.')];

    AssetBundleLoading Load<T>(string bundle, string asset, Action<T>? onLoaded) where T : EngineObject =>
        AssetManager.LoadAsyncAssetBundle<T>(bundle, asset, Keep(onLoaded));

    Action<AssetRef<T>?> Keep<T>(Action<T>? onLoaded) where T : EngineObject
    {
        var asked = cleanups;
        return arrived =>
        {
            if (arrived is null)
                return;
            if (asked != cleanups)
            {
                arrived.Release();
                return;
            }

            pictures.Add(arrived);
            onLoaded?.Invoke(arrived.Asset);
        };
    }
}
