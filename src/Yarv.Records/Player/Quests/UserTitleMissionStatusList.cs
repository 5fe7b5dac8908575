/*
 * Groups titles by the stat they raise, so the type stands once here and not in the entries.
 */
using System.Collections.Generic;

namespace Yarv.WebAPI.Model;

/// <summary>The titles that raise one stat.</summary>
[Model]
public partial class UserTitleMissionStatusList
{
    [Key(1)] public MissionEnchantType MissionEnchantType { get; set; }
    [Key(2)] public List<UserTitleMissionStatus> UserTitleMissionStatuses { get; set; }
}
