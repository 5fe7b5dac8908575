/*
 * Declares the /equipment/unlock call, the counterpart of /equipment/lock, with the same shape of
 * request and answer.
 */
using System.Collections.Generic;
using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/equipment/unlock")]
public partial class EquipmentUnlockApi : ProtoGenApi<EquipmentUnlockApiResponse>;

[Model]
public partial class EquipmentUnlockApiParam
{
    [Key(1)] public long UserEquipmentId { get; set; }
}

[Model]
public partial class EquipmentUnlockApiResponse
{
    [Key(1)] public List<UserEquipment> UserEquipments { get; set; }
}
