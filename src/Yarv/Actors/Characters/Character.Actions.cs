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

    /// <summary>What has come after the others, and goes with the character.</summary>
    readonly List<ActionObjectInfo> laterActions = [];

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
        for (var i = 0; i < aoi.AnimationAssetList.Count; i++)      // unloaded meanwhile, it has none any more
        {
            if (AnimationController is null)
                yield break;            // the character has gone back to its pool
            if (aoi.AnimationAssetList[i].Asset is var clip && clip == null)
                continue;
            AnimationController.AttachAnimation(ActionSlot, clip, isCommon: false, hierarchyActivatorTargetCache);
            yield return LightYield.Instance;
        }
    }

    /// <summary>Steps that load one more action and add it.</summary>
    /// <param name="onLoaded">Gets it, unless the character has gone back to its pool.</param>
    public IEnumerator LoadAction(int actionId, Action<ActionObjectInfo> onLoaded)
    {
        var action = new ActionObjectInfo();
        laterActions.Add(action);
        yield return action.Load(this, actionId).End;
        if (this != null && laterActions.Contains(action))
            yield return AddAction(action);
        if (this != null && laterActions.Contains(action))
            onLoaded(action);
    }

    /// <summary>Fills <see cref="OrderingActionDelegates"/>; subclasses add theirs to the base's.</summary>
    protected abstract void SetupOrderingActionDelegates();

    void ReleaseLaterActions()
    {
        foreach (var action in laterActions)
            action.Unload();
        laterActions.Clear();
    }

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
