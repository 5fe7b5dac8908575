/*
 * Holds the answer of the profile call: one profile record, a list of voices, and the good super
 * skills as master records and as ids.
 */
using System.Collections.Generic;

namespace Yarv.WebAPI.Model;

[Model]
public partial class CharaProfileApiResponse
{
    [Key(1)] public UserCharaProfileData UserCharaProfileData { get; set; }
    [Key(2)] public List<UserCharacterVoice> UserCharacterVoices { get; set; }
    [Key(3)] public List<MasterAbility> UserCharacterGoodSuperSkills { get; set; }
    [Key(4)] public List<int> UserCharacterGoodSuperSkillIds { get; set; }
}
