/*
 * Fetches the gold products for sale, with their prices, sending no parameters.
 */
using System.Collections.Generic;
using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/gold/list")]
public partial class GoldListApi : ProtoGenApi<GoldListApiResponse>;

[Model]
public partial class GoldListApiParam;

[Model]
public partial class GoldListApiResponse
{
    /// <summary>
    /// Each entry's ProductId is the platform store's id.
    /// </summary>
    [Key(1)] public List<SaleProduct> SaleProductList { get; set; }
}
