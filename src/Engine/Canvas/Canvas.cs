using System;
using System.Collections.Generic;
using System.Numerics;

namespace Engine;

/// <summary>
/// Shows the graphics below it, in tree order, as one piece of the render queue. A canvas with a camera always fills that camera's view;
/// one without stands where its object is. A canvas below another belongs to it until it takes an order of its own.
/// </summary>
[Needs(typeof(RectTransform))]
public sealed class Canvas : Component
{
    /// <summary>Of a canvas before a camera, in canvas units.</summary>
    public static readonly Vector2 FullSize = new(576, 1024);

    static readonly List<Canvas> All = [];

    static readonly List<Canvas> Ordered = [];

    static readonly Comparison<Canvas> FrontFirst = (a, b) =>
    {
        var byCamera = (b.ShownBy?.Depth ?? 0).CompareTo(a.ShownBy?.Depth ?? 0);
        var byLayer = SortingLayer.Of(b.SortingLayerId).Rank.CompareTo(SortingLayer.Of(a.SortingLayerId).Rank);
        return byCamera != 0 ? byCamera : byLayer != 0 ? byLayer : a.Order != b.Order ? b.Order.CompareTo(a.Order) : b.Id.CompareTo(a.Id);
    };

    readonly CanvasList list;
    CanvasScaler? scaler;

    static Canvas() => RenderQueue.AddSource(Collect);

    public Canvas() => list = new CanvasList(this);

    [Stored] public Camera? Camera;

    /// <summary>From the camera, in world units.</summary>
    [Stored] public float PlaneDistance = 10;

    [Stored] public int SortingLayerId;
    [Stored] public int Order;

    /// <summary>Below another canvas, takes its own layer and order instead of its place in the tree.</summary>
    [Stored]
    public bool OwnOrder
    {
        get;
        set
        {
            field = value;
            World.TreeChanged(Transform);
        }
    }

    /// <summary>Pixels of the stage for each unit of a canvas that fills it.</summary>
    public static float StageScale => Screen.Height / FullSize.Y;

    /// <summary>Pixels that texts have for each canvas unit.</summary>
    public float Scale
    {
        get
        {
            var root = Root;
            return root.scaler is { } own && own != null ? own.Scale : StageScale;
        }
    }

    /// <summary>The outermost canvas around this one.</summary>
    public Canvas Root => Transform.Parent is { } parent && parent.Object.Get<Canvas>(Scope.Parents) is { } above ? above.Root : this;

    /// <summary>Draws in its own turn and not with a canvas above it.</summary>
    internal bool IsOrdered => OwnOrder || ReferenceEquals(Root, this);

    internal PixelGrid Grid
    {
        get
        {
            if (Camera == null)
                return new PixelGrid(Scale);
            var corner = Transform.Point(new Vector3(((RectTransform)Transform).Rect.Min, 0));
            return new PixelGrid(Scale, Transform.Matrix, new Vector2(corner.X, corner.Y));
        }
    }

    /// <summary>The camera that shows it: its own, or the main one for canvases in the world.</summary>
    internal Camera? ShownBy => Root.Camera is { } own && own != null ? own : Camera.Main;

    /// <summary>The point of the canvas's plane, in the world, under a point of the stage.</summary>
    public Vector3 ToWorld(Vector2 screen) =>
        ShownBy is { } camera && TryMeet(Transform, camera.Ray(screen), out _, out var world) ? world : Transform.Position;

    /// <summary>The same point relative to the canvas's pivot, in its units.</summary>
    public Vector2 ToLocal(Vector2 screen)
    {
        var local = Transform.InversePoint(ToWorld(screen));
        return new Vector2(local.X, local.Y);
    }

    /// <summary>Puts canvases before their cameras, which may have moved.</summary>
    internal static void PlaceAll()
    {
        foreach (var canvas in All)
            canvas.Place();
    }

    /// <summary>Lists the graphics that a pointer at a point of the stage meets, in reverse order of drawing.</summary>
    internal static void HitsAt(Vector2 screen, List<Graphic> into)
    {
        into.Clear();
        Ordered.Clear();
        foreach (var canvas in All)
            if (canvas.IsOrdered)
                Ordered.Add(canvas);
        Ordered.Sort(FrontFirst);
        foreach (var canvas in Ordered)
            if (canvas.ShownBy is { } camera && canvas.IsSeenBy(camera))
                canvas.list.AddHits(camera.Ray(screen), into);
    }

    /// <summary>Where a ray goes through the plane of an object, in its space and in the world; false for objects without a size.</summary>
    internal static bool TryMeet(Transform transform, in Ray ray, out Vector2 local, out Vector3 world)
    {
        (local, world) = (default, default);
        if (!transform.TryGetInverse(out var toLocal))
            return false;
        var origin = Vector3.Transform(ray.Origin, toLocal);
        var direction = Vector3.TransformNormal(ray.Direction, toLocal);
        if (direction.Z == 0)
            return false;
        var at = -origin.Z / direction.Z;
        local = new Vector2(origin.X + direction.X * at, origin.Y + direction.Y * at);
        world = ray.At(at);
        return true;
    }

    internal void Take(CanvasScaler? own) => scaler = own;

    protected override void OnEnabled()
    {
        All.Add(this);
        All.Sort(static (a, b) => a.Id.CompareTo(b.Id));
        World.TreeChanged(Transform);
        Place();
    }

    protected override void OnDisabled()
    {
        All.Remove(this);
        World.TreeChanged(Transform);
    }

    static void Collect(Camera camera)
    {
        Ordered.Clear();
        foreach (var canvas in All)
            if (canvas.IsOrdered && canvas.IsSeenBy(camera))
                Ordered.Add(canvas);

        // New glyphs may have moved those of canvases that were ready before.
        var glyphs = -1;
        for (var attempt = 0; attempt < 3 && glyphs != GlyphAtlas.Version; attempt++)
        {
            glyphs = GlyphAtlas.Version;
            foreach (var canvas in Ordered)
                canvas.list.Prepare(camera);
        }

        foreach (var canvas in Ordered)
            RenderQueue.AddCanvas(canvas.list, canvas.SortingLayerId, canvas.Order, default);
    }

    bool IsSeenBy(Camera camera) => (camera.Mask & 1 << Object.Layer) != 0;

    void Place()
    {
        if (Camera == null || !ReferenceEquals(Root, this))
            return;
        var view = Camera.Transform;
        var height = Camera.Orthographic ? 2 * Camera.Size : 2 * PlaneDistance * MathF.Tan(Camera.FieldOfView * MathF.PI / 360);
        var rect = (RectTransform)Transform;
        rect.Size = FullSize;
        rect.Position = view.Position + view.Forward * PlaneDistance;
        rect.Rotation = view.Rotation;
        rect.LocalScale = new Vector3(height / FullSize.Y);
    }
}
