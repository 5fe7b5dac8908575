using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/chara/equip")]
public partial class CharaEquipApi : ProtoGenApi<CharaEquipApiResponse>;
