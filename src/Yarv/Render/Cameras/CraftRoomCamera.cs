/*
 * Prepares a space camera for a craft room and points it at one workshop after another.
 */
using System.Numerics;
using Engine;

namespace Yarv;

public sealed class CraftRoomCamera : SpaceCamera
{
    const float Height = 10;
    const float Depth = -18;

    public void Setup(SceneObject target, SpaceBase craftRoom)
    {
        SetOwner(target.Transform);
        SetupSpace(craftRoom);
        MoveCameraInstantlyToPosition(new Vector3(0, Height, 0));
        // The instant move keeps the old Z, so depth is set separately: -18 * 1.147 is about
        // -20.6.
        BasePosition = BasePosition with { Z = Depth * DepthRatio };
    }

    /// <summary>Goes to another workshop.</summary>
    public void ChangeTarget(SceneObject target)
    {
        SetOwner(target.Transform);
        SetGazed(null);
    }
}
