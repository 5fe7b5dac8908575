namespace Yarv.WebAPI.Model;

/// <summary>Gold for sale.</summary>
[Model]
public partial class SaleProduct
{
    /// <summary>The product's id in the store of the platform.</summary>
    [Key(1)] public string ProductId { get; set; }

    [Key(2)] public int GoldCount { get; set; }
    [Key(3)] public int Price { get; set; }
    [Key(4)] public int PriceTaxInclude { get; set; }
    [Key(5)] public string ProductName { get; set; }
    [Key(6)] public string IconName { get; set; }

    /// <summary>Comes on top.</summary>
    [Key(7)] public int FreeGoldCount { get; set; }
}
