using System;

namespace Engine;

[Flags]
public enum QueryOptions
{
    None = 0,
    Triggers = 1,

    /// <summary>Also closed shapes that hold the origin of the cast, at distance 0.</summary>
    Inside = 2,
}
