/*
 * Starts a shake on the main camera, then holds the event for Duration seconds.
 */
using System.Collections;
using System.Numerics;
using Engine;
using Yarv;

namespace Vistrel.Actions.YarvEvent;

/// <summary>Shakes the view.</summary>
public sealed class PlayCameraShakeEffect : EventFlow
{
    /// <summary>How far, in world units.</summary>
    [Stored] public Vector2 ShakeRate;

    /// <summary>In seconds.</summary>
    [Stored] public float Duration;

    /// <summary>The shaking fades.</summary>
    [Stored] public bool IsAttenuation;

    protected override IEnumerator Play()
    {
        // During a skip, or when the main camera is no CharacterCamera, nothing shakes.
        if (!EventManager.I.IsSkip && CameraManager.I.MainCamera is CharacterCamera camera)
            camera.ShakeEvent(ShakeRate, Duration, IsAttenuation);
        // The wait runs even if no shake began.
        yield return Engine.Wait.Seconds(Duration);
    }
}
