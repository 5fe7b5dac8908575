namespace Yarv.WebAPI.Model;

/// <summary>Asks whether the player may buy gold.</summary>
[Model]
public partial class GoldCanPurchaseApiParam
{
    [Key(1)] public string ProductId { get; set; }

    /// <summary>The parental one; empty without a lock.</summary>
    [Key(2, Secret = true)] public string Password { get; set; }
}
