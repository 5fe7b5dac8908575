using System;
using Sunderbow.Tqx;

namespace Yarv.Servers;

/// <summary>One line from a client. It belongs to a member of a room once that has joined.</summary>
sealed class Connection(Peer peer)
{
    public Peer Peer { get; } = peer;

    public Member? Member { get; set; }

    /// <summary>False while the player only looks into the room.</summary>
    public bool IsMain { get; set; } = true;

    /// <summary>When the last message came.</summary>
    public DateTime HeardAt { get; set; }

    /// <summary>The player has gone on with another device: the next step closes the line.</summary>
    public bool IsOver { get; set; }

    /// <summary>Messages beyond what a client sends in the wildest fight, summed up until it keeps to that again.</summary>
    public int Surplus { get; set; }
}
