using System;
using System.Collections;
using System.Collections.Generic;
using Dravik;

namespace Yarv;

// The timelines that the character can play, with their clips, and what they may ask of it.
public abstract partial class Character
{
    /// <summary>The slot of the common graph through which all actions play.</summary>
    const string ActionSlot = "ActionBase";

    /// <summary>Loaded actions by their number.</summary>
    public Dictionary<int, ActionObjectInfo> ActionObjectInfos { get; } = new(10);

    /// <summary>Methods that timelines call by name.</summary>
    protected Dictionary<string, Action<object[]>> OrderingActionDelegates { get; } = [];

    /// <summary>Steps that take the character's actions from an asset, in place of those it had.</summary>
    public IEnumerator SetActions(ActionObjectAsset actionAsset)
    {
        OrderingActionDelegates.Clear();
        SetupOrderingActionDelegates();
        var parts = new HierarchyActivatorTargetCache(Transform, ActiveListeners);
        ActionObjectInfos.Clear();
        foreach (var info in actionAsset.ActionObjectInfos)
            yield return AddAction(info, parts);
    }

    /// <summary>Steps that add one action, unless the character has it.</summary>
    public IEnumerator AddAction(ActionObjectInfo aoi, HierarchyActivatorTargetCache? hierarchyActivatorTargetCache = null)
    {
        if (!ActionObjectInfos.TryAdd(aoi.Id, aoi))
            yield break;
        ActionObjectPlayer.SetupActionBinder(OrderingActionDelegates, aoi.AotAsset?.Asset);
        foreach (var clip in aoi.AnimationAssetList)
        {
            if (AnimationController is null)
                yield break;            // the character has gone back to its pool
            if (clip?.Asset == null)
                continue;
            AnimationController.AttachAnimation(ActionSlot, clip.Asset, isCommon: false, hierarchyActivatorTargetCache);
            yield return LightYield.Instance;
        }
    }

    /// <summary>Fills <see cref="OrderingActionDelegates"/>; subclasses add theirs to the base's.</summary>
    protected abstract void SetupOrderingActionDelegates();

    /// <summary>Folder of the common animations.</summary>
    public virtual string GetCommonAnimeInfoDirectoryName() => $"{DataSet.MotionType:D8}";

    public abstract string GetCommonAnimeInfoFileName();

    public override void PlayAnime(int hash, bool isCrossfade) => AnimationController?.PlayAnime(hash, isCrossfade);

    /// <summary>Plays motions and timelines faster or slower, unless <see cref="LockMotionSpeed"/> forbids it.</summary>
    public void ChangeMotionSpeed(float ratio)
    {
        if (isLockedMotionSpeed)
            return;
        AnimationController?.ChangeMotionSpeed(ratio);
        ActionObjectPlayer.SetSpeed(ratio);
    }

    public void LockMotionSpeed(bool locked) => isLockedMotionSpeed = locked;
}
