namespace Yarv.WebAPI.Model;

/// <summary>Gives a skill to a group.</summary>
[Model]
public partial class MasterLearnSkill
{
    [Key(1)] public int Id { get; set; }
    [Key(2)] public int GroupId { get; set; }
    [Key(3)] public int Level { get; set; }
    [Key(4)] public int SkillId { get; set; }
}
