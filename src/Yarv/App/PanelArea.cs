using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>Pages one above the other, each as high as the screen. A drag turns them, and a button leads out into the field.</summary>
[Template("School/PanelArea")]
public sealed class PanelArea : PanelBase
{
    const double TurnTime = 0.1;

    /// <summary>How far the pages go for a step of the finger, so that a short stroke brings the next one.</summary>
    const float Gear = 2.5f;

    /// <summary>Holds the pages. It stands at 0 for the first one and moves down for the others.</summary>
    [Stored] public RectTransform Area;

    [Stored] public int StageNum = 3;

    /// <summary>Where a finger drags the pages.</summary>
    [Stored] public PointerDragHandler SwipeArea;

    static float PageHeight => UIManager.I.ScreenHeight;

    public void OnClick()
    {
        if (!ScreenTransitionManager.I.IsFading)
            ScreenTransitionManager.I.Fade(
                TransitionType.Out, Color.Black, 1, static () => SchoolSceneManager.I.ReturnMMOField());
    }

    public override void OnPressBackKey() => SchoolSceneManager.I.OnBackKeyEvent();

    /// <param name="delta">In stage pixels.</param>
    public void OnDrag(Vector2 delta)
    {
        var place = Area.LocalPosition;
        var lowest = PageHeight * (1 - StageNum);
        Area.LocalPosition = place with { Y = System.Math.Clamp(place.Y + delta.Y / Screen.Height * PageHeight, lowest, 0) };
    }

    public void OnDragEnd()
    {
        var page = System.Math.Min((int)(Area.LocalPosition.Y / PageHeight - 0.5f), 0);
        Area.LocalMoveTo(Axis.Y, page * PageHeight, TurnTime);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        SwipeArea.Drag += e => OnDrag(Gear * e.Step);
        SwipeArea.EndDrag += _ => OnDragEnd();
    }
}
