/*
 * Declares the /equipment/lock call, which sends the id of one piece of equipment and gets back a
 * list of equipment records.
 */
using System.Collections.Generic;
using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/equipment/lock")]
public partial class EquipmentLockApi : ProtoGenApi<EquipmentLockApiResponse>;

[Model]
public partial class EquipmentLockApiParam
{
    [Key(1)] public long UserEquipmentId { get; set; }
}

[Model]
public partial class EquipmentLockApiResponse
{
    [Key(1)] public List<UserEquipment> UserEquipments { get; set; }
}
