/*
 * Computes one hit's total damage, element damage and efficacy flags for BattleUtility, which
 * calls Run once on a fresh struct and then reads the three results. Run itself settles defenders
 * that take no damage and hits of a fixed value; other hits go through Calculate, which needs a
 * Character as attacker. There the main damage passes from step to step, while rate, killer,
 * random and elementValue gather what the separate element damage is made from. Both parts meet in
 * Fix. Where args is given, the steps also note their factors in it.
 */
using System;
using Yarv.Network;
using Yarv.Proto.Game2room;
using Yarv.WebAPI.Model;
using Random = Engine.Random;

namespace Yarv;

/// <summary>
/// Reckons one hit, step by step: each takes the damage so far and returns what it makes of it. Single precision and rounding to even are
/// part of the rules, since the room checks the result.
/// </summary>
ref struct DamageCalculator(
    MasterHit hit, BaseObject? attackingObject, BaseObject defendingObject, ElementType element, WeaponType weapon, DamageArguments? args)
{
    const float DefenceShare = 0.5f;
    const float BaseRatio = 0.5f;
    const float EffectiveElementRatio = 1.5f;
    const float CriticalRatio = 1.25f;
    const float GuardCut = 0.5f;
    const int Spread = 5;

    /// <summary>Who has less than this of its enemy's strength fights against the odds.</summary>
    const float EvenStrength = 0.9f;

    readonly Character? attacker = attackingObject as Character;
    readonly Character? defender = defendingObject as Character;
    readonly MasterSkill? skill = MasterDataManager.I.MasterDataSkills.Get(hit.SkillId);
    /// <summary>
    /// Stays 0, and so yields no element damage, unless ElementToEnemy sets it; ReduceStrongEnemy
    /// may still scale it down.
    /// </summary>
    float elementValue;
    float rate = 1;
    float killer = 1;
    /// <summary>
    /// Drawn once in Scatter and used for both parts of the damage, so that they vary together;
    /// stays 1 without args.
    /// </summary>
    float random = 1;

    public HitEfficacy Efficacy { get; private set; }

    /// <summary>With the element's part.</summary>
    public int TotalDamage { get; private set; }

    public int ElementDamage { get; private set; }

    readonly SkillType SkillType => (SkillType)(skill?.Type ?? 0);

    readonly EnchantController? Attacking => attacker == null ? null : attacker.EnchantController;

    readonly EnchantController? Defending => defender == null ? null : defender.EnchantController;

    readonly CharacterControlType DefenderType => defendingObject.CharacterType;

    public void Run()
    {
        // Both damages stay 0 here, and args is left untouched.
        if (defendingObject.DefenseStateController.IsNoDamage)
        {
            Efficacy = HitEfficacy.Guard;
            return;
        }

        Defending?.UninjuredDamage();
        // AtkFactor is the damage itself here, so attacker and defence don't count and only Fix is
        // applied.
        if (hit.DamageType == DamageType.Value)
        {
            TotalDamage = Fix(hit.AtkFactor);
            if (args is not null)
                args.DamageBase = hit.AtkFactor;
        }
        else if (attacker != null)
            Calculate();
    }

    /// <summary>
    /// Run calls this only with a Character as attacker; the steps below rely on that when they use
    /// it unchecked.
    /// </summary>
    void Calculate()
    {
        var factor = AtkFactor();
        var (atk, def) = (Attack(factor), System.Math.Max(0, defendingObject.CurrentStatus.BaseParams.GetValue(BaseParamType.Def)));
        // Only this type scales by the factor: 150 gives 1.5. The other types keep 1.
        rate = hit.DamageType == DamageType.Rate ? factor / 100f : 1;
        // With attack 200 and defence 100 this is (200 - 50) * 0.5 = 75. A defence of more than
        // twice the attack makes it negative, which Fix later lifts to 1.
        var damage = (atk - def * DefenceShare) * BaseRatio;
        if (args is not null)
            (args.DamageBase, args.Factor, args.Atk, args.Def) = (Percent(damage), Percent(rate), (int)atk, (int)def);
        damage = Weapon(damage * rate);
        damage = Killer(damage);
        damage = Element(damage);
        damage = Guard(damage);
        damage = Critical(damage);
        damage = ModifyStrongEnemy(damage);
        damage = Scatter(damage);
        // Must come after Killer, ModifyStrongEnemy and Scatter, which set its factors, and before
        // Fix, which adds it to the total. Guard and critical don't touch it: value 60 at rate
        // 1.5, with killer and random at 1, gives 90.
        if (elementValue > 0)
            ElementDamage = (int)MathF.Round(random * (rate * elementValue * killer));
        // The attacker's enchants may put another damage in place of the reckoned one; args gets
        // the difference in hundredths.
        var replaced = Attacking?.DamageFixedValue(damage, element, SkillType) ?? damage;
        if (args is not null)
            args.Super = Percent(replaced - damage);
        TotalDamage = Fix(replaced);
    }

    /// <summary>In percent.</summary>
    readonly int AtkFactor()
    {
        if (Attacking is not { } enchants)
            return hit.AtkFactor;
        // The bonus for uninjured targets needs a Character as defender; it is added to the
        // factor, not multiplied.
        var bonus = defender == null ? 0 : enchants.GetUninjuredAtkFactor(SkillType);
        return hit.AtkFactor + enchants.GetAtkFactor(element, SkillType) + bonus;
    }

    readonly float Attack(int factor)
    {
        // The factor stands in for the attack value, so the attacker's status and enchanted skill
        // attack are passed over.
        if (hit.DamageType == DamageType.FixAtk)
            return factor;
        float atk = attacker!.CurrentStatus.BaseParams.GetValue(BaseParamType.Atk);
        // An attack above 0 from the enchants replaces the status value instead of adding to it.
        if (SkillType.IsExSkill() && Attacking is { } enchants && enchants.GetExSkillAtk(skill, atk, out _) is > 0 and var extra)
            return extra;
        return MathF.Max(0, atk);
    }

    float Weapon(float damage)
    {
        if (DefenderType != CharacterControlType.Enemy)
            return damage;
        var ratio = defendingObject.CurrentStatus.ResWeapons.GetRawValue(weapon) / 100;
        if (ratio < 1)
        {
            Efficacy |= HitEfficacy.ResistWeapon;
            // Enchants can win back what the resistance takes, but no more: 0.8 with a bonus of
            // 0.1 becomes 0.88, with 0.5 it stops at 1.
            ratio = MathF.Min(1, (1 + (Attacking?.GetEffectiveResistWeapon() ?? 0)) * ratio);
        }
        else if (ratio > 1)
        {
            Efficacy |= HitEfficacy.EffectiveWeapon;
            ratio = Attacking?.ModifyEffectiveWeapon(ratio, weapon) ?? ratio;
        }

        if (args is not null)
            args.Weapon = Percent(ratio);
        return damage * ratio;
    }

    float Killer(float damage)
    {
        var enemy = EnemyOf(defender);
        // Kept in the field because the element damage is multiplied by it later.
        killer = Attacking?.CalcKillerDamageRatio(defender, enemy?.Category ?? 0, enemy?.EventCategory ?? 0) ?? 1;
        if (args is not null)
            args.Killer = Percent(killer);
        if (killer <= 1)
            return damage;
        Efficacy |= HitEfficacy.Killer;
        return damage * killer;
    }

    float Element(float damage)
    {
        var ratio = 1f;
        // A player's attack on a Character gains a separate element value and keeps ratio 1;
        // otherwise a defending player's resistance scales the main damage.
        if (attacker!.CharacterType == CharacterControlType.User && defender != null)
            ElementToEnemy();
        else if (DefenderType == CharacterControlType.User)
            ratio = ElementToUser();
        if (args is not null)
            (args.ElementBase, args.Element) = (Percent(elementValue), Percent(ratio));
        return damage * ratio;
    }

    /// <summary>The element adds a damage of its own.</summary>
    void ElementToEnemy()
    {
        if (defender!.SpawnModel is not { } enemy)
            return;
        // Returning before elementValue is set means a resisting enemy takes no element damage at
        // all, not a reduced one.
        if (BattleUtility.IsResistElementType(element, (ElementType)enemy.ElementType))
        {
            Efficacy |= HitEfficacy.ResistElement;
            return;
        }

        elementValue = ElementAttack();
        if (!BattleUtility.IsEffectiveElementType(element, (ElementType)enemy.ElementType))
            return;
        Efficacy |= HitEfficacy.EffectiveElement;
        elementValue *= Attacking?.ModifyEffectiveElement(EffectiveElementRatio) ?? EffectiveElementRatio;
    }

    readonly float ElementAttack()
    {
        // The first source that has a value wins: the skill's enchant, then the hit's own element
        // attack, then the attacker's status.
        if (SkillType.IsExSkill() && Attacking is { } enchants && enchants.GetExSkillElementAtk(skill) is > 0 and var extra)
            return extra;
        return hit.ElementAtk >= 1 ? hit.ElementAtk : attacker!.CurrentStatus.AtkElements.GetValue(element);
    }

    /// <summary>The player's resistance cuts the whole damage.</summary>
    float ElementToUser()
    {
        var resistance = defendingObject.CurrentStatus.ResElements.GetValue(element);
        if (resistance != 0)
            Efficacy |= resistance < 1 ? HitEfficacy.ResistElement : HitEfficacy.EffectiveElement;
        // A resistance of 30 leaves 0.7 of the damage, and one of -20 raises it to 1.2.
        return 1 - resistance / 100f;
    }

    float Guard(float damage)
    {
        if (!defendingObject.DefenseStateController.IsGurad)
            return damage;
        // A guarding player's cut comes from enchants alone, starting at 0; anyone else who guards
        // takes half.
        var cut = DefenderType == CharacterControlType.User
            ? (Defending?.ModifyDefenseValue(DefenseValueType.GuardCutDamageRatio, 0) ?? 0) / 100
            : GuardCut;
        Efficacy |= HitEfficacy.Guard;
        if (args is not null)
            args.Guard = Percent(1 - cut);
        return damage * (1 - cut);
    }

    float Critical(float damage)
    {
        // Without args nothing is drawn, so that the same hit gives the same result each time.
        if (args is null || Attacking is not { } enchants)
            return damage;
        var targetElement = (ElementType)(defender == null ? 0 : defender.SpawnModel?.ElementType ?? 0);
        var category = EnemyOf(defender)?.Category ?? 0;
        if (!enchants.LotteryCritical(SkillType, targetElement, category, defender))
            return damage;
        Efficacy |= HitEfficacy.Critical;
        var ratio = enchants.ModifyCriticalDamageRatio(CriticalRatio, SkillType, targetElement, category);
        args.Critical = Percent(ratio);
        return damage * ratio;
    }

    /// <summary>Against enemies that are much stronger one does less and suffers more.</summary>
    float ModifyStrongEnemy(float damage)
    {
        var ratio = (attacker!.CharacterType, DefenderType) switch
        {
            (CharacterControlType.User, CharacterControlType.Enemy) => ReduceStrongEnemy(),
            (CharacterControlType.Enemy, CharacterControlType.User) => IncreaseStrongEnemy(),
            _ => 1,
        };
        if (args is not null)
            args.Handicap = Percent(ratio);
        return damage * ratio;
    }

    float ReduceStrongEnemy()
    {
        var strength = BattleUtility.GetAtkEvaluation(attacker!.BaseStatus, attacker.AttackElementType);
        float def = defendingObject.BaseStatus.BaseParams.GetValue(BaseParamType.Def);
        // Also keeps a defence of 0 out of the division.
        if (def <= 0 || strength / def > EvenStrength)
            return 1;
        // Strength 450 against defence 1000 is 0.45, which falls short by 0.45; with a factor of
        // 1, 0.55 of the damage is left.
        var ratio = MathF.Max(0, 1 - (EvenStrength - strength / def) * MasterDataManager.I.MasterGeneralParamLists.DefFactorStrongEnemy);
        // The element damage is reckoned apart from the main one, so it has to be reduced here as
        // well.
        elementValue *= ratio;
        return ratio;
    }

    readonly float IncreaseStrongEnemy()
    {
        var general = MasterDataManager.I.MasterGeneralParamLists;
        var (ours, theirs) = (defendingObject.BaseStatus.BaseParams, attacker!.BaseStatus.BaseParams);
        float def = ours.GetValue(BaseParamType.Def);
        if (GlobalDataManager.I.DungeonManager.HasDamageCorrection)
        {
            var lead = theirs.GetValue(BaseParamType.Def) - def;
            // Steps from 1 straight to 2 at the threshold, then grows with the lead: 50 beyond it
            // at a rate of 0.01 gives 2.5.
            return lead < general.AtkFactorStrongDungeonEnemyThreshold
                ? 1
                : MathF.Max(0, (lead - general.AtkFactorStrongDungeonEnemyThreshold) * general.AtkFactorStrongDungeonEnemyRate + 2);
        }

        float atk = theirs.GetValue(BaseParamType.Atk);
        // Defence 300 against attack 1000 falls short by 0.6; with a factor of 2 the damage is
        // multiplied by 2.2.
        return atk <= 0 || def / atk > EvenStrength ? 1 : MathF.Max(0, (EvenStrength - def / atk) * general.AtkFactorStrongEnemy + 1);
    }

    float Scatter(float damage)
    {
        if (args is null)
            return damage;
        random = 1 + Random.Int(-Spread, Spread + 1) / 100f;
        args.Random = Percent(random);
        return damage * random;
    }

    /// <summary>What the defender's own enchants leave, and at least 1.</summary>
    int Fix(float damage)
    {
        var ratio = 1f;
        if (Defending is { } enchants)
        {
            var left = enchants.ModifiedDamageOnFix(
                damage, element, weapon, hit.Gimmicks, hit.DistanceType, EnemyOf(attacker)?.Category ?? 0, out var isInvalid);
            // Replaces the flags gathered so far with Guard alone and drops the element damage
            // too, so that the total is 0.
            if (isInvalid)
            {
                (Efficacy, ElementDamage) = (HitEfficacy.Guard, 0);
                if (args is not null)
                    args.Enchant = 0;
                return 0;
            }

            // Damage can be 0 or negative here, where a quotient would mean nothing; the noted
            // ratio then stays 1.
            if (damage > 0)
                ratio = left / damage;
            damage = left;
        }

        if (args is not null)
            args.Enchant = Percent(ratio);
        // The minimum holds for the main part alone: damage of -40 with element damage 90 gives 1
        // + 90 = 91.
        return System.Math.Max(1, (int)MathF.Round(damage)) + ElementDamage;
    }

    static MasterEnemy? EnemyOf(Character? character) => character == null ? null : character.MasterEnemy;

    /// <summary>
    /// Ratios are noted as whole percents, with halves going to the even number: 0.875 becomes 88,
    /// 0.625 becomes 62.
    /// </summary>
    static int Percent(float ratio) => (int)MathF.Round(ratio * 100);
}
