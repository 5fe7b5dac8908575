/*
 * Fetches the player's progress on title missions, along with enchant effects, sending no
 * parameters.
 */
using System.Collections.Generic;
using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/honorary-title/list")]
public partial class HonoraryTitleListApi : ProtoGenApi<HonoraryTitleListApiResponse>;

[Model]
public partial class HonoraryTitleListApiParam;

[Model]
public partial class HonoraryTitleListApiResponse
{
    [Key(1)] public List<UserTitleMissionStatusList> UserTitleMissionStatuses { get; set; }
    /// <summary>
    /// May be null, unlike the statuses, so check before looping.
    /// </summary>
    [Key(2)] public List<EnchantEffect>? EnchantEffects { get; set; }
}
