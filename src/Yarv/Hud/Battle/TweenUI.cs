using System.Numerics;
using Dravik;
using Engine;

namespace Yarv;

/// <summary>A part of the HUD that slides in and out. It is in as long as it is wanted and nothing keeps it out.</summary>
public sealed class TweenUI
{
    const double OpenTime = 0.2;
    const double CloseTime = 0.5;

    [Stored] public RectTransform Root;
    [Stored] public Vector2 OpenPos;
    [Stored] public Vector2 ClosePos;

    readonly Locker locker = new();
    Tween? slide;
    bool? isIn;

    public bool IsMoving => slide is { Playing: true };

    /// <summary>Others that need its place may keep it out nevertheless, see <see cref="KeepOut"/>.</summary>
    public bool IsWanted
    {
        get;
        set
        {
            field = value;
            Sync();
        }
    }

    /// <summary>Slides it out until the handle is given back.</summary>
    public LockingContext KeepOut(object holder)
    {
        locker.OnStateChanged -= Sync;
        locker.OnStateChanged += Sync;
        return locker.Hold(holder);
    }

    /// <summary>Ends a slide at once.</summary>
    public void Complete() => slide?.Complete();

    void Sync()
    {
        var toBeIn = IsWanted && !locker.IsLocked;
        if (toBeIn == isIn || Root == null)
            return;
        isIn = toBeIn;
        slide?.Kill();
        slide = Root.AnchorTo(toBeIn ? OpenPos : ClosePos, toBeIn ? OpenTime : CloseTime);
    }
}
