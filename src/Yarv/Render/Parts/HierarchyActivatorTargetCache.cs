using System;
using System.Collections.Generic;
using Engine;

namespace Yarv;

/// <summary>Finds the parts of a body by the names that clips use.</summary>
public sealed class HierarchyActivatorTargetCache
{
    readonly Transform root;
    readonly Dictionary<string, ActiveListener> activeListenerDict = [];
    readonly Dictionary<string, HierarchyActivatorTarget?> targets = [];

    public HierarchyActivatorTargetCache(Transform root, ActiveListener[]? activeListeners)
    {
        this.root = root;
        foreach (var listener in activeListeners ?? [])
            activeListenerDict[listener.Path] = listener;
    }

    /// <summary>Null for a part that the body hasn't.</summary>
    public HierarchyActivatorTarget? Find(string transformName)
    {
        if (!targets.TryGetValue(transformName, out var target))
            targets[transformName] = target = Make(transformName);
        return target;
    }

    /// <summary>Parts of the skin have no objects of their own.</summary>
    HierarchyActivatorTarget? Make(string name) => activeListenerDict.TryGetValue(name, out var listener)
        ? new HierarchyActivatorTarget(listener, name.Contains("Skin", StringComparison.Ordinal) ? null : root.Object.Find(name))
        : null;
}
