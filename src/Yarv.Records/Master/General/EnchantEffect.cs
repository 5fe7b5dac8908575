namespace Yarv.WebAPI.Model;

/// <summary>An effect that an honorary title grants.</summary>
[Model]
public partial class EnchantEffect
{
    [Key(1)] public int EnchantEffectId { get; set; }
    [Key(2)] public int EnchantEffectArg { get; set; }
}
