using System.Collections.Generic;
using Sunderbow.ProtoGen;
using Yarv.WebAPI.Model;

namespace Yarv.Servers;

/// <summary>What the player has in a dungeon that hasn't ended for him yet.</summary>
[Model]
partial class KeptRun
{
    [Key(1)] public int DungeonId { get; set; }

    /// <summary>Only the way out is left.</summary>
    [Key(2)] public bool IsWon { get; set; }

    [Key(3)] public List<GeneralItem> Finds { get; set; } = [];
}
