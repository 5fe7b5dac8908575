namespace Yarv.WebAPI.Model;

/// <summary>What the player can do after an error.</summary>
[ModelEnum]
public enum ErrorActionType
{
    /// <summary>OK, and the game stays where it is.</summary>
    Close = 1,

    /// <summary>Retry the call, or cancel and go back to the title.</summary>
    RetryTitle = 2,

    /// <summary>OK, then back to the title.</summary>
    Title = 3,
}
