using System;
using Engine;

namespace Yarv;

/// <summary>Light over the screen that belongs to a sky. It fades in and out.</summary>
public abstract class EnvironmentScreenEffectBase : CameraFollowBehaviour
{
    const double FadeTime = 0.5;

    Tween? fade;

    /// <summary>How far the light has come in, from 0 to 1.</summary>
    protected float BaseAlpha { get; private set; }

    public bool IsChanging() => fade is { Waiting: true };

    /// <summary>Fades in.</summary>
    public void Setup() => Fade(1, null);

    /// <summary>Fades out.</summary>
    public void Stop(Action onComplete) => Fade(0, onComplete);

    void Fade(float alpha, Action? onComplete) => fade =
        Tween.To(this, static effect => effect.BaseAlpha, static (effect, value) => effect.BaseAlpha = value, alpha, FadeTime)
            .OnComplete(onComplete);
}
