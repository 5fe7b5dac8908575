using System;
using System.Collections.Generic;
using System.Numerics;

namespace Engine;

/// <summary>
/// Fingers, pinch and the back key. Whoever owns the real devices, or a test, tells of them with the upper methods; each change lasts for
/// at least one frame, so that no quick tap is lost.
/// </summary>
public static class Input
{
    const double TapPause = 0.3;
    const double PinchLasts = 0.3;

    static readonly List<Touch> Current = [];
    static readonly List<Change> Pending = [];
    static readonly Dictionary<int, (double Time, Vector2 Place, int Count)> LastTaps = [];
    static float wheel;
    static double pinchEnds;

    public static IReadOnlyList<Touch> Touches => Current;

    /// <summary>Distance between two fingers in stage pixels, 0 without; the wheel pretends one.</summary>
    public static float Pinch { get; private set; }

    /// <summary>Escape is down.</summary>
    public static bool BackHeld { get; set; }

    /// <summary>Off, only one finger counts.</summary>
    public static bool MultiTouch { get; set; } = true;

    /// <summary>Where the mouse or the last finger is.</summary>
    public static Vector2 PointerPosition { get; private set; }

    /// <summary>Place of a mouse without its button down; null while there is none on the stage.</summary>
    internal static Vector2? Hover { get; private set; }

    /// <summary>Notches of the wheel in this frame, until a scroll handler takes them.</summary>
    internal static float Wheel { get; private set; }

    public static void Press(int id, Vector2 position) => Pending.Add(new Change(id, position, TouchPhase.Began));

    /// <summary>Also for a mouse without a button down.</summary>
    public static void Move(int id, Vector2 position) => Pending.Add(new Change(id, position, TouchPhase.Moved));

    public static void Release(int id, Vector2 position) => Pending.Add(new Change(id, position, TouchPhase.Ended));

    public static void Scroll(float notches) => wheel += notches;

    /// <summary>Ends all touches without a tap, as when the window loses its focus.</summary>
    public static void CancelAll()
    {
        foreach (var touch in Current)
            Pending.Add(new Change(touch.Id, touch.Position, TouchPhase.Cancelled));
    }

    internal static void BeginFrame()
    {
        Settle();
        var taken = 0;
        while (taken < Pending.Count && TryApply(Pending[taken]))
            taken++;
        Pending.RemoveRange(0, taken);
        (Wheel, wheel) = (wheel, 0);
    }

    /// <summary>A scroll handler has used the wheel; it makes no pinch.</summary>
    internal static void TakeWheel() => Wheel = 0;

    /// <summary>After the interface had its chance to take the wheel.</summary>
    internal static void UpdatePinch()
    {
        if (Current.Count > 1)
            Pinch = Vector2.Distance(Current[0].Position, Current[1].Position);
        else if (Wheel != 0)
        {
            var start = Pinch > 0 ? Pinch : Screen.Height / 4f;
            Pinch = Math.Max(start + Wheel * Screen.Height / 20f, 1);
            pinchEnds = Clock.RealTime + PinchLasts;
        }
        else if (Clock.RealTime >= pinchEnds)
            Pinch = 0;
    }

    internal static void Clear()
    {
        Current.Clear();
        Pending.Clear();
        LastTaps.Clear();
        (Pinch, wheel, BackHeld, Hover) = (0, 0, false, null);
    }

    static void Settle()
    {
        Current.RemoveAll(static t => t.Phase is TouchPhase.Ended or TouchPhase.Cancelled);
        for (var i = 0; i < Current.Count; i++)
            Current[i] = Current[i] with { Phase = TouchPhase.Stationary };
    }

    /// <summary>False when the change has to wait, because the touch has just begun or ended.</summary>
    static bool TryApply(Change change)
    {
        var position = Vector2.Clamp(change.Position, Vector2.Zero, new Vector2(Screen.Width, Screen.Height));
        var at = Current.FindIndex(t => t.Id == change.Id);
        if (at < 0)
        {
            // A mouse is pressed where it stood before, fingers come from anywhere.
            if (change.Id == 0)
                Hover = IsOnStage(change.Position) && (change.Phase == TouchPhase.Moved || Hover == position) ? position : null;
            PointerPosition = position;
            if (change.Phase == TouchPhase.Began && IsOnStage(change.Position) && (MultiTouch || Current.Count == 0))
                Current.Add(new Touch(change.Id, position, TouchPhase.Began, CountTap(change.Id, position)));
            return true;
        }

        var touch = Current[at];
        if (touch.Phase is TouchPhase.Ended or TouchPhase.Cancelled || touch.Phase == TouchPhase.Began && change.Phase != TouchPhase.Moved)
            return false;
        PointerPosition = position;
        if (change.Id == 0 && Hover is not null)
            Hover = position;
        var phase = touch.Phase == TouchPhase.Began ? TouchPhase.Began : change.Phase;
        Current[at] = touch with { Position = position, Phase = phase };
        return true;
    }

    static bool IsOnStage(Vector2 position) =>
        position is { X: >= 0, Y: >= 0 } && position.X <= Screen.Width && position.Y <= Screen.Height;

    static int CountTap(int id, Vector2 position)
    {
        var again = LastTaps.TryGetValue(id, out var last)
            && Clock.RealTime - last.Time < TapPause && Vector2.Distance(last.Place, position) < Screen.Height / 40f;
        var count = again ? last.Count + 1 : 1;
        LastTaps[id] = (Clock.RealTime, position, count);
        return count;
    }

    readonly record struct Change(int Id, Vector2 Position, TouchPhase Phase);
}
