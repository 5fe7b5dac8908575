/*
 * Names the shop item to buy and how many of it.
 */
namespace Yarv.WebAPI.Model;

[Model]
public partial class ShopBuyApiParam
{
    [Key(1)] public int ShopItemId { get; set; }
    [Key(2)] public int Num { get; set; }
}
