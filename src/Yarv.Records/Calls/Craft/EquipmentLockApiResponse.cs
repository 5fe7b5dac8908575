/*
 * Holds the answer of the lock call: a list of equipment records.
 */
using System.Collections.Generic;

namespace Yarv.WebAPI.Model;

[Model]
public partial class EquipmentLockApiResponse
{
    [Key(1)] public List<UserEquipment> UserEquipments { get; set; }
}
