using System.Numerics;
using Dravik;
using Engine;

namespace Yarv;

/// <summary>A logo that stays over the player's character.</summary>
public abstract class CharacterLogo : BehaviourBase
{
    /// <summary>From the place of his balloons, in the world.</summary>
    protected virtual Vector3 Offset => Vector3.Zero;

    protected override void OnLateFrame()
    {
        if (LocalPlayer.MainChara() is { } player && CameraManager.I.TryGet2DPosition(player.GetBalloonPosition() + Offset, Vector3.Zero, out var place))
            Transform.Position = place with { Z = Transform.Position.Z };
    }
}
