using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/npc/talk")]
public partial class NpcTalkApi : ProtoGenApi<NpcTalkApiResponse>;
