/*
 * Picks the fast travel point to open by its province and its own id.
 */
namespace Yarv.WebAPI.Model;

[Model]
public partial class TravelReleaseFastTravelApiParam
{
    [Key(1)] public int ProvinceId { get; set; }

    /// <summary>The point to open.</summary>
    [Key(2)] public int OpenTravelId { get; set; }
}
