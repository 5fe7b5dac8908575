using System;
using System.Collections;
using System.Collections.Generic;

namespace Engine;

/// <summary>Behaviour or feature of a <see cref="SceneObject"/>. Subclasses override the hooks they need.</summary>
public abstract partial class Component : EngineObject
{
    bool enabled = true;
    bool live;
    List<Routine>? routines;

    protected Component() => Kind = ComponentKind.Of(GetType());

    /// <summary>Never null once the component was added; it stays readable after destruction.</summary>
    public SceneObject Object { get; internal set; } = null!;

    public Transform Transform => Object.Transform;

    public override string Name
    {
        get => Object is null ? "" : Object.Name;
        set => Object.Name = value;
    }

    [Stored]
    public bool Enabled
    {
        get => enabled;
        set
        {
            if (enabled == value)
                return;
            if (!value)
                TellLeaving();
            enabled = value;
            Settle();
        }
    }

    /// <summary>Enabled, on an active object and not destroyed.</summary>
    public bool Working => enabled && !Destroyed && Object is { ActiveInTree: true };

    internal ComponentKind Kind { get; }

    /// <summary>Between <see cref="OnEnabled"/> and <see cref="OnDisabled"/>, and not destroyed.</summary>
    internal bool Live => live && !Destroyed;

    /// <summary>Lists of steps that hold the component; each knows its own bit.</summary>
    internal int Lists { get; set; }

    /// <summary>Run of a <see cref="StepList"/> in which the component was last enabled.</summary>
    internal int EnabledIn { get; private set; }

    internal bool Created { get; private set; }

    internal bool Started { get; private set; }

    public T Add<T>() where T : Component, new() => Object.Add<T>();

    public T? Get<T>(Scope scope = Scope.Self) where T : class => Object.Get<T>(scope);

    public void GetAll<T>(Scope scope, List<T> into, bool activeOnly = false) where T : class => Object.GetAll(scope, into, activeOnly);

    public SceneObject? Find(string nameOrPath) => Object.Find(nameOrPath);

    /// <summary>Takes the steps to their first wait before it returns. They end with this component or when its object becomes inactive.</summary>
    public Routine Run(IEnumerator steps)
    {
        var routine = new Routine(this, steps);
        if (Destroyed || !Object.ActiveInTree)
        {
            Log.Warning($"{this} can't run a routine: its object is not active.");
            routine.Stop();
            return routine;
        }

        (routines ??= []).Add(routine);
        Routines.Start(routine);
        return routine;
    }

    /// <summary>Calls once after the given time, unless the component is destroyed before.</summary>
    public void After(double seconds, Action action, bool realTime = false) =>
        Timers.Add(this, action, seconds, double.NaN, realTime);

    /// <summary>Calls again and again until the component is destroyed.</summary>
    public void Every(double delay, double interval, Action action) => Timers.Add(this, action, delay, interval, false);

    public void StopRoutines()
    {
        for (var i = routines?.Count - 1 ?? -1; i >= 0; i--)
            if (i < routines!.Count)
                routines[i].Stop();
    }

    /// <summary>Runs inside the call that adds or copies the component, even below an inactive parent.</summary>
    protected virtual void OnCreated()
    {
    }

    protected virtual void OnEnabled()
    {
    }

    /// <summary>Runs once, after the first enabling and before any step or contact.</summary>
    protected virtual void OnFirstFrame()
    {
    }

    /// <summary>One physics step of 0.02 s.</summary>
    protected virtual void OnTick()
    {
    }

    protected virtual void OnFrame()
    {
    }

    /// <summary>After routines, tweens and animators have moved.</summary>
    protected virtual void OnLateFrame()
    {
    }

    protected virtual void OnDisabled()
    {
    }

    protected virtual void OnDestroyed()
    {
    }

    /// <summary>A camera is about to draw a renderer of this object.</summary>
    protected virtual void OnBeforeRender(Camera camera)
    {
    }

    /// <summary>A renderer of this object has come into the view of a camera.</summary>
    protected virtual void OnVisible()
    {
    }

    protected virtual void OnInvisible()
    {
    }

    /// <summary>The camera on this object has drawn.</summary>
    protected virtual void OnAfterRender()
    {
    }

    /// <summary>The machine goes to sleep.</summary>
    protected virtual void OnSuspended()
    {
    }

    protected virtual void OnResumed()
    {
    }

    protected virtual void OnFocus(bool focused)
    {
    }

    /// <summary>The program ends.</summary>
    protected virtual void OnQuit()
    {
    }

    /// <summary>
    /// Inside the call that disables, deactivates or destroys a live component, while everything still counts as present. It runs again, inside
    /// itself, when somebody whom it tells does one of these too: each run finishes what the outer ones have left.
    /// </summary>
    private protected virtual void OnLeaving()
    {
    }

    /// <summary>For setters: writes a field and tells whether that has changed it.</summary>
    private protected static bool Replace<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value))
            return false;
        field = value;
        return true;
    }

    internal void Create()
    {
        if (Created)
            return;
        Created = true;
        Guard(static c => c.OnCreated());
    }

    /// <summary>Runs the hook that brings the component in line with its switches and its object's.</summary>
    internal void Settle()
    {
        if (live == Working || !Created)
            return;
        live = !live;
        if (!live)
        {
            World.Leave(this);
            Guard(static c => c.OnDisabled());
            return;
        }

        EnabledIn = StepList.Runs;
        World.Enter(this);
        Guard(static c => c.OnEnabled());
    }

    /// <summary>Makes sure that <see cref="OnFirstFrame"/> has run; contacts ask for it before they are told.</summary>
    internal void Start()
    {
        if (Started || !Live)
            return;
        Started = true;
        Guard(static c => c.OnFirstFrame());
    }

    internal void Forget(Routine routine) => routines?.Remove(routine);

    internal void TellLeaving()
    {
        if (Live)
            Guard(static c => c.OnLeaving());
    }

    internal void BeforeRender(Camera camera)
    {
        try
        {
            OnBeforeRender(camera);
        }
        catch (Exception e)
        {
            Log.Exception(e, ToString());
        }
    }

    internal void Appear() => Guard(static c => c.OnVisible());

    internal void Vanish() => Guard(static c => c.OnInvisible());

    internal void AfterRender()
    {
        if (Kind.FollowsRendering && Live)
            Guard(static c => c.OnAfterRender());
    }

    internal void Tick() => OnTick();

    internal void Frame() => OnFrame();

    internal void LateFrame() => OnLateFrame();

    internal void Notify(Notice notice) => Guard(notice switch
    {
        Notice.Suspended => static c => c.OnSuspended(),
        Notice.Resumed => static c => c.OnResumed(),
        Notice.Focused => static c => c.OnFocus(true),
        Notice.Unfocused => static c => c.OnFocus(false),
        _ => static c => c.OnQuit(),
    });

    internal override void Release()
    {
        StopRoutines();
        if (!Created)
            return;
        Created = false;
        Guard(static c => c.OnDestroyed());
    }

    protected internal void Guard(Action hook)
    {
        try
        {
            hook();
        }
        catch (Exception e)
        {
            Log.Exception(e, ToString());
        }
    }

    /// <summary>For hooks that run often: nothing is allocated for a static call.</summary>
    internal void Guard(Action<Component> hook)
    {
        try
        {
            hook(this);
        }
        catch (Exception e)
        {
            Log.Exception(e, ToString());
        }
    }
}
