using System.Numerics;
using Dravik;
using Engine;

namespace Yarv;

/// <summary>Marks the character that the player steers. What it says hides the mark.</summary>
public sealed class MyUserCursor : BehaviourBase
{
    Character? owner;

    public void Attach(Character chara) => owner = chara;

    public void Dettach() => owner = null;

    protected override void OnLateFrame()
    {
        var isShown = owner != null && owner.MessageBalloon == null;
        Transform.LocalScale = isShown ? Vector3.One : Vector3.Zero;
        if (isShown)
            Transform.Position = owner!.BalloonPositionUI with { Z = 0 };
    }
}
