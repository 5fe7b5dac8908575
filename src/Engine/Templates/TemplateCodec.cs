/*
 * Writes a tree in two passes: WriteTree adds the parts with their names, types and counts, and
 * WriteFields then goes through the same parts in the same order. Decoding mirrors this, as
 * ReadTree makes the empty parts and ReadParts follows for the contents. A root with component A
 * and a child with component B gives the order root, A, child, B.
 */
using System;
using System.Linq;

namespace Engine;

/// <summary>Stores trees of objects: first the objects and their components, then the fields, which may refer to any of them.</summary>
sealed class TemplateCodec : AssetCodec
{
    internal override Type Type => typeof(SceneObject);

    internal override void WriteAsset(EngineObject asset, StoreWriter to)
    {
        var root = (SceneObject)asset;
        WriteTree(root, to);
        // Must come after the whole tree, since a field may refer to a part further down.
        WriteFields(root, to, root.Name);
    }

    internal override DecodedAsset Decode(StoreReader from) => new(from, () => ReadTree(null, from, 0), _ => from.ReadParts());

    static void WriteTree(SceneObject source, StoreWriter to)
    {
        var components = Components(source);
        to.AddPart(source);
        to.WriteText(source.Name);
        to.Write(source.Active);
        to.WriteCount(components.Length);
        foreach (var component in components)
        {
            to.AddPart(component);
            to.WriteType(component.GetType());
        }

        to.WriteCount(source.Transform.ChildCount);
        foreach (var child in source.Transform.Children)
            WriteTree(child.Object, to);
    }

    /// <summary>In the order in which the parts were added.</summary>
    static void WriteFields(SceneObject source, StoreWriter to, string path)
    {
        to.Place = path;
        to.WriteFields(source);
        foreach (var component in Components(source))
        {
            to.Place = $"{path}: {component.GetType().Name}";
            to.WriteFields(component);
        }

        foreach (var child in source.Transform.Children)
            WriteFields(child.Object, to, $"{path}/{child.Name}");
    }

    /// <summary>
    /// Both passes filter alike, so a destroyed component gets neither a part nor fields.
    /// </summary>
    static Component[] Components(SceneObject source) => [.. source.Components.Where(static c => !c.Destroyed)];

    static SceneObject ReadTree(Transform? parent, StoreReader from, int depth)
    {
        // The root has depth 0. The limit stops damaged content from nesting until the stack
        // overflows, which can't be caught.
        if (depth > StoreReader.Deepest)
            throw StoreReader.Damaged();
        var name = from.ReadText();
        var made = parent is null ? SceneObject.Template(name) : new SceneObject(name, parent);
        from.AddPart(made);
        made.SetActiveSilently(from.Read<bool>());
        // A type that is unknown or no component still takes a turn as null, so the parts after it
        // keep their positions.
        for (var count = from.ReadCount(); count > 0; count--)
            from.AddPart(from.ReadType() is { } type && type.IsAssignableTo(typeof(Component)) ? made.AddEmpty(type) : null);
        for (var count = from.ReadCount(); count > 0; count--)
            ReadTree(made.Transform, from, depth + 1);
        return made;
    }
}
