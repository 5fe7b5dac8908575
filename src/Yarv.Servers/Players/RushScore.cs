using Sunderbow.ProtoGen;

namespace Yarv.Servers;

/// <summary>What a player has reached in one season of a boss rush.</summary>
[Model]
partial class RushScore
{
    [Key(1)] public int RushId { get; set; }
    [Key(2)] public int Season { get; set; }

    /// <summary>Of one run.</summary>
    [Key(3)] public int Best { get; set; }

    /// <summary>Of all runs.</summary>
    [Key(4)] public long Total { get; set; }

    /// <summary>The season is over, and the player has been told how it has ended for him.</summary>
    [Key(5)] public bool IsSettled { get; set; }
}
