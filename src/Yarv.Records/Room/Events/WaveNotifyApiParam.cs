using System.Collections.Generic;

namespace Yarv.Proto.Game2room;

/// <summary>How the waves go.</summary>
[Model]
public partial class WaveNotifyApiParam
{
    [Key(1)] public int WaveId { get; set; }

    /// <summary>A <see cref="WebAPI.Model.WaveEventState"/>.</summary>
    [Key(2)] public int State { get; set; }

    /// <summary>The wave, from 0.</summary>
    [Key(3)] public int Phase { get; set; }

    [Key(4)] public WaveVictoryCondition VictoryCondition { get; set; }
    [Key(5)] public List<int> EventIds { get; set; }
    [Key(6)] public int RemainNum { get; set; }
}
