using System;
using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>
/// A picture to look at closely: two fingers or the wheel enlarge it, one finger moves it, and a short tap asks for the next one.
/// </summary>
public sealed class GalleryScaling : ScrollView, IPress
{
    /// <summary>Way of a finger, in stage pixels, from which on it is no tap.</summary>
    const float PermissionDistance = 20;

    /// <summary>Change of the scale for a notch of the wheel.</summary>
    const float WheelStep = 0.1f;

    const float MinScale = 1;
    const float MaxScale = 1.5f;

    /// <summary>For each stage pixel that the fingers move apart.</summary>
    const float Ratio = 0.01f;

    /// <summary>Pictures whose sides are multiples of these are shown as they are.</summary>
    static readonly Vector2 IllustRatio = new(39, 34);

    /// <summary>How large others are shown, if they measure <see cref="UsualSize"/>.</summary>
    static readonly Vector2 ReferencePoint = new(624, 544);

    const float UsualSize = 512;

    [Stored] public Image Picture;
    [Stored] public UiEvent OnTap = new();

    Vector2 size;
    float scale = MinScale;

    /// <summary>Scale and distance of the fingers when they came together; null while there aren't two.</summary>
    (float Scale, float Distance)? pinch;

    bool hasPinched;

    /// <summary>Puts a picture in, as a whole.</summary>
    public void Show(Sprite picture)
    {
        Picture.Sprite = picture;
        size = SizeOf(Picture.NativeSize);
        Zoom(MinScale);
        Normalized = new Vector2(0.5f);
    }

    /// <summary>In canvas units, of a picture that measures so many.</summary>
    public static Vector2 SizeOf(Vector2 native) =>
        native.X % IllustRatio.X == 0 && native.Y % IllustRatio.Y == 0 ? native : ReferencePoint * native / UsualSize;

    public void OnPointerDown(PointerEvent e)
    {
        StopMoving();
        hasPinched = Input.Touches.Count > 1;
    }

    public void OnPointerUp(PointerEvent e)
    {
        if (!hasPinched && Input.Touches is [{ Phase: TouchPhase.Ended }] && Vector2.Distance(e.PressPosition, e.Position) < PermissionDistance)
            OnTap.Invoke();
    }

    public override void OnScroll(PointerEvent e) => Zoom(scale + e.Wheel * WheelStep);

    protected override void OnLateFrame()
    {
        var isPinching = Input.Touches.Count > 1;
        Horizontal = Vertical = !isPinching;
        if (isPinching)
        {
            hasPinched = true;
            var start = pinch ??= (scale, Input.Pinch);
            Zoom(start.Scale + (Input.Pinch - start.Distance) * Ratio);
        }
        else
            pinch = null;
        base.OnLateFrame();
    }

    void Zoom(float to)
    {
        scale = Math.Clamp(to, MinScale, MaxScale);
        Content!.SizeDelta = size * scale;
    }
}
