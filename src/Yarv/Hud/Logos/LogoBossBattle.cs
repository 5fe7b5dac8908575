using Dravik;
using Engine;

namespace Yarv;

/// <summary>Dims the field behind the logo of a boss battle, and lets go of it before the logo ends.</summary>
public sealed class LogoBossBattle : BehaviourBase
{
    const float Dimmed = 0.7f;

    [Stored] public Image FadeImage;

    /// <summary>Of each fade, in seconds.</summary>
    [Stored] public float FadeCnt = 0.3f;

    /// <summary>In seconds of the logo.</summary>
    [Stored] public float EndFadeStartTime = 2;

    Tween? fadeTween;
    float startCnt;
    bool isEnding;

    protected override void OnCreated()
    {
        base.OnCreated();
        fadeTween = FadeImage.FadeTo(Dimmed, FadeCnt);
    }

    protected override void OnFrame()
    {
        startCnt += (float)Clock.Delta;
        if (isEnding || startCnt <= EndFadeStartTime)
            return;
        isEnding = true;
        fadeTween?.Kill();
        fadeTween = FadeImage.FadeTo(0, FadeCnt);
    }
}
