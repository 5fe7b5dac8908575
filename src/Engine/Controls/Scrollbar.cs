using System;
using System.Numerics;

namespace Engine;

/// <summary>Shows and sets which part of something long is seen. 0 is the left or lower end.</summary>
public class Scrollbar : Control, IPress, IDrag
{
    /// <summary>Lies in the rectangle that it moves along, and takes its length from <see cref="Size"/>.</summary>
    [Stored] public RectTransform? Handle;

    [Stored] public bool Vertical;

    /// <summary>Places that the handle can stand at; below 2 it stands anywhere.</summary>
    [Stored] public int Steps;

    /// <summary>Runs inside every change, also by code.</summary>
    [Stored] public UiEvent<float> OnChanged = new();

    /// <summary>Even of endless content, the handle keeps a length that a finger can take.</summary>
    const float LeastLength = 0.06f;

    [Stored] float value;
    [Stored] float size = 0.2f;
    float grip;

    public float Value
    {
        get => value;
        set
        {
            var allowed = value > 0 ? MathF.Min(value, 1) : 0;
            if (Steps > 1)
                allowed = MathF.Round(allowed * (Steps - 1)) / (Steps - 1);
            if (allowed == this.value)
                return;
            this.value = allowed;
            Show();
            if (TellsChanges)
                OnChanged.Invoke(allowed);
        }
    }

    /// <summary>Share of the whole that is seen.</summary>
    public float Size
    {
        get => size;
        set
        {
            var allowed = value > 0 ? MathF.Min(value, 1) : 0;
            if (size == allowed)
                return;
            size = allowed;
            Show();
        }
    }

    float Length => MathF.Max(size, LeastLength);

    /// <summary>A press beside the handle brings its middle there.</summary>
    public virtual void OnPointerDown(PointerEvent e)
    {
        var place = Place(e);
        var start = value * (1 - Length);
        grip = place >= start && place <= start + Length ? place - start : Length / 2;
        Follow(e);
    }

    public virtual void OnPointerUp(PointerEvent e)
    {
    }

    public virtual void OnBeginDrag(PointerEvent e)
    {
    }

    public virtual void OnDrag(PointerEvent e) => Follow(e);

    public virtual void OnEndDrag(PointerEvent e)
    {
    }

    protected override void OnCreated() => Show();

    void Follow(PointerEvent e)
    {
        if (TakesInput && Length < 1)
            Value = (Place(e) - grip) / (1 - Length);
    }

    /// <summary>Share of the way at which the finger is.</summary>
    float Place(PointerEvent e)
    {
        var way = Handle is { Parent: RectTransform around } ? around : RectTransform;
        var place = (e.PositionIn(way) - way.Rect.Min) / way.Rect.Size;
        return Math.Clamp(Vertical ? place.Y : place.X, 0, 1);
    }

    void Show()
    {
        if (Handle == null)
            return;
        var start = value * (1 - Length);
        var end = start + Length;
        Handle.AnchorMin = Vertical ? new Vector2(Handle.AnchorMin.X, start) : new Vector2(start, Handle.AnchorMin.Y);
        Handle.AnchorMax = Vertical ? new Vector2(Handle.AnchorMax.X, end) : new Vector2(end, Handle.AnchorMax.Y);
    }
}
