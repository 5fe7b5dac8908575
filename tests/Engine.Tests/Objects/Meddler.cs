/*
 * Hands each hook to a delegate set by the test and does nothing where none is set. WhenCreated is
 * static and is given the component, because OnCreated runs inside Add, before the caller has
 * anything to set a delegate on.
 */
using System;

/// <summary>Does in its hooks what a test tells it to.</summary>
public sealed class Meddler : Component
{
    public static Action<Meddler>? WhenCreated { get; set; }

    public Action? WhenEnabled { get; set; }

    public Action? WhenLeaving { get; set; }

    public Action? WhenFirst { get; set; }

    public Action? WhenFrame { get; set; }

    public Action? WhenDestroyed { get; set; }

    protected override void OnCreated() => WhenCreated?.Invoke(this);

    protected override void OnEnabled() => WhenEnabled?.Invoke();

    private protected override void OnLeaving() => WhenLeaving?.Invoke();

    protected override void OnFirstFrame() => WhenFirst?.Invoke();

    protected override void OnFrame() => WhenFrame?.Invoke();

    protected override void OnDestroyed() => WhenDestroyed?.Invoke();
}
