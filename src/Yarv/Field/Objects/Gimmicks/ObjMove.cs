using System.Numerics;
using Dravik;
using Engine;

namespace Yarv;

/// <summary>Bobs its object up and down for ever, once its owner has set it up.</summary>
public sealed class ObjMove : BehaviourBase
{
    [Stored] public float MoveValue = 1;

    /// <summary>Seconds of one way up or down.</summary>
    [Stored] public float MoveTime = 1;

    [Stored] public Ease EaseType = Ease.InOutQuad;

    Vector3 defaultPosition;
    Tween? bob;

    /// <summary>Begins from where the object is.</summary>
    public void SetupTween()
    {
        Stop();
        defaultPosition = Transform.Position;
        bob = Transform.MoveTo(Axis.Y, defaultPosition.Y + MoveValue, MoveTime).Ease(EaseType).Loops(-1, Loop.BackAndForth);
    }

    protected override void OnDisabled() => Stop();

    void Stop()
    {
        if (bob is null)
            return;
        bob.Kill();
        bob = null;
        Transform.Position = defaultPosition;
    }
}
