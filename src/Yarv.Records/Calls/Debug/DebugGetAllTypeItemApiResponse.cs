/*
 * Carries master records of items and of equipment, in two separate lists.
 */
using System.Collections.Generic;

namespace Yarv.WebAPI.Model;

[Model]
public partial class DebugGetAllTypeItemApiResponse
{
    [Key(1)] public List<MasterItem> MasterItems { get; set; }
    [Key(2)] public List<MasterEquipment> MasterEquipments { get; set; }
}
