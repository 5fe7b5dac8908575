using System;

namespace Yarv.Servers;

/// <summary>How a player lies, and how he may get up again.</summary>
sealed class Revival
{
    public static readonly TimeSpan RescueTime = TimeSpan.FromSeconds(10);

    public bool IsDead { get; set; }

    /// <summary>How often somebody may still help up.</summary>
    public int Remains { get; set; }

    /// <summary>Until then; the zero time while there is no hurry.</summary>
    public DateTime Expires { get; set; }

    public DateTime SteppedAt { get; set; }

    /// <summary>How long a helper has to stay beside him yet.</summary>
    public TimeSpan RescueLeft { get; set; } = RescueTime;
}
