namespace Engine;

/// <summary>What of an object's place below its parent is to swing.</summary>
public enum Placement
{
    Position,

    /// <summary>In degrees.</summary>
    Angles,

    Scale,
}
