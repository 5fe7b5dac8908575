using System;
using System.Numerics;

namespace Engine;

/// <summary>A value between two others, set by dragging a handle from left to right.</summary>
public class Slider : Control, IPress, IDrag
{
    /// <summary>A filled picture that shows the share left of the handle.</summary>
    [Stored] public Image? Fill;

    /// <summary>Moves along the rectangle around it.</summary>
    [Stored] public RectTransform? Handle;

    /// <summary>Runs inside every change, also by code or by a new range.</summary>
    [Stored] public UiEvent<float> OnChanged = new();

    [Stored] float minimum;
    [Stored] float maximum = 1;
    [Stored] bool wholeNumbers;
    [Stored] float value;

    public float Minimum
    {
        get => minimum;
        set
        {
            minimum = value;
            Value = this.value;
        }
    }

    public float Maximum
    {
        get => maximum;
        set
        {
            maximum = value;
            Value = this.value;
        }
    }

    public bool WholeNumbers
    {
        get => wholeNumbers;
        set
        {
            wholeNumbers = value;
            Value = this.value;
        }
    }

    public float Value
    {
        get => value;
        set
        {
            var allowed = Math.Max(minimum, Math.Min(wholeNumbers ? MathF.Round(value) : value, maximum));
            var changed = allowed != this.value;
            this.value = allowed;
            Show();
            if (changed && TellsChanges)
                OnChanged.Invoke(allowed);
        }
    }

    /// <summary>Place between the ends, from 0 to 1.</summary>
    public float Share
    {
        get => maximum > minimum ? (value - minimum) / (maximum - minimum) : 0;
        set => Value = float.Lerp(minimum, maximum, Math.Clamp(value, 0, 1));
    }

    public virtual void OnPointerDown(PointerEvent e) => Follow(e);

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
        var way = Handle is { Parent: RectTransform around } ? around : RectTransform;
        var area = way.Rect;
        if (TakesInput && area.Width > 0)
            Share = (e.PositionIn(way).X - area.X) / area.Width;
    }

    void Show()
    {
        if (Fill != null)
            Fill.FillAmount = Share;
        if (Handle == null)
            return;
        Handle.AnchorMin = new Vector2(Share, Handle.AnchorMin.Y);
        Handle.AnchorMax = new Vector2(Share, Handle.AnchorMax.Y);
    }
}
