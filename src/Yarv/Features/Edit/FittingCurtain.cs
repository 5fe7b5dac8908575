using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>The curtain of the fitting room. It swings at its rail when it is drawn.</summary>
public sealed class FittingCurtain : Component
{
    const float Folded = 0.1f;
    const float Swing = 10;

    /// <summary>Both halves, with what is seen between them.</summary>
    [Stored] public RectTransform Cloth;

    Tween? moving;

    public void Open()
    {
        if (!Object.Active)
            Cloth.LocalScale = new Vector3(Folded, 1, 1);
        Object.Active = true;
        Move(1, Swing);
    }

    public void Close()
    {
        if (Object.Active)
            Move(Folded, -Swing).OnComplete(() => Object.Active = false);
    }

    Tween Move(float width, float angle)
    {
        moving?.Kill();
        return moving = new TweenSequence()
            .Append(Transform.LocalTurnTo(new Vector3(0, 0, angle), 0.1))
            .Join(Cloth.ScaleTo(Axis.X, width, 0.25))
            .Append(Transform.LocalTurnTo(Vector3.Zero, 0.2))
            .On(this);
    }
}
