/*
 * Carries the title mission statuses and, where present, a list of enchant effects.
 */
using System.Collections.Generic;

namespace Yarv.WebAPI.Model;

[Model]
public partial class HonoraryTitleListApiResponse
{
    [Key(1)] public List<UserTitleMissionStatusList> UserTitleMissionStatuses { get; set; }
    [Key(2)] public List<EnchantEffect>? EnchantEffects { get; set; }
}
