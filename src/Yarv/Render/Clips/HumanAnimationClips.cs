/*
 * Turns the slots of a HumanCommonAnimationInfo into loaded clips. The slot's AnimationPair gives
 * the address, Start begins the load and records the holder, and Keep waits for it and puts the
 * asset into the list behind Pairs. The returned enumerators must be stepped to their end, nested
 * ones included, or the clips don't show up in Pairs. Release lets go of the holders and empties
 * both lists.
 */
using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using Dravik;
using Yarv.WebAPI.Model;
using AnimationPair = Yarv.HumanCommonAnimationInfo.AnimationPair;

namespace Yarv;

/// <summary>Loads each clip from its own file. One that can't be had is left out, and the body keeps the move of the shared states.</summary>
public sealed class HumanAnimationClips(HumanCommonAnimationInfo info) : IAnimationClipLoader
{
    /// <summary>
    /// One holder for each load begun, also for those that failed or whose clip has since been
    /// replaced, so that Release reaches them.
    /// </summary>
    readonly List<AssetHolder<ClipWithHierarchyVisible>> clips = new(info.Pairs.Length);
    readonly List<ReplaceNameAndAnimationPair> pairs = new(info.Pairs.Length);

    public IReadOnlyList<ReplaceNameAndAnimationPair> Pairs => pairs;

    public void Release()
    {
        foreach (var clip in clips)
            clip.Release();
        clips.Clear();
        pairs.Clear();
    }

    public void CollectAssets(ICollection<AssetRef> assetList)
    {
        foreach (var clip in clips)
            clip.SafeAddCopyAssetRefTo(assetList);
    }

    public IEnumerator? UpdateClip(string clipName, WeaponType weaponType, CharacterDataSet data, bool isTalk) =>
        Update(clipName, pair => pair.ClipOf(weaponType, isTalk, data));

    public IEnumerator? UpdateClipForEquip(
        string clipName, WeaponType weaponType, MasterEquipment? equipment, CharacterDataSet data, bool isTalk)
    {
        // No equipment counts as motion 0, which gives a large sword the number 9000.
        var motion = equipment?.Motion ?? 0;
        return Update(clipName, pair => pair.ClipOf(weaponType, isTalk, data, motion));
    }

    public IEnumerator? UpdateClipForEquipStance(WeaponType weaponType, CharacterDataSet data) =>
        Update("Stance", pair => pair.IdleClipOf(weaponType, data));

    /// <summary>
    /// A name without a slot makes Find answer null, and OfType drops it.
    /// </summary>
    public IEnumerator LoadClips(IReadOnlyList<string> clipNames, WeaponType weaponType, CharacterDataSet data, bool isTalk) =>
        Load(clipNames.Select(Find).OfType<AnimationPair>(), weaponType, data, isTalk, AssetLoadPriority.Normal);

    public IEnumerator LoadAllClips(WeaponType weaponType, CharacterDataSet data, bool isTalk, AssetLoadPriority priority) =>
        Load(info.Pairs, weaponType, data, isTalk, priority);

    AnimationPair? Find(string clipName) => Array.Find(info.Pairs, pair => pair.ReplaceTargetClipName == clipName);

    /// <summary>
    /// Not an iterator: the load begins in this call, while Pairs changes only as the result is
    /// stepped.
    /// </summary>
    IEnumerator? Update(string clipName, Func<AnimationPair, AssetAddress> clipOf) =>
        Find(clipName) is { } pair ? Keep(clipName, Start(clipOf(pair), AssetLoadPriority.Normal)) : null;

    IEnumerator Load(
        IEnumerable<AnimationPair> wanted, WeaponType weaponType, CharacterDataSet data, bool isTalk, AssetLoadPriority priority)
    {
        // ToList begins all the loads before the first wait. Without it, each would begin only
        // after the one before had ended.
        var started = wanted
            .Select(pair => (pair.ReplaceTargetClipName, Clip: Start(pair.ClipOf(weaponType, isTalk, data), priority)))
            .ToList();
        foreach (var (name, clip) in started)
            yield return Keep(name, clip);
    }

    AssetHolder<ClipWithHierarchyVisible> Start(AssetAddress clip, AssetLoadPriority priority)
    {
        var holder = new AssetHolder<ClipWithHierarchyVisible>();
        holder.Load(clip, priority: priority);
        clips.Add(holder);
        return holder;
    }

    IEnumerator Keep(string name, AssetHolder<ClipWithHierarchyVisible> holder)
    {
        while (holder.IsLoading)
            yield return null;
        // A failed load leaves the slot's earlier clip, if any, in place.
        if (!holder.HasAsset)
            yield break;
        // An entry is reused, so that a slot stands in the list once and a later clip replaces the
        // earlier.
        var pair = pairs.Find(pair => pair.ReplaceName == name);
        if (pair is null)
            pairs.Add(pair = new ReplaceNameAndAnimationPair { ReplaceName = name });
        pair.Clip = holder.Asset;
    }
}
