namespace Yarv.WebAPI.Model;

/// <summary>An enchant that food gives.</summary>
[Model]
public partial class FoodEffect
{
    [Key(1)] public int EnchantId { get; set; }

    /// <summary>In hundredths.</summary>
    [Key(2)] public int FoodVal { get; set; }
}
