using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/shop/character-pop-item")]
public partial class ShopCharacterPopItemApi : ProtoGenApi<ShopCharacterPopItemApiResponse>;
