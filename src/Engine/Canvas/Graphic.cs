using System;
using System.Collections.Generic;
using System.Numerics;
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>
/// Something flat that a canvas shows. Its corners are kept, in its own space and in the world, until it changes or moves.
/// </summary>
[Needs(typeof(RectTransform))]
public abstract class Graphic : Component
{
    static readonly List<CanvasVertex> Made = [];
    static readonly List<CanvasVertex> Below = [];

    Color colour = Color.White;
    Material? material;
    CanvasVertex[] mesh = [];
    CanvasVertex[] placed = [];
    int count;
    bool dirty = true;
    Rect madeFor;
    int placedAt = -1;
    float placedAlpha = 1;
    float scale;

    [Stored]
    public Color Colour
    {
        get => colour;
        set => Change(ref colour, value);
    }

    /// <summary>Whether pointers meet it, also where it is see-through.</summary>
    [Stored]
    public bool HitTest { get; set; } = true;

    /// <summary>Null for the plain one that all share.</summary>
    [Stored]
    public Material? Material
    {
        get => material;
        set => Change(ref material, value);
    }

    public virtual Texture MainTexture => Texture.White;

    public RectTransform RectTransform => (RectTransform)Transform;

    /// <summary>The canvas that it belongs to, its object's own included; null outside of any.</summary>
    public Canvas? Canvas => Get<Canvas>(Scope.Parents);

    /// <summary>Pixels for each unit of its canvas.</summary>
    protected float Scale => scale > 0 ? scale : Canvas?.Scale ?? Canvas.StageScale;

    /// <summary>Corners of its quads in the world, as they were drawn last.</summary>
    internal ReadOnlySpan<CanvasVertex> Placed => placed.AsSpan(0, count);

    /// <summary>Box around what is seen of it in the world, from the front.</summary>
    internal (Vector2 Min, Vector2 Max) Extent { get; private set; }

    internal bool Invisible => placedAlpha <= 0 || count == 0;

    internal Material DrawnWith => material is { Destroyed: false } own ? own : Shaders.InterfaceMaterial;

    /// <summary>Has the triangles made anew before the next picture.</summary>
    public void MarkDirty() => dirty = true;

    /// <summary>Makes the triangles at once.</summary>
    public void RebuildNow()
    {
        dirty = true;
        Refresh(placedAlpha, Canvas?.Root.Grid ?? new PixelGrid(Canvas.StageScale));
    }

    /// <summary>Whether a point in this graphic's own space lies on it; the pointer asks.</summary>
    public virtual bool Contains(Vector2 point) => RectTransform.Rect.Contains(point);

    /// <summary>Brings triangles and placement up to date, and tells whether anything has changed.</summary>
    internal bool Refresh(float alpha, in PixelGrid grid)
    {
        scale = grid.Scale;
        var moved = placedAt != Transform.Version;
        if (dirty || IsOutdated || moved && RectTransform.Rect != madeFor)
            Make();
        else if (!moved && alpha == placedAlpha)
            return false;
        var matrix = Transform.Matrix;
        placedAt = Transform.Version;
        placedAlpha = alpha;
        if (SnapsToPixels)
            grid.Snap(ref matrix);
        Place(matrix);
        return true;
    }

    /// <summary>Adds the triangles in this graphic's own space.</summary>
    protected abstract void Populate(List<CanvasVertex> into);

    /// <summary>Adds an outline under finished triangles; pictures take copies of themselves, moved around.</summary>
    protected internal virtual void AddOutline(Outline outline, ReadOnlySpan<CanvasVertex> over, List<CanvasVertex> into)
    {
        for (var i = 0; i < 8; i++)
        {
            var (y, x) = MathF.SinCos(i * MathF.PI / 4);
            Shadow.AddCopy(over, new Vector2(x, y) * outline.Width, outline.Colour, into);
        }
    }

    protected virtual bool SnapsToPixels => false;

