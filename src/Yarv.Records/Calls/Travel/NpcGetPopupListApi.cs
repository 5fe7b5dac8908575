using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/npc/get-popup-list")]
public partial class NpcGetPopupListApi : ProtoGenApi<NpcGetPopupListApiResponse>;
