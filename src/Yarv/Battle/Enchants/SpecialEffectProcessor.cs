/*
 * Turns the effect of a landed hit into its consequence: enchants taken from the defender, a
 * flinch, a throw, or health for the attacker. ApplySpecialEffect picks the case and does nothing
 * for effects without one. Flinches and throws must first pass Reacts, which turns away characters
 * that aren't of the User type before any lottery is held. OnInvalidReaction changes the passed
 * effect itself, so it stops a Blow only if it runs before ApplySpecialEffect.
 */
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>What a hit does besides its damage, once it has landed.</summary>
public static class SpecialEffectProcessor
{
    const int PoisonGroup = 1;

    public static void ApplySpecialEffect(ParameterEffectData effect, Character defender)
    {
        switch (effect.Effect)
        {
            case EffectType.CurePoison:
                defender.EnchantController?.Remove(static enchant => enchant.Group == PoisonGroup);
                break;
            case EffectType.RemoveEnchant:
                defender.EnchantController?.Remove(effect.EffectValue);
                break;
            case EffectType.CureAll:
                defender.EnchantController?.Remove(static enchant => enchant.IsBad && !IsFieldsOwn(enchant));
                break;
            case EffectType.BuffCancel:
                defender.EnchantController?.Remove(static enchant => !enchant.IsBad && !IsFieldsOwn(enchant));
                break;
            case EffectType.Stagger:
                if (Reacts(defender, ReactionType.Stagger))
                    defender.ApplyDamageMotion();
                break;
            case EffectType.Blow:
                HitBackUser(effect, defender, CharacterStateType.HitBack);
                break;
            case EffectType.Down:
                HitBackUser(effect, defender, CharacterStateType.Down);
                break;
            case EffectType.HpDrain:
                // The drain heals the attacker, not the defender, and nothing happens when the
                // amount is zero or no attacker is known.
                if (effect.Value > 0 && effect.Attacker != null)
                    effect.Attacker!.Heal(new HealData(effect.Value, effect.Attacker, true));
                break;
        }
    }

    /// <summary>The hit helps whom it meets.</summary>
    public static bool IsHeal(MasterHit hit) => hit.Effect switch
    {
        EffectType.Regenerate or EffectType.HpHeal or EffectType.SpHeal or EffectType.CurePoison or EffectType.CureBurning
            or EffectType.RemoveEnchant or EffectType.CureAll => true,
        _ => hit.Enchant >= 1 && !hit.Target.Contains(AttackTarget.Enemy) &&
            (hit.Target.Contains(AttackTarget.Friend) || hit.Target.Contains(AttackTarget.Myself)),
    };

    /// <summary>Who can't react isn't thrown back either.</summary>
    public static void OnInvalidReaction(ParameterEffectData effect)
    {
        if (effect.Effect == EffectType.Blow)
            effect.Effect = EffectType.None;
    }

    /// <summary>What the field gives stays as long as the field.</summary>
    static bool IsFieldsOwn(EnchantEntity enchant) => enchant.Id == StageManager.I.GetCurrentFieldEnchantId();

    /// <summary>Throws the player's own character; all others react by their lotteries.</summary>
    static void HitBackUser(ParameterEffectData effect, Character defender, CharacterStateType state)
    {
        // Down is drawn as Down; any other state counts as HitBack.
        if (!Reacts(defender, state == CharacterStateType.Down ? ReactionType.Down : ReactionType.HitBack))
            return;
        var x = defender.Transform.Position.X;
        var hitX = effect.AttackCollisionPosition.X;
        if (effect.Attacker == null)
            defender.IsLeft = hitX < x;
        else
        {
            // IsLeft becomes true when the attacker's X is smaller than the defender's. With the
            // attacker at 0, the hit at 2 and the defender at 3, fromRight is true and beyond
            // false, so IsLeft is true; with the defender at -1 beyond is true and IsLeft false.
            // When both share the same X, the side of the hit decides.
            var attackerX = effect.Attacker.Transform.Position.X;
            var fromRight = hitX >= attackerX;
            var beyond = fromRight ? x < attackerX : x > attackerX;
            defender.IsLeft = beyond != fromRight;
        }

        defender.DamageChangeStateType = state;
    }

    static bool Reacts(Character defender, ReactionType reaction)
    {
        if (defender.CharacterType != CharacterControlType.User || defender.DefenseStateController.IsNoReaction)
            return false;
        // Without an enchant controller all three resistances take their default, and the lottery
        // is still held.
        var (stagger, hitBack, down) = defender.EnchantController?.GetResistReactionParam() ?? default;
        var resistance = reaction switch
        {
            ReactionType.Stagger => stagger,
            ReactionType.HitBack => hitBack,
            _ => down,
        };
        return defender.CurrentStatus.LotteryReactionForUser(reaction, resistance);
    }
}
