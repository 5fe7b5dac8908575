using System.Numerics;
using Dravik;
using Engine;

namespace Yarv;

/// <summary>An element of the interface that stays over something of the field.</summary>
public abstract class AttachedUI : CacheableObject
{
    /// <summary>Share of the way to the ground that a frame makes up.</summary>
    const float ShadowApproach = 0.2f;

    [Stored] public UIAttachTarget UiAttachTarget = UIAttachTarget.BalloonPosition;

    /// <summary>In the world of the interface.</summary>
    [Stored] public Vector3 Offset;

    /// <summary>Null while it belongs to nobody.</summary>
    public BaseObject? Owner { get; private set; }

    public virtual void SetOwner(BaseObject? owner) => Owner = owner;

    public override void FinalForCache()
    {
        Cleanup();
        base.FinalForCache();
    }

    /// <summary>Lets go of the owner.</summary>
    public virtual void Cleanup() => Owner = null;

    /// <summary>Runs each frame after the cameras have moved.</summary>
    protected override void OnLateFrame() => Follow();

    protected override void OnDestroyed()
    {
        Cleanup();
        base.OnDestroyed();
    }

    protected void Follow()
    {
        if (Owner == null)
            return;
        switch (UiAttachTarget)
        {
            case UIAttachTarget.Position:
                Transform.Position = Owner.PositionUI + Offset;
                break;
            case UIAttachTarget.CenterPosition:
                Transform.Position = Owner.CenterPositionUI + Offset;
                break;
            case UIAttachTarget.BalloonPosition:
                Transform.Position = Owner.BalloonPositionUI + Offset;
                break;
            case UIAttachTarget.ShadowPosition when Owner.ShadowPositionUI is { } shadow:
                var height = float.Lerp(Transform.Position.Y, shadow.Y, ShadowApproach);
                Transform.Position = new Vector3(Owner.PositionUI.X, height, 0) + Offset;
                break;
        }
    }
}
