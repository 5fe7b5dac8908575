using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>All about one floor of a dungeon that has many.</summary>
public abstract class PanelFloorDetailBase : PanelDungeonDetailBase
{
    const double BackdropTime = 0.1;

    /// <summary>Opens and closes in height.</summary>
    [Stored] public RectTransform InfoBg;

    [Stored] public Label FloorLabel;

    protected void Fold() => InfoBg.LocalScale = new Vector3(1, 0, 1);

    protected override Tween CreateOpenTween() => new TweenSequence().Append(InfoBg.ScaleTo(Axis.Y, 1, StepTime)).Join(ShowBackdrop(BackdropTime));

    protected override Tween CreateCloseTween() => new TweenSequence()
        .Append(InfoBg.ScaleTo(Axis.Y, 0, StepTime))
        .Join(Backdrop.Picture.FadeTo(0, StepTime));
}
