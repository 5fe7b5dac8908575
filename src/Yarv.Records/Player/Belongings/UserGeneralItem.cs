namespace Yarv.WebAPI.Model;

/// <summary>Something that the player owns and hands over: sold, used up or swapped.</summary>
[Model]
public partial class UserGeneralItem
{
    [Key(1)] public ItemCategory Category { get; set; }
    [Key(2)] public ItemSubCategory Type { get; set; }

    /// <summary>The owned stack or piece.</summary>
    [Key(3)] public long Id { get; set; }

    [Key(4)] public int Amount { get; set; }

    /// <summary>The master row of the thing.</summary>
    [Key(5)] public int TypeId { get; set; }

    [Key(6)] public int Rarity { get; set; }
}
