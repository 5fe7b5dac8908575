/*
 * Kinds of shop, numbered from 1, so an unset 0 matches no member.
 */
namespace Yarv.WebAPI.Model;

[ModelEnum]
public enum ShopType
{
    Buy = 1,
    Sell = 2,
    Exchange = 3,
    Clearing = 4,
}
