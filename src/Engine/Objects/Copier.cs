/*
 * Copies a scene object and all below it in two passes: CopyObjects builds the tree with empty
 * components and notes each pair in a CopyMap, then CopyFields fills in the stored values with the
 * complete map at hand. Meanwhile the copy hangs below an inactive or template parent; it is then
 * named, moved and placed, and woken last. A template without a scene object is copied alone by
 * CopyAsset.
 */
using System;
using System.Numerics;

namespace Engine;

/// <summary>Copies trees of objects. A copy is whole and has its place before its first hook runs.</summary>
static class Copier
{
    /// <summary>An inactive object outside the scene, below which copies grow.</summary>
    static readonly Transform Nursery = MakeNursery();

    public static T Copy<T>(T template, Transform? parent, Vector3? position, Quaternion? rotation) where T : EngineObject
    {
        if (template == null)
            throw new ArgumentNullException(nameof(template), "There is nothing to copy: the template is missing or destroyed.");
        // A component stands for its whole object: that object is copied, and the map gives back
        // the matching component at the end.
        if ((template as SceneObject ?? (template as Component)?.Object) is not { } source)
            return CopyAsset(template);

        var map = new CopyMap();
        var copy = CopyObjects(source, parent is { Object.IsTemplate: true } ? parent : Nursery, map);
        CopyFields(source, copy, map);
        copy.Name = source.Name + "(Clone)";
        // Switched off for the move, so that an active parent doesn't make the copy active before
        // its position and rotation are set. The source's own switch is restored after that.
        copy.SetActiveSilently(false);
        copy.Transform.SetParent(parent, false);
        if (position is { } place)
            copy.Transform.Position = place;
        if (rotation is { } turn)
            copy.Transform.Rotation = turn;
        copy.SetActiveSilently(source.Active);
        if (!copy.IsTemplate)
            copy.WakeTree();
        return map.Counterpart(template)!;
    }

    static T CopyAsset<T>(T asset) where T : EngineObject
    {
        var copy = StoredType.Copy(asset);
        copy.Name = asset.Name + "(Clone)";
        return copy;
    }

    static SceneObject CopyObjects(SceneObject source, Transform parent, CopyMap map)
    {
        var copy = new SceneObject(source.Name, parent);
        copy.SetActiveSilently(source.Active);
        map.Add(source, copy);
        // Both passes skip destroyed components, so each one that CopyFields visits has its
        // counterpart in the map.
        foreach (var component in source.Components)
            if (!component.Destroyed)
                map.Add(component, copy.AddEmpty(component.GetType()));
        foreach (var child in source.Transform.Children)
            CopyObjects(child.Object, copy.Transform, map);
        return copy;
    }

    static void CopyFields(SceneObject source, SceneObject copy, CopyMap map)
    {
        StoredType.Of(typeof(SceneObject)).CopyFields(source, copy, map);
        foreach (var component in source.Components)
            if (!component.Destroyed)
                StoredType.Of(component.GetType()).CopyFields(component, map.Counterpart(component)!, map);
        // Children are paired by index, which works because CopyObjects has added them in the
        // source's order.
        for (var i = 0; i < copy.Transform.ChildCount; i++)
            CopyFields(source.Transform.Child(i).Object, copy.Transform.Child(i).Object, map);
    }

    static Transform MakeNursery()
    {
        var nursery = new SceneObject("") { Active = false };
        nursery.Transform.Unlink();
        return nursery.Transform;
    }
}
