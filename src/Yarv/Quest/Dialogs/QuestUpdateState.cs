namespace Yarv;

/// <summary>What the player has decided about a quest.</summary>
public enum QuestUpdateState
{
    None = 0,

    /// <summary>He takes it.</summary>
    Start = 1,

    /// <summary>He has given it up.</summary>
    Cancel = 2,

    /// <summary>Its time was over: whoever shows it asks the server again.</summary>
    Reload = 3,
}
