using System;
using System.Collections.Generic;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

// Hits and heals of a frame are gathered and change the hit points once, in the next frame step.
public abstract partial class BaseObject
{
    /// <summary>Hit points of whatever can't be damaged.</summary>
    public const int InvulnerableHp = int.MaxValue;

    const string DamageTag = "Damage";

    static readonly Color DefaultDamageFlushColor = new(0.7f, 0.7f, 0.7f, 0);
    static readonly Color DefaultHealFlushColor = new(0, 1, 0, 0);

    int hp = InvulnerableHp;
    float totalDamageValue;
    float totalHealValue;
    bool isHealSeen;

    public int Hp
    {
        get => hp;
        set
        {
            hp = value;
            OnUpdateHp();
        }
    }

    public virtual int MaxHp { get; set; } = InvulnerableHp;

    public AttachedGauge? HpGauge { get; set; }

    /// <summary>Shows what an enemy is casting.</summary>
    public AttachedOtherGauge? OtherGauge { get; set; }

    /// <summary>Attacks that have hit in this frame. None of them hits a second time.</summary>
    public List<AttackCollision> HitAttacks { get; } = [];

    /// <summary>No attack hits the object twice, however long it lasts.</summary>
    public bool IsOnceAttackHit { get; protected set; }

    /// <summary>Which collider of an enemy with several was struck last; otherwise −1.</summary>
    public int HitCollisionNum { get; set; } = -1;

    /// <summary>How the last hit struck, until the gauge has shown it.</summary>
    public HitEfficacy? PrevDamageEfficacy { get; set; }

    public bool IsDead() => hp < 1;

    public virtual bool IsFullOfHealth() => hp == MaxHp;

    public float GetTotalDamageValue() => totalDamageValue;

    /// <summary>Takes a hit, from whatever source. False when the object refuses it.</summary>
    public virtual bool Damage(DamageData damage)
    {
        if (hp == InvulnerableHp)
            return false;
        ParameterEffectManager.I.Entry(this, damage);
        PrevDamageEfficacy = damage.HitEfficacy;
        return true;
    }

    public virtual void Heal(HealData healData)
    {
        if (hp != InvulnerableHp)
            ParameterEffectManager.I.Entry(this, healData);
    }

    /// <summary>One of the object's own attacks has damaged somebody.</summary>
    public virtual void OnHitOwnAttack(AttackCollision attack, DamageData damageData, BaseObject target) =>
        TargetController.PrevAttackTarget = target;

    /// <summary>The turn of a hit that was taken before.</summary>
    public virtual void ApplyDamage(DamageData damage)
    {
        totalDamageValue += GetFinalDamageValue(damage);
        PlayDamageShake(damage);
    }

    public virtual void ApplyHeal(HealData heal) => GatherHeal(heal.Value, heal.HasHealEffect);

    public virtual int ModifyHealedValue(int healValue) => System.Math.Min(healValue, MaxHp);

    /// <summary>Lets what was gathered change the hit points.</summary>
    public virtual void UpdateParameterEffect()
    {
        if (totalDamageValue > 0)
        {
            OnDamaged(totalDamageValue);
            UpdateHp(true, totalDamageValue);
            totalDamageValue = 0;
        }

        if (totalHealValue > 0)
        {
            if (isHealSeen)
                PlayDamageFlash(DefaultHealFlushColor);
            UpdateHp(false, totalHealValue);
            (totalHealValue, isHealSeen) = (0, false);
        }

        HitAttacks.Clear();
    }

    public virtual void SetupHPGauge(bool isPinchFlash)
    {
    }

    /// <summary>Brings the gauge up to date and into sight.</summary>
    public void SetUpHpGaugeData()
    {
        if (HpGauge == null)
            return;
        HpGauge.SetUpGaugeData(hp, MaxHp);
        HpGauge.ResetVisibleTimer();
        if (CharacterType != CharacterControlType.Enemy || PrevDamageEfficacy is not { } efficacy)
            return;
        HpGauge.FlashBg(efficacy);
        PrevDamageEfficacy = null;
    }

    /// <summary>The hit points have gone, and <see cref="Death"/> is to follow. It runs in every frame until the object is away.</summary>
    public virtual void PreDeath()
    {
        RemoveGauge();
        Death();
    }

    public virtual void Death() => Cache();

    /// <summary>Whether hits on the object shake the player's view.</summary>
    public virtual bool IsDamageCameraShake() => false;

    public virtual string GetAttackDamageSEName() => Cues.Blow;

    /// <summary>Gets the effect that shows a hit on the object.</summary>
    public virtual void SetHitEffect(EffectController effect)
    {
    }

    public virtual void PlayDamageFlash(Color col)
    {
    }

    public virtual void RemoveGauge()
    {
        if (HpGauge != null)
            HpGauge!.Cache();
        HpGauge = null;
    }

