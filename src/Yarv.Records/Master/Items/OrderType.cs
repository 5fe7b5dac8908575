/*
 * The direction of a sort; the values start at 1, so an unset 0 is neither.
 */
namespace Yarv.WebAPI.Model;

[ModelEnum]
public enum OrderType
{
    Asc = 1,
    Desc = 2,
}
