using System;
using System.Collections.Concurrent;
using System.Collections.Generic;

namespace Engine;

/// <summary>All live objects and the frame that moves them. Everything but <see cref="Post"/> belongs to the main thread.</summary>
public static class World
{
    static readonly StepList Ticks = new(c => c.Tick());
    static readonly StepList Frames = new(c => c.Frame());
    static readonly StepList LateFrames = new(c => c.LateFrame());
    static readonly List<Component> Starting = [];
    static readonly ConcurrentQueue<Action> Posted = new();
    static readonly List<Action> Resets = [];
    static SceneObject? next;

    internal static List<SceneObject> Roots { get; } = [];

    /// <summary>Counts changes to the order, components and activity of rectangles; canvases keep lists of what they show.</summary>
    internal static int TreeVersion { get; private set; }

    /// <summary>Takes over an action from any thread; it runs at the start of the next frame.</summary>
    public static void Post(Action action) => Posted.Enqueue(action);

    /// <summary>Registers what brings static state back to its beginning. It runs at every reload, between the old scene and the new.</summary>
    public static void OnReload(Action reset) => Resets.Add(reset);

    /// <summary>At the end of the frame all objects go, static state is reset, and a copy of this root takes their place.</summary>
    public static void Load(SceneObject root) => next = root;

    /// <summary>The first active object of that name or path.</summary>
    public static SceneObject? Find(string nameOrPath)
    {
        var slash = nameOrPath.IndexOf('/');
        foreach (var root in Roots)
        {
            if (!root.ActiveInTree)
                continue;
            if (root.Name == nameOrPath)
                return root;
            var found = slash < 0 || root.Name != nameOrPath[..slash] ? root.Find(nameOrPath) : root.Find(nameOrPath[(slash + 1)..]);
            if (found is { ActiveInTree: true })
                return found;
        }

        return null;
    }

    /// <summary>The first active component of that class, base class or interface.</summary>
    public static T? Find<T>() where T : class
    {
        List<T> found = [];
        foreach (var root in Roots)
        {
            root.GetAll(Scope.Children, found, activeOnly: true);
            if (found.Count > 0)
                return found[0];
        }

        return null;
    }

    /// <summary>Runs one frame over the time that <see cref="Clock.Advance"/> has collected.</summary>
    public static void Frame()
    {
        Clock.BeginFrame();
        Input.BeginFrame();
        Pointer.Run();
        Input.UpdatePinch();
        while (Posted.TryDequeue(out var action))
            Guard(action);
        Assets.Run();
        Settings.Run();

        StartComponents();
        while (Clock.BeginTick())
        {
            Simulation.BeginTick();
            Ticks.Run();
            Simulation.Tick();
            Routines.AfterTick();
            Clock.EndTick();
        }

        Simulation.ShowBetweenTicks();

        StartComponents();
        Frames.Run();
        Timers.Run();
        Routines.Run();
        Tweens.Run();
        Animators.Run();
        LateFrames.Run();
        Solver.Run();
        Canvas.PlaceAll();
        Layout.Run();
        ScrollView.AfterLayout();
        ParticleSystem.StepAll();
        TrailRenderer.FollowAll();

        Camera.RenderAll();
        RenderHooks.EndFrame();

        Routines.EndOfFrame();
        Destruction.RunPending();
        PassingMeshes.EndFrame();
        Draw.EndFrame();
        if (next is not null)
            Reload();
    }

    /// <summary>Tells all components of the machine's doings.</summary>
    public static void Notify(Notice notice)
    {
        List<Component> all = [];
        foreach (var root in Roots)
            root.GetAll(Scope.Children, all);
        foreach (var component in all)
            if (!component.Destroyed)
                component.Notify(notice);
        if (notice is Notice.Quit or Notice.Suspended)
            Settings.Flush();
    }

    /// <summary>Ends every object and resets all static state, as a reload does, without a new scene.</summary>
    public static void Clear()
    {
        while (Roots.Count > 0)
            EngineObject.DestroyNow(Roots[^1]);
        Destruction.RunPending();
        Starting.Clear();
        Posted.Clear();
        Routines.Clear();
        Timers.Clear();
        RenderHooks.Clear();
        Input.Clear();
        foreach (var reset in Resets)
            Guard(reset);
    }

    internal static void TreeChanged(Transform at)
    {
        if (at is RectTransform)
            TreeVersion++;
    }

    internal static void Enter(Component component)
    {
        if (component.Started)
            Join(component);
        else
            Starting.Add(component);
    }

    internal static void Leave(Component component)
    {
        if (Starting.Remove(component))
            return;
        if (component.Kind.Ticks)
            Ticks.Leave(component);
        if (component.Kind.Frames)
            Frames.Leave(component);
        if (component.Kind.LateFrames)
            LateFrames.Leave(component);
    }

    internal static void Guard(Action action)
    {
        try
        {
            action();
        }
        catch (Exception e)
        {
            Log.Exception(e);
        }
    }

    static void Join(Component component)
    {
        if (component.Kind.Ticks)
            Ticks.Join(component);
        if (component.Kind.Frames)
            Frames.Join(component);
        if (component.Kind.LateFrames)
            LateFrames.Join(component);
    }

    /// <summary>First-frame hooks of everything new, also of what these create.</summary>
    static void StartComponents()
    {
        while (Starting.Count > 0)
        {
            var batch = Starting.ToArray();
            Starting.Clear();
            Array.Sort(batch, StepList.ByOrder);
            foreach (var component in batch)
            {
                component.Start();
                if (component.Live)
                    Join(component);
            }
        }
    }

    static void Reload()
    {
        var root = next!;
        next = null;
        Clear();
        EngineObject.Instantiate(root).Name = root.Name;
    }
}
