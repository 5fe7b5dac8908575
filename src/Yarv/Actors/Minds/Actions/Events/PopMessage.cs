using Engine;

namespace Vistrel.Actions.YarvCharacter;

/// <summary>A line of an event.</summary>
public abstract class PopMessage : EventCharacterAction
{
    /// <summary>File and number of the line, with a colon between; empty if <see cref="Message"/> has it.</summary>
    [Stored] public string MessagePath = "";

    [Stored] public string Message = "";

    /// <summary>Nothing tells that a tap leads on.</summary>
    [Stored] public bool IsNotNextCursor;
}
