using System;
using Dravik;
using Engine;

namespace Yarv;

/// <summary>Light over the screen that belongs to a sky. It fades in and out.</summary>
public abstract class EnvironmentScreenEffectBase : BehaviourBase
{
    const double FadeTime = 0.5;

    readonly Action<CameraManager> cameraLateUpdate;
    Tween? fade;

    protected EnvironmentScreenEffectBase() => cameraLateUpdate = OnCameraLateUpdate;

    /// <summary>How far the light has come in, from 0 to 1.</summary>
    protected float BaseAlpha { get; private set; }

    public bool IsChanging() => fade is { Waiting: true };

    /// <summary>Fades in.</summary>
    public void Setup() => Fade(1, null);

    /// <summary>Fades out.</summary>
    public void Stop(Action onComplete) => Fade(0, onComplete);

    /// <summary>The camera has moved.</summary>
    protected abstract void OnCameraLateUpdate(CameraManager cameraManager);

    protected override void OnEnabled()
    {
        if (CameraManager.IsValid)
            CameraManager.I.OnCameraLateUpdateActions.Add(cameraLateUpdate);
    }

    protected override void OnDisabled()
    {
        if (CameraManager.IsValid)
            CameraManager.I.OnCameraLateUpdateActions.Remove(cameraLateUpdate);
    }

    void Fade(float alpha, Action? onComplete) => fade =
        Tween.To(this, static effect => effect.BaseAlpha, static (effect, value) => effect.BaseAlpha = value, alpha, FadeTime)
            .OnComplete(onComplete);
}
