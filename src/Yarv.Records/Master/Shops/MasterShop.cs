using System;

namespace Yarv.WebAPI.Model;

[Model]
public partial class MasterShop
{
    [Key(1)] public int Id { get; set; }
    [Key(2)] public ShopType ShopType { get; set; }
    [Key(3)] public string Name { get; set; }
    [Key(4)] public int BaseCharaId { get; set; }
    [Key(5)] public UnlockTargetType CondType { get; set; }
    [Key(6)] public int CondValue { get; set; }
    [Key(7)] public int BackgroundId { get; set; }
    [Key(8)] public int ButtonImageId { get; set; }

    /// <summary>The colour of the time limit inside the shop.</summary>
    [Key(9)] public byte LimitTextR { get; set; }

    [Key(10)] public byte LimitTextG { get; set; }
    [Key(11)] public byte LimitTextB { get; set; }

    /// <summary>The colour behind the shop's footer.</summary>
    [Key(12)] public byte FooterR { get; set; }

    [Key(13)] public byte FooterG { get; set; }
    [Key(14)] public byte FooterB { get; set; }

    /// <summary>The highest comes first.</summary>
    [Key(15)] public int SortNum { get; set; }

    [Key(16)] public DateTime StartAt { get; set; }
    [Key(17)] public DateTime EndAt { get; set; }

    /// <summary>The item that pays here; 0 for money.</summary>
    [Key(18)] public int ExchangeItemId { get; set; }

    [Key(19)] public DateTime ResetTime { get; set; }

    /// <summary>The colour of the time limit in the list of shops.</summary>
    [Key(20)] public byte TopLimitTextR { get; set; }

    [Key(21)] public byte TopLimitTextG { get; set; }
    [Key(22)] public byte TopLimitTextB { get; set; }
    [Key(23)] public string? NewsUrl { get; set; }
}
