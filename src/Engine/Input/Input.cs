using System;
using System.Collections.Generic;
using System.Numerics;

namespace Engine;

/// <summary>
/// Fingers, pinch and the back key. Whoever owns the real devices, or a test, tells of them with the upper methods; each change lasts for
/// at least one frame, so that no quick tap or stroke is lost.
/// </summary>
public static class Input
{
    const double TapPause = 0.3;
    const double PinchLasts = 0.3;

    static readonly List<Touch> Current = [];
    static readonly List<Change> Pending = [];
    static readonly Dictionary<int, (double Time, Vector2 Place, int Count)> LastTaps = [];
    static float wheel;
    static float turned;
    static double pinchEnds;
    static bool backIsDown;
    static bool backWasPressed;
    static bool backHeld;

    public static IReadOnlyList<Touch> Touches => Current;

    /// <summary>Distance between two fingers in stage pixels, 0 without; the wheel pretends one.</summary>
    public static float Pinch { get; private set; }

    /// <summary>Escape is down. What is set counts from the next frame on, and for at least one.</summary>
    public static bool BackHeld
    {
        get => backHeld;
        set
        {
            backIsDown = value;
            backWasPressed |= value;
        }
    }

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

    /// <summary>Ends a touch without a tap. A mouse without its button down is then nowhere on the stage.</summary>
    public static void Cancel(int id) => Pending.Add(new Change(id, default, TouchPhase.Cancelled));

    /// <summary>As when the window loses its focus.</summary>
    public static void CancelAll()
    {
        foreach (var touch in Current)
            Cancel(touch.Id);
        for (int i = 0, count = Pending.Count; i < count; i++)
            if (Pending[i].Phase == TouchPhase.Began)
                Cancel(Pending[i].Id);
    }

    internal static void BeginFrame()
    {
        Settle();
        var taken = 0;
        while (taken < Pending.Count && TryApply(Pending[taken]))
            taken++;
        Pending.RemoveRange(0, taken);
        (Wheel, wheel) = (wheel, 0);
        (backHeld, backWasPressed) = (backIsDown || backWasPressed, false);
    }

    /// <summary>A scroll handler has used the wheel; it makes no pinch.</summary>
    internal static void TakeWheel() => Wheel = 0;

    /// <summary>After the interface had its chance to take the wheel.</summary>
    internal static void UpdatePinch()
    {
        if (Current.Count > 1)
            Pinch = Vector2.Distance(Current[0].Position, Current[1].Position);
        else if (Wheel != 0 || turned != 0)
        {
            // Who zooms by the change has to see the start first.
            turned += Wheel;
            (Pinch, turned) = Pinch == 0 ? (Screen.Height / 4f, turned) : (Math.Max(Pinch + turned * Screen.Height / 20f, 1), 0);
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
        (Pinch, wheel, turned, Hover) = (0, 0, 0, null);
        backIsDown = backWasPressed = backHeld = false;
    }

    static void Settle()
    {
        Current.RemoveAll(static t => t.Phase is TouchPhase.Ended or TouchPhase.Cancelled);
        for (var i = 0; i < Current.Count; i++)
            Current[i] = Current[i] with { Phase = TouchPhase.Stationary };
    }

    /// <summary>False when the change has to wait, because the touch has just begun or ended, or a stroke would end unseen.</summary>
    static bool TryApply(Change change)
    {
        var position = Vector2.Clamp(change.Position, Vector2.Zero, new Vector2(Screen.Width, Screen.Height));
        var at = Find(change.Id);
        if (at < 0)
        {
            if (change.Phase == TouchPhase.Cancelled)
            {
                Hover = change.Id == 0 ? null : Hover;
                return true;
            }

            // A mouse is pressed where it stood before, fingers come from anywhere.
            if (change.Id == 0)
                Hover = IsOnStage(change.Position) && (change.Phase == TouchPhase.Moved || Hover == position) ? position : null;
            PointerPosition = position;
            if (change.Phase == TouchPhase.Began && IsOnStage(change.Position) && (MultiTouch || Current.Count == 0))
                Current.Add(new Touch(change.Id, position, TouchPhase.Began, CountTap(change.Id, position)));
            return true;
        }

        var touch = Current[at];
        if (touch.Phase is TouchPhase.Began or TouchPhase.Ended or TouchPhase.Cancelled
            || touch.Phase == TouchPhase.Moved && change.Phase == TouchPhase.Ended)
            return false;
        if (change.Phase == TouchPhase.Cancelled)
            position = touch.Position;
        PointerPosition = position;
        if (change.Id == 0 && Hover is not null)
            Hover = position;
        Current[at] = touch with { Position = position, Phase = change.Phase };
        return true;
    }

    static int Find(int id)
    {
        for (var i = 0; i < Current.Count; i++)
            if (Current[i].Id == id)
                return i;
        return -1;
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
