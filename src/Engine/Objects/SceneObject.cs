using System;
using System.Collections.Generic;

namespace Engine;

/// <summary>A named node of the scene, made of components. Every object has a <see cref="Engine.Transform"/>.</summary>
public sealed class SceneObject : EngineObject
{
    readonly List<Component> components = [];
    string name = "";
    bool active = true;

    public SceneObject(string name, Transform? parent = null) : this(name, parent, false)
    {
    }

    SceneObject(string name, Transform? parent, bool isTemplate)
    {
        this.name = name;
        parent = parent == null ? null : parent;
        IsTemplate = isTemplate || parent is { Object.IsTemplate: true };
        Transform = new Transform { Object = this };
        components.Add(Transform);
        Transform.Hang(parent);
        ActiveInTree = !IsTemplate && parent is null or { Object.ActiveInTree: true };
        Attach(Transform);
    }

    public override string Name
    {
        get => name;
        set => name = value;
    }

    [Stored]
    public string Tag { get; set; } = "";

    /// <summary>Number from 0 to 31; see <see cref="Layers"/>.</summary>
    [Stored]
    public int Layer
    {
        get;
        set => field = value is >= 0 and < 32 ? value : throw new ArgumentOutOfRangeException(nameof(value), value, "A layer is a number from 0 to 31; is its name defined?");
    }

    /// <summary>The object's own switch; <see cref="ActiveInTree"/> is the result with those of its parents.</summary>
    public bool Active
    {
        get => active;
        set
        {
            if (active == value)
                return;
            if (!value && ActiveInTree)
                Leave();
            active = value;
            UpdateActive();
        }
    }

    public bool ActiveInTree { get; private set; }

    public Transform Transform { get; private set; }

    /// <summary>The object's transform as a rectangle, or null where it is none.</summary>
    public RectTransform? Rect => Transform as RectTransform;

    public IReadOnlyList<Component> Components => components;

    /// <summary>Some component wants to know when the object's renderers are drawn.</summary>
    internal bool WatchesRendering { get; private set; }

    /// <summary>Components that want to hear of triggers or contacts, if there are any.</summary>
    internal List<Component>? TouchListeners { get; private set; }

    /// <summary>Part of a tree that is only copied or written: none of its hooks ever run.</summary>
    public bool IsTemplate { get; private set; }

    /// <summary>Root of a tree that is only to be stored or copied.</summary>
    public static SceneObject Template(string name) => new(name, null, true);

    public T Add<T>() where T : Component, new()
    {
        Require(typeof(T));
        var component = new T();
        AddMade(component);
        return component;
    }

    public Component Add(Type type)
    {
        Require(type);
        var component = (Component)Activator.CreateInstance(type)!;
        AddMade(component);
        return component;
    }

    public T? Get<T>(Scope scope = Scope.Self) where T : class
    {
        if (Destroyed)
            return null;
        foreach (var component in components)
            if (component is T { } found && !component.Destroyed)
                return found;
        return scope switch
        {
            Scope.Parents => Transform.Parent is { } parent ? parent.Object.Get<T>(Scope.Parents) : null,
            Scope.Children => FirstBelow<T>(),
            _ => null,
        };
    }

    /// <summary>Adds all that fit to the list: parents first, children in sibling order.</summary>
    public void GetAll<T>(Scope scope, List<T> into, bool activeOnly = false) where T : class
    {
        if (Destroyed || activeOnly && !ActiveInTree)
            return;
        foreach (var component in components)
            if (component is T found && !component.Destroyed)
                into.Add(found);
        if (scope == Scope.Parents)
            Transform.Parent?.Object.GetAll(scope, into, activeOnly);
        else if (scope == Scope.Children)
            foreach (var child in Transform.Children)
                child.Object.GetAll(scope, into, activeOnly);
    }

    /// <summary>Finds "j_head" anywhere below, or "Root/j_spine1" as a path from here; inactive objects too.</summary>
    public SceneObject? Find(string nameOrPath) =>
        nameOrPath.Contains('/') ? FindPath(nameOrPath) : FindBelow(nameOrPath);

    public void SetLayer(int layer, bool children)
    {
        Layer = layer;
        if (!children)
            return;
        foreach (var child in Transform.Children)
            child.Object.SetLayer(layer, true);
    }

