using System.Collections.Generic;

namespace Yarv.Proto.Game2room;

[Model]
public partial class Reward
{
    [Key(1)] public int Money { get; set; }
    [Key(2)] public int Brave { get; set; }
    [Key(3)] public List<Item>? Items { get; set; }
    [Key(4)] public List<CoreInfo>? Cores { get; set; }
    [Key(5)] public int TicketNum { get; set; }

    /// <summary>The share of <see cref="Items"/> that an event added.</summary>
    [Key(6)] public List<Item>? EventItems { get; set; }
}
