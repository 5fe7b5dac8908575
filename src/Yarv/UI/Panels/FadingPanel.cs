using Engine;

namespace Yarv;

/// <summary>A panel that fades in and out. Until it opens, nothing of it is seen.</summary>
public abstract class FadingPanel : PanelBase
{
    /// <summary>In seconds.</summary>
    protected abstract double FadeTime { get; }

    protected override void OnCreated()
    {
        base.OnCreated();
        MyCanvasGroup.Alpha = 0;
    }

    protected override Tween CreateOpenTween() => MyCanvasGroup.FadeTo(1, FadeTime);

    protected override Tween CreateCloseTween() => MyCanvasGroup.FadeTo(0, FadeTime);
}
