using System;
using System.Collections.Generic;
using System.Numerics;
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>
/// A text that stands in the world, around its object's place. Its glyphs are made for the size that they have on the stage. An
/// <see cref="Outline"/> on the same object lies under it.
/// </summary>
public sealed class WorldLabel : Renderer
{
    /// <summary>Glyphs are made anew when their size on the stage has changed by more than this factor.</summary>
    const float Slack = 1.2f;

    static readonly List<CanvasVertex> Made = [];
    static readonly List<CanvasVertex> Below = [];

    readonly TextLayout layout = new();
    CanvasVertex[] mesh = [];
    CanvasVertex[] placed = [];
    int count;
    float scale;
    bool dirty = true;
    int placedAt = -1;
    int atlasVersion = -1;
    Bounds bounds;

    [Stored]
    public string Text
    {
        get;
        set => Change(ref field, value ?? "");
    } = "";

    /// <summary>Null for <see cref="Font.Default"/>.</summary>
    [Stored]
    public Font? Font
    {
        get;
        set => Change(ref field, value);
    }

    /// <summary>Height of an em in the object's own units.</summary>
    [Stored]
    public float Size
    {
        get;
        set => Change(ref field, value);
    } = 1;

    /// <summary>A round stroke added to the letters, in em.</summary>
    [Stored]
    public float Weight
    {
        get;
        set => Change(ref field, value);
    }

    [Stored]
    public Color Colour
    {
        get;
        set => Change(ref field, value);
    } = Color.White;

    /// <summary>Which point of the text stands at the object's place.</summary>
    [Stored]
    public TextAlignment Alignment
    {
        get;
        set => Change(ref field, value);
    } = TextAlignment.MiddleCentre;

    /// <summary>From line to line, in sizes.</summary>
    [Stored]
    public float LineSpacing
    {
        get;
        set => Change(ref field, value);
    } = 1;

    [Stored]
    public bool Markup
    {
        get;
        set => Change(ref field, value);
    } = true;

    public override Bounds Bounds
    {
        get
        {
            Refresh();
            return bounds;
        }
    }

    internal override int Parts => Text.Length == 0 ? 0 : SharedMaterials.Length;

    internal void MarkDirty() => dirty = true;

    internal override void Draw(Painter painter, int part)
    {
        Refresh();
        painter.Quads(SharedMaterials[part], GlyphAtlas.Texture, Block, placed.AsSpan(0, count));
    }

    protected override void OnBeforeRender(Camera camera)
    {
        var distance = MathF.Max(Vector3.Distance(camera.Transform.Position, Transform.Position), 0.01f);
        var visible = camera.Orthographic ? camera.Size : MathF.Tan(camera.FieldOfView * MathF.PI / 360) * distance;
        var wanted = camera.PixelHeight / (2 * visible) * MathF.Abs(Transform.Scale.Y);
        if (wanted <= 0 || wanted < scale * Slack && wanted * Slack > scale)
            return;
        scale = wanted;
        dirty = true;
        Refresh();
    }

    void Change<T>(ref T field, T value) => dirty |= Replace(ref field, value);

    void Refresh()
    {
        var matrix = Transform.Matrix;
        if (dirty || atlasVersion != GlyphAtlas.Version)
            Make();
        else if (placedAt == Transform.Version)
            return;
        placedAt = Transform.Version;
        bounds = count == 0 ? new Bounds(matrix.Translation, matrix.Translation) : Bounds.Empty;
        for (var i = 0; i < count; i++)
        {
            placed[i] = mesh[i];
            placed[i].Position = Vector3.Transform(mesh[i].Position, matrix);
            bounds = bounds.With(placed[i].Position);
        }
    }

    void Make()
    {
        // Until a camera has looked, any size will do to know the bounds.
        var pixels = scale > 0 ? scale : 32 / MathF.Max(Size, 1e-3f);
        var font = Font is { Destroyed: false } own ? own : Font.Default;
        var style = new TextStyle(font, Size, pixels) { LineSpacing = LineSpacing, Markup = Markup };
        layout.Arrange(Text, style, float.PositiveInfinity);
        for (var attempt = 0; attempt < 3 && (attempt == 0 || atlasVersion != GlyphAtlas.Version); attempt++)
        {
            atlasVersion = GlyphAtlas.Version;
            Made.Clear();
            Below.Clear();
            var text = new TextMesh(layout, pixels, Weight, false);
            text.Add(default, Alignment, Colour, -1, Made);
            if (Get<Outline>() is { Working: true } outline)
                text.AddOutline(CollectionsMarshal.AsSpan(Made), outline.Width, outline.Colour, Below);
        }

        dirty = false;
        Below.AddRange(Made);
        var quads = Quads.Join(CollectionsMarshal.AsSpan(Below));
        count = quads.Length;
        if (mesh.Length < count)
            (mesh, placed) = (new CanvasVertex[count], new CanvasVertex[count]);
        quads.CopyTo(mesh);
    }
}
