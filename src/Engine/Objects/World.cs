using System;
using System.Collections.Concurrent;
using System.Collections.Generic;

namespace Engine;

/// <summary>All live objects and the frame that moves them. Everything but <see cref="Post"/> belongs to the main thread.</summary>
public static class World
{
    const int IsStarting = 1 << 31;

    static readonly StepList Ticks = new(c => c.Tick());
    static readonly StepList Frames = new(c => c.Frame());
    static readonly StepList LateFrames = new(c => c.LateFrame());
    static List<Component> starting = [];
    static List<Component> started = [];
    static readonly ConcurrentQueue<Action> Posted = new();
    static readonly List<Action> Resets = [];
    static SceneObject? next;

    /// <summary>Objects without a parent.</summary>
    internal static MemberList<Transform> Roots { get; } = new();

    /// <summary>Counts changes to the order, components and activity of rectangles; canvases keep lists of what they show.</summary>
    internal static int TreeVersion { get; private set; }

    /// <summary>Takes over an action from any thread; it runs at the start of the next frame.</summary>
    public static void Post(Action action) => Posted.Enqueue(action);

    /// <summary>Registers what brings static state back to its beginning. It runs at every reload, between the old scene and the new.</summary>
    public static void OnReload(Action reset) => Resets.Add(reset);

    /// <summary>
    /// At the end of the frame all objects go, static state is reset, and a copy of this template takes their place. Of several, the last counts.
    /// </summary>
    public static void Load(SceneObject root) =>
        next = root is { IsTemplate: true } ? root : throw new ArgumentException($"{root} is no template, so it would go with the scene that it follows.");

    /// <summary>The first active object of that name or path.</summary>
    public static SceneObject? Find(string nameOrPath)
    {
        var slash = nameOrPath.IndexOf('/');
        foreach (var root in Roots.Span)
        {
            var top = root.Object;
            if (!top.ActiveInTree)
                continue;
            if (top.Name == nameOrPath)
                return top;
            var isPath = slash >= 0 && top.Name == nameOrPath[..slash];
            if (top.Find(isPath ? nameOrPath[(slash + 1)..] : nameOrPath, true) is { } found)
                return found;
        }

        return null;
    }

    /// <summary>Adds all active components of that class, base class or interface.</summary>
    public static void FindAll<T>(List<T> into) where T : class
    {
        foreach (var root in Roots.Span)
            root.Object.GetAll(Scope.Children, into, activeOnly: true);
    }

    /// <summary>The first active component of that class, base class or interface.</summary>
    public static T? Find<T>() where T : class
    {
        foreach (var root in Roots.Span)
            if (root.Object.First<T>(activeOnly: true) is { } found)
                return found;
        return null;
    }

    /// <summary>Runs one frame over the time that <see cref="Clock.Advance"/> has collected.</summary>
    /// <param name="isDrawn">Otherwise the stage stays as it was.</param>
    public static void Frame(bool isDrawn = true)
    {
        Clock.BeginFrame(isDrawn);
        Input.BeginFrame();
        Pointer.Run();
        Input.UpdatePinch();
        for (var left = Posted.Count; left > 0 && Posted.TryDequeue(out var action); left--)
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
        Sound.CatchUp();
        Solver.Run();
        Canvas.PlaceAll();
        Layout.Run();
        ScrollView.AfterLayout();
        ParticleSystem.StepAll();
        TrailRenderer.FollowAll();

        if (isDrawn)
        {
            Camera.RenderAll();
            RenderHooks.EndFrame();
        }

        Routines.EndOfFrame();
        Destruction.RunPending();
        PassingMeshes.EndFrame();
        Draw.EndFrame();
        if (next is not null)
            Reload();
    }

    /// <summary>Tells all enabled components of the machine's doings.</summary>
    public static void Notify(Notice notice)
    {
        List<Component> all = [];
        foreach (var root in Roots)
            root.Object.GetAll(Scope.Children, all, activeOnly: true);
        foreach (var component in all)
            if (component.Live)
                component.Notify(notice);
        if (notice is Notice.Quit or Notice.Suspended)
            Settings.Finish();
    }

    /// <summary>Ends every object and resets all static state, as a reload does, without a new scene.</summary>
    public static void Clear()
    {
        // Last hooks may make objects again, which go too; the limit is for those that bring each other back for ever.
        Destruction.RunPending();
        for (var left = Roots.Count + 1000; left > 0 && Roots.Count > 0; left--)
        {
            EngineObject.DestroyNow(Roots[^1]);
            Destruction.RunPending();
        }

        if (Roots.Count > 0)
            Log.Error($"{Roots[^1].Object} comes back whenever it is destroyed.");
        Posted.Clear();
        Routines.Clear();
        Timers.Clear();
        RenderHooks.Clear();
        Input.Clear();
        for (var i = 0; i < Resets.Count; i++)
            Guard(Resets[i]);
        Settings.Finish();
    }

    internal static void TreeChanged(Transform at)
    {
        if (at is RectTransform)
            TreeVersion++;
    }

    /// <summary>Gives an enabled component its steps, the first-frame hook before all others.</summary>
    internal static void Enter(Component component)
    {
        if (component.Started)
            Join(component);
        else if (component.Kind.Steps && (component.Lists & IsStarting) == 0)
        {
            component.Lists |= IsStarting;
            starting.Add(component);
        }
    }

    internal static void Leave(Component component)
    {
        Ticks.Leave(component);
        Frames.Leave(component);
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
        while (starting.Count > 0)
        {
            (starting, started) = (started, starting);
            started.Sort(StepList.ByOrder);
            foreach (var component in started)
            {
                component.Lists &= ~IsStarting;
                component.Start();
                if (component.Live)
                    Join(component);
            }

            started.Clear();
        }
    }

    static void Reload()
    {
        Clear();
        // What the old scene still asked for while it went is done with this, too.
        var root = next!;
        next = null;
        Guard(() => EngineObject.Instantiate(root).Name = root.Name);
    }
}
