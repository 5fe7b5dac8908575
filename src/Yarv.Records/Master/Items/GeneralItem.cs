namespace Yarv.WebAPI.Model;

/// <summary>An item of any kind, with its amount.</summary>
[Model]
public partial class GeneralItem
{
    [Key(1)] public ItemCategory Category { get; set; }
    [Key(2)] public ItemSubCategory Type { get; set; }

    /// <summary>Nine digits: the first tells the category, the first three the sub-category.</summary>
    [Key(3)] public int Id { get; set; }

    [Key(4)] public int Amount { get; set; }
    [Key(5)] public int Rarity { get; set; }
    [Key(6)] public int Reason { get; set; }
    [Key(7)] public string Text { get; set; }
}
