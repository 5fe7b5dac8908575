namespace Yarv;

/// <summary>What the one finger on the field does.</summary>
public enum InputState
{
    None,

    /// <summary>Down, and not moved yet.</summary>
    Stay,

    Move,

    /// <summary>Raised soon, where it went down.</summary>
    Tap,

    /// <summary>Raised at the end of a quick stroke.</summary>
    Flick,
}
