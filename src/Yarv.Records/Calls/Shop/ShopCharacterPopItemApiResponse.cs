/*
 * Answers the petting of a shopkeeper with shop data and a flag for new goods.
 */
using System.Collections.Generic;

namespace Yarv.WebAPI.Model;

[Model]
public partial class ShopCharacterPopItemApiResponse
{
    [Key(1)] public List<ShopData> BuyShopData { get; set; }

    /// <summary>There are new goods.</summary>
    [Key(2)] public bool IsShopItemAcquisition { get; set; }
}
