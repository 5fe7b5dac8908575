using System.Collections.Generic;
using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/chara/equip")]
public partial class CharaEquipApi : ProtoGenApi<CharaEquipApiResponse>;

[Model]
public partial class CharaEquipApiParam
{
    [Key(1)] public long UserCharaId { get; set; }

    /// <summary>Either the equipment or the clothes worn for their looks, as <see cref="IsAvatar"/> says.</summary>
    [Key(2)] public UserCharaEquip UserCharaEquips { get; set; }

    [Key(3)] public List<UserSuperSkill>? UserSuperSkills { get; set; }
    [Key(4)] public bool IsAvatar { get; set; }
}

[Model(Contained = true)]
public partial class CharaEquipApiResponse
{
    [Key(1)] public List<UserCharacter>? UserCharacters { get; set; }
}
