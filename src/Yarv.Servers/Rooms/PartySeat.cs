using System;
using System.Collections.Generic;
using Yarv.Proto.Game2room;
using Yarv.WebAPI.Model;

namespace Yarv.Servers;

/// <summary>What a dungeon run keeps of each player, also while the line to him is lost.</summary>
/// <param name="place">In the row in which the party stands, from 0.</param>
sealed class PartySeat(int place)
{
    public int Place => place;

    public bool IsReady { get; set; }

    /// <summary>He has taken the way out of a dungeon that is won. The others may still look round.</summary>
    public bool IsOut { get; set; }

    /// <summary>His when he reaches the end.</summary>
    public List<GeneralItem> Finds { get; } = [];

    /// <summary>His already. They are listed with the finds.</summary>
    public List<CoreInfo> Capsules { get; } = [];

    /// <summary>How often he got up for gold.</summary>
    public int GoldRevivals { get; set; }

    /// <summary>Null while he is there.</summary>
    public DateTime? LostAt { get; set; }

    /// <summary>Null until the run has ended for him. Whoever asks twice is told the same and paid once.</summary>
    public FinishDungeonApiResponse? Result { get; set; }
}
