using System;

namespace Yarv.WebAPI.Model;

/// <summary>A piece of equipment that the player owns.</summary>
[Model]
public partial class UserEquipment
{
    [Key(1)] public long Id { get; set; }
    [Key(2)] public int EquipmentId { get; set; }

    /// <summary>The owned character that wears the piece; 0 when nobody does.</summary>
    [Key(3)] public long EquipedCharaId { get; set; }

    [Key(4)] public int Level { get; set; }

    /// <summary>1 keeps the piece from being sold or used up.</summary>
    [Key(5)] public int IsLock { get; set; }

    [Key(6)] public int EnchantSlotLevel1 { get; set; }
    [Key(7)] public int EnchantSlotLevel2 { get; set; }
    [Key(8)] public int EnchantSlotLevel3 { get; set; }

    /// <summary>The piece is worn for its looks only.</summary>
    [Key(9)] public bool IsFashion { get; set; }

    [Key(10)] public DateTime UpdatedAt { get; set; }

    /// <summary>Added to the wearer's own.</summary>
    [Key(11)] public BaseParam? BaseParams { get; set; }
}
