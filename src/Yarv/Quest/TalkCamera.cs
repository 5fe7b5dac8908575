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
    float covered;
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

    /// <summary>Plays a talk and watches it. With the talk's end the player gets his view back.</summary>
    public IEnumerator Tell(int messageId, Vector2 middle)
    {
        if (isGivenBack)
        {
            Take();
            MoveTo(middle, ReturnTime, Ease.OutSine);
        }

        var isTold = false;
        TalkManager.I.StartStory(messageId, () => isTold = true);
        while (!isTold)
        {
            Watch(middle);
            yield return null;
        }

        Dispose();
    }

    /// <summary>
    /// Goes as far down as the stage of the present talk lets it: people stand above its front, and what lies below the field behind it.
    /// </summary>
    public void Watch(Vector2 middle)
    {
        var front = TalkManager.I.Panel.Alive() is { } talk ? talk.Covered : 0;
        if (front == covered || camera == null)
            return;
        covered = front;
        camera.OverallOffset.Value = OffsetTo(middle, covered);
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
        (isGivenBack, covered) = (false, 0);
        if (camera == null)
            return;
        offset = camera.OverallOffset.Value;
        camera.SetGazed(null);
        (camera.FollowX, camera.FollowY) = (false, false);
    }

    /// <param name="front">What it hides of the view, from 0 to 1.</param>
    Vector2 OffsetTo(Vector2 middle, float front)
    {
        var lowest = camera!.FieldBoundaries.FieldBottomBoundary + Size * (1 - 2 * front);
        return middle with { Y = MathF.Max(middle.Y, lowest) } - camera.BasePosition.AsVector2();
    }
}
