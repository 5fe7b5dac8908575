using Engine;

namespace Yarv;

/// <summary>Base of panels that stay over something of the field, and within the left and right edge of the screen.</summary>
public abstract class FollowPanel : PanelBase
{
    /// <summary>Null while there is nothing to follow.</summary>
    protected BaseObject? Owner { get; set; }

    /// <summary>The key is for the field below.</summary>
    public override bool CheckBackKeyReact() => false;

    /// <summary>Runs after the cameras have moved.</summary>
    protected override void OnLateFrame()
    {
        if (Owner != null)
            MyRectTransform.Position = Owner.BalloonPositionUI with { Z = 0 };
    }

    /// <param name="part">What has to fit; it may be smaller than the panel.</param>
    protected void FitScreen(RectTransform part, float margin)
    {
        var (screen, room, place) = (UIManager.I.MainCanvasTransform.Rect, part.Rect, MyRectTransform.LocalPosition);
        var (lowest, highest) = (screen.X - room.X + margin, screen.Right - room.Right - margin);
        if (lowest <= highest)
            MyRectTransform.LocalPosition = place with { X = System.Math.Clamp(place.X, lowest, highest) };
    }
}
