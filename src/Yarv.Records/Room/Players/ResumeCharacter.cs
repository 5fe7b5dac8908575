using System.Collections.Generic;

namespace Yarv.Proto.Game2room;

/// <summary>A character's state, kept while the player is away.</summary>
[Model]
public partial class ResumeCharacter
{
    /// <summary>The owned character.</summary>
    [Key(1)] public long Id { get; set; }

    /// <summary>Negative for full.</summary>
    [Key(2)] public int Hp { get; set; }

    /// <summary>Negative for full.</summary>
    [Key(3)] public int Sp { get; set; }

    [Key(4)] public List<Enchant>? Enchants { get; set; }
    [Key(5)] public Hunger? Hunger { get; set; }
}
