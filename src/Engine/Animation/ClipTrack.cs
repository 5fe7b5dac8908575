using System;

namespace Engine;

/// <summary>What a clip does to one value of one object.</summary>
sealed class ClipTrack
{
    [Stored] readonly string path = "";
    [Stored] readonly string? component;
    [Stored] readonly string member = "";
    [Stored] readonly Curve?[] parts = [];

    ClipTrack()
    {
    }

    public ClipTrack(string path, Type? component, string member, Curve?[] parts)
    {
        this.path = path;
        this.component = component is null ? null : TypeNames.Of(component);
        this.member = member;
        this.parts = parts;
        if (component is not null && StoredType.Of(component).Find(member) is null)
            throw new ArgumentException($"{component.Name} has no stored field '{member}' that a clip could set.");
    }

    public string Path => path;

    /// <summary>Class that has the member; null for the object itself.</summary>
    public string? Component => component;

    public string Member => member;

    /// <summary>What the curve's whole numbers stand for, where the value is a sprite.</summary>
    [Stored]
    public Sprite[] Sprites { get; init; } = [];

    public float Part(int index, float time, float otherwise) =>
        index < parts.Length && parts[index] is { } curve ? curve.At(time) : otherwise;
}
