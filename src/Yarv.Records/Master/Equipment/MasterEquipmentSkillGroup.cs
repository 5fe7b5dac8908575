/*
 * Holds what a skill does at one level; a piece of equipment names a group and a level, and
 * GroupId with Level finds the row.
 */
namespace Yarv.WebAPI.Model;

/// <summary>One level of a skill that equipment brings.</summary>
[Model]
public partial class MasterEquipmentSkillGroup
{
    [Key(1)] public int Id { get; set; }
    [Key(2)] public int GroupId { get; set; }
    [Key(3)] public int Level { get; set; }
    [Key(4)] public int EnchantEffectId { get; set; }
    [Key(5)] public int EnchantEffectArg { get; set; }
    [Key(6)] public int CondId { get; set; }
    [Key(7)] public int CondArg { get; set; }
}
