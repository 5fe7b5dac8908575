/*
 * Says whether the player may buy gold and, if not, gives the reason as a code and a text.
 */
namespace Yarv.WebAPI.Model;

[Model]
public partial class GoldCanPurchaseApiResponse
{
    [Key(1)] public bool Result { get; set; }

    /// <summary>Why not.</summary>
    [Key(2)] public StatusCode StatusCode { get; set; }

    [Key(3)] public string StatusMessage { get; set; }
}
