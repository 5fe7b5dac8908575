using System.Numerics;
using Dravik;
using Engine;

namespace Yarv;

/// <summary>A screen that grows out of the button that leads to it, and shrinks back into it. Meanwhile it takes no input.</summary>
public abstract class GrowingPanel : PanelBase
{
    const double MoveTime = 0.2;

    Vector3 home;
    Vector3 origin;
    LockingContext? moving;

    /// <summary>Takes the key also while it can't act on it, so that no screen behind it does.</summary>
    public override bool CheckBackKeyReact() => true;

    public override void OnPressBackKey()
    {
        if (IsOpened && !InputLocker.IsLocked)
            OnClickBack();
    }

    public void OnClickBack() => Close();

    /// <summary>Waits unseen at the place of the button until it opens.</summary>
    protected void HideIn(Transform button)
    {
        (home, origin) = (Transform.Position, button.Position);
        (Transform.Position, Transform.LocalScale, MyCanvasGroup.Alpha) = (origin, Vector3.Zero, 0);
    }

    protected override void OnStartOpen() => moving = InputLocker.Hold(this);

    protected override Tween CreateOpenTween() => Move(home, 1);

    protected override void OnCompleteOpenTween() => moving?.Dispose();

    protected override void OnStartClose(bool isAllClose) => moving = InputLocker.Hold(this);

    protected override Tween CreateCloseTween() => Move(origin, 0);

    protected override void OnCompleteCloseTween() => moving?.Dispose();

    Tween Move(Vector3 place, float size) => new TweenSequence()
        .Append(Transform.MoveTo(place, MoveTime))
        .Join(Transform.ScaleTo(size, MoveTime))
        .Join(MyCanvasGroup.FadeTo(size, MoveTime))
        .On(this);
}
