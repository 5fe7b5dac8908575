using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/equipment/unlock")]
public partial class EquipmentUnlockApi : ProtoGenApi<EquipmentUnlockApiResponse>;
