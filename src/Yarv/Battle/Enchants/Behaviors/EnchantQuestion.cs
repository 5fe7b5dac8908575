/*
 * Holds the facts of one moment that effects are compared with. EnchantBehavior.Answers hands each
 * filter of an effect's layout to Passes, together with the parameter it wants, and gives up at
 * the first that fails. Facts left unset stay at 0 or null.
 */
using System.Collections.Generic;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>What a fight asks the effects about.</summary>
readonly record struct EnchantQuestion
{
    /// <summary>All plain attacks, in the parameter that names a type of skill.</summary>
    const int AllNormalAttacks = 9;

    /// <summary>
    /// Compared exactly, before the rule that 0 lets everything pass: a wanted 0 matches only kind
    /// 0.
    /// </summary>
    public int Kind { get; init; }

    public SkillType Skill { get; init; }

    public ElementType Element { get; init; }

    public WeaponType Weapon { get; init; }

    public IReadOnlyList<int>? Gimmicks { get; init; }

    public int Distance { get; init; }

    public int EnemyCategory { get; init; }

    public int EventCategory { get; init; }

    /// <summary>
    /// A wanted 0 takes any skill and 9 takes whatever IsNormalAttack accepts; other numbers must
    /// equal the skill's own.
    /// </summary>
    public static bool IsSkill(int wanted, SkillType skill) =>
        wanted == 0 || (wanted == AllNormalAttacks ? skill.IsNormalAttack() : wanted == (int)skill);

    /// <param name="wanted">The effect's parameter for the filter.</param>
    public bool Passes(EnchantFilter filter, int wanted) => filter switch
    {
        EnchantFilter.Kind => wanted == Kind,
        EnchantFilter.Skill => IsSkill(wanted, Skill),
        _ when wanted == 0 => true,
        EnchantFilter.Element => wanted == (int)Element,
        EnchantFilter.Weapon => wanted == (int)Weapon,
        EnchantFilter.Gimmick => HasGimmick(wanted),
        EnchantFilter.Distance => wanted == Distance,
        EnchantFilter.EnemyCategory => wanted == EnemyCategory,
        _ => wanted == EventCategory,
    };

    public bool HasGimmick(int gimmick)
    {
        // Without a list the count is null, the comparison is false and the loop never runs, so no
        // gimmick matches.
        for (var i = 0; i < Gimmicks?.Count; i++)
            if (Gimmicks[i] == gimmick)
                return true;
        return false;
    }
}
