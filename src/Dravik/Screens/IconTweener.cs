/*
 * Sets the scale to 1 on the first frame, then tweens it to 1.2 and back.
 */
using System.Numerics;
using Engine;

namespace Dravik;

/// <summary>Lets its object pulse.</summary>
public sealed class IconTweener : BehaviourBase
{
    protected override void OnFirstFrame()
    {
        Transform.LocalScale = Vector3.One;
        Transform.ScaleTo(1.2f, 0.5).Ease(Ease.InQuad).Loops(-1, Loop.BackAndForth);
    }
}
