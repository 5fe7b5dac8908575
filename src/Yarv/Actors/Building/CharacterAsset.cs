/*
 * Keeps a character's model, textures and animation info in one holder each, and its clips in a
 * loader that is made from the animation info. CharacterBuilder starts the loads and reads the
 * results through the properties. LoadCommonAnimation has to be done before clips are asked for,
 * since without the info there is no loader and the clip methods return null. Cancel drops the
 * loader but not the finished assets; Release drops both.
 */
using System.Collections;
using System.Collections.Generic;
using Dravik;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>The content of one character's body. It stays in memory until it is released.</summary>
public sealed class CharacterAsset
{
    readonly AssetHolder<SceneObject> templateHolder = new();
    readonly AssetHolder<Texture> bodyTextureHolder = new();
    readonly AssetHolder<Texture> bodyMaskTextureHolder = new();
    readonly AssetHolder<CommonAnimationInfo> commonAnimationInfoHolder = new();
    IAnimationClipLoader? clipLoader;

    /// <summary>
    /// Read when a load is called, so a change reaches only later calls.
    /// </summary>
    public AssetLoadPriority LoadPriority { get; set; } = AssetLoadPriority.Normal;

    public SceneObject? Template => templateHolder.Asset;

    public Texture? BodyTexture => bodyTextureHolder.Asset;

    public Texture? BodyMaskTexture => bodyMaskTextureHolder.Asset;

    public CommonAnimationInfo? CommonAnimationInfo => commonAnimationInfoHolder.Asset;

    /// <summary>
    /// Empty without a loader, so callers can loop over it unchecked.
    /// </summary>
    public IReadOnlyList<ReplaceNameAndAnimationPair> ReplaceNameAndAnimationPairs => clipLoader?.Pairs ?? [];

    public AssetBundleLoading LoadTemplate(int templateId, bool isTalk) => templateHolder.Load(
        AssetPath.Character.Of(templateId, isTalk), priority: LoadPriority);

    public AssetBundleLoading LoadBodyTexture(int templateId, int textureId, bool isTalk, bool isHD) => bodyTextureHolder.Load(
        AssetPath.Character.BodyTexture.Of(templateId, textureId, isTalk, isHD),
        priority: LoadPriority);

    public AssetBundleLoading LoadBodyMaskTexture(int templateId, int textureId)
    {
        // The old mask goes first, so that it can't stay beside a new body texture if the load
        // fails.
        bodyMaskTextureHolder.ReleaseAsset();
        return bodyMaskTextureHolder.Load(
            AssetPath.Character.MaskTexture.Of(templateId, textureId),
            priority: LoadPriority);
    }

    /// <param name="suffix">People without a player of their own have files of their own.</param>
    public AssetBundleLoading LoadCommonAnimation(Character character, string suffix) => commonAnimationInfoHolder.Load(
        AssetPath.CommonAnimationInfo.Of(character.GetCommonAnimeInfoDirectoryName(), character.GetCommonAnimeInfoFileName(), suffix),
        priority: LoadPriority);

    /// <summary>
    /// Works on the present loader and makes one only if there is none, whereas LoadClips and
    /// LoadAllClips start over with a new one.
    /// </summary>
    public IEnumerator? UpdateClip(string clipName, WeaponType weaponType, CharacterDataSet data, bool isTalk) =>
        Loader?.UpdateClip(clipName, weaponType, data, isTalk);

    public IEnumerator? UpdateClipForEquip(
        string clipName, WeaponType weaponType, MasterEquipment? equipment, CharacterDataSet data, bool isTalk) =>
        Loader?.UpdateClipForEquip(clipName, weaponType, equipment, data, isTalk);

    public IEnumerator? UpdateClipForEquipStance(WeaponType weaponType, CharacterDataSet data) =>
        Loader?.UpdateClipForEquipStance(weaponType, data);

    public IEnumerator? LoadClips(IReadOnlyList<string> clipNames, WeaponType weaponType, CharacterDataSet data, bool isTalk)
    {
        InitClipLoader();
        return clipLoader?.LoadClips(clipNames, weaponType, data, isTalk);
    }

    public IEnumerator? LoadAllClips(WeaponType weaponType, CharacterDataSet data, bool isTalk)
    {
        InitClipLoader();
        return clipLoader?.LoadAllClips(weaponType, data, isTalk, LoadPriority);
    }

    /// <summary>Begins anew, with the loader that fits the moves.</summary>
    public void InitClipLoader()
    {
        // Released before the field is overwritten, as the old loader can't be reached from here
        // afterwards.
        clipLoader?.Release();
        clipLoader = CreateLoader();
    }

    /// <summary>Ends what is being loaded and keeps the rest, but for the clips.</summary>
    public void Cancel()
    {
        templateHolder.Cancel();
        bodyTextureHolder.Cancel();
        bodyMaskTextureHolder.Cancel();
        commonAnimationInfoHolder.Cancel();
        clipLoader?.Release();
        // Null makes the next use create a loader from the info held by then.
        clipLoader = null;
    }

    public void Release()
    {
        // Running loads end before the holders are emptied; this also releases the clips, which
        // need no line below.
        Cancel();
        templateHolder.ReleaseAsset();
        bodyTextureHolder.ReleaseAsset();
        bodyMaskTextureHolder.ReleaseAsset();
        commonAnimationInfoHolder.ReleaseAsset();
    }

    /// <summary>Adds references of their own to all that is held.</summary>
    public void CollectAssets(ICollection<AssetRef> assetList)
    {
        templateHolder.SafeAddCopyAssetRefTo(assetList);
        bodyTextureHolder.SafeAddCopyAssetRefTo(assetList);
        bodyMaskTextureHolder.SafeAddCopyAssetRefTo(assetList);
        commonAnimationInfoHolder.SafeAddCopyAssetRefTo(assetList);
        clipLoader?.CollectAssets(assetList);
    }

    /// <summary>
    /// A null result isn't final: each use tries again until the info is there. Once made, a loader
    /// stays even if other info is loaded, until InitClipLoader or Cancel.
    /// </summary>
    IAnimationClipLoader? Loader => clipLoader ??= CreateLoader();

    IAnimationClipLoader? CreateLoader() =>
        commonAnimationInfoHolder.Asset.Alive() is { } info ? info.CreateLoader() : null;
}
