using System.Collections.Generic;
using System.Numerics;

namespace Engine;

/// <summary>
/// Turns fingers, mouse and wheel into events of what they meet on the canvases. An event goes to the nearest object, from the foremost
/// graphic upwards, that handles its kind.
/// </summary>
public static class Pointer
{
    public const float DefaultDragThreshold = 10;

    const int Mouse = 0;

    static readonly List<PointerTrack> Tracks = [];
    static readonly List<Graphic> Hits = [];

    static Pointer() => World.OnReload(Tracks.Clear);

    /// <summary>Way of a finger, in canvas units, after which it drags.</summary>
    public static float DragThreshold { get; set; } = DefaultDragThreshold;

    /// <summary>What a finger is doing, or null for one that is not on the stage.</summary>
    public static PointerEvent? Get(int id) => Find(id)?.Event;

    /// <summary>Takes a finger from what it presses, which gets no click any more.</summary>
    public static void Withdraw(int id) => Find(id)?.Withdraw();

    /// <summary>Hands an event to the handlers of one object, also where no finger has made it.</summary>
    public static void Send(SceneObject? target, PointerStep step, PointerEvent? e = null)
    {
        if (target != null)
            PointerHandlers.Call(target, step, e ?? new PointerEvent());
    }

    /// <summary>Lists the graphics at a point of the stage, front first.</summary>
    public static void HitsAt(Vector2 position, List<Graphic> into) => Canvas.HitsAt(position, into);

    internal static SceneObject? HitAt(Vector2 position)
    {
        Canvas.HitsAt(position, Hits);
        var nearest = Hits.Count > 0 ? Hits[0].Object : null;
        Hits.Clear();
        return nearest;
    }

    internal static void Run()
    {
        var touches = Input.Touches;
        for (var i = 0; i < touches.Count; i++)
            Follow(touches[i]);
        if (Find(Mouse) is not { IsPressed: true } && Input.Hover is { } place)
            Track(Mouse).Hover(place);
        else if (Find(Mouse) is { IsPressed: false } gone)
            Leave(gone);
        if (Input.Wheel != 0)
            Scroll();
    }

    static void Follow(in Touch touch)
    {
        var track = Track(touch.Id);
        switch (touch.Phase)
        {
            case TouchPhase.Began:
                track.Press(touch.Position);
                break;
            case TouchPhase.Ended:
                track.Release(touch.Position);
                break;
            case TouchPhase.Cancelled:
                track.Cancel();
                break;
            default:
                track.Move(touch.Position);
                break;
        }

        if (!track.IsPressed && (touch.Id != Mouse || Input.Hover is null))
            Leave(track);
    }

    static void Leave(PointerTrack track)
    {
        track.Leave();
        Tracks.Remove(track);
    }

    static void Scroll()
    {
        var e = Get(Mouse) ?? new PointerEvent(Mouse) { Position = Input.PointerPosition, Hit = HitAt(Input.PointerPosition) };
        if (PointerHandlers.Nearest(e.Hit, PointerStep.Scroll) is not { } target)
            return;
        e.Wheel = Input.Wheel;
        Send(target, PointerStep.Scroll, e);
        e.Wheel = 0;
        Input.TakeWheel();
    }

    static PointerTrack? Find(int id)
    {
        foreach (var track in Tracks)
            if (track.Event.Id == id)
                return track;
        return null;
    }

    static PointerTrack Track(int id)
    {
        if (Find(id) is { } known)
            return known;
        var track = new PointerTrack(id);
        Tracks.Add(track);
        return track;
    }
}
