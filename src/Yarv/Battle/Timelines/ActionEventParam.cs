namespace Yarv;

/// <summary>Who plays a timeline.</summary>
public sealed class ActionEventParam
{
    public Character Owner { get; internal set; } = null!;

    /// <summary>Null when the timeline is played outside of the character's states.</summary>
    public ICharacterActionState? State { get; internal set; }
}
