/*
 * Tells whether a GachaButton takes gold or tickets; a default of 0 is neither.
 */
namespace Yarv.WebAPI.Model;

[ModelEnum]
public enum GachaPaymentType
{
    Gold = 1,
    Ticket = 2,
}
