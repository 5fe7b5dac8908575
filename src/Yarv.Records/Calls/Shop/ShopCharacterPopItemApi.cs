using System.Collections.Generic;
using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/shop/character-pop-item")]
public partial class ShopCharacterPopItemApi : ProtoGenApi<ShopCharacterPopItemApiResponse>;

/// <summary>Tells that the player has petted the shopkeeper, who may bring out new goods.</summary>
[Model]
public partial class ShopCharacterPopItemApiParam
{
    [Key(1)] public int ShopId { get; set; }
}

[Model]
public partial class ShopCharacterPopItemApiResponse
{
    [Key(1)] public List<ShopData> BuyShopData { get; set; }

    /// <summary>There are new goods.</summary>
    [Key(2)] public bool IsShopItemAcquisition { get; set; }
}
