using System;
using System.Collections.Generic;

namespace Yarv.Proto.Game2room;

/// <summary>How a party stands.</summary>
[Model]
public partial class StatusDungeonApiParam
{
    [Key(1)] public int DungeonId { get; set; }
    [Key(3)] public List<int> Conditions { get; set; }

    /// <summary>When the time is up.</summary>
    [Key(4)] public DateTime Expires { get; set; }

    [Key(5)] public List<DungeonMember> Members { get; set; }
    [Key(6)] public DungeonPartyStatus PartyStatus { get; set; }

    /// <summary>Friends find the party by it.</summary>
    [Key(9)] public int PartyNumber { get; set; }

    /// <summary>How many rewards the party has earned so far.</summary>
    [Key(8)] public int RewardDrawNum { get; set; }
}
