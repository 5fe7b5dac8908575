namespace Yarv;

/// <summary>What the player changes of a character.</summary>
public enum EditState
{
    /// <summary>Nothing yet.</summary>
    Setup = 0,

    /// <summary>What counts in fights.</summary>
    Battle = 1,

    /// <summary>What is seen.</summary>
    Avatar = 2,
}
