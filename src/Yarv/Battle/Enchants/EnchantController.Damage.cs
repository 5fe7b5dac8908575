using System.Collections.Generic;
using Yarv.WebAPI.Model;

namespace Yarv;

// What the reckoning of a hit asks: of the attacker how hard it strikes, of the target how much it bears.
public sealed partial class EnchantController
{
    const int AllBosses = 100;

    public float ModifyEffectiveWeapon(float resWeapon, WeaponType weaponType) => Sum(EnchantEffectType.EffectiveWeapon, resWeapon);

    public float GetEffectiveResistWeapon() => Sum(EnchantEffectType.EffectiveResistWeapon, 0);

    public float ModifyEffectiveElement(float resElement) => Sum(EnchantEffectType.EffectiveElement, resElement);

    /// <summary>In percent.</summary>
    public int GetAtkFactor(ElementType elementType, SkillType skillType) =>
        (int)Sum(EnchantEffectType.AtkFactor, 0, new EnchantQuestion { Element = elementType, Skill = skillType });

    public float DamageFixedValue(float atkFactor, ElementType elementType, SkillType skillType) =>
        Sum(EnchantEffectType.DamageFixedValue, atkFactor, new EnchantQuestion { Element = elementType, Skill = skillType });

    /// <summary>Some strike certain enemies harder: by category, by event, by what lies on them, or by rank.</summary>
    public float CalcKillerDamageRatio(Character? target, int category, int eventCategory)
    {
        var ratio = 1f;
        var question = new EnchantQuestion { EnemyCategory = category, EventCategory = eventCategory };
        foreach (var effect in Of(EnchantEffectType.Killer))
            if (target != null && effect.Answers(question)
                && (effect[2] == 0 || target.EnchantController?.ContainsGroup(effect[2]) != false) && IsOfType(target.EnemyCharaType, effect[3]))
                ratio += effect.Strength;
        return ratio;
    }

    /// <summary>In percent, for an owner that stays unhurt. It may grow with each attack.</summary>
    public int GetUninjuredAtkFactor(SkillType skillType) => (int)AskUninjured(skillType, isCritical: false);

    /// <summary>The owner isn't unhurt any more.</summary>
    public void UninjuredDamage()
    {
        foreach (var effect in Of(EnchantEffectType.UninjuredAttack))
            ((EnchantUninjuredAttackBehavior)effect).Damage();
    }

    /// <summary>All chances add up to one draw.</summary>
    public bool LotteryCritical(SkillType skillType, ElementType targetElementType, int targetEnemyCategory, Character? target)
    {
        var question = new EnchantQuestion { Skill = skillType, Element = targetElementType, EnemyCategory = targetEnemyCategory };
        var chance = (int)Sum(EnchantEffectType.Critical, 0, question);
        foreach (var effect in Of(EnchantEffectType.ComboCritical))
            chance += ((EnchantComboCriticalBehavior)effect).Rise(owner.CurrentStateType);

        var hunger = owner.IsOwnCharacter && LocalPlayer.User() is { } user ? user.GetCurrentHungerValue(owner) : 0;
        foreach (var effect in Of(EnchantEffectType.HungerEffect))
            if (hunger >= effect[0] / 100f && effect.Answers(question))
                chance += effect[1];

        foreach (var effect in Of(EnchantEffectType.PositionCritical))
            if (target != null && effect.Answers(question) && IsTurnedTo(target, effect[3]) && IsLevelWith(target, effect[4]))
                chance += effect[0];
        return EnchantBehavior.Draw(chance + (int)AskUninjured(skillType, isCritical: true));
    }

    public float ModifyCriticalDamageRatio(
        float currentRatio, SkillType skillType, ElementType targetElementType, int targetEnemyCategory)
    {
        var question = new EnchantQuestion { Skill = skillType, Element = targetElementType, EnemyCategory = targetEnemyCategory };
        foreach (var effect in Of(EnchantEffectType.Critical))
            if (effect.Answers(question))
                currentRatio += effect[1] / 10000f;
        return currentRatio;
    }

    /// <param name="isInvalid">The hit has no effect at all.</param>
    public float ModifiedDamageOnFix(
        float damageValue, ElementType elementType, WeaponType weaponType, List<int>? gimmicks, int distanceType, int enemyCategory,
        out bool isInvalid)
    {
        var damage = damageValue;
        var question = new EnchantQuestion
        {
            Element = elementType, Weapon = weaponType, Gimmicks = gimmicks, Distance = distanceType, EnemyCategory = enemyCategory,
        };
        foreach (var effect in Of(EnchantEffectType.ResistGimmick))
            if (question.HasGimmick(effect[0]))
                damage *= effect.Strength;
        isInvalid = damageValue > 0 && damage <= 0;

        foreach (var effect in Of(EnchantEffectType.DamageRatio))
            if (effect.Answers(question) && effect.Draws())
                damage -= effect.AmountOf(damage);

        // Who is about to fall may keep the last hit point.
        foreach (var effect in Of(EnchantEffectType.Guts))
            if (owner.Hp > 1 && damage >= owner.Hp && effect.Draws())
                damage = owner.Hp - 1;
        return damage;
    }

    /// <summary>Adds what all effects of a kind have to say.</summary>
    /// <param name="of">What shares refer to.</param>
    float Sum(EnchantEffectType type, float start, in EnchantQuestion question = default, float of = 1)
    {
        foreach (var effect in Of(type))
            if (effect.Answers(question) && effect.Draws())
                start += effect.AmountOf(of);
        return start;
    }

    float AskUninjured(SkillType skillType, bool isCritical)
    {
        var sum = 0f;
        var question = new EnchantQuestion { Skill = skillType };
        foreach (var effect in Of(EnchantEffectType.UninjuredAttack))
            sum += ((EnchantUninjuredAttackBehavior)effect).Attack(isCritical, question);
        return sum;
    }

    static bool IsOfType(EnemyType type, int wanted) =>
        wanted == 0 || (wanted == AllBosses ? type.IsBoss() || type == EnemyType.Parts : (int)type == wanted);

    /// <param name="wanted">0 for any; 1 face to face; otherwise the target turns its back.</param>
    bool IsTurnedTo(Character target, int wanted)
    {
        if (wanted == 0)
            return true;
        var isAhead = owner.IsLeft == owner.Transform.Position.X >= target.Transform.Position.X;
        return target.IsEnableDistance && isAhead && wanted == 1 == (owner.IsLeft != target.IsLeft);
    }

    /// <param name="wanted">0 for any; 1 for a target above the owner, 2 for one below.</param>
    bool IsLevelWith(Character target, int wanted) => wanted switch
    {
        0 => true,
        1 => owner.Transform.Position.Y < target.Transform.Position.Y,
        2 => owner.Transform.Position.Y > target.Transform.Position.Y,
        _ => false,
    };
}
