using System;
using System.Collections.Generic;

namespace Engine;

/// <summary>Draws something at its object's place, in its turn of the one render queue.</summary>
public abstract class Renderer : Component, IDrawn
{
    static readonly Material[] Plain = [Shaders.FlatMaterial];

    PropertyBlock? block;
    Material? own;

    /// <summary>See <see cref="SortingLayer.Id"/>.</summary>
    [Stored]
    public int SortingLayerId { get; set; }

    /// <summary>Place within the layer, from −32768 to 32767.</summary>
    [Stored]
    public int Order { get; set; }

    /// <summary>Shared with everything that was given the same ones; may be swapped at any time.</summary>
    [Stored]
    public Material[] SharedMaterials { get; set; } = Plain;

    public Material SharedMaterial
    {
        get => SharedMaterials[0];
        set => SharedMaterials = [value];
    }

    /// <summary>An own copy of the first material, made when it is first asked for, that goes with the renderer.</summary>
    public Material Material
    {
        get
        {
            if (own is null || !ReferenceEquals(own, SharedMaterials[0]))
            {
                own = new Material(SharedMaterials[0]);
                SharedMaterials = [own, .. SharedMaterials.AsSpan(1)];
            }

            return own;
        }
    }

    /// <summary>Sub-meshes of other materials drawn just before this renderer.</summary>
    public List<(int SubMesh, Material Material)> Under { get; } = [];

    /// <summary>World bounds, right at any time, also while the object rests.</summary>
    public abstract Bounds Bounds { get; }

    /// <summary>Whether a camera has drawn it in the last frame.</summary>
    public bool Visible => SeenIn == Clock.Picture || SeenIn == Clock.Picture - 1;

    internal PropertyBlock? Block => block;

    internal bool Registered { get; set; }

    internal int SeenIn { get; set; } = -2;

    /// <summary>Overrides properties of the material for this renderer alone. The block is copied; null takes it away.</summary>
    public void SetBlock(PropertyBlock? values)
    {
        if (values is null || values.IsEmpty)
            block = null;
        else
            (block ??= new PropertyBlock()).CopyFrom(values);
    }

    public void GetBlock(PropertyBlock into)
    {
        into.Clear();
        if (block is not null)
            into.CopyFrom(block);
    }

    void IDrawn.Draw(Painter painter, int part) => Draw(painter, part);

    /// <summary>Part is the index of the material.</summary>
    internal abstract void Draw(Painter painter, int part);

    internal virtual int Parts => SharedMaterials.Length;

    protected override void OnEnabled() => RenderQueue.Register(this);
}
