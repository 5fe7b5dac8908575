using System.Collections.Generic;

namespace Yarv.Proto.Game2room;

[Call(32)]
public partial class StatusNpcApi : ProtoGenTqxApi;

/// <summary>What an enemy is doing, told by the client that steers it.</summary>
[Model]
public partial class StatusNpcApiParam
{
    [Key(1)] public long SyncId { get; set; }

    /// <summary>The player whose client steers the enemy; 0 for nobody.</summary>
    [Key(2)] public int OwnerId { get; set; }

    /// <summary>0 for none.</summary>
    [Key(3)] public long TargetId { get; set; }

    /// <summary>A <see cref="WebAPI.Model.CharacterStateType"/>.</summary>
    [Key(4)] public int State { get; set; }

    /// <summary>The active node of its graph.</summary>
    [Key(5)] public string Node { get; set; }

    /// <summary>x, then y.</summary>
    [Key(6, Fixed = true)] public List<float> Pos { get; set; }

    [Key(7)] public List<float> Velocity { get; set; }

    /// <summary>Bits: 1 faces left, 2 on the ground, 4 a flag of its graph.</summary>
    [Key(8)] public int Flags { get; set; }

    [Key(9)] public int Hp { get; set; }
    [Key(10)] public List<Enchant> Enchants { get; set; }
    [Key(11)] public int SkillId { get; set; }

    /// <summary>A variable of its graph.</summary>
    [Key(13)] public long VistrelTargetSyncId { get; set; }

    /// <summary>A variable of its graph.</summary>
    [Key(14)] public int VistrelActCheckNum { get; set; }
}
