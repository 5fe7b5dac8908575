/*
 * Declares the /chara/profile call, which sends the id of one user character and gets back its
 * profile data, its voices and its good super skills.
 */
using System.Collections.Generic;
using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/chara/profile")]
public partial class CharaProfileApi : ProtoGenApi<CharaProfileApiResponse>;

[Model]
public partial class CharaProfileApiParam
{
    [Key(1)] public long UserCharaId { get; set; }
}

[Model]
public partial class CharaProfileApiResponse
{
    [Key(1)] public UserCharaProfileData UserCharaProfileData { get; set; }
    [Key(2)] public List<UserCharacterVoice> UserCharacterVoices { get; set; }
    /// <summary>
    /// The skills as master records; key 4 gives skills as bare ids.
    /// </summary>
    [Key(3)] public List<MasterAbility> UserCharacterGoodSuperSkills { get; set; }
    [Key(4)] public List<int> UserCharacterGoodSuperSkillIds { get; set; }
}
