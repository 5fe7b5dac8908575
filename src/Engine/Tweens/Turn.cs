namespace Engine;

public enum Turn
{
    /// <summary>The shorter way round for each angle.</summary>
    Shortest,

    /// <summary>Through all degrees between the angles, also more than a full turn.</summary>
    Full,

    /// <summary>By the angles, about the object's own axes.</summary>
    ByLocal,
}
