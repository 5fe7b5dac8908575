/*
 * Finds out by reflection which hooks a component class overrides, and reads its order and needs
 * from attributes. Each Component asks Of for its kind when constructed, and the cache by type
 * spares later instances the reflection.
 */
using System;
using System.Collections.Concurrent;
using System.Reflection;

namespace Engine;

/// <summary>What a component class needs and which steps it takes, found out once for each class.</summary>
sealed class ComponentKind
{
    static readonly ConcurrentDictionary<Type, ComponentKind> Known = new();

    ComponentKind(Type type)
    {
        Order = type.GetCustomAttribute<UpdateOrderAttribute>(true)?.Order ?? 0;
        Needs = type.GetCustomAttribute<NeedsAttribute>(true)?.Types ?? [];
        Ticks = Overrides(type, "OnTick");
        Frames = Overrides(type, "OnFrame");
        LateFrames = Overrides(type, "OnLateFrame");
        // A class that overrides only OnFirstFrame takes steps too, though the three flags above
        // are all false.
        Steps = Ticks || Frames || LateFrames || Overrides(type, "OnFirstFrame");
        WatchesRendering = Overrides(type, "OnBeforeRender", typeof(Camera)) || Overrides(type, "OnVisible") || Overrides(type, "OnInvisible");
        FollowsRendering = Overrides(type, "OnAfterRender");
        Touches = Overrides(type, "OnTriggerBegin", typeof(Collider2D)) || Overrides(type, "OnTriggerStay", typeof(Collider2D)) ||
            Overrides(type, "OnTriggerEnd", typeof(Collider2D)) || Overrides(type, "OnContactBegin", typeof(Contact2D)) ||
            Overrides(type, "OnContactStay", typeof(Contact2D)) || Overrides(type, "OnContactEnd", typeof(Contact2D));
    }

    public int Order { get; }

    public Type[] Needs { get; }

    public bool Ticks { get; }

    public bool Frames { get; }

    public bool LateFrames { get; }

    /// <summary>Takes any step, the first-frame hook included.</summary>
    public bool Steps { get; }

    public bool WatchesRendering { get; }

    public bool FollowsRendering { get; }

    /// <summary>Wants to hear of triggers or contacts.</summary>
    public bool Touches { get; }

    /// <summary>
    /// Threads that ask at the same moment may each build a kind, but GetOrAdd hands all of them
    /// the one it has stored.
    /// </summary>
    public static ComponentKind Of(Type type) => Known.GetOrAdd(type, t => new ComponentKind(t));

    /// <summary>
    /// The lookup finds the most derived version, so an override in a class between Component and
    /// the type counts as well. Hooks are found by name and exact argument types: if one is renamed
    /// or its arguments change without the strings here, GetMethod returns null and constructing a
    /// component throws.
    /// </summary>
    static bool Overrides(Type type, string hook, params Type[] arguments) =>
        type.GetMethod(hook, BindingFlags.Instance | BindingFlags.NonPublic, arguments)!.DeclaringType != typeof(Component);
}
