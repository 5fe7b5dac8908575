/*
 * Carries the unlocked achievements as a list of text ids.
 */
using System.Collections.Generic;

namespace Yarv.WebAPI.Model;

[Model]
public partial class AchievementUnlockedListApiResponse
{
    [Key(1)] public List<string> UnlockedAchievemetIds { get; set; }
}
