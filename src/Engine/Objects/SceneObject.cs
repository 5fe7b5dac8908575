using System;
using System.Collections.Generic;

namespace Engine;

/// <summary>A named node of the scene, made of components. Every object has a <see cref="Engine.Transform"/>.</summary>
public sealed class SceneObject : EngineObject
{
    readonly MemberList<Component> components = new();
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
            if (!value)
                Leave();
            active = value;
            UpdateActive();
        }
    }

    public bool ActiveInTree { get; private set; }

    public Transform Transform { get; private set; }

    /// <summary>The object's transform as a rectangle, or null where it is none.</summary>
    public RectTransform? Rect => Transform as RectTransform;

    /// <summary>Destroyed ones stay among them until the end of the frame.</summary>
    public MemberList<Component> Components => components;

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

    public T? Get<T>(Scope scope = Scope.Self) where T : class => scope switch
    {
        Scope.Parents => Own<T>() ?? Transform.Parent?.Object.Get<T>(Scope.Parents),
        Scope.Children => First<T>(false),
        _ => Own<T>(),
    };

    /// <summary>Adds all that fit to the list: parents first, children in sibling order.</summary>
    public void GetAll<T>(Scope scope, List<T> into, bool activeOnly = false) where T : class
    {
        if (Destroyed || activeOnly && !ActiveInTree)
            return;
        foreach (var component in components.Span)
            if (component is T found && !component.Destroyed)
                into.Add(found);
        if (scope == Scope.Parents)
            Transform.Parent?.Object.GetAll(scope, into, activeOnly);
        else if (scope == Scope.Children)
            foreach (var child in Transform.Children.Span)
                child.Object.GetAll(scope, into, activeOnly);
    }

    /// <summary>Finds "j_head" anywhere below, or "Root/j_spine1" as a path from here; inactive objects too.</summary>
    public SceneObject? Find(string nameOrPath) => Find(nameOrPath, false);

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
        components.Replace(plain, rect);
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

    /// <summary>The first of that kind here or below, parents before children.</summary>
    internal T? First<T>(bool activeOnly) where T : class
    {
        if (activeOnly && !ActiveInTree)
            return null;
        if (Own<T>() is { } own)
            return own;
        foreach (var child in Transform.Children.Span)
            if (child.Object.First<T>(activeOnly) is { } found)
                return found;
        return null;
    }

    internal SceneObject? Find(string nameOrPath, bool activeOnly) =>
        Destroyed ? null : nameOrPath.Contains('/') ? FindPath(nameOrPath, activeOnly) : FindBelow(nameOrPath, activeOnly);

    internal void SetActiveSilently(bool value) => active = value;

    internal void Remove(Component component)
    {
        components.Remove(component);
        TouchListeners?.Remove(component);
    }

    /// <summary>Creation hooks of a fresh copy, parents first, and then what is enabled in it, wherever those hooks have moved it.</summary>
    internal void WakeTree()
    {
        Mark();
        List<Component> all = [];
        GetAll(Scope.Children, all);
        foreach (var component in all)
            if (!component.Destroyed)
                component.Create();
        foreach (var component in all)
            component.Settle();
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
        foreach (var component in components)
            component.TellLeaving();
        foreach (var child in Transform.Children)
            child.Object.Leave();
    }

    /// <summary>Enables and disables the components here and below as the switches above them say.</summary>
    internal void SettleTree()
    {
        foreach (var component in components)
        {
            if (!ActiveInTree)
                component.StopRoutines();
            component.Settle();
        }

        foreach (var child in Transform.Children)
            child.Object.SettleTree();
    }

    internal override void Release()
    {
        foreach (var child in Transform.Children)
            child.Object.Release();
        foreach (var component in components)
            component.Release();
    }

    void Require(Type type)
    {
        if (type == typeof(RectTransform) || type == typeof(Transform))
            throw new InvalidOperationException("Every object has a transform already; a component that needs a rectangle makes it one.");
        foreach (var needed in ComponentKind.Of(type).Needs)
            if (needed == typeof(RectTransform))
                MakeRect();
            else if (!Has(needed))
                Add(needed);
    }

    void Attach(Component component)
    {
        if (IsTemplate)
            return;
        component.Create();
        component.Settle();
    }

    bool Has(Type type)
    {
        foreach (var component in components.Span)
            if (type.IsInstanceOfType(component) && !component.Destroyed)
                return true;
        return false;
    }

    void Mark()
    {
        var now = active && !Destroyed && (Transform.Parent is not { } parent || parent.Object.ActiveInTree);
        if (now == ActiveInTree)
            return;
        ActiveInTree = now;
        World.TreeChanged(Transform);
        foreach (var child in Transform.Children.Span)
            child.Object.Mark();
    }

    T? Own<T>() where T : class
    {
        if (!Destroyed)
            foreach (var component in components.Span)
                if (component is T found && !component.Destroyed)
                    return found;
        return null;
    }

    SceneObject? FindPath(ReadOnlySpan<char> path, bool activeOnly)
    {
        var slash = path.IndexOf('/');
        var first = slash < 0 ? path : path[..slash];
        foreach (var child in Transform.Children.Span)
            if (first.SequenceEqual(child.Object.name) && (!activeOnly || child.Object.ActiveInTree)
                && (slash < 0 ? child.Object : child.Object.FindPath(path[(slash + 1)..], activeOnly)) is { } found)
                return found;
        return null;
    }

    SceneObject? FindBelow(string wanted, bool activeOnly)
    {
        foreach (var child in Transform.Children.Span)
            if (child.Object.name == wanted && (!activeOnly || child.Object.ActiveInTree))
                return child.Object;
        foreach (var child in Transform.Children.Span)
            if (child.Object.FindBelow(wanted, activeOnly) is { } found)
                return found;
        return null;
    }
}
