namespace Yarv.WebAPI.Model;

/// <summary>An effect with the value that replaces its external parameter.</summary>
[Model]
public partial class EnchantEffectOverrideInfo
{
    [Key(1)] public int EnchantEffectId { get; set; }
    [Key(2)] public int Param { get; set; }
}
