/*
 * Sorts skill types into two groups that overlap: RollingAttack and FinalAttack belong to both,
 * SpecialSkill only to the ex skills.
 */
using Yarv.WebAPI.Model;

namespace Yarv;

public static class SkillTypeExtensions
{
    public static bool IsNormalAttack(this SkillType type) => type is SkillType.NormalAttackGround or SkillType.NormalAttackAerial
        or SkillType.NormalAttackDive or SkillType.RollingAttack or SkillType.FinalAttack;

    /// <summary>A skill that abilities may make stronger.</summary>
    public static bool IsExSkill(this SkillType type) => type is SkillType.RollingAttack or SkillType.FinalAttack or SkillType.SpecialSkill;
}
