/*
 * Fetches the medal gachas and the player's medals in one call that sends no parameters.
 */
using System.Collections.Generic;
using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/medal-gacha/top")]
public partial class MedalGachaTopApi : ProtoGenApi<MedalGachaTopApiResponse>;

[Model]
public partial class MedalGachaTopApiParam;

[Model]
public partial class MedalGachaTopApiResponse
{
    /// <summary>
    /// With no entry here, Message is the text to show instead.
    /// </summary>
    [Key(1)] public List<MedalGacha> MedalGachaList { get; set; }
    [Key(2)] public List<UserMedal> UserMedalList { get; set; }

    /// <summary>Shown when there is no gacha.</summary>
    [Key(3)] public string Message { get; set; }
}
