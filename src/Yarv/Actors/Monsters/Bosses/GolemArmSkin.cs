using Engine;

namespace Yarv;

/// <summary>How an arm of a golem looks on its body. All are parts of the mesh, by their places.</summary>
public sealed class GolemArmSkin
{
    [Stored] public int[] Arm = [];

    // One of three hands at a time.
    [Stored] public int[] Open = [];
    [Stored] public int[] Close = [];
    [Stored] public int[] Break = [];
}
