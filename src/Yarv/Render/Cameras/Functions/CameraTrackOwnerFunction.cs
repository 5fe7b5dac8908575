using System;
using System.Collections;
using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>Follows the owner, and is pulled towards what the camera gazes at.</summary>
public sealed class CameraTrackOwnerFunction : CameraFunctionBase
{
    /// <summary>Seconds until the gaze pulls with full force.</summary>
    const float GazedInDuration = 1;

    /// <summary>How far out of the middle the gaze may bring the owner, as a share of the view. He must see where he is going.</summary>
    public const float MostPull = 0.25f;

    /// <summary>Added to the owner's position.</summary>
    [Stored] public Vector2 OwnerOffset;

    [Stored] public bool EnabledGaze = true;

    float gazeRatio = 1;
    Routine? currentUpdateGazeRatio;

    /// <summary>Added to the owner's position while hits draw the camera closer.</summary>
    public Vector2 AttackZoomOffset { get; set; }

    /// <summary>Sets the weight of what the camera gazes at: 1 puts it midway, 0 ignores it.</summary>
    public void UpdateGazeRatio(float ratio)
    {
        StopUpdateGazeRatio();
        gazeRatio = ratio;
    }

    /// <inheritdoc cref="UpdateGazeRatio(float)"/>
    public void UpdateGazeRatio(float ratio, float duration, Action? onComplete = null)
    {
        StopUpdateGazeRatio();
        currentUpdateGazeRatio = CameraManager.I.Run(UpdateGazeRatioRoutine(gazeRatio, ratio, duration, onComplete));
    }

    public void StopUpdateGazeRatio()
    {
        currentUpdateGazeRatio?.Stop();
        currentUpdateGazeRatio = null;
    }

    protected override Vector2 CalcPositionInternal(GameCameraBase camera, Vector3 cameraPos, float deltaTime)
    {
        if (camera.OwnerTransform == null)
            return new Vector2(cameraPos.X, cameraPos.Y);
        var owner = camera.OwnerTransform!.Position;
        var position = new Vector2(owner.X, owner.Y) + OwnerOffset + AttackZoomOffset;
        if (!EnabledGaze || !camera.IsPulled)
            return position;
        camera.GazedTime += deltaTime;
        var weight = MathF.Min(camera.GazedTime / GazedInDuration, 1) * gazeRatio;
        var pull = (camera.GazedTransform!.Position.X - position.X) * weight / (1 + weight);
        var most = camera.ScreenSizeInWorldCoordinates.X * MostPull;
        return position with { X = position.X + System.Math.Clamp(pull, -most, most) };
    }

    IEnumerator UpdateGazeRatioRoutine(float from, float to, float duration, Action? onComplete)
    {
        for (var time = (float)Clock.Delta; time < duration; time += (float)Clock.Delta)
        {
            gazeRatio = from + (to - from) * time / duration;
            yield return Wait.EndOfFrame;
        }

        gazeRatio = to;
        currentUpdateGazeRatio = null;
        onComplete?.Invoke();
    }
}
