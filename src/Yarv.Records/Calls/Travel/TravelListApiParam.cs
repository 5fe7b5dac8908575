using System.Collections.Generic;

namespace Yarv.WebAPI.Model;

[Model]
public partial class TravelListApiParam
{
    /// <summary>Empty for every province.</summary>
    [Key(1)] public List<int> ProvinceIds { get; set; }
}
