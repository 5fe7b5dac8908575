using System;
using System.Linq;

namespace Yarv;

// Where a blow lands, and how far it may go.
public abstract partial class BossMonsterBase
{
    /// <summary>Hit points have changed since the stoppers were last asked.</summary>
    protected bool CheckDamage { get; set; }

    public float GetHpPercent() => (float)Hp / MaxHp * 100;

    protected override DamageData? SetObjectDamageData(AttackCollision attack)
    {
        var damage = attack.CreateDamageData(this);
        var slot = MyColliders is { Length: > 1 } && HitCollisionNum >= 0 ? CheckDamageParts(attack, damage) : -1;
        if (!CheckDamageOwner(slot))
            return null;
        SetUpStateReaction(slot, damage);
        if (LifeStopper.Length > 0)
            damage.Value = GetStopperDamageNum(damage.Value);
        GetWeakPointDamage(slot, damage);
        DeathConditions(damage);
        Damage(damage);
        CheckDamageReaction(damage);
        return damage;
    }

    /// <summary>Only the gauge and the mind hear of it: the boss doesn't light up as a whole.</summary>
    protected override void OnDamaged(float value)
    {
        if (Controller != null)
            Controller.OnDamaged(value);
    }

    /// <summary>Passes a blow on to the part that it struck.</summary>
    /// <returns>The part's slot; −1 when the blow is the body's.</returns>
    protected virtual int CheckDamageParts(AttackCollision attack, DamageData damage) => -1;

    /// <summary>The blow hurts the boss itself, too.</summary>
    protected virtual bool CheckDamageOwner(int slot) => true;

    /// <summary>What the blow does to the boss besides hurting: as a rule nothing.</summary>
    protected virtual void SetUpStateReaction(int slot, DamageData damage) => damage.InvalidateDamagemotion();

    /// <summary>Some parts are weaker than others.</summary>
    protected virtual void GetWeakPointDamage(int slot, DamageData damage)
    {
    }

    /// <summary>Finds the part whose collider was struck last; −1 for none.</summary>
    protected int SetUpDamageParts(MonsterPartsData[] parts)
    {
        var struck = HitCollisionNum >= 0 && HitCollisionNum < MyColliders?.Length ? MyColliders[HitCollisionNum] : null;
        return struck == null ? -1 : Array.FindIndex(parts, part => part.CollisionObject.Any(box => box == struck));
    }

    /// <summary>Cuts a blow so that it doesn't go past the next stopper.</summary>
    protected int GetStopperDamageNum(int damage)
    {
        var next = LifeStopper.Where(static stopper => !stopper.Disable).Select(static stopper => stopper.LifePer).DefaultIfEmpty().Max();
        return next == 0 ? damage : Math.Min(damage, Math.Max(Hp - (int)((long)MaxHp * next / 100), 0));
    }

    /// <summary>Lets happen what is due at the present hit points.</summary>
    /// <returns>The place of the last stopper that was passed; −1 for none.</returns>
    protected int GetStopperEvent()
    {
        var last = -1;
        if (!CheckDamage)
            return last;
        CheckDamage = false;
        for (var i = 0; i < LifeStopper.Length; i++)
        {
            var stopper = LifeStopper[i];
            if (stopper.Disable || 100L * Hp > (long)stopper.LifePer * MaxHp)
                continue;
            stopper.Disable = true;
            stopper.AfterAction.Invoke();
            last = i;
        }

        return last;
    }
}
