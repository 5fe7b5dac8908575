using System.Numerics;
using Dravik;
using Engine;

namespace Yarv;

/// <summary>An offset that events give the whole view; the camera adds it after all limits.</summary>
public sealed class CameraOverallOffsetFunction : CameraFunctionBase
{
    readonly Locker locker = new();

    [Stored] Vector2 value;
    Tween? currentTweener;

    /// <summary>Can't be changed while it is locked.</summary>
    public Vector2 Value
    {
        get => value;
        set
        {
            if (IsLocked)
                return;
            StopTween();
            this.value = value;
        }
    }

    public bool IsLocked => locker.IsLocked;

    public void Lock() => locker.Lock();

    public void Unlock() => locker.Unlock();

    public void StopTween()
    {
        if (IsLocked)
            return;
        currentTweener?.Kill();
        currentTweener = null;
    }

    /// <returns>While the offset is locked, only as long a wait.</returns>
    public Tween Tween(Vector2 endValue, float duration, Ease easeType)
    {
        if (IsLocked)
            return new TweenSequence().Interval(duration);
        StopTween();
        return currentTweener = Engine.Tween.To(() => value, changed => value = changed, endValue, duration).Ease(easeType);
    }

    protected override Vector2 CalcPositionInternal(GameCameraBase camera, Vector3 cameraPos, float deltaTime) =>
        new(cameraPos.X, cameraPos.Y);
}
