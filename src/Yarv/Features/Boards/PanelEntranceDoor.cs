using Engine;

namespace Yarv;

/// <summary>What hangs on the inside of a door.</summary>
public sealed class PanelEntranceDoor : PanelBase
{
    const float Time = 0.2f;

    protected override void OnStartOpen()
    {
        base.OnStartOpen();
        MyCanvasGroup.Alpha = 0;
    }

    protected override Tween CreateOpenTween() => MyCanvasGroup.FadeTo(1, Time);

    protected override Tween CreateCloseTween() => MyCanvasGroup.FadeTo(0, Time);

    public void OnClickClose() => Close();
}
