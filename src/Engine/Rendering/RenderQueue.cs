using System;
using System.Collections.Generic;
using System.Numerics;

namespace Engine;

/// <summary>
/// Puts everything that a camera sees into its order: layer, order in layer, then tree order for canvases and distance for the rest.
/// </summary>
static class RenderQueue
{
    const int CanvasOfWorld = 2;
    const int CanvasOfScreen = 0;

    static readonly List<Renderer> Renderers = [];
    static readonly List<Action<Camera>> Sources = [];
    static readonly KeySorter Sorter = new();
    static readonly Painter Painter = new();
    static Item[] items = new Item[1024];
    static int count;
    static bool unsorted;

    /// <summary>Adds a system that calls <see cref="AddCanvas"/> for each camera.</summary>
    public static void AddSource(Action<Camera> source) => Sources.Add(source);

    public static void Register(Renderer renderer)
    {
        if (renderer.Registered)
            return;
        renderer.Registered = true;
        unsorted |= Renderers.Count > 0 && Renderers[^1].Id > renderer.Id;
        Renderers.Add(renderer);
    }

    public static void Draw(Camera camera, GraphicsDevice device)
    {
        TellWatchers(camera);
        count = 0;
        Collect(camera);
        foreach (var source in Sources)
            source(camera);
        var order = Sorter.Sort(count);
        Painter.Clear();
        Paint(order, camera.Clear != ClearMode.Nothing);
        device.Draw(camera.Pass(), Painter.Vertices, Painter.Commands);
        Array.Clear(items, 0, count);
    }

    /// <summary>Adds a canvas graphic; they come in the order of these calls within their layer and order.</summary>
    public static void AddCanvas(IDrawn drawn, int sortingLayerId, int order, DrawState state)
    {
        var layer = SortingLayer.Of(sortingLayerId);
        (state.Uncut, state.IsCanvas) = (true, true);
        Add(new Item { Drawn = drawn, State = state }, Key(layer.Rank, order, layer.IsScreen ? CanvasOfScreen : CanvasOfWorld, 0));
    }

    /// <summary>Adds something solid or see-through that is no renderer.</summary>
    public static void Add(IDrawn drawn, Camera camera, int sortingLayerId, int order, bool opaque, Vector3 position) =>
        Add(drawn, 0, SortingLayer.Of(sortingLayerId), order, opaque,
            Vector3.Dot(position - camera.Transform.Position, camera.Transform.Forward));

    /// <summary>Tells those who watch an object that it is about to be drawn. They may change anything, so nothing is collected yet.</summary>
    static void TellWatchers(Camera camera)
    {
        var view = camera.ViewBounds();
        for (var i = 0; i < Renderers.Count; i++)
            if (Renderers[i] is { Object.WatchesRendering: true, Live: true } renderer && Sees(camera, view, renderer))
                RenderHooks.Seen(renderer, camera);
    }

    static void Collect(Camera camera)
    {
        if (unsorted)
            Renderers.Sort(static (a, b) => a.Id.CompareTo(b.Id));
        unsorted = false;
        var view = camera.ViewBounds();
        var (eye, forward) = (camera.Transform.Position, camera.Transform.Forward);
        var kept = 0;
        for (var i = 0; i < Renderers.Count; i++)
        {
            var renderer = Renderers[i];
            if (!renderer.Live)
            {
                renderer.Registered = false;
                continue;
            }

            Renderers[kept++] = renderer;
            if (Sees(camera, view, renderer))
                Add(renderer, Vector3.Dot(renderer.Transform.Matrix.Translation - eye, forward));
        }

        Renderers.RemoveRange(kept, Renderers.Count - kept);
    }

    static bool Sees(Camera camera, in Bounds view, Renderer renderer)
    {
        if ((camera.Mask & 1 << renderer.Object.Layer) == 0 || renderer.Parts == 0)
            return false;
        var bounds = renderer.Bounds;
        if (bounds.Min.Z > view.Max.Z || bounds.Max.Z < view.Min.Z)
        {
            if (!SortingLayer.Of(renderer.SortingLayerId).Uncut)
                return false;
            if (!camera.Orthographic)
                return true; // a view that widens is wider there than its bounds say
        }

        return bounds.Min.X <= view.Max.X && bounds.Max.X >= view.Min.X && bounds.Min.Y <= view.Max.Y && bounds.Max.Y >= view.Min.Y;
    }

    static void Add(Renderer renderer, float distance)
    {
        renderer.SeenIn = Clock.Picture;
        var layer = SortingLayer.Of(renderer.SortingLayerId);
        for (var part = 0; part < renderer.Parts; part++)
            if (renderer.SharedMaterials[part] is { } material)
                Add(renderer, part, layer, renderer.Order, material.Shader.Opaque, distance);
    }

    static void Add(IDrawn drawn, int part, in SortingLayer.Entry layer, int order, bool opaque, float distance)
    {
        var group = (opaque ? 0 : 1) + (layer.IsScreen ? 1 : 0);
        Add(new Item { Drawn = drawn, Part = part, State = new DrawState(default, 0, layer.Uncut), IsOnScreen = layer.IsScreen },
            Key(layer.Rank, order, group, opaque ? Ascending(distance) : ~Ascending(distance)));
    }

    static void Add(Item item, ulong key)
    {
        if (count == items.Length)
            Array.Resize(ref items, count * 2);
        items[count] = item;
        Sorter.Set(count++, key);
    }

    /// <summary>What stands between canvases on a screen layer has depth within itself and never against the rest.</summary>
    static void Paint(ReadOnlySpan<int> order, bool depthIsClear)
    {
        foreach (var at in order)
        {
            ref var item = ref items[at];
            Painter.State = item.State;
            var standsOnScreen = item.IsOnScreen && !item.State.IsCanvas;
            if (standsOnScreen && !depthIsClear)
                Painter.ClearDepth();
            depthIsClear = standsOnScreen;
            item.Drawn.Draw(Painter, item.Part);
        }
    }

    static ulong Key(int rank, int order, int group, uint distance) =>
        (ulong)rank << 50 | (ulong)(ushort)(Math.Clamp(order, short.MinValue, short.MaxValue) + 32768) << 34 | (ulong)group << 32 | distance;

    /// <summary>Bits that sort as the number does.</summary>
    static uint Ascending(float distance)
    {
        var bits = BitConverter.SingleToUInt32Bits(distance);
        return (bits & 0x80000000) != 0 ? ~bits : bits | 0x80000000;
    }

    struct Item
    {
        public IDrawn Drawn;
        public int Part;
        public DrawState State;
        public bool IsOnScreen;
    }
}
