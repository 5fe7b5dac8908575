using System;
using Engine;
using Yarv;

namespace Vistrel.Actions.YarvEvent;

/// <summary>Covers the screen, or brings the light back.</summary>
public sealed class FadeEvent : EventCall
{
    [Stored] public TransitionType Type;
    [Stored] public Color FadeColor;

    /// <summary>In seconds.</summary>
    [Stored] public float Duration;

    [Stored] public bool DisplayLoadingUi = true;

    protected override void Begin(Action onEnd)
    {
        EventManager.I.Remember(nameof(FadeEvent), Type == TransitionType.Out ? BringLight : null);
        CommonEventAction.StartFade(Type, FadeColor, Duration, onEnd, DisplayLoadingUi);
    }

    /// <summary>A new stage has its own.</summary>
    void BringLight()
    {
        if (EventManager.IsStageReady())
            ScreenTransitionManager.I.Fade(TransitionType.In, FadeColor, Duration);
    }
}
