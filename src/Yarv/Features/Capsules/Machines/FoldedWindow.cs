/*
 * Opens by fading in while RootTransform grows from nothing, and closes the reverse way.
 */
using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>Base of small windows that unfold from a line.</summary>
public abstract class FoldedWindow : PanelBase
{
    const double FadeTime = 0.2;
    const double FoldTime = 0.3;

    static readonly Vector3 Folded = new(0, 0, 1);

    [Stored] public RectTransform RootTransform;

    public void OnClickClose() => OnPressBackKey();

    protected override void OnStartOpen()
    {
        base.OnStartOpen();
        (MyCanvasGroup.Alpha, RootTransform.LocalScale) = (0, Folded);
    }

    protected override Tween CreateOpenTween()
    {
        MyCanvasGroup.FadeTo(1, FadeTime);
        // Only this tween is returned; at 0.3 seconds it outlasts the fade of 0.2, which is thus
        // over when it ends.
        return RootTransform.ScaleTo(1, FoldTime);
    }

    protected override Tween CreateCloseTween()
    {
        MyCanvasGroup.FadeTo(0, FadeTime);
        return RootTransform.ScaleTo(Folded, FoldTime);
    }
}
