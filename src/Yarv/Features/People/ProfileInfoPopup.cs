/*
 * Opens a small window with a given text over a parent panel, and scales it up and down over a
 * quarter of a second.
 */
using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>A small window that says how something about a character comes out.</summary>
[Template("ProfileInfoPopup")]
public sealed class ProfileInfoPopup : PanelDisableInput
{
    const double GrowTime = 0.25;

    [Stored] public RectTransform MyWindow;
    [Stored] public Label ConditionText;

    public static PanelVisit<ProfileInfoPopup> CreatePopup(PanelBase parent, string text) =>
        parent.ShowPanel<ProfileInfoPopup>(popup => popup.ConditionText.Text = text);

    public void OnClickClose() => Close();

    /// <summary>
    /// From sets the scale to zero at the start, so the window grows from nothing whatever scale it
    /// had before.
    /// </summary>
    protected override Tween CreateOpenTween() => MyWindow.ScaleTo(1, GrowTime).From(Vector3.Zero).Ease(Ease.InOutQuart);

    protected override Tween CreateCloseTween() => MyWindow.ScaleTo(0, GrowTime).Ease(Ease.InOutQuart);
}
