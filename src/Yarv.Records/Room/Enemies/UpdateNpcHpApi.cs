using System.Collections.Generic;

namespace Yarv.Proto.Game2room;

[Call(34)]
public partial class UpdateNpcHpApi : ProtoGenTqxApi;

/// <summary>Hits on an enemy, gathered for a moment.</summary>
[Model]
public partial class UpdateNpcHpApiParam
{
    [Key(1)] public long SyncId { get; set; }

    /// <summary>One for each hit; negative for damage.</summary>
    [Key(2)] public List<int> Values { get; set; }

    /// <summary>0 for none.</summary>
    [Key(4)] public long AttackerSyncId { get; set; }

    /// <summary>An <see cref="WebAPI.Model.EffectType"/>.</summary>
    [Key(5)] public int Effect { get; set; }

    [Key(6)] public int EffectValue { get; set; }
    [Key(7)] public int EnchantId { get; set; }
    [Key(8)] public int EnchantValue { get; set; }
    [Key(9)] public int HitbackValue { get; set; }
    [Key(10)] public int StaggValue { get; set; }
    [Key(11)] public int SkillId { get; set; }
    [Key(12)] public int BreakValue { get; set; }

    /// <summary>An <see cref="WebAPI.Model.ElementType"/>.</summary>
    [Key(14)] public int Element { get; set; }

    /// <summary>The part of each hit that its element did.</summary>
    [Key(15)] public List<int> ElementValues { get; set; }

    /// <summary>One for each hit, only during a boss rush.</summary>
    [Key(16)] public List<DamageArguments?>? Args { get; set; }
}
