using System;

namespace Yarv.Servers;

/// <summary>How a player lies, and how he may get up again.</summary>
sealed class Revival
{
    public static readonly TimeSpan RescueTime = TimeSpan.FromSeconds(10);

    /// <summary>For the change to another character.</summary>
    public static readonly TimeSpan ChangeTime = TimeSpan.FromSeconds(5);

    /// <summary>From the payment until the character stands.</summary>
    public static readonly TimeSpan PaidTime = TimeSpan.FromSeconds(30);

    public bool IsDead { get; set; }

    /// <summary>Until then the player may still go on with another of his characters, or with one whom he has paid for.</summary>
    public DateTime HopeEnds { get; set; }

    /// <summary>How often somebody may still help up.</summary>
    public int Remains { get; set; }

    /// <summary>Until then; the zero time while there is no hurry.</summary>
    public DateTime Expires { get; set; }

    public DateTime SteppedAt { get; set; }

    /// <summary>How long a helper has to stay beside him yet.</summary>
    public TimeSpan RescueLeft { get; set; } = RescueTime;
}
