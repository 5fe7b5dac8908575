/*
 * Loads the table of one timeline, then the clips, effects, sounds and bullets that it lists. Both
 * public Load methods only choose the address; the private one queues LoadRoutine, which fills the
 * lists that Unload later works through and empties. The field use ties loading and unloading
 * together, as each LoadAsset request remembers its value and Unload raises it. A caller has to
 * wait for the returned task before it counts on the table or the clips.
 */
using System;
using System.Collections;
using System.Collections.Generic;
using Dravik;
using Engine;
using Yarv.Network;

namespace Yarv;

/// <summary>A timeline with all that it needs.</summary>
public sealed class ActionObjectInfo
{
    readonly List<int> effectIds = [];
    readonly List<ISoundSource> sounds = [];

    /// <summary>Changes when the timeline is unloaded: what arrives later isn't wanted any more.</summary>
    int use;

    public int Id { get; private set; }

    /// <summary>Null until it has been loaded, and if that fails.</summary>
    public AssetRef<ActionObjectTable>? AotAsset { get; private set; }

    public ActionObjectTable? Table => AotAsset?.Asset;

    public List<AssetRef<ClipWithHierarchyVisible>> AnimationAssetList { get; } = [];

    public Task Load(Character character, int actionId) => Load(character, actionId, AssetPath.ActionObjectTable.Of(actionId));

    /// <summary>Loads the variant for talks.</summary>
    public Task Load(Character character, int actionId, string actionName) => Load(
        character, actionId, AssetPath.ActionHDObjectTable.Of(actionName));

    public void Unload()
    {
        // Raised before anything is released, so that requests still under way count as outdated.
        use++;
        foreach (var id in effectIds)
            if (EffectManager.IsValid)
                EffectManager.I.ReleaseUnused(id);
        foreach (var clip in AnimationAssetList)
            clip.Release();
        foreach (var sound in sounds)
            sound.Release();
        AotAsset.SafeRelease();
        AotAsset = null;
        effectIds.Clear();
        AnimationAssetList.Clear();
        sounds.Clear();
    }

    /// <summary>Adds further references to what has been loaded.</summary>
    public void CollectAssets(List<AssetRef> assetList)
    {
        if (AotAsset?.Copy() is { } table)
            assetList.Add(table);
        foreach (var clip in AnimationAssetList)
            if (clip.Copy() is { } copy)
                assetList.Add(copy);
    }

    Task Load(Character character, int actionId, AssetAddress asset)
    {
        Id = actionId;
        return TaskGroupManager.CreateObject().SharedGroup.Enqueue(LoadRoutine(character, asset));
    }

    IEnumerator LoadRoutine(Character character, AssetAddress asset)
    {
        yield return LoadAsset<ActionObjectTable>(asset, table => AotAsset = table);
        // Ends here when the table failed to load, and also when Unload came first, since the
        // callback then never sets AotAsset.
        if (Table.Alive() is not { } loaded)
            yield break;
        using var loads = TemporaryListPool<IWaitable>.Get;
        foreach (var need in loaded.NeedResources)
            Load(need, character, loads.List);
        // Has to follow the loop, which collects the effect ids, those of landing bullets
        // included.
        loads.List.Add(EffectManager.I.BulkLoadRequest(effectIds));
        foreach (var load in loads.List)
            yield return load;
    }

    void Load(NeedResourceInfo need, Character character, List<IWaitable> loads)
    {
        var name = need.ResourceName;
        // Effects and bullets are named by number; a name that doesn't parse matches neither case
        // and is skipped without an error.
        var isNumber = int.TryParse(name, out var id);
        switch (need.ResourceType)
        {
            case ResourceType.Animation:
                loads.Add(LoadAsset<ClipWithHierarchyVisible>(AssetPath.AnimationClip.Of(name), AnimationAssetList.Add));
                break;
            case ResourceType.Effect when isNumber:
                AddEffect(id);
                break;
            case ResourceType.SE when SoundManager.IsValid:
                sounds.Add(SoundManager.I.Load(SoundType.SE, name));
                break;
            case ResourceType.Bullet when isNumber:
                LoadBullets(id, character, loads);
                break;
        }
    }

    /// <summary>Loads a bullet, and those that it leaves behind.</summary>
    void LoadBullets(int bulletId, Character character, List<IWaitable> loads)
    {
        // Guards against bullets that lead back to each other: if 5 leaves 7 and 7 leaves 5, both
        // are loaded once and the loop stops at the second 5. An id of 0 or an unknown bullet ends
        // the chain, too.
        using var seen = TemporaryListPool<int>.Get;
        while (bulletId > 0 && !seen.List.Contains(bulletId) && MasterDataManager.I.MasterDataBullets.Get(bulletId) is { } bullet)
        {
            seen.List.Add(bulletId);
            var templateId = bullet.ChangeElement ? character.GetBulletTemplateId(bullet.TemplateId) : bullet.TemplateId;
            loads.Add(BulletManager.I.LoadRequestBulletObj(templateId));
            if (bullet.LandingEffectId > 0)
                AddEffect(bullet.LandingEffectId);
            bulletId = bullet.LandingBulletId;
        }
    }

    /// <summary>
    /// Keeps each id once, so that Unload releases an effect once however many needs name it.
    /// </summary>
    void AddEffect(int id)
    {
        if (!effectIds.Contains(id))
            effectIds.Add(id);
    }

    AssetBundleLoading LoadAsset<T>(AssetAddress asset, Action<AssetRef<T>> onComplete) where T : EngineObject
    {
        // Taken at the request and compared on arrival: if it was 0 and Unload has made it 1, the
        // asset is released at once instead of landing in a list that was already emptied.
        var wanted = use;
        return AssetManager.LoadAsync<T>(asset, loaded =>
        {
            if (wanted == use)
                onComplete(loaded);
            else
                loaded.Release();
        });
    }
}
