using System.Collections.Generic;

namespace Yarv.WebAPI.Model;

[Model]
public partial class MasterFood
{
    [Key(1)] public int Id { get; set; }
    [Key(2)] public string Name { get; set; }
    [Key(3)] public ItemCategory Category { get; set; }
    [Key(4)] public ItemSubCategory Type { get; set; }
    [Key(5)] public string Desc { get; set; }

    /// <summary>Added to the eater's hunger, which must have room for it.</summary>
    [Key(6)] public int HungryPoint { get; set; }

    [Key(7)] public int Sell { get; set; }
    [Key(8)] public bool IsSell { get; set; }
    [Key(9)] public int RecoverHpVal { get; set; }
    [Key(10)] public int RecoverSpVal { get; set; }

    /// <summary>Only food of the player's own has them.</summary>
    [Key(11)] public List<FoodEffect> FoodEffects { get; set; }

    /// <summary>In seconds.</summary>
    [Key(12)] public int EffectTime { get; set; }

    [Key(13)] public int IconId { get; set; }

    /// <summary>Also heals the rest of the party.</summary>
    [Key(14)] public bool IsRecoveryAll { get; set; }

    /// <summary>Also brings back the fallen of the party.</summary>
    [Key(15)] public bool IsRecoveryDead { get; set; }

    /// <summary>The recovered points are percentages of the maximum.</summary>
    [Key(16)] public bool IsRecoveryRate { get; set; }
}
