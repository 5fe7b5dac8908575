using System.Collections.Generic;

namespace Yarv.WebAPI.Model;

[Model]
public partial class CharaEquipApiParam
{
    [Key(1)] public long UserCharaId { get; set; }

    /// <summary>Either the equipment or the clothes worn for their looks, as <see cref="IsAvatar"/> says.</summary>
    [Key(2)] public UserCharaEquip UserCharaEquips { get; set; }

    [Key(3)] public List<UserSuperSkill>? UserSuperSkills { get; set; }
    [Key(4)] public bool IsAvatar { get; set; }
}
