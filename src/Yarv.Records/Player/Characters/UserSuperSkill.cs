namespace Yarv.WebAPI.Model;

/// <summary>A super skill that a character owns.</summary>
[Model]
public partial class UserSuperSkill
{
    [Key(1)] public long Id { get; set; }
    [Key(2)] public int SuperSkillId { get; set; }

    /// <summary>The ability that grants it.</summary>
    [Key(3)] public int AbilityId { get; set; }

    [Key(4)] public int Level { get; set; }

    /// <summary>The weapon that it needs; none serves with any.</summary>
    [Key(5)] public WeaponType WeaponType { get; set; }
}