    /// <summary>Turns the transform into a rectangle, in place; components that need one do so by themselves.</summary>
    public RectTransform MakeRect()
    {
        if (Transform is RectTransform already)
            return already;
        var plain = Transform;
        var rect = new RectTransform { Object = this };
        components[components.IndexOf(plain)] = rect;
        Transform = rect;
        rect.TakeOver(plain);
        plain.Destroyed = true;
        Attach(rect);
        return rect;
    }

    internal void AddMade(Component component)
    {
        AddSilently(component);
        Attach(component);
    }

    /// <summary>Lets a copied component in, whose hooks run later with <see cref="WakeTree"/>.</summary>
    internal void AddSilently(Component component)
    {
        component.Object = this;
        components.Add(component);
        WatchesRendering |= component.Kind.WatchesRendering;
        if (component.Kind.Touches)
            (TouchListeners ??= []).Add(component);
        World.TreeChanged(Transform);
    }

    internal void SetActiveSilently(bool value) => active = value;

    internal void Remove(Component component)
    {
        components.Remove(component);
        TouchListeners?.Remove(component);
    }

    /// <summary>Creation hooks of a fresh copy, parents first, and then what is enabled in it.</summary>
    internal void WakeTree()
    {
        CreateTree();
        UpdateActive();
    }

    /// <summary>Brings this object and all below in line with the switches above them.</summary>
    internal void UpdateActive()
    {
        var before = ActiveInTree;
        if (IsTemplate)
            return;
        Mark();
        if (ActiveInTree != before)
            SettleTree();
    }

    /// <summary>Tells live components below that they are about to stop, and ends routines.</summary>
    internal void Leave()
    {
        for (var i = 0; i < components.Count; i++)
            if (components[i].Live)
                components[i].TellLeaving();
        foreach (var child in Transform.Children)
            child.Object.Leave();
    }

    internal override void Release()
    {
        foreach (var component in components.ToArray())
            component.Release();
    }

    void Require(Type type)
    {
        if (type == typeof(RectTransform) || type == typeof(Transform))
            throw new InvalidOperationException("Every object has a transform already; a component that needs a rectangle makes it one.");
        foreach (var needed in ComponentKind.Of(type).Needs)
            if (needed == typeof(RectTransform))
                MakeRect();
            else if (!components.Exists(c => needed.IsInstanceOfType(c) && !c.Destroyed))
                Add(needed);
    }

    void Attach(Component component)
    {
        if (IsTemplate)
            return;
        component.Create();
        component.Settle();
    }

    void CreateTree()
    {
        for (var i = 0; i < components.Count; i++)
            if (!components[i].Destroyed)
                components[i].Create();
        foreach (var child in Transform.Children)
            child.Object.CreateTree();
    }

    void Mark()
    {
        var now = active && !Destroyed && (Transform.Parent is not { } parent || parent.Object.ActiveInTree);
        if (now == ActiveInTree)
            return;
        ActiveInTree = now;
        World.TreeChanged(Transform);
        foreach (var child in Transform.Children)
            child.Object.Mark();
    }

    void SettleTree()
    {
        for (var i = 0; i < components.Count; i++)
        {
            if (!ActiveInTree)
                components[i].StopRoutines();
            components[i].Settle();
        }

        foreach (var child in Transform.Children)
            child.Object.SettleTree();
    }

    T? FirstBelow<T>() where T : class
    {
        foreach (var child in Transform.Children)
            if (child.Object.Get<T>(Scope.Children) is { } found)
                return found;
        return null;
    }

    SceneObject? FindPath(string path)
    {
        var at = this;
        foreach (var part in path.Split('/'))
        {
            SceneObject? next = null;
            foreach (var child in at.Transform.Children)
                if (next is null && child.Object.name == part)
                    next = child.Object;
            if (next is null)
                return null;
            at = next;
        }

        return at;
    }

    SceneObject? FindBelow(string wanted)
    {
        foreach (var child in Transform.Children)
            if (child.Object.name == wanted)
                return child.Object;
        foreach (var child in Transform.Children)
            if (child.Object.FindBelow(wanted) is { } found)
                return found;
        return null;
    }
}
