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

    public AssetBundleLoading LoadItemSprite(int iconId, Action<Sprite>? onLoaded = null) => Load(AssetPath.ItemIcon.Of(iconId), onLoaded);

    public AssetBundleLoading LoadItemTexture(int iconId, Action<Texture>? onLoaded = null) =>
        Load(AssetPath.ItemIcon.TextureOf(iconId), onLoaded);

    public AssetBundleLoading LoadAbilitySprite(int iconId, Action<Sprite>? onLoaded = null) =>
        Load(AssetPath.Ability.IconTypeOf(iconId), onLoaded);

    public AssetBundleLoading LoadAbilityTexture(int iconId, Action<Texture>? onLoaded = null) =>
        Load(AssetPath.Ability.BigIconTypeOf(iconId), onLoaded);

    /// <summary>What the recipe makes.</summary>
    public AssetBundleLoading? LoadRecipeSprite(int recipeId, Action<Sprite>? onLoaded = null) =>
        IconManager.LoadIconRecipe(recipeId, Keep<Texture>(picture => onLoaded?.Invoke(
            new Sprite(picture.Name, picture, new Rect(0, 0, picture.Width, picture.Height), default))));

    /// <inheritdoc cref="LoadRecipeSprite"/>
    public AssetBundleLoading? LoadRecipeTexture(int recipeId, Action<Texture>? onLoaded = null) =>
        IconManager.LoadBigIconRecipe(recipeId, Keep(onLoaded));

    public AssetBundleLoading LoadCharacterFaceSprite(UserCharacter character, Action<Sprite>? onLoaded = null) =>
        Load(AssetPath.Character.FaceIcon.Of(character).Sprite, onLoaded);

    public AssetBundleLoading LoadCharacterFaceSprite(MasterBaseCharacter character, Action<Sprite>? onLoaded = null) =>
        Load(AssetPath.Character.FaceIcon.Of(character).Sprite, onLoaded);

    public AssetBundleLoading? LoadStandingCharacterSprite(int baseCharacterId, Action<Sprite>? onLoaded = null) =>
        Masters.MasterDataBaseCharas.Get(baseCharacterId) is { } body ? LoadStandingCharacterSprite(body.TemplateId, body.TextureId, onLoaded) : null;

    public AssetBundleLoading LoadStandingCharacterSprite(int templateId, int textureId, Action<Sprite>? onLoaded = null) => Load(
        AssetPath.Character.Standing.Of(templateId, textureId),
        onLoaded);

    /// <summary>His name, written large.</summary>
    public AssetBundleLoading LoadCharacterName(int baseCharacterId, Action<Sprite>? onLoaded = null) =>
        Load(AssetPath.Character.IntroName.Of(baseCharacterId), onLoaded);

    public AssetBundleLoading LoadWeaponTypeIcon(WeaponType type, Action<Sprite>? onLoaded = null) => Load(
        AssetPath.Equip.Weapon.WeaponTypeIconOf(type), onLoaded);

    public AssetBundleLoading LoadElementTypeIcon(ElementType type, Action<Sprite>? onLoaded = null) => Load(
        AssetPath.Equip.Weapon.ElementTypeIconOf(type), onLoaded);

    /// <summary>Of what a skill or an event does.</summary>
    public AssetBundleLoading LoadSkillInfoIcon(int iconId, Action<Sprite>? onLoaded = null) =>
        Load(AssetPath.SkillInfoIcon.Of(iconId), onLoaded);

    public AssetBundleLoading? LoadCapsuleTexture(int masterCoreId, CoreRare rare, Action<Texture>? onLoaded = null) =>
        IconManager.LoadCapsuleTexture(masterCoreId, rare, Keep(onLoaded));

    public AssetBundleLoading? LoadCapsuleSprite(int masterCoreId, CoreRare rare, Action<Sprite>? onLoaded = null) =>
        IconManager.LoadCapsuleSprite(masterCoreId, rare, Keep(onLoaded));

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
    public AssetBundleLoading LoadButtonImage(int id, Action<Sprite>? onLoaded = null) => Load(AssetPath.Gacha.Button.Of(id), onLoaded);

    /// <summary>The banner of a machine.</summary>
    public AssetBundleLoading LoadHeaderImage(int id, Action<Sprite>? onLoaded = null) =>
        Load(AssetPath.Gacha.HeaderImage.Of(id), onLoaded);

    /// <summary>Behind the prize that a machine boasts of.</summary>
    public AssetBundleLoading LoadPickupBackground(int id, Action<Sprite>? onLoaded = null) => Load(
        AssetPath.Gacha.PickupBackGround.PickupBGOf(id), onLoaded);

    /// <summary>Behind what is told about it.</summary>
    public AssetBundleLoading LoadStatusBackground(int id, Action<Sprite>? onLoaded = null) => Load(
        AssetPath.Gacha.PickupBackGround.StatusBGOf(id), onLoaded);

    /// <summary>A pupil as his job dresses him.</summary>
    public AssetBundleLoading LoadJobCharaIcon(int textureId, Action<Sprite>? onLoaded = null) => Load(
        AssetPath.Character.EventCutIn.SpriteOf(textureId), onLoaded);

    /// <summary>His name, as it stands beside that job.</summary>
    public AssetBundleLoading LoadJobCharacterName(int baseCharacterId, Action<Sprite>? onLoaded = null) =>
        Load(AssetPath.Gacha.JobCharaName.Of(baseCharacterId), onLoaded);

    public AssetBundleLoading LoadJobName(int jobId, Action<Sprite>? onLoaded = null) => Load(AssetPath.Gacha.JobName.Of(jobId), onLoaded);

    public AssetBundleLoading LoadJobFace(MasterPlayerCharacterJob job, Action<Texture>? onLoaded = null) => Load(
        AssetPath.Character.FaceIcon.Of(job.TemplateId, job.TextureId), onLoaded);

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

    AssetBundleLoading Load<T>(AssetAddress asset, Action<T>? onLoaded) where T : EngineObject =>
        AssetManager.LoadAsyncAssetBundle<T>(asset, Keep(onLoaded));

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
