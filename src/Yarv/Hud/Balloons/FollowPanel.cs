using Engine;

namespace Yarv;

/// <summary>Base of panels that stay over something of the field, and within the left and right edge of the screen.</summary>
public abstract class FollowPanel : PanelBase
{
    /// <summary>Null while there is nothing to follow. The panel is there at once: it may be seen before its first frame.</summary>
    protected BaseObject? Owner
    {
        get;
        set
        {
            field = value;
            Follow();
        }
    }

    /// <summary>The key is for the field below.</summary>
    public override bool CheckBackKeyReact() => false;

    /// <summary>Runs after the cameras have moved.</summary>
    protected override void OnLateFrame() => Follow();

    /// <param name="part">What has to fit; it may be smaller than the panel.</param>
    protected void FitScreen(RectTransform part, float margin)
    {
        var (screen, room, place) = (UIManager.I.MainCanvasTransform.Rect, part.Rect, MyRectTransform.LocalPosition);
        var (lowest, highest) = (screen.X - room.X + margin, screen.Right - room.Right - margin);
        if (lowest <= highest)
            MyRectTransform.LocalPosition = place with { X = System.Math.Clamp(place.X, lowest, highest) };
    }

    void Follow()
    {
        if (Owner != null)
            MyRectTransform.Position = Owner.BalloonPositionUI with { Z = 0 };
    }
}
