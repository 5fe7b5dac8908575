/*
 * Holds the answer of the unlock call: a list of equipment records.
 */
using System.Collections.Generic;

namespace Yarv.WebAPI.Model;

[Model]
public partial class EquipmentUnlockApiResponse
{
    [Key(1)] public List<UserEquipment> UserEquipments { get; set; }
}
