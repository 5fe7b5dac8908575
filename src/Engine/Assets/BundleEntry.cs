using System;

namespace Engine;

/// <summary>One asset of a bundle.</summary>
public sealed class BundleEntry
{
    readonly WeakReference<EngineObject?> asset = new(null);

    internal BundleEntry(Bundle bundle, string path, string name, Type type)
    {
        Bundle = bundle;
        Path = path;
        Name = name;
        Type = type;
    }

    /// <summary>With folders and extension.</summary>
    public string Path { get; }

    /// <summary>Name of the loaded object.</summary>
    public string Name { get; }

    public Type Type { get; }

    internal Bundle Bundle { get; }

    internal int Start { get; init; }

    internal int PackedSize { get; init; }

    internal int Size { get; init; }

    /// <summary>The loaded object while anybody holds it.</summary>
    internal EngineObject? Asset
    {
        get => asset.TryGetTarget(out var alive) && !alive.Destroyed ? alive : null;
        set => asset.SetTarget(value);
    }

    internal bool Fits(Type wanted) =>
        Type.IsAssignableTo(wanted) || Type == typeof(SceneObject) && wanted.IsAssignableTo(typeof(Component));

    /// <summary>By object name, by file name with extension or by whole path.</summary>
    internal bool IsCalled(string name) =>
        Name == name || Path == name
        || Path.Length > name.Length && Path.EndsWith(name, StringComparison.Ordinal) && Path[^(name.Length + 1)] == '/';
}
