namespace Yarv;

/// <summary>What leads a graph to one of its special nodes.</summary>
public enum VistrelStateTrigger
{
    /// <summary>A node without a way on is done.</summary>
    ReturnWait,

    Init,
    Damage,
    Death,
    DamageReaction,

    /// <summary>An attack is over, and the character rests.</summary>
    WaitState,
}
