using System;
using System.Collections.Generic;
using System.Numerics;

namespace Engine;

/// <summary>Moves content behind a window. Content that fits stands where its pivot says: 0 left or below, 1 right or above.</summary>
public class ScrollView : Control, IDrag, IPressWithin, IScroll
{
    /// <summary>Canvas units for each notch of the wheel.</summary>
    const float WheelStep = 60;

    /// <summary>Share of the speed that is left after a second.</summary>
    const float Glide = 0.135f;

    /// <summary>Speed below which content stands.</summary>
    const float Stillness = 1;

    /// <summary>How fast overstretched content swings back.</summary>
    const float Spring = 12;

    static readonly List<ScrollView> All = [];

    /// <summary>The window, around the content; the view's own rectangle where it is null.</summary>
    [Stored] public RectTransform? Viewport;

    [Stored] public RectTransform? Content;
    [Stored] public bool Horizontal;
    [Stored] public bool Vertical = true;
    [Stored] public ScrollLimit Limit;

    /// <summary>Content glides on when it is let go.</summary>
    [Stored] public bool Inertia = true;

    [Stored] public Scrollbar? HorizontalBar;
    [Stored] public Scrollbar? VerticalBar;

    /// <summary>At most once a frame, after layout, when content or window are not as they were. Hands over <see cref="Normalized"/>.</summary>
    [Stored] public UiEvent<Vector2> OnScrolled = new();

    (RectTransform? Content, Rect Area, Vector2 Window) told;
    bool dragged;
    bool settingBars;
    Vector2 grip;
    Vector2 start;
    Vector2 former;

    /// <summary>Of the content, in canvas units a second.</summary>
    public Vector2 Velocity { get; set; }

    /// <summary>
    /// Which part of the content is seen, from 0 for its left or lower end to 1. Setting it lays the content out first.
    /// </summary>
    public Vector2 Normalized
    {
        get
        {
            var (area, window) = (Area, Window);
            return new Vector2(
                area.Width > window.Width ? (window.X - area.X) / (area.Width - window.Width) : 0,
                area.Height > window.Height ? (window.Y - area.Y) / (area.Height - window.Height) : 1);
        }
        set
        {
            if (Content == null)
                return;
            Layout.RebuildNow(Content);
            var (area, window) = (Area, Window);
            Move(window.Min - value * (area.Size - window.Size) - area.Min);
            if (Limit != ScrollLimit.Free)
                Move(Excess);
        }
    }

    /// <summary>Set by the list itself.</summary>
    internal RecyclingList? Rows { get; set; }

    /// <summary>Relative to the viewport's pivot.</summary>
    internal Rect Window => View.Rect;

    /// <summary>The content in the same space.</summary>
    internal Rect Area
    {
        get
        {
            if (Content == null)
                return Window;
            var (rect, scale, place) = (Content.Rect, Content.LocalScale, Content.LocalPosition);
            return new Rect(place.X + rect.X * scale.X, place.Y + rect.Y * scale.Y, rect.Width * scale.X, rect.Height * scale.Y);
        }
    }

    RectTransform View => Viewport == null ? RectTransform : Viewport;

    /// <summary>Way back to where the content is held.</summary>
    Vector2 Excess
    {
        get
        {
            var (area, window, pivot) = (Area, Window, Content!.Pivot);
            var way = new Vector2(
                Hold(area.X, area.Width, window.X, window.Width, pivot.X), Hold(area.Y, area.Height, window.Y, window.Height, pivot.Y)) - area.Min;
            return way.Length() < 0.01f ? default : OnAxes(way);
        }
    }

    public void StopMoving() => Velocity = default;

    public virtual void OnPressWithin(PointerEvent e) => StopMoving();

    public virtual void OnReleaseWithin(PointerEvent e)
    {
    }

    public virtual void OnBeginDrag(PointerEvent e)
    {
        if (!Working || !TakesInput || Content == null)
            return;
        StopMoving();
        dragged = true;
        grip = PointerEvent.PlaceIn(View, e.PressPosition);
        start = former = Content.AnchoredPosition;
    }

    public virtual void OnDrag(PointerEvent e)
    {
        if (!dragged || Content == null)
            return;
        Content.AnchoredPosition = start + OnAxes(e.PositionIn(View) - grip);
        if (Limit == ScrollLimit.Free)
            return;
        var excess = Excess;
        Move(Limit == ScrollLimit.Elastic ? excess - Stretch(excess) : excess);
    }

