using System.Numerics;

namespace Engine;

/// <summary>Up to four bones that a vertex follows, by their numbers, with shares that add up to 1.</summary>
public record struct BoneWeight(byte A, byte B, byte C, byte D, Vector4 Shares)
{
    public const int MostBones = 200;

    /// <summary>Follows one bone alone.</summary>
    public BoneWeight(int bone) : this((byte)bone, 0, 0, 0, Vector4.UnitX)
    {
    }
}
