/*
 * Reports one gain of rush points beside the running total, with the bonuses as a list and the
 * combo count at that moment.
 */
using System.Collections.Generic;

namespace Yarv.Proto.Game2room;

[Model]
public partial class RushPointNotifyApiParam
{
    [Key(1)] public int TotalPoint { get; set; }
    [Key(2)] public int AddPoint { get; set; }
    [Key(3)] public List<RushBonus> Bonuses { get; set; }
    [Key(4)] public int ComboNum { get; set; }

    /// <summary>The enemy that gave the points.</summary>
    [Key(5)] public long SyncId { get; set; }
}
