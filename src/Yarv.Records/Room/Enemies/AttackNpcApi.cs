using System.Collections.Generic;

namespace Yarv.Proto.Game2room;

[Call(36)]
public partial class AttackNpcApi : ProtoGenTqxApi;

/// <summary>An enemy's skill, for the others to replay.</summary>
[Model]
public partial class AttackNpcApiParam
{
    [Key(1)] public long SyncId { get; set; }
    [Key(3)] public int SkillId { get; set; }

    /// <summary>x, then y.</summary>
    [Key(4, Fixed = true)] public List<float> Pos { get; set; }

    /// <summary>Where it moves: x, then y.</summary>
    [Key(6, Fixed = true)] public List<float> MovePos { get; set; }

    /// <summary>1 faces left.</summary>
    [Key(7)] public int Flags { get; set; }

    /// <summary>In milliseconds.</summary>
    [Key(8)] public int CastTimeBase { get; set; }

    /// <summary>When the cast ends, in milliseconds since the year 1.</summary>
    [Key(9)] public long CastTime { get; set; }
}
