namespace Vistrel.Actions.YarvCharacter;

/// <summary>Which side of the character a point may lie on.</summary>
public enum CheckOKDir
{
    Free,

    /// <summary>Ahead, or above.</summary>
    Plus,

    /// <summary>Behind, or below.</summary>
    Minus,
}
