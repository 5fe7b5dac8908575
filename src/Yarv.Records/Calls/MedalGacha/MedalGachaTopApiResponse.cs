/*
 * Carries the answer to the medal gacha call: the gachas, the player's medals and a fallback text.
 */
using System.Collections.Generic;

namespace Yarv.WebAPI.Model;

[Model]
public partial class MedalGachaTopApiResponse
{
    [Key(1)] public List<MedalGacha> MedalGachaList { get; set; }
    [Key(2)] public List<UserMedal> UserMedalList { get; set; }

    /// <summary>Shown when there is no gacha.</summary>
    [Key(3)] public string Message { get; set; }
}
