using System;
using System.Collections;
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
    Vector2 offset;
    bool isGivenBack;

    public TalkCamera() => Take();

    /// <param name="middle">Of the view, in the world. It never shows what lies below the field.</param>
    public void MoveTo(Vector2 middle, float time, Ease ease)
    {
        if (camera == null)
            return;
        camera!.UpdateScreenSize(Size, time, ease);
        camera.OverallOffset.Tween(OffsetTo(middle, 0), time, ease);
    }

    /// <summary>
    /// Plays a talk and goes as far down as its stage lets it: people stand above its front, and what lies below the field behind it.
    /// With the talk's end the player gets his view back.
    /// </summary>
    public IEnumerator Tell(int messageId, Vector2 middle)
    {
        if (isGivenBack)
        {
            Take();
            MoveTo(middle, ReturnTime, Ease.OutSine);
        }

        var isTold = false;
        TalkManager.I.StartStory(messageId, () => isTold = true);
        for (var shown = 0f; !isTold;)
        {
            var covered = TalkManager.I.Panel.Alive() is { } talk ? talk.Covered : 0;
            if (covered != shown)
                Lower(middle, shown = covered);
            yield return null;
        }

        Dispose();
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

    void Take()
    {
        isGivenBack = false;
        if (camera == null)
            return;
        offset = camera.OverallOffset.Value;
        camera.SetGazed(null);
        (camera.FollowX, camera.FollowY) = (false, false);
    }

    /// <param name="covered">What the front hides of the view, from 0 to 1.</param>
    void Lower(Vector2 middle, float covered)
    {
        if (camera != null)
            camera!.OverallOffset.Value = OffsetTo(middle, covered);
    }

    Vector2 OffsetTo(Vector2 middle, float covered)
    {
        var lowest = camera!.FieldBoundaries.FieldBottomBoundary + Size * (1 - 2 * covered);
        return middle with { Y = MathF.Max(middle.Y, lowest) } - camera.BasePosition.AsVector2();
    }
}