    /// <summary>What a hit costs after all.</summary>
    protected virtual float GetFinalDamageValue(DamageData damage) => damage.Value;

    /// <summary>The hit points are about to fall by what the frame has brought.</summary>
    protected virtual void OnDamaged(float value) => PlayDamageFlash(DefaultDamageFlushColor);

    /// <param name="value">Negative for damage.</param>
    protected virtual void AddHpByDamage(int value) => hp += value;

    protected virtual void OnUpdateHp()
    {
    }

    /// <summary>Lets hit points change in this frame without a hit.</summary>
    /// <param name="change">Negative for a loss.</param>
    public void Gather(int change)
    {
        if (change > 0)
            GatherHeal(change);
        else
            totalDamageValue -= change;
    }

    /// <summary>Adds to what <see cref="UpdateParameterEffect"/> will heal.</summary>
    /// <param name="isSeen">The object flashes.</param>
    protected void GatherHeal(float value, bool isSeen = true)
    {
        totalHealValue += value;
        isHealSeen |= isSeen && value > 0;
    }

    /// <summary>What struck the object just before it was taken away doesn't hurt its next life.</summary>
    void ForgetHits()
    {
        totalDamageValue = totalHealValue = 0;
        isHealSeen = false;
        HitAttacks.Clear();
        PrevDamageEfficacy = null;
    }

    /// <summary>Caps what this frame's hits can cost.</summary>
    protected void LimitTotalDamage(float most) => totalDamageValue = MathF.Min(totalDamageValue, most);

    /// <summary>Something has touched the object; an attack or a healing skill takes effect.</summary>
    public virtual void OnTriggerEnterDamage(Collider2D collider)
    {
        if (collider.Object.Tag != DamageTag || !BattleSceneManager.IsValid
            || collider.Get<AttackCollision>() is not { } attack || !attack.IsValidHit(this))
            return;

        var isHeal = SpecialEffectProcessor.IsHeal(attack.Hit!);
        if (!CanBeHit(attack, isHeal))
        {
            attack.SetColliderNoDamage(this);
            return;
        }

        HitAttacks.Add(attack);
        if (attack.IsOnce || IsOnceAttackHit)
            attack.HitObjects.Add(this);
        attack.IsCheckHit = true;
        HitCollisionNum = TeamId == TeamID.Enemy && MyColliders is { Length: > 1 } ? CheckHitCollisionNo(collider) : -1;

        if (isHeal)
            TakeHeal(attack, attack.Hit!);
        else if (SetObjectDamageData(attack) is { } damage && attack.Attacker != null)
            attack.Attacker!.OnHitOwnAttack(attack, damage, this);
    }

    /// <summary>Takes the damage of an attack. Null when it has none for the object.</summary>
    protected virtual DamageData? SetObjectDamageData(AttackCollision attack)
    {
        var damage = attack.CreateDamageData(this);
        Damage(damage);
        return damage;
    }

    bool CanBeHit(AttackCollision attack, bool isHeal) =>
        DefenseStateController.IsHit(attack.Skill, isHeal)
        && (CharacterType != CharacterControlType.User || attack.IsFood || !DefenseStateController.IsNoHitInEvent(this))
        && !(BattleSceneManager.IsValid && BattleSceneManager.I.StateContext.CurrentState is BattleSceneManagerStateFailed)
        && !EventManager.I.IsPlayingVistrelEvent;

    void TakeHeal(AttackCollision attack, MasterHit hit)
    {
        // Every client sees the skill that heals an enemy. The one that steers the enemy tells the others what it has won.
        if (this is Character { Controller: BattleAIController { NowOwnerType: not OwnerType.Myself } })
            return;
        if (hit.Effect != EffectType.SpHeal)
        {
            Heal(new HealData(hit, attack.Attacker, true) { AttackCollisionPosition = GetCenterPosition(), IsFood = attack.IsFood });
            return;
        }

        if (this is not Human human)
            return;
        human.AddSp(hit.EffectValue);
        EffectManager.I.Create(Effects.SpHealed, this);
    }

    void UpdateHp(bool isDamage, float value)
    {
        var change = (int)MathF.Ceiling(value);
        if (MaxHp == InvulnerableHp || hp == InvulnerableHp || change < 1)
            return;

        AddHpByDamage(isDamage ? -change : change);
        hp = System.Math.Clamp(hp, 0, isDamage ? int.MaxValue : MaxHp);
        OnUpdateHp();

        var isOwn = CharacterType == CharacterControlType.User;
        if (isOwn && !IsMainCharacter)
            return;
        if (hp > 0 && !IsInvisibleHpBar)
            SetUpHpGaugeData();
        if (isOwn && LocalPlayer.Hud() is { } hud)
            hud.OnUpdateHp(immidiateDamageGauge: !isDamage);
    }
}
