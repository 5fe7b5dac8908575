namespace Yarv.WebAPI.Model;

/// <summary>How much a piece of each rarity gives in exchange.</summary>
[Model]
public partial class SwapRarityRate
{
    [Key(1)] public int ItemId { get; set; }
    [Key(2)] public int RarityNum1 { get; set; }
    [Key(3)] public int RarityNum2 { get; set; }
    [Key(4)] public int RarityNum3 { get; set; }
    [Key(5)] public int RarityNum4 { get; set; }
    [Key(6)] public int RarityNum5 { get; set; }
}
