using System;
using System.Collections.Generic;
using System.Numerics;

namespace Engine;

/// <summary>
/// Draws the objects of its layers into the stage or a target of its own. Screen points are stage pixels from the lower left with the
/// distance along the view as z.
/// </summary>
public sealed class Camera : Component
{
    /// <summary>Seconds after which the time that shaders see begins anew, while its fractions are still exact.</summary>
    const double LongestTime = 3600;

    static readonly int TimeId = Shader.Id("_Time");

    static readonly MemberList<Camera> Cameras = new();
    static readonly List<Camera> InOrder = [];

    Matrix4x4? projection;
    Matrix4x4 view;
    Matrix4x4 viewBack;
    int lookedAt = -1;
    Matrix4x4 inverted;
    Matrix4x4 inverse;
    bool hasInverse;

    [Stored] public bool Orthographic;

    /// <summary>Half the height of an orthographic view, in world units.</summary>
    [Stored] public float Size = 5;

    /// <summary>Vertical, in degrees.</summary>
    [Stored] public float FieldOfView = 60;

    [Stored] public float Near = 0.3f;
    [Stored] public float Far = 100;

    /// <summary>Object layers that it sees, one bit each.</summary>
    [Stored] public int Mask = -1;

    /// <summary>Cameras draw in ascending order.</summary>
    [Stored] public float Depth;

    [Stored] public ClearMode Clear;
    [Stored] public Color Background = Color.Black;

    /// <summary>Null for the stage.</summary>
    [Stored] public RenderTexture? Target;

    /// <summary>The first enabled camera tagged "MainCamera".</summary>
    public static Camera? Main
    {
        get
        {
            foreach (var camera in Cameras.Span)
                if (camera.Live && camera.Object.Tag == "MainCamera")
                    return camera;
            return null;
        }
    }

    /// <summary>Width over height; that of the target unless set.</summary>
    public float Aspect
    {
        get => field > 0 ? field : (float)PixelWidth / PixelHeight;
        set;
    }

    public int PixelWidth => Target != null ? Target!.Width : Screen.Width;

    public int PixelHeight => Target != null ? Target!.Height : Screen.Height;

    /// <summary>From the camera's space to depths of 0 to 1. Setting it overrides size, angle and planes until the reset.</summary>
    public Matrix4x4 Projection
    {
        get => projection ?? (Orthographic
            ? Matrix4x4.CreateOrthographicLeftHanded(2 * Size * Aspect, 2 * Size, Near, Far)
            : Matrix4x4.CreatePerspectiveFieldOfViewLeftHanded(FieldOfView * MathF.PI / 180, Aspect, MathF.Max(Near, 0.01f), Far));
        set => projection = value;
    }

    public Matrix4x4 View
    {
        get
        {
            Look();
            return view;
        }
    }

    public void ResetProjection() => projection = null;

    /// <summary>Draws once, at once, outside the frame's order.</summary>
    public void Render()
    {
        RenderQueue.Draw(this, GraphicsDevice.Current);
        foreach (var component in Object.Components)
            component.AfterRender();
    }

    public Vector3 WorldToViewport(Vector3 world)
    {
        var seen = Vector3.Transform(world, View);
        var clip = Vector4.Transform(new Vector4(seen, 1), Projection);
        return clip.W == 0 ? new Vector3(0.5f, 0.5f, 0) : new Vector3(clip.X / clip.W / 2 + 0.5f, clip.Y / clip.W / 2 + 0.5f, seen.Z);
    }

    public Vector3 ViewportToWorld(Vector3 viewport)
    {
        var ray = ViewRay(new Vector2(viewport.X, viewport.Y));
        var seen = ray.Direction.Z == 0 ? ray.Origin : ray.At((viewport.Z - ray.Origin.Z) / ray.Direction.Z);
        Look();
        return Vector3.Transform(seen, viewBack);
    }

    public Vector3 WorldToScreen(Vector3 world) => WorldToViewport(world) * new Vector3(PixelWidth, PixelHeight, 1);

    public Vector3 ScreenToWorld(Vector3 screen) => ViewportToWorld(screen / new Vector3(PixelWidth, PixelHeight, 1));

    /// <summary>From the near plane through a screen point.</summary>
    public Ray Ray(Vector2 screen)
    {
        var near = ScreenToWorld(new Vector3(screen, Near));
        var far = ScreenToWorld(new Vector3(screen, Far));
        return new Ray(near, Vector3.Normalize(far - near));
    }

    internal static void RenderAll()
    {
        Shader.Globals.Set(TimeId, (float)(Clock.Time % LongestTime));
        InOrder.Clear();
        InOrder.AddRange(Cameras.Span);
        InOrder.Sort(static (a, b) => a.Depth != b.Depth ? a.Depth.CompareTo(b.Depth) : a.Id.CompareTo(b.Id));
        foreach (var camera in InOrder)
            if (camera.Live)
                camera.Guard(static c => ((Camera)c).Render());
    }

    internal RenderPass Pass() =>
        new(Target != null ? Target : Screen.Stage, View * Projection, Clear, Background);

    /// <summary>The box around all that the camera can see.</summary>
    internal Bounds ViewBounds()
    {
        var bounds = Bounds.Empty;
        for (var corner = 0; corner < 8; corner++)
            bounds = bounds.With(ViewportToWorld(new Vector3(corner & 1, corner >> 1 & 1, (corner & 4) == 0 ? Near : Far)));
        return bounds;
    }

    protected override void OnEnabled() => Cameras.Add(this);

    protected override void OnDisabled() => Cameras.Remove(this);

    /// <summary>Works the view out anew after the camera has moved.</summary>
    void Look()
    {
        var place = Transform.Matrix.Translation;
        if (lookedAt == Transform.Version)
            return;
        lookedAt = Transform.Version;
        view = Matrix4x4.CreateLookToLeftHanded(place, Transform.Forward, Transform.Up);
        if (!Matrix4x4.Invert(view, out viewBack))
            viewBack = Matrix4x4.CreateTranslation(place);
    }

    /// <summary>The line of sight through a point of the picture, in the camera's own space.</summary>
    Ray ViewRay(Vector2 viewport)
    {
        var current = Projection;
        if (current != inverted)
        {
            inverted = current;
            hasInverse = Matrix4x4.Invert(current, out inverse);
        }

        if (!hasInverse)
            return new Ray(Vector3.Zero, Vector3.UnitZ);
        var point = new Vector2(viewport.X * 2 - 1, viewport.Y * 2 - 1);
        var near = Vector4.Transform(new Vector4(point, 0, 1), inverse);
        var far = Vector4.Transform(new Vector4(point, 1, 1), inverse);
        var from = near.AsVector3() / near.W;
        return new Ray(from, far.AsVector3() / far.W - from);
    }
}
