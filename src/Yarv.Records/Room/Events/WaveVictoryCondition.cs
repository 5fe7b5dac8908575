using System.Collections.Generic;

namespace Yarv.Proto.Game2room;

/// <summary>What beats a wave.</summary>
[Model]
public partial class WaveVictoryCondition
{
    /// <summary>A <see cref="WebAPI.Model.WaveVictoryCondType"/>.</summary>
    [Key(1)] public int CondType { get; set; }

    /// <summary>First, the number of enemies.</summary>
    [Key(2)] public List<int> Values { get; set; }
}
