using System.Collections.Generic;

namespace Yarv.Proto.Game2room;

[Call(23)]
public partial class AttackPcApi : ProtoGenTqxApi;

/// <summary>A player's skill or bullet, for the others to replay.</summary>
[Model]
public partial class AttackPcApiParam
{
    [Key(1)] public int UserId { get; set; }

    /// <summary>1 a skill, 3 a bullet.</summary>
    [Key(2)] public int AttackType { get; set; }

    /// <summary>Grows with every attack, so that none is replayed twice.</summary>
    [Key(3)] public int AttackCount { get; set; }

    /// <summary>x, then y.</summary>
    [Key(4, Fixed = true)] public List<float> Pos { get; set; }

    /// <summary>For a bullet, as a quaternion.</summary>
    [Key(5)] public List<float>? Rotate { get; set; }

    /// <summary>The skill or the bullet.</summary>
    [Key(6)] public int AttackId { get; set; }

    /// <summary>Who fired the bullet.</summary>
    [Key(7)] public long SyncId { get; set; }

    /// <summary>0 for none.</summary>
    [Key(8)] public long TargetSyncId { get; set; }

    /// <summary>A factor on the bullet's own speed.</summary>
    [Key(9)] public float Speed { get; set; }

    /// <summary>In milliseconds.</summary>
    [Key(10)] public float LifeTime { get; set; }

    [Key(11)] public int HitId { get; set; }

    /// <summary>In milliseconds.</summary>
    [Key(12)] public int CastTimeBase { get; set; }

    /// <summary>When the cast ends, in milliseconds since the year 1.</summary>
    [Key(13)] public long CastTime { get; set; }

    /// <summary>Negative: what the skill takes.</summary>
    [Key(14)] public int UseSp { get; set; }

    /// <summary>Two values of the caster's enchants, if there are any.</summary>
    [Key(15)] public List<int>? EffectValues { get; set; }
}
