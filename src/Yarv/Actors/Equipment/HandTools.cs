using System.Numerics;
using Engine;

namespace Yarv;

static class HandTools
{
    /// <summary>Hangs a tool into a hand, out of sight.</summary>
    public static void Mount(SceneObject tool, Transform? hand)
    {
        tool.Transform.SetParent(hand, false);
        tool.Transform.LocalScale = Vector3.One;
        tool.Transform.LocalRotation = Quaternion.Identity;
        tool.Transform.LocalPosition = Vector3.Zero;
        tool.Active = false;
    }
}