    /// <summary>Whether something outside has made the triangles useless.</summary>
    private protected virtual bool IsOutdated => false;

    protected void Change<T>(ref T field, T value) => dirty |= Replace(ref field, value);

    void Make()
    {
        // Making the last glyphs of a text may move the first ones in their texture.
        for (var attempt = 0; attempt < 3 && (attempt == 0 || IsOutdated); attempt++)
        {
            dirty = false;
            madeFor = RectTransform.Rect;
            Made.Clear();
            try
            {
                Populate(Made);
                ApplyEffects();
            }
            catch (Exception e)
            {
                Made.Clear();
                Log.Exception(e, ToString());
            }

            Keep(Quads.Join(CollectionsMarshal.AsSpan(Made)));
        }
    }

    void ApplyEffects()
    {
        var components = Object.Components;
        var hasOutline = false;
        var hasShadow = false;
        for (var i = 0; i < components.Count; i++)
        {
            if (components[i] is not GraphicEffect { Working: true } effect)
                continue;
            if (effect is MeshEffect meshEffect)
                meshEffect.Modify(Made);
            hasOutline |= effect is Outline;
            hasShadow |= effect is Shadow;
        }

        if (hasOutline || hasShadow)
            AddBelow(hasOutline);
    }

    /// <summary>Shadows lie lowest and are cast by the outermost outline, or by the graphic itself.</summary>
    void AddBelow(bool hasOutline)
    {
        var components = Object.Components;
        Below.Clear();
        var caster = (Start: 0, End: 0);
        for (var i = components.Count - 1; i >= 0 && hasOutline; i--)
        {
            if (components[i] is not Outline { Working: true } outline)
                continue;
            var start = Below.Count;
            AddOutline(outline, CollectionsMarshal.AsSpan(Made), Below);
            if (caster.End == 0)
                caster = (start, Below.Count);
        }

        var outlines = Below.Count;
        for (var i = components.Count - 1; i >= 0; i--)
        {
            if (components[i] is not Shadow { Working: true } shadow)
                continue;
            Below.EnsureCapacity(Below.Count + Math.Max(caster.End - caster.Start, Made.Count));
            var cast = hasOutline ? CollectionsMarshal.AsSpan(Below)[caster.Start..caster.End] : CollectionsMarshal.AsSpan(Made);
            Shadow.AddCopy(cast, shadow.Offset, shadow.Colour, Below);
        }

        var all = CollectionsMarshal.AsSpan(Below);
        Made.InsertRange(0, all[..outlines]);
        Made.InsertRange(0, all[outlines..]);
    }

    void Keep(ReadOnlySpan<CanvasVertex> made)
    {
        count = made.Length;
        if (mesh.Length < count)
        {
            mesh = new CanvasVertex[Math.Max(count, Math.Min(mesh.Length * 2, count + 160))];
            placed = new CanvasVertex[mesh.Length];
        }

        made.CopyTo(mesh);
    }

    void Place(in Matrix4x4 matrix)
    {
        var (min, max) = (new Vector3(float.MaxValue), new Vector3(float.MinValue));
        for (var i = 0; i < count; i++)
        {
            ref var corner = ref placed[i];
            corner = mesh[i];
            corner.Position = Vector3.Transform(corner.Position, matrix);
            min = Vector3.Min(min, corner.Position);
            max = Vector3.Max(max, corner.Position);
        }

        if (placedAlpha != 1)
            for (var i = 0; i < count; i++)
                placed[i].Colour = placed[i].Colour with { A = (byte)(placed[i].Colour.A * placedAlpha + 0.5f) };

        // Neighbours that only touch, or whose letters only share an empty rim, may change sides.
        var rim = new Vector2(new Vector2(matrix.M11, matrix.M12).Length() / Scale * (SnapsToPixels ? 1 : 0.05f));
        Extent = (new Vector2(min.X, min.Y) + rim, new Vector2(max.X, max.Y) - rim);
    }
}
