using System;
using Engine;

namespace Dravik;

/// <summary>Parts of a tree by name, looked for once.</summary>
public sealed class TransformHolder
{
    string[] names = [];
    Transform?[] transforms = [];

    /// <summary>Null for a name that is not in the tree or was not asked for.</summary>
    public Transform? this[string name] => TryGetValue(name, out var found) ? found : null;

    public void Setup(string[] names, Transform root)
    {
        this.names = names;
        transforms = Array.ConvertAll(names, name => EngineUtility.SearchTransform(root, name));
    }

    /// <summary>True for every name that was asked for, also when the tree has no such part.</summary>
    public bool TryGetValue(string name, out Transform? found)
    {
        var index = Array.IndexOf(names, name);
        found = index < 0 ? null : transforms[index];
        return index >= 0;
    }
}
