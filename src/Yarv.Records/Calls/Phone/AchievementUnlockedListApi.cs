/*
 * Fetches the ids of the achievements that the player has unlocked, sending no parameters.
 */
using System.Collections.Generic;
using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/achievement/unlocked-list")]
public partial class AchievementUnlockedListApi : ProtoGenApi<AchievementUnlockedListApiResponse>;

[Model]
public partial class AchievementUnlockedListApiParam;

[Model]
public partial class AchievementUnlockedListApiResponse
{
    /// <summary>
    /// The ids are text, unlike the integer ids of titles and galleries.
    /// </summary>
    [Key(1)] public List<string> UnlockedAchievemetIds { get; set; }
}