    public virtual void OnEndDrag(PointerEvent e) => dragged = false;

    public virtual void OnScroll(PointerEvent e)
    {
        if (!TakesInput || Content == null)
            return;
        StopMoving();
        Move(Vertical ? new Vector2(0, -e.Wheel * WheelStep) : new Vector2(e.Wheel * WheelStep, 0));
        if (Limit != ScrollLimit.Free)
            Move(Excess);
    }

    internal static void AfterLayout()
    {
        for (var i = 0; i < All.Count; i++)
            All[i].Tell();
    }

    protected override void OnEnabled()
    {
        All.Add(this);
        told = (Content, Area, Window.Size);
        ShowBars();
        if (HorizontalBar != null)
            HorizontalBar.OnChanged.Add(FollowHorizontalBar);
        if (VerticalBar != null)
            VerticalBar.OnChanged.Add(FollowVerticalBar);
    }

    protected override void OnDisabled()
    {
        All.Remove(this);
        StopMoving();
        dragged = false;
        if (HorizontalBar != null)
            HorizontalBar.OnChanged.Remove(FollowHorizontalBar);
        if (VerticalBar != null)
            VerticalBar.OnChanged.Remove(FollowVerticalBar);
    }

    protected override void OnLateFrame()
    {
        if (Content == null)
            return;
        var seconds = (float)Clock.RealDelta;
        if (dragged)
            Measure(seconds);
        else
            Glides(seconds);
    }

    void Measure(float seconds)
    {
        var speed = (Content!.AnchoredPosition - former) / seconds;
        former = Content.AnchoredPosition;
        Velocity = Inertia ? Vector2.Lerp(Velocity, speed, MathF.Min(seconds * 10, 1)) : default;
    }

    void Glides(float seconds)
    {
        if (Velocity != default)
        {
            Move(Velocity * seconds);
            Velocity *= MathF.Pow(Glide, seconds);
            if (Velocity.Length() < Stillness)
                StopMoving();
        }

        if (Limit == ScrollLimit.Free || Excess is var excess && excess == default)
            return;
        Velocity *= new Vector2(excess.X == 0 ? 1 : 0, excess.Y == 0 ? 1 : 0);
        Move(Limit == ScrollLimit.Clamped || excess.Length() < 0.5f ? excess : excess * (1 - MathF.Exp(-Spring * seconds)));
    }

    void Move(Vector2 way)
    {
        if (OnAxes(way) is var allowed && allowed != default)
            Content!.AnchoredPosition += allowed;
    }

    Vector2 OnAxes(Vector2 way) => new(Horizontal ? way.X : 0, Vertical ? way.Y : 0);

    /// <summary>How far beyond its end the content stands when the finger pulls it that far; always less than the window.</summary>
    Vector2 Stretch(Vector2 excess) => excess / (Vector2.Abs(excess) / Vector2.Max(Window.Size, Vector2.One) + new Vector2(1 / 0.55f));

    static float Hold(float from, float size, float window, float windowSize, float pivot) =>
        size <= windowSize ? window + (windowSize - size) * pivot : Math.Clamp(from, window + windowSize - size, window);

    void Tell()
    {
        var now = (Content, Area, Window.Size);
        Rows?.Place();
        if (now == told)
            return;
        told = now;
        ShowBars();
        OnScrolled.Invoke(Normalized);
    }

    void ShowBars()
    {
        settingBars = true;
        var seen = Window.Size / Vector2.Max(Area.Size, Vector2.One);
        Show(HorizontalBar, seen.X, Normalized.X);
        Show(VerticalBar, seen.Y, Normalized.Y);
        settingBars = false;
    }

    /// <summary>There is no bar while everything is seen.</summary>
    static void Show(Scrollbar? bar, float size, float value)
    {
        if (bar == null)
            return;
        bar.Object.Active = size < 1;
        (bar.Size, bar.Value) = (size, value);
    }

    void FollowHorizontalBar(float value)
    {
        if (!settingBars)
            Normalized = Normalized with { X = value };
    }

    void FollowVerticalBar(float value)
    {
        if (!settingBars)
            Normalized = Normalized with { Y = value };
    }
}
