using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/debug/change-gold")]
public partial class DebugChangeGoldApi : ProtoGenApi<DebugChangeGoldApiResponse>;
