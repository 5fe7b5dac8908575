/*
 * Names the kinds of page that a WebviewUrl can point to; a default of 0 is none of them.
 */
namespace Yarv.WebAPI.Model;

[ModelEnum]
public enum WebviewType
{
    News = 1,
    Help = 2,
    PaymentLaw = 3,
    Privacy = 4,
    Terms = 5,
    GoldTerms = 6,
    CommercialTransactions = 7,
    Contact = 8,
    Authentication = 9,
    GachaItemList = 10,
    Event = 11,
}
