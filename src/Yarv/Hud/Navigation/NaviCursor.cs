using System;
using System.Collections;
using System.Numerics;
using Dravik;
using Engine;

namespace Yarv;

/// <summary>Points to a place of the field: it stands there, or at the edge of the screen with an arrow.</summary>
public class NaviCursor : CacheableObject
{
    const int EffectOrder = 100;

    /// <summary>Arrow and icon.</summary>
    [Stored] public RectTransform Cursor;

    /// <summary>Turns to the place.</summary>
    [Stored] public RectTransform RotateRoot;

    /// <summary>Null while it points nowhere.</summary>
    public NaviTargetObject? Target { get; private set; }

    public virtual void Attach(NaviTargetObject? target)
    {
        if (Target != null)
            Target!.NaviCursor.Remove(this);
        Target = target;
        if (target != null)
            target!.NaviCursor.Add(this);
    }

    public override void FinalForCache()
    {
        Attach(null);
        base.FinalForCache();
    }

    /// <summary>Puts the cursor onto its target.</summary>
    public virtual void UpdateCursor()
    {
        if (Target == null)
            return;
        Target.UpdateUiPosition(CameraManager.I);
        Transform.Position = Target.PositionUI;
    }

    /// <summary>Keeps the cursor where it may stand, and turns its arrow.</summary>
    /// <param name="screenRect">All that is seen, around the middle of its parent.</param>
    /// <param name="positionRect">Where cursors may stand.</param>
    public virtual void UpdateCursorRect(Rect screenRect, Rect positionRect)
    {
        var wanted = Transform.LocalPosition;
        var stands = Keep(wanted, positionRect);
        var way = (wanted - stands).AsVector2();
        Transform.LocalPosition = stands;
        RotateRoot.LocalAngles = new Vector3(0, 0, way == default ? -90 : Rotations.AngleOf(way));
    }

    /// <summary>Draws the player's eye to the cursor.</summary>
    public void CursorEffect(float delay) => PopUp(Transform, delay, CursorEffectComplete);

    /// <summary>Sparkles around a part of the interface, with a sound, once no screen covers it.</summary>
    internal static void PopUp(Transform place, float delay, Action onShown) => UIManager.I.Run(PopUpOnceSeen(place, delay, onShown));

    /// <summary>The nearest place inside an area of that size around the middle.</summary>
    internal static Vector3 Keep(Vector3 wanted, Rect area)
    {
        var (width, height) = (area.Width / 2, area.Height / 2);
        return new Vector3(System.Math.Clamp(wanted.X, -width, width), System.Math.Clamp(wanted.Y, -height, height), 0);
    }

    protected virtual void CursorEffectComplete()
    {
    }

    static IEnumerator PopUpOnceSeen(Transform place, float delay, Action onShown)
    {
        yield return Wait.Seconds(delay);
        while (UIManager.I.IsCovered || LocalPlayer.Hud() is { IsOpened: false })
            yield return null;
        if (place == null)
            yield break;
        EffectManager.I.Create(Effects.CursorPops, place, effect =>
        {
            effect.ShowOnScreen(EffectOrder);
            SoundManager.I.PlayOnce(SoundType.SE, Cues.CursorPops);
            onShown();
        });
    }
}
