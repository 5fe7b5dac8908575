using System.Collections.Generic;
using Sunderbow.ProtoGen;
using Yarv.WebAPI.Model;

namespace Yarv.Servers;

/// <summary>A character of a player, without what follows from the tables. Worn pieces are named by their own id; 0 for none.</summary>
[Model]
partial class OwnedCharacter
{
    [Key(1)] public long Id { get; set; }
    [Key(2)] public int PlayerCharaId { get; set; }
    [Key(3)] public int Grade { get; set; } = 1;

    /// <summary>Towards the next grade.</summary>
    [Key(4)] public int GradeExp { get; set; }

    [Key(5)] public UserCharaEquip Equip { get; set; } = new();
    [Key(6)] public List<UserCharacterJob> Jobs { get; set; } = [];
    [Key(7)] public List<UserCharacterAbility> Abilities { get; set; } = [];
    [Key(8)] public List<UserSuperSkill> SuperSkills { get; set; } = [];
    [Key(9)] public List<UserSuperSkill> EquippedSuperSkills { get; set; } = [];
}
