using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/chara/change-limit-break")]
public partial class CharaChangeLimitBreakApi : ProtoGenApi<CharaChangeLimitBreakApiResponse>;
