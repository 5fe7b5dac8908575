/*
 * Answers the gold list call with the products on sale.
 */
using System.Collections.Generic;

namespace Yarv.WebAPI.Model;

[Model]
public partial class GoldListApiResponse
{
    [Key(1)] public List<SaleProduct> SaleProductList { get; set; }
}
