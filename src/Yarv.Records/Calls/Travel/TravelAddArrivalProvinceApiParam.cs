/*
 * Names, by id, the one province to add as arrived in.
 */
namespace Yarv.WebAPI.Model;

[Model]
public partial class TravelAddArrivalProvinceApiParam
{
    [Key(1)] public int ProvinceId { get; set; }
}
