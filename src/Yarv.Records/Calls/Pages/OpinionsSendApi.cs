/*
 * Sends the player's opinion as text; the answer has no fields, so only a server error tells of
 * failure.
 */
using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/opinions/send")]
public partial class OpinionsSendApi : ProtoGenApi<OpinionsSendApiResponse>;

[Model]
public partial class OpinionsSendApiParam
{
    [Key(1)] public string Opinions { get; set; }
}

[Model]
public partial class OpinionsSendApiResponse;
