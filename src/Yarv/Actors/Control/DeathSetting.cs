namespace Yarv;

/// <summary>Which deadly blows an enemy reports.</summary>
public enum DeathSetting
{
    None,
    NormalAttack,
    SkillAttack,
    Both,
}
