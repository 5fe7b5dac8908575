using System.Collections.Generic;

namespace Yarv.Proto.Game2room;

/// <summary>Enchants for one of the player's characters.</summary>
[Model]
public partial class InvokeEnchants
{
    /// <summary>The owned character.</summary>
    [Key(1)] public long CharaId { get; set; }

    [Key(2)] public List<Enchant> Enchants { get; set; }
}
