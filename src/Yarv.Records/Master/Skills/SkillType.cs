/*
 * MasterSkill.Type holds these as an int; the numbers run in separate blocks, with enemy attacks
 * at 100 and 101.
 */
namespace Yarv.WebAPI.Model;

[ModelEnum]
public enum SkillType
{
    None = 0,
    NormalAttackGround = 1,
    NormalAttackAerial = 2,
    NormalAttackDive = 3,
    RollingAttack = 4,
    FinalAttack = 5,
    SpecialSkill = 10,
    EnemyAttack = 100,
    EnemySpecialAttack = 101,
    Emotion = 200,
    UseItem = 201,
    Collect = 202,
    Change = 203,
}
