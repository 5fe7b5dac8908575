using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/gold/can-purchase")]
public partial class GoldCanPurchaseApi : ProtoGenApi<GoldCanPurchaseApiResponse>;

/// <summary>Asks whether the player may buy gold.</summary>
[Model]
public partial class GoldCanPurchaseApiParam
{
    [Key(1)] public string ProductId { get; set; }

    /// <summary>The parental one; empty without a lock.</summary>
    [Key(2, Secret = true)] public string Password { get; set; }
}

[Model]
public partial class GoldCanPurchaseApiResponse
{
    [Key(1)] public bool Result { get; set; }

    /// <summary>Why not.</summary>
    [Key(2)] public StatusCode StatusCode { get; set; }

    [Key(3)] public string StatusMessage { get; set; }
}
