using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/equipment/lock")]
public partial class EquipmentLockApi : ProtoGenApi<EquipmentLockApiResponse>;
