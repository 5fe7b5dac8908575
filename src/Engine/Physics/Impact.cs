using System.Numerics;

namespace Engine;

/// <summary>How a moving hull runs into another.</summary>
struct Impact
{
    /// <summary>What lies closer together on the way than this happens at once.</summary>
    public const float AtOnce = 1e-4f;

    /// <summary>The way until the hulls touch.</summary>
    public float Distance;

    /// <summary>The way until the obstacle is entered deeper than a graze. It tells which of several obstacles comes first.</summary>
    public float Entry;

    public Vector2 Normal;

    /// <summary>Two faces are entered at once, so that the normal could be either's.</summary>
    public bool AtCorner;
}
