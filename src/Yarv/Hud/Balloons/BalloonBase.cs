using System.Numerics;
using Dravik;
using Engine;

namespace Yarv;

/// <summary>Base of balloons that pop up over something of the field and stay there. Opening and closing may be asked for in any order.</summary>
public abstract class BalloonBase : CacheableObject
{
    const double PopTime = 0.25;

    /// <summary>In canvas units, from the point of its owner.</summary>
    [Stored] public Vector3 Offset = new(0, 10, 0);

    [Stored] public PositionType BalloonPosition;

    bool isOpen;
    bool isOpening;
    Tween? openCloseTweener;

    /// <summary>Which world the balloon stands in.</summary>
    public enum PositionType
    {
        UI = 0,

        /// <summary>That of the field.</summary>
        World = 1,
    }

    /// <summary>Null while it belongs to nobody.</summary>
    public abstract BaseObject? Owner { get; }

    public bool IsClosing { get; private set; }

    /// <summary>Size of the open balloon. A return to the pool sets it back.</summary>
    public float ToScale { get; set; } = 1;

    protected bool IsFullyOpen => isOpen;

    /// <summary>Also while it still opens.</summary>
    public bool IsOpen() => isOpen || isOpening;

    public virtual void Open()
    {
        if (isOpening)
            return;
        openCloseTweener?.Complete();
        isOpening = true;
        Object.Active = true;
        Transform.LocalScale = Vector3.Zero;
        openCloseTweener = Transform.ScaleTo(ToScale, PopTime).Ease(Ease.OutBack).OnComplete(OnCompleteOpen);
    }

    public virtual void Close(bool isImmidiate = false)
    {
        if (IsClosing)
            return;
        openCloseTweener?.Complete();
        if (isImmidiate)
        {
            OnCompleteClose();
            return;
        }

        IsClosing = true;
        openCloseTweener = Transform.ScaleTo(0, PopTime).Ease(Ease.InBack).OnComplete(OnCompleteClose);
    }

    public override void FinalForCache()
    {
        openCloseTweener?.Kill();
        (openCloseTweener, isOpen, isOpening, IsClosing) = (null, false, false, false);
        base.FinalForCache();
        Transform.LocalScale = Vector3.One;
        ToScale = 1;
    }

    protected virtual void OnCompleteOpen() => (isOpen, isOpening, openCloseTweener) = (true, false, null);

    protected virtual void OnCompleteClose()
    {
        (isOpen, IsClosing, openCloseTweener) = (false, false, null);
        Object.Active = false;
    }

    /// <summary>Runs each frame after the cameras have moved.</summary>
    protected override void OnLateFrame()
    {
        if (Owner == null)
            return;
        var place = BalloonPosition == PositionType.UI ? Owner.BalloonPositionUI : Owner.GetBalloonPosition();
        Transform.Position = place with { Z = 0 };
        Transform.LocalPosition += Offset;
    }
}
