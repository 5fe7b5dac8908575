using System.Numerics;

namespace Engine;

/// <summary>What a finger does on the interface. One object follows it from its press to its release, so keep values and not the event.</summary>
public sealed class PointerEvent(int id = -1)
{
    /// <summary>That of the touch; the mouse is 0.</summary>
    public int Id { get; } = id;

    /// <summary>In stage pixels, y up, as all places here.</summary>
    public Vector2 Position { get; internal set; }

    /// <summary>Movement since the last event.</summary>
    public Vector2 Step { get; internal set; }

    public Vector2 PressPosition { get; internal set; }

    /// <summary>So far from where it went down that it drags.</summary>
    public bool HasMoved => Vector2.Distance(Position, PressPosition) > Pointer.DragThreshold * Canvas.StageScale;

    /// <summary>Object of the foremost graphic under the finger.</summary>
    public SceneObject? Hit { get; internal set; }

    /// <summary>The object that was told of the press.</summary>
    public SceneObject? PressTarget { get; internal set; }

    /// <summary>The object that gets the drag, known from the press on. While there is one, the interface owns the finger.</summary>
    public SceneObject? DragTarget { get; internal set; }

    /// <summary>True from the begin of a drag until everybody has been told of its end.</summary>
    public bool Dragging { get; internal set; }

    /// <summary>Notches of the wheel, up being positive.</summary>
    public float Wheel { get; internal set; }

    /// <summary>Handlers may leave a word here for those after them.</summary>
    public bool Used { get; set; }

    /// <summary>Where the finger is in the space of an object on a canvas.</summary>
    public Vector2 PositionIn(Transform transform) => PlaceIn(transform, Position);

    internal static Vector2 PlaceIn(Transform transform, Vector2 screen) =>
        transform.Object.Get<Canvas>(Scope.Parents) is { ShownBy: { } camera } && Canvas.TryMeet(transform, camera.Ray(screen), out var local, out _)
            ? local
            : default;
}
