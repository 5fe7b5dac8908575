namespace Yarv;

/// <summary>What the pad has to know of the character that it steers, to follow the finger in a way that suits it.</summary>
public interface IDabpadCharacter
{
    bool IsGround { get; }

    /// <summary>It crouches or stands still.</summary>
    bool IsResting { get; }
}
