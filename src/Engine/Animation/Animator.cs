using System;
using System.Collections.Generic;

namespace Engine;

/// <summary>
/// Moves the objects below it by the states of a graph. States and parameters are known by the CRC-32 of their names. When its object is
/// shown, it starts anew in the default state, unless it was told to play another while hidden.
/// </summary>
public sealed class Animator : Component, IAnimated
{
    readonly List<AnimatorLayer> layers = [];
    readonly Dictionary<int, float> values = [];
    StateGraph? graph;
    ClipTable? resolved;
    int resolvedVersion;
    Pose? pose;
    Renderer? watched;
    int enabledIn = -1;
    bool wasHidden = true;
    bool holdsPlay;
    bool unposed;

    /// <summary>The graph and its clips. Another table keeps state, time and parameters.</summary>
    [Stored]
    public ClipTable? Table { get; set; }

    [Stored]
    public float Speed { get; set; } = 1;

    /// <summary>While no camera sees what it shows, time goes on and the objects below rest.</summary>
    [Stored]
    public bool CullBones { get; set; } = true;

    /// <summary>What it shows, if that isn't the renderer on the same object.</summary>
    [Stored]
    public Renderer? Shown { get; set; }

    /// <summary>Off, neither time goes on nor is the pose written.</summary>
    public bool Running { get; set; } = true;

    /// <summary>It has a graph and plays a state of it.</summary>
    public bool Initialized => Refresh() && layers[0].Current.State is not null;

    public IReadOnlyList<GraphParameter> Parameters => Table?.Graph?.Parameters ?? [];

    /// <summary>What the first layer plays; until a cross-fade ends, that is its source.</summary>
    public StateInfo State => StateOn(0);

    public bool InTransition => Refresh() && layers[0].InTransition;

    /// <summary>Clips of the first layer's state that have a part in the pose.</summary>
    public ReadOnlySpan<Clip> CurrentClips => Refresh() ? layers[0].Current.Clips : [];

    /// <summary>Those of the state that the first layer fades to.</summary>
    public ReadOnlySpan<Clip> NextClips => Refresh() ? layers[0].Next.Clips : [];

    internal Pose Pose => pose ??= new Pose(Object);

    public StateInfo StateOn(int layer) => Refresh() && layer < layers.Count ? layers[layer].Current.Info : default;

    /// <summary>Whether a layer has the state; −1 asks all.</summary>
    public bool HasState(int state, int layer = -1) => FindState(state, layer).State is not null;

    /// <summary>Starts a state, at a time in lengths of it. It plays on the first layer that has it, unless one is named.</summary>
    public bool Play(int state, int layer = -1, float time = 0)
    {
        if (Known(state, layer) is not (var on, { } found))
            return false;
        holdsPlay |= !Live;
        on.Play(found, time);
        return true;
    }

    /// <summary>Passes over to a state within a share of the current one's length.</summary>
    public bool CrossFade(int state, float share, int layer = -1)
    {
        if (Known(state, layer) is not (var on, { } found))
            return false;
        holdsPlay |= !Live;
        on.CrossFade(found, share);
        return true;
    }

    /// <summary>Moves on at once, beside the frame's own step. With 0, changes show within the call.</summary>
    public void Update(float seconds)
    {
        if (!Refresh())
            return;
        Move(seconds);
        WritePose();
    }

    public float Get(int parameter) => values.GetValueOrDefault(parameter);

    public bool Is(int parameter) => Get(parameter) > 0.5f;

    public void Set(int parameter, float value) => values[parameter] = value;

    /// <summary>Turns a switch or a trigger.</summary>
    public void Set(int parameter, bool on) => values[parameter] = on ? 1 : 0;

    void IAnimated.Advance()
    {
        if (!Running || !Refresh())
            return;
        Move(enabledIn == Clock.Frame ? 0 : Clock.Delta * Speed);
        unposed = CullBones && watched is { Visible: false, Destroyed: false };
        if (!unposed)
            WritePose();
    }

    /// <summary>What the table has for the motion now, tied to this body.</summary>
    internal BoundClip? Bind(GraphMotion motion) => (resolved![motion.Slot] ?? motion.Clip) is { } clip ? Pose.Bind(clip) : null;

    /// <summary>A transition has followed the parameter.</summary>
    internal void Use(int parameter)
    {
        if (graph!.Find(parameter) is { Kind: ParameterKind.Trigger })
            values[parameter] = 0;
    }

    protected override void OnEnabled()
    {
        Animators.Add(this);
        enabledIn = Clock.Frame;
        watched = Shown != null ? Shown : Get<Renderer>();
        unposed = true;
        if (wasHidden && Refresh())
            Restart();
        wasHidden = false;
        holdsPlay = false;
    }

    protected override void OnDisabled()
    {
        Animators.Remove(this);
        wasHidden = !Object.ActiveInTree;
    }

    /// <summary>The objects below go back to rest, for whoever moves them next.</summary>
    protected override void OnDestroyed()
    {
        if (Object != null)
            pose?.Rest();
    }

    /// <summary>What comes into view is drawn in its pose of now, not in that of its last appearance.</summary>
    protected override void OnBeforeRender(Camera camera)
    {
        if (unposed && Running && Refresh())
            WritePose();
    }

    void Restart()
    {
        foreach (var parameter in graph!.Parameters)
            Use(parameter.Id);
        if (holdsPlay)
            return;
        for (var i = 0; i < layers.Count; i++)
            layers[i].Play(graph.Layers[i].Default, 0);
    }

    /// <summary>Takes over a change of table or clips; false without a graph.</summary>
    bool Refresh()
    {
        if (Table == null || Table.Graph == null)
            return false;
        if (ReferenceEquals(resolved, Table) && resolvedVersion == Table.Version)
            return true;
        resolved = Table;
        resolvedVersion = Table.Version;
        if (!ReferenceEquals(graph, Table.Graph))
            Adopt(Table.Graph);
        foreach (var layer in layers)
            layer.Resolve();
        return true;
    }

    void Adopt(StateGraph other)
    {
        graph = other;
        foreach (var parameter in other.Parameters)
            values.TryAdd(parameter.Id, parameter.Default);
        if (layers.Count > other.Layers.Count)
            layers.RemoveRange(other.Layers.Count, layers.Count - other.Layers.Count);
        while (layers.Count < other.Layers.Count)
            layers.Add(new AnimatorLayer(this, layers.Count));
        for (var i = 0; i < layers.Count; i++)
            layers[i].Adopt(other.Layers[i]);
    }

    void Move(double seconds)
    {
        for (var i = 0; i < layers.Count; i++)
            layers[i].Advance(seconds, graph!.Layers[i]);
    }

    void WritePose()
    {
        unposed = false;
        Pose.Begin();
        foreach (var layer in layers)
            layer.Mix(Pose);
        Pose.Write();
    }

    (AnimatorLayer Layer, GraphState? State) Known(int state, int layer)
    {
        var found = FindState(state, layer);
        if (found.State is null)
            Log.Warning($"{this} has no state {state}{(Table == null ? ", for it has no clip table" : "")}.");
        return found;
    }

    (AnimatorLayer Layer, GraphState? State) FindState(int state, int layer)
    {
        if (Refresh())
            for (var i = Math.Max(layer, 0); i < (layer < 0 ? layers.Count : Math.Min(layer + 1, layers.Count)); i++)
                if (graph!.Layers[i].Find(state) is { } found)
                    return (layers[i], found);
        return default;
    }
}
