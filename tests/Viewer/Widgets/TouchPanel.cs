/*
 * Lets a flicked picture fly out and return, and a sticker follow the finger. The first frame
 * stores the resting place and sets the desk's actions; the four flick methods all end in Fly.
 */
using System.Numerics;
using Yarv;

namespace Viewer;

/// <summary>Follows fingers that flick and drag.</summary>
sealed class TouchPanel : PanelBase
{
    [Stored] public Label Told = null!;
    [Stored] public RectTransform Flicked = null!;
    [Stored] public DragCollider Desk = null!;
    [Stored] public RectTransform Sticker = null!;

    Vector2 home;

    public void FlyUp() => Fly("上", 0, 110);

    public void FlyDown() => Fly("下", 0, -110);

    public void FlyLeft() => Fly("左", -190, 0);

    public void FlyRight() => Fly("右", 190, 0);

    protected override void OnFirstFrame()
    {
        home = Flicked.AnchoredPosition;
        Desk.PointerDownAction = _ => Sticker.ScaleTo(1.2f, 0.1);
        // Steps are divided by the stage's scale: at scale 2, a step of 10 moves the sticker by 5.
        Desk.DragAction = step => Sticker.AnchoredPosition += step / Canvas.StageScale;
        Desk.PointerUpAction = _ => Sticker.ScaleTo(1, 0.1);
    }

    void Fly(string direction, float x, float y)
    {
        Told.Text = direction;
        // An earlier flight must end first, or two would pull at the picture; as both goals count
        // from home, haste causes no drift.
        Tween.Kill(Flicked);
        new TweenSequence().Append(Flicked.AnchorTo(home + new Vector2(x, y), 0.3)).Append(Flicked.AnchorTo(home, 0.3)).On(Flicked);
    }
}
