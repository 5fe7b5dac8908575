using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>Base of panels that stay over something of the field.</summary>
public abstract class FollowPanel<T> : PanelBase where T : class, IHasBalloonPosition
{
    /// <summary>Only then <see cref="CheckFitScreenX"/> looks.</summary>
    public bool IsCheckFitScreen { get; set; }

    /// <summary>Null while there is nothing to follow.</summary>
    protected T? Owner { get; set; }

    /// <summary>What has to fit on the screen; the panel itself unless a subclass names a part of it.</summary>
    protected virtual RectTransform CheckTransform => MyRectTransform;

    /// <summary>Whether the panel lies between the left and the right edge of the screen.</summary>
    public bool CheckFitScreenX()
    {
        if (!IsCheckFitScreen)
            return true;
        var (screen, part, x) = (UIManager.I.MainCanvasTransform.Rect, CheckTransform.Rect, MyRectTransform.LocalPosition.X);
        return x + part.Right < screen.Right && x + part.X > screen.X;
    }

    protected override void OnLateFrame()
    {
        if (Owner.IsNone())
            return;
        var place = Owner.BalloonPositionUI with { Z = 0 };
        MyRectTransform.Position = place;
        if (!CheckFitScreenX())
            UpdateOutOfScreen(place);
    }

    /// <summary>Runs when the panel doesn't fit.</summary>
    /// <returns>A better place, for subclasses that move on from here.</returns>
    protected virtual Vector3 UpdateOutOfScreen(Vector3 place) => place;
}
