namespace Vistrel.Actions.YarvCharacter;

/// <summary>What follows an attack.</summary>
public enum FinishFunction
{
    /// <summary>The graph goes on at once.</summary>
    None,

    /// <summary>The graph stays until something else leads it on.</summary>
    Wait,

    /// <summary>The character vanishes with it.</summary>
    Death,
}
