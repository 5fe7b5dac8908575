using System.Collections.Generic;

namespace Yarv.WebAPI.Model;

/// <summary>A playable character that the player owns.</summary>
[Model]
public partial class UserCharacter
{
    [Key(1)] public long Id { get; set; }

    /// <summary>A <see cref="MasterPlayerCharacter"/>.</summary>
    [Key(2)] public int PlayerCharaId { get; set; }

    /// <summary>A <see cref="MasterBaseCharacter"/>: face, gender, model.</summary>
    [Key(3)] public int BaseCharaId { get; set; }

    /// <summary>Above 0 once the character can join a party. At 0 it is only listed.</summary>
    [Key(4)] public int IsActivate { get; set; }

    [Key(5)] public int Exp { get; set; }
    [Key(6)] public int Grade { get; set; }

    /// <summary>Experience towards the next grade.</summary>
    [Key(7)] public int GradeExp { get; set; }

    [Key(8)] public UserEquipment? Weapon { get; set; }
    [Key(9)] public UserEquipment? Head { get; set; }
    [Key(10)] public UserEquipment? Body { get; set; }
    [Key(11)] public List<int> SkillIds { get; set; }

    /// <summary>One for each type of weapon.</summary>
    [Key(12)] public List<UserSuperSkill> EquippedSuperSkills { get; set; }

    /// <summary>All that the character could be given.</summary>
    [Key(13)] public List<UserSuperSkill> SuperSkills { get; set; }

    /// <summary>Worn for its looks only, as are the avatar head and body.</summary>
    [Key(14)] public UserEquipment? AvatarWeapon { get; set; }

    [Key(15)] public UserEquipment? AvatarHead { get; set; }
    [Key(16)] public UserEquipment? AvatarBody { get; set; }
    [Key(17)] public BaseParam? BaseParams { get; set; }
    [Key(18)] public List<UserCharacterAbility> Abilities { get; set; }

    /// <summary>The current one is enabled.</summary>
    [Key(19)] public List<UserCharacterJob> Jobs { get; set; }
}
