using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>Something that gives way under a finger and springs up when it is released.</summary>
/// <param name="Rest">Its own scale.</param>
readonly record struct PressedPart(Transform Thing, Vector3 Rest)
{
    const float Time = 0.2f;

    /// <param name="share">Of its own scale.</param>
    public void Lean(float share) => Thing.ScaleTo(Rest * share, Time);

    public TweenSequence Spring() => new TweenSequence()
        .Append(Thing.ScaleTo(Rest * 1.1f, Time).Ease(Ease.OutQuad))
        .Append(Thing.ScaleTo(Rest, Time / 2));
}
