using System;
using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>Closes in on a talk, until the player gets his view back.</summary>
public sealed class TalkCamera : IDisposable
{
    /// <summary>Half the height of the view.</summary>
    const float Size = 7;

    const float ReturnTime = 0.4f;

    readonly GameCameraBase? camera = CameraManager.I.MainCamera;
    readonly Vector2 offset;

    public TalkCamera()
    {
        if (camera == null)
            return;
        offset = camera!.OverallOffset.Value;
        camera.SetGazed(null);
        (camera.FollowX, camera.FollowY) = (false, false);
    }

    /// <param name="middle">Of the view, in the world.</param>
    public void MoveTo(Vector2 middle, float time, Ease ease)
    {
        if (camera == null)
            return;
        camera!.UpdateScreenSize(Size, time, ease);
        camera.OverallOffset.Tween(middle - camera.BasePosition.AsVector2(), time, ease);
    }

    public void Dispose()
    {
        if (camera == null)
            return;
        camera!.EaseOverallOffset(offset);
        camera.DefaultScreenSize(ReturnTime, Ease.InQuad);
        camera.SetGazed(null);
        (camera.FollowX, camera.FollowY) = (true, true);
    }
}
