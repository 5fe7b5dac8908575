/*
 * Flies a star to the HUD through the base class and shows the amount there. The label stays
 * hidden until arrival, then slides and fades for 0.75 seconds before the object is cached.
 */
using System;
using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>Experience on its way to the HUD, where it tells how much it was.</summary>
public sealed class CatchExp : CurvedFlier
{
    [Stored] public Label GetNumText;

    public void SetupCatch(int num, Vector3 from, Vector3 end, double seconds, Action? onComplete)
    {
        var text = GetNumText.RectTransform;
        // The last use left the label shifted and transparent, so both are undone.
        text.AnchoredPosition = text.AnchoredPosition with { X = 0 };
        GetNumText.Text = $"+{num}";
        GetNumText.Colour = GetNumText.Colour.Faded(1);
        GetNumText.Object.Active = false;
        Fly(
            from, end, seconds,
            () =>
            {
                // An amount of zero still flies and completes, but shows no number.
                GetNumText.Object.Active = num > 0;
                onComplete?.Invoke();
            },
            new TweenSequence()
                .Append(text.AnchorTo(Axis.X, 64, 0.5).Ease(Ease.OutQuad))
                .Append(text.AnchorTo(Axis.X, 128, 0.25).Ease(Ease.InQuad))
                .Join(GetNumText.FadeTo(0, 0.25)));
    }
}
