using System.Collections.Generic;

namespace Yarv.Proto.Game2room;

[Call(24)]
public partial class UpdatePcHpApi : ProtoGenTqxApi;

/// <summary>A player's character was hurt or healed.</summary>
[Model]
public partial class UpdatePcHpApiParam
{
    [Key(1)] public int UserId { get; set; }

    /// <summary>The owned character.</summary>
    [Key(17)] public long CharaId { get; set; }

    /// <summary>The colour of the number: 0 and 1 damage to players and enemies, 2 and 3 healed hit and skill points.</summary>
    [Key(2)] public int ColorType { get; set; }

    /// <summary>Flags: 1 guard, 2 and 4 counter, 8 and 16 element, 32 and 64 weapon, 128 critical, 256 killer.</summary>
    [Key(3)] public int Efficacy { get; set; }

    /// <summary>Negative for damage.</summary>
    [Key(4)] public int Value { get; set; }

    [Key(5)] public int HitEffect { get; set; }

    /// <summary>0 for none.</summary>
    [Key(7)] public long AttackerSyncId { get; set; }

    /// <summary>0 a bare change, 1 damage, 2 a heal.</summary>
    [Key(8)] public int Type { get; set; }

    /// <summary>Bits: 1 the character reacts to the hit, 2 the hit is seen and heard.</summary>
    [Key(9)] public int Flags { get; set; }

    /// <summary>An <see cref="WebAPI.Model.EffectType"/>.</summary>
    [Key(10)] public int Effect { get; set; }

    [Key(11)] public int EffectValue { get; set; }
    [Key(12)] public int EnchantId { get; set; }
    [Key(13)] public int EnchantValue { get; set; }

    /// <summary><see cref="WebAPI.Model.GimmickType"/> values.</summary>
    [Key(16)] public List<int>? GimmickTypes { get; set; }

    /// <summary>Only during a boss rush.</summary>
    [Key(18)] public DamageArguments? Args { get; set; }
}
