using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>Views of the field, one above the other and each as high as the screen. A drag turns the page, a tap goes out there.</summary>
public sealed class PanelArea : PanelBase
{
    const double TurnTime = 0.1;

    /// <summary>Holds the pages. It stands at 0 for the first one and moves down for the others.</summary>
    [Stored] public RectTransform Area;

    [Stored] public int StageNum = 3;

    static float PageHeight => UIManager.I.ScreenHeight;

    public void OnClick()
    {
        if (!ScreenTransitionManager.I.IsFading)
            ScreenTransitionManager.I.Fade(
                TransitionType.Out, Color.Black, 1, static () => SceneManager.I.ChangeScene(SceneManager.SceneBattle));
    }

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
}
