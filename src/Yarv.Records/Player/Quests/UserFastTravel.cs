using System.Collections.Generic;

namespace Yarv.WebAPI.Model;

/// <summary>The fast-travel points that the player has opened in one province.</summary>
[Model]
public partial class UserFastTravel
{
    [Key(1)] public int ProvinceId { get; set; }
    [Key(2)] public List<int> FastTravelIds { get; set; }
}
