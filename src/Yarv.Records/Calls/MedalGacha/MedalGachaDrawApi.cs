/*
 * Declares the call to /medal-gacha/draw, which sends an id, the player's medal and a token, and
 * returns the prizes with the medal.
 */
using System.Collections.Generic;
using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/medal-gacha/draw")]
public partial class MedalGachaDrawApi : ProtoGenApi<MedalGachaDrawApiResponse>;

[Model]
public partial class MedalGachaDrawApiParam
{
    [Key(1)] public int Id { get; set; }
    /// <summary>
    /// Can be null here, though not in the response, so the request can go out without a medal.
    /// </summary>
    [Key(2)] public UserMedal? UserMedal { get; set; }

    /// <summary>The frame count at the draw, as eight hexadecimal digits.</summary>
    [Key(3)] public string Token { get; set; }
}

[Model]
public partial class MedalGachaDrawApiResponse
{
    [Key(1)] public List<MedalGachaResultItem> ResultItemList { get; set; }
    [Key(2)] public UserMedal UserMedal { get; set; }
    [Key(3)] public bool EnableRedraw { get; set; }
}
