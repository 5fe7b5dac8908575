/*
 * Gives derived windows a shared opening and closing animation, a close button that acts like the
 * back key, and a simple message dialog.
 */
using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>Base of the windows by which an account moves to another device.</summary>
public abstract class AccountWindow : PanelBase
{
    const double GrowTime = 0.1;

    [Stored] public RectTransform Window;

    public void OnClickClose() => OnPressBackKey();

    protected static void Tell(string message) => UIManager.I.OpenDialog(message, DialogType.Close);

    protected override Tween CreateOpenTween()
    {
        // The fade starts from the current alpha, so it is cleared here; the scale gets its start
        // through From.
        MyCanvasGroup.Alpha = 0;
        return new TweenSequence().Append(MyCanvasGroup.FadeTo(1, GrowTime)).Join(Window.ScaleTo(1, GrowTime).From(Vector3.Zero)).On(this);
    }

    protected override Tween CreateCloseTween() =>
        new TweenSequence().Append(MyCanvasGroup.FadeTo(0, GrowTime)).Join(Window.ScaleTo(0, GrowTime)).On(this);
}
