/*
 * Reports which honorary titles the player has been notified of, several in one call; the answer
 * has no fields.
 */
using System.Collections.Generic;
using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/honorary-title/change-notify-state")]
public partial class HonoraryTitleChangeNotifyStateApi : ProtoGenApi<HonoraryTitleChangeNotifyStateApiResponse>;

[Model]
public partial class HonoraryTitleChangeNotifyStateApiParam
{
    [Key(1)] public List<int> NotifiedHonoraryTitleIds { get; set; }
}

[Model]
public partial class HonoraryTitleChangeNotifyStateApiResponse;
