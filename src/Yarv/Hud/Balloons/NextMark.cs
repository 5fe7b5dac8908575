using Engine;

namespace Yarv;

/// <summary>Tells by its hops that a tap leads on.</summary>
public sealed class NextMark : Component
{
    const float Height = 3;

    /// <summary>Seconds for each way.</summary>
    [Stored] public float HopTime = 0.2f;

    Tween? hop;
    float restingY;

    RectTransform Rect => (RectTransform)Transform;

    protected override void OnEnabled()
    {
        restingY = Rect.AnchoredPosition.Y;
        hop = Rect.AnchorTo(Axis.Y, restingY - Height, HopTime).Ease(Ease.InOutQuad).Loops(-1, Loop.BackAndForth);
    }

    protected override void OnDisabled()
    {
        hop?.Kill();
        Rect.AnchoredPosition = Rect.AnchoredPosition with { Y = restingY };
    }
}
