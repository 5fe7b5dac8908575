using System;
using System.Numerics;
using Dravik;
using Engine;

namespace Yarv;

/// <summary>
/// An icon on the ring around the finger. It grows while the finger points at it, and is chosen when the finger is raised there. Places are
/// stage pixels.
/// </summary>
public abstract class DabpadIcon : BehaviourBase
{
    /// <summary>Degrees to either side in which the finger still points at it.</summary>
    const float InputAngle = 15;

    /// <summary>Share of the ring's radius from which on the finger points somewhere.</summary>
    const float MinDistance = 0.5f;

    /// <summary>Seconds in which the shine crosses the icon once.</summary>
    const float EffectDuration = 1;

    const double ScaleTime = 0.1;

    /// <summary>What grows, and stays upright.</summary>
    [Stored] public RectTransform IconTransform;

    /// <summary>A stripe of light that runs up over the icon.</summary>
    [Stored] public Image EffectImage;

    /// <summary>The arm that carries the icon, pointing up.</summary>
    [Stored] public RectTransform RotateRoot;

    [Stored] public Vector3 HoveringScale = new(1.5f);

    Vector2 axis = Vector2.UnitY;
    bool isHovered;
    Tween? currentIconTweener;

    /// <summary>In use for the character that is played; others are never seen.</summary>
    public bool Attached
    {
        get;
        set
        {
            field = value;
            Object.Active = false;
        }
    }

    /// <summary>Of the arm: 0 is up, 90 left. Below 360, and never negative.</summary>
    protected float Angle { get; private set; }

    public void SetupAngle(float degrees)
    {
        Angle = (degrees % 360 + 360) % 360;
        RotateRoot.LocalAngles = new Vector3(0, 0, Angle);
        IconTransform.LocalAngles = new Vector3(0, 0, -Angle);
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(Angle));
        axis = new Vector2(-sin, cos);
    }

    public bool IsHovered(Vector2 centerPos, Vector2 targetPos)
    {
        var way = targetPos - centerPos;
        var length = way.Length();
        return length * length >= MinDistance * MinDistance * LongTapButtons.RadiusSqrMag
            && float.RadiansToDegrees(MathF.Acos(System.Math.Clamp(Vector2.Dot(way, axis) / length, -1, 1))) <= InputAngle;
    }

    public void SetHovered(bool value)
    {
        if (value == isHovered)
            return;
        isHovered = value;
        currentIconTweener?.Kill();
        currentIconTweener = IconTransform.ScaleTo(value ? HoveringScale : Vector3.One, ScaleTime);
    }

    /// <summary>Runs each frame while the ring is open.</summary>
    public virtual void OnUpdate()
    {
        var shine = EffectImage.RectTransform;
        var end = ((RectTransform)shine.Parent!).SizeDelta.Y + shine.SizeDelta.Y;
        var y = shine.AnchoredPosition.Y + end / EffectDuration * (float)Clock.Delta;
        shine.AnchoredPosition = shine.AnchoredPosition with { Y = y > end ? y - end : y };
    }

    /// <summary>The player has chosen it.</summary>
    public abstract void OnSelect();

    /// <summary>The ring opens.</summary>
    public virtual void OnOpen()
    {
        if (!Attached)
            return;
        EffectImage.RectTransform.AnchoredPosition = EffectImage.RectTransform.AnchoredPosition with { Y = 0 };
        Object.Active = true;
    }

    /// <summary>The ring closes.</summary>
    public void OnClose()
    {
        SetHovered(false);
        Object.Active = false;
    }
}
