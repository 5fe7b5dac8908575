using System;
using System.Numerics;
using Engine;

namespace Yarv;

// The hole in the dark, and the finger that points there.
public sealed partial class PanelEventMask
{
    const float HintRest = -124;
    const float HintPress = -94;
    const double HintTime = 0.5;
    const double DragTime = 1;

    /// <summary>The hole. Nothing below it can be touched until it has settled.</summary>
    [Stored] public Image FocusMaskArea;

    /// <summary>All that is dark around the hole.</summary>
    [Stored] public SceneObject[] FocusMaskSides = [];

    /// <summary>Stays in the middle of the hole.</summary>
    [Stored] public RectTransform TargetIcon;

    [Stored] public Image TargetFingerImage;

    /// <summary>Flash where the finger presses.</summary>
    [Stored] public Image[] LightImages = [];

    [Stored] public Image TargetArrowImage;

    /// <summary>How often the hole could settle within a second.</summary>
    [Stored] public float FocusSpeed = 3;

    RectTransform? target;
    bool isFocused;
    Focus focus;
    Vector2 disabledSize;

    /// <summary>From 0, nothing is dark, to 1, the hole has the size of its target.</summary>
    float focusTime;

    Tween? hint;

    /// <summary>Runs once, when the hole has settled.</summary>
    public Action? OnCompleteForcus { get; set; }

    static Vector2 ScreenSize => new(UIManager.I.ScreenWidth, UIManager.I.ScreenHeight);

    /// <summary>Leaves only one part of the screen bright, which can be touched then.</summary>
    /// <param name="sizeOffset">Makes the hole larger than the part. Offsets are canvas units.</param>
    /// <param name="rotationOffset">Of the hint, in degrees.</param>
    /// <param name="moveOffset">The finger doesn't tap, it drags so far.</param>
    /// <param name="isArrow">An arrow points there in place of the finger.</param>
    public void SetFocusMask(
        RectTransform rt, Vector3 positionOffset = default, Vector3 sizeOffset = default, Vector3 rotationOffset = default,
        Vector3 moveOffset = default, bool isArrow = false, Action? onComplete = null)
    {
        if (target == rt)
        {
            if (focusTime >= 1)
                onComplete?.Invoke();
            return;
        }

        (target, isFocused, OnCompleteForcus) = (rt, true, onComplete);
        focus = new Focus(positionOffset.AsVector2(), sizeOffset.AsVector2());
        TargetIcon.LocalAngles = rotationOffset;
        PlayHint(moveOffset, isArrow);
    }

    public void DisableFocusMask()
    {
        disabledSize = FocusMaskArea.RectTransform.SizeDelta;
        hint?.Complete();
        hint = null;
        (target, isFocused, OnCompleteForcus) = (null, false, null);
    }

    void UpdateFocusMask()
    {
        if (isFocused && target == null)
            DisableFocusMask();         // its panel has closed
        if (target != null)
            CloseIn(target);
        else if (focusTime > 0)
            OpenOut();
    }

    void CloseIn(RectTransform rt)
    {
        focusTime = MathF.Min(focusTime + FocusSpeed * (float)Clock.Delta, 1);
        ShowFocus(true);
        var (hole, scale, screen) = (FocusMaskArea.RectTransform, rt.Scale.AsVector2(), ScreenSize);
        var size = (rt.Rect.Size + focus.Size) * scale;
        var low = rt.Position.AsVector2() - size * rt.Pivot;
        var (from, to) = (Vector2.Lerp(-Vector2.One, low, focusTime), Vector2.Lerp(Vector2.One, low + size, focusTime));
        hole.Position = new Vector3((from + to) / 2, hole.Position.Z);
        hole.LocalPosition += new Vector3(focus.Position, 0);
        hole.SizeDelta = Vector2.Lerp(screen, size / UIManager.I.MainCanvasTransform.Scale.AsVector2() - screen, focusTime);
        TargetIcon.LocalPosition = hole.LocalPosition;
        if (focusTime < 1)
            return;
        var settled = OnCompleteForcus;
        OnCompleteForcus = null;
        settled?.Invoke();
    }

    /// <summary>Twice as fast.</summary>
    void OpenOut()
    {
        focusTime = MathF.Max(focusTime - 2 * FocusSpeed * (float)Clock.Delta, 0);
        FocusMaskArea.RectTransform.SizeDelta = Vector2.Lerp(ScreenSize, disabledSize, focusTime);
        if (focusTime <= 0)
            ShowFocus(false);
    }

    void ShowFocus(bool isShown)
    {
        FocusMaskArea.Object.Active = isShown;
        FocusMaskArea.HitTest = focusTime < 1;
        TargetIcon.Object.Active = isShown && target != null;
        foreach (var side in FocusMaskSides)
            side.Active = isShown;
    }

    void PlayHint(Vector3 drag, bool isArrow)
    {
        hint?.Kill();
        var image = isArrow ? TargetArrowImage : TargetFingerImage;
        (TargetFingerImage.Object.Active, TargetArrowImage.Object.Active) = (!isArrow, isArrow);
        image.Transform.LocalPosition = new Vector3(0, HintRest, 0);
        var steps = new TweenSequence().Append(image.Transform.LocalMoveTo(Axis.Y, HintPress, HintTime));
        if (drag == default)
            steps.Append(image.Transform.LocalMoveTo(Axis.Y, HintRest, HintTime));
        else
            steps.Append(image.Transform.LocalMoveTo(new Vector3(0, HintPress, 0) + drag, DragTime));
        steps.Interval(HintTime);
        for (var i = 0; i < LightImages.Length; i++)
        {
            var light = LightImages[i];
            (light.Colour, light.Transform.LocalScale) = (Color.White.Faded(0), Vector3.One);
            if (isArrow)
                continue;
            var at = 0.3 + 0.1 * i;
            steps.Insert(at, light.FadeTo(0, 0.2).From(1)).Insert(at, light.Transform.ScaleTo(3, 0.2).From(Vector3.One));
        }

        hint = steps.Loops(-1, Loop.Restart).On(this);
    }

    readonly record struct Focus(Vector2 Position, Vector2 Size);
}
