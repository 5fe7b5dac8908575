using System.Collections.Generic;

namespace Yarv.Proto.Game2room;

[Call(33)]
public partial class InfoNpcApi : ProtoGenTqxApi<InfoNpcApiResponse>;

[Model]
public partial class InfoNpcApiParam
{
    [Key(1)] public long SyncId { get; set; }
}

/// <summary>An enemy to place.</summary>
[Model]
public partial class InfoNpcApiResponse
{
    /// <summary>0 when there is no such enemy any more.</summary>
    [Key(1)] public long SyncId { get; set; }

    /// <summary>One of the <see cref="Enemy"/> kinds of the map.</summary>
    [Key(2)] public int EnemyId { get; set; }

    [Key(3)] public int Level { get; set; }
    [Key(4)] public int MaxHp { get; set; }
    [Key(5)] public int Hp { get; set; }
    [Key(6)] public int Atk { get; set; }
    [Key(7)] public int Def { get; set; }

    /// <summary>x, then y.</summary>
    [Key(8, Fixed = true)] public List<float> Pos { get; set; }

    /// <summary>1 faces left.</summary>
    [Key(9)] public int Flags { get; set; }

    /// <summary>x, y, width, height.</summary>
    [Key(10, Fixed = true)] public List<float> Territory { get; set; }

    /// <summary>0 for an enemy that attacks everyone; others attack only the player's own characters.</summary>
    [Key(11)] public int SyncType { get; set; }

    /// <summary>Where the enemy appeared, and where it comes back.</summary>
    [Key(12, Fixed = true)] public List<float> BasePos { get; set; }

    [Key(13, Fixed = true)] public float DpsHpScale { get; set; }
}
