using Engine;

namespace Yarv;

/// <summary>A switch at a moment of a clip.</summary>
public sealed class BoolKey
{
    /// <summary>From 0 to 1, the clip's end.</summary>
    [Stored] public float Timing;

    [Stored] public bool Value;
}
