namespace Yarv.WebAPI.Model;

/// <summary>Whether someone is there, and what they want of the player.</summary>
[ModelEnum]
public enum PopupState
{
    /// <summary>Not there.</summary>
    None = 0,

    Acceptable = 11,
    MainAcceptable = 12,
    SideAcceptable = 13,
    EventAcceptable = 14,
    Talk = 21,

    /// <summary>Part of a quest that is under way.</summary>
    Target = 22,

    Questing = 23,

    /// <summary>Takes the report of a quest.</summary>
    Clearable = 31,
}
