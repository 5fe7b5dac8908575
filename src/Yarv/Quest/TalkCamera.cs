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
    bool isGivenBack;

    public TalkCamera()
    {
        if (camera == null)
            return;
        offset = camera!.OverallOffset.Value;
        camera.SetGazed(null);
        (camera.FollowX, camera.FollowY) = (false, false);
    }

    /// <param name="middle">Of the view, in the world. It never shows what lies below the field.</param>
    public void MoveTo(Vector2 middle, float time, Ease ease)
    {
        if (camera == null)
            return;
        middle.Y = MathF.Max(middle.Y, camera!.FieldBoundaries.FieldBottomBoundary + Size);
        camera.UpdateScreenSize(Size, time, ease);
        camera.OverallOffset.Tween(middle - camera.BasePosition.AsVector2(), time, ease);
    }

    public void Dispose()
    {
        if (camera == null || isGivenBack)
            return;
        isGivenBack = true;
        camera!.EaseOverallOffset(offset);
        camera.DefaultScreenSize(ReturnTime, Ease.InQuad);
        camera.SetGazed(null);
        (camera.FollowX, camera.FollowY) = (true, true);
    }
}
