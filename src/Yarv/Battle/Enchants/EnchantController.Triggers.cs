using Yarv.WebAPI.Model;

namespace Yarv;

// What happens to the owner, or to whoever hurts it, when something has happened in a fight.
public sealed partial class EnchantController
{
    // How damage comes back, by parameter 0.
    const int HealFromDamage = 1;
    const int ReflectDamage = 2;
    const int DrainHp = 3;
    const int HealSpFromDamage = 4;
    const int DrainSp = 5;

    static readonly PointAffecter HpGain = new(false, false, 1);
    static readonly PointAffecter SpGain = new(true, false, 1);
    static readonly PointAffecter Reflection = new(false, false, -1);

    /// <summary>One of the owner's attacks has met somebody.</summary>
    public void OnHitOwnAttack(DamageData damage, BaseObject target)
    {
        if (target.CharacterType != CharacterControlType.Enemy || damage.Value < 1)
            return;
        foreach (var effect in Of(EnchantEffectType.DamagedLinkage))
            if (effect[0] is DrainHp or DrainSp && effect.Draws())
                (effect[0] == DrainHp ? HpGain : SpGain).Apply(owner, effect[2] / 100f);
    }

    /// <summary>The owner is hit and will live.</summary>
    public void OnDamageEntry(DamageData damage)
    {
        if (damage.Value >= owner.Hp)
            return;
        foreach (var effect in Of(EnchantEffectType.DamagedLinkage))
            if (effect[0] is HealFromDamage or ReflectDamage or HealSpFromDamage && (effect[3] == 0 || effect[3] == (int)damage.DistanceType)
                && effect.Draws())
                ReturnDamage(effect[0], effect[2] / 100f * damage.Value / 100, damage.Attacker);
    }

    /// <summary>An enemy that the player has fought has died.</summary>
    public void OnKillEnemy()
    {
        if (!EnchantUtils.IsOwner(owner) || owner.Hp == BaseObject.InvulnerableHp || owner.IsDead())
            return;
        foreach (var effect in Of(EnchantEffectType.Absorb))
            if (effect.Answers(default) && effect.Draws())
                ((EnchantPointsBehavior)effect).Apply(owner);
    }

    void ReturnDamage(int way, float value, BaseObject? attacker)
    {
        if (way == HealFromDamage)
            HpGain.Apply(owner, value);
        else if (way == HealSpFromDamage)
            SpGain.Apply(owner, value);
        else if (attacker != null && attacker.CharacterType == CharacterControlType.Enemy)
            Reflection.Apply(attacker, -value);
    }

    /// <summary>Some are healed by what a hit has put on them. Parameters: 0 helps, ailments or both; 1 from skills or from meals.</summary>
    void HealOnEnchant(MasterEnchant enchant)
    {
        var (bad, food) = (EnchantUtils.IsBad(enchant) ? 1 : 0, EnchantUtils.IsFood(enchant) ? 1 : 0);
        foreach (var effect in Of(EnchantEffectType.TriggerHp))
            if ((effect[0] == 2 || effect[0] == bad) && effect[1] == food && effect.Draws())
                ((EnchantPointsBehavior)effect).Apply(owner);
    }

    /// <summary>The owner has put an ailment on an enemy.</summary>
    void HealOnCurse()
    {
        if (owner.IsDead())
            return;
        foreach (var effect in Of(EnchantEffectType.Curse))
            if (effect.Draws())
                ((EnchantPointsBehavior)effect).Apply(owner);
    }
}
