/*
 * Defines the /chara/change-limit-break call: the request names a character, a job, a level and
 * the materials, and the answer holds characters and material items.
 */
using System.Collections.Generic;
using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/chara/change-limit-break")]
public partial class CharaChangeLimitBreakApi : ProtoGenApi<CharaChangeLimitBreakApiResponse>;

/// <summary>Raises a job by a level.</summary>
[Model]
public partial class CharaChangeLimitBreakApiParam
{
    [Key(1)] public long UserCharaId { get; set; }
    [Key(2)] public int PlayerCharacterJobId { get; set; }
    /// <summary>
    /// The level reached, not the step: from 2 to 3, send 3.
    /// </summary>
    [Key(3)] public int AfterLimitBreakLevel { get; set; }
    [Key(4)] public List<UserGeneralItem> MaterialItems { get; set; }
}

[Model]
public partial class CharaChangeLimitBreakApiResponse
{
    [Key(1)] public List<UserCharacter> UserCharacters { get; set; }
    [Key(2)] public List<UserItem> UserMaterialItems { get; set; }
}
