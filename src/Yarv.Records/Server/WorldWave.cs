using System.Collections.Generic;

namespace Yarv.Servers;

/// <summary>Enemies that come together.</summary>
[Model]
public partial class WorldWave
{
    /// <summary>The shared ids of the spawn points that take part.</summary>
    [Key(1)] public List<long> SpawnPoints { get; set; }

    /// <summary>The wave is won with its boss.</summary>
    [Key(2)] public bool IsBoss { get; set; }
}
