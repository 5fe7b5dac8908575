/*
 * Defines the /chara/change-job call: the request names a character and a job, and the answer has
 * the same shape for a real change and a mere question.
 */
using System.Collections.Generic;
using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/chara/change-job")]
public partial class CharaChangeJobApi : ProtoGenApi<CharaChangeJobApiResponse>;

[Model]
public partial class CharaChangeJobApiParam
{
    [Key(1)] public long UserCharaId { get; set; }
    [Key(2)] public int PlayerCharacterJobId { get; set; }

    /// <summary>False only asks what the change would bring.</summary>
    [Key(3)] public bool ExeFlg { get; set; }
}

[Model]
public partial class CharaChangeJobApiResponse
{
    [Key(1)] public List<UserCharacter> UserCharacters { get; set; }
}
