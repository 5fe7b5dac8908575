namespace Yarv;

/// <summary>Who steers a character.</summary>
public enum CharacterControlType
{
    /// <summary>Nobody: it stands and is left out of play.</summary>
    None,

    /// <summary>The player in front of this screen.</summary>
    User,

    /// <summary>Another player, whose client tells what the character does.</summary>
    OtherUser,

    Enemy,
    NPC,

    /// <summary>It only acts on a screen.</summary>
    UIActor,
}
