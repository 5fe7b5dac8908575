/*
 * Scales a target while a finger is down and passes clicks on to OnClick, whether or not there is
 * a target to scale.
 */
using System.Collections.Generic;
using System.Numerics;
using Engine;

namespace Yarv.SampleWorld;

/// <summary>The least of a button: shrinks while it is held, and tells of clicks.</summary>
public sealed class YarvButton : Graphic, IPress, IClick
{
    [Stored] public RectTransform? TargetTransform;
    [Stored] public Image? ButtonBg;
    [Stored] public Image? ButtonIcon;
    [Stored] public Label? ButtonText;
    [Stored] public UiEvent OnClick = new();

    public void OnPointerDown(PointerEvent e) => Resize(0.9f);

    public void OnPointerUp(PointerEvent e) => Resize(1);

    public void OnPointerClick(PointerEvent e) => OnClick.Invoke();

    /// <summary>
    /// Adds no vertices: what is seen of a button comes from other graphics.
    /// </summary>
    protected override void Populate(List<CanvasVertex> into)
    {
    }

    /// <summary>
    /// The scale is set, not multiplied, so repeated presses don't add up.
    /// </summary>
    void Resize(float scale)
    {
        if (TargetTransform != null)
            TargetTransform.LocalScale = new Vector3(scale);
    }
}
