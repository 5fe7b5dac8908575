using System;
using Engine;

namespace Yarv;

/// <summary>A clip, and which parts of the body show while it plays.</summary>
public sealed class ClipWithHierarchyVisible : DataAsset
{
    [Stored] public Clip Clip;
    [Stored] public Pair[] Pairs = [];

    /// <param name="cache">Shared by all clips of a character.</param>
    public HierarchyActivator CreateActivator(Character character, HierarchyActivatorTargetCache? cache = null)
    {
        cache ??= new HierarchyActivatorTargetCache(character.Transform, character.ActiveListeners);
        return new HierarchyActivator(Array.ConvertAll(
            Pairs, pair => new HierarchyActivator.Activator(cache.Find(pair.TransformName), pair.IsVisible, pair.VisibleKeys)));
    }

    public sealed class Pair
    {
        [Stored] public string TransformName = "";
        [Stored] public bool IsVisible;

        /// <summary>Empty for a part that keeps as it is.</summary>
        [Stored] public BoolKey[] VisibleKeys = [];
    }
}
