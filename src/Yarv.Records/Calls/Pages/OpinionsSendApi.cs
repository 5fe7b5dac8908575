using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/opinions/send")]
public partial class OpinionsSendApi : ProtoGenApi<OpinionsSendApiResponse>;
