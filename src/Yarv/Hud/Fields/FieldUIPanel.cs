using System;
using Engine;

namespace Yarv;

/// <summary>Carries something of the interface that belongs to a thing of the field. Talks and stories fade it out for their time.</summary>
public sealed class FieldUIPanel : PanelBase
{
    /// <summary>The key is for the field below.</summary>
    public override bool CheckBackKeyReact() => false;

    /// <summary>Does nothing while signs on things of the field are hidden.</summary>
    public void FadeIn(float duration, Action? onEnd = null)
    {
        if (UIManager.I.FieldObjectUIVisibility)
            Fade(1, duration, onEnd);
    }

    public void FadeOut(float duration, Action? onEnd = null) => Fade(0, duration, onEnd);

    void Fade(float alpha, float duration, Action? onEnd)
    {
        MyCanvasGroup.BlocksPointer = alpha > 0;
        Tween.Kill(MyCanvasGroup);
        if (duration > 0)
        {
            MyCanvasGroup.FadeTo(alpha, duration).OnComplete(onEnd);
            return;
        }

        MyCanvasGroup.Alpha = alpha;
        onEnd?.Invoke();
    }
}
