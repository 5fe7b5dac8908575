using System;
using System.Collections;
using Engine;
using Yarv.MMO;
using Yarv.MMO.Room.API;
using Yarv.WebAPI.Model;

namespace Yarv;

// How the character takes hits and heals, and what hits make it do: one reaction a frame, however many there were.
public abstract partial class Character
{
    /// <summary>In seconds, beyond the push itself.</summary>
    const float KnockBackProtection = 1;

    bool damageMotion;
    bool hitBack;
    CharacterStateType damageChangeStateType;
    int maxDamage;

    /// <summary>The character is to stagger in its next step.</summary>
    public bool DamageMotion => damageMotion;

    /// <summary>From where the blow came that throws the character back.</summary>
    public float HitBackAttackX { get; private set; }

    /// <summary>A state that a hit forces on the player's own character.</summary>
    public CharacterStateType DamageChangeStateType
    {
        get => damageChangeStateType;
        set
        {
            damageChangeStateType = value;
            if (value != CharacterStateType.None)
                ResetDamageShake();
        }
    }

    /// <summary>In units a second.</summary>
    public float HitBackSpeed => SettingData == null ? 20 : SettingData.HitBackSpeed;

    /// <summary>In seconds.</summary>
    public float HitBackDuration => SettingData == null ? 0.05f : SettingData.HitBackDuration;

    public Routine? CurrentKnockBackRoutine { get; set; }

    public bool IsHitStopping { get; private set; }

    /// <summary>Nobody dies in a field that tells a story.</summary>
    static bool IsSafeField
    {
        get
        {
            var data = StageManager.CurrentField == null ? null : StageManager.CurrentField.Data;
            return data != null && data.FieldType == FieldTypes.Event;
        }
    }

    public override bool Damage(DamageData damage)
    {
        if (CharacterType == CharacterControlType.None || CurrentStateType == CharacterStateType.Dying)
            return false;
        damage.BreakValue = damage.Value;
        if (!DefenseStateController.IsHit(damage.SkillType, isHeal: false)
            || CharacterType == CharacterControlType.User && DefenseStateController.IsNoHitInEvent(this))
            return false;

        if (DefenseStateController.IsInvisible)
            damage.SetupNoDamage();
        else if (DefenseStateController.IsCounter)
            damage.SetupCounter();
        if (IsSafeField)
            damage.Value = Math.Min(damage.Value, Math.Max(Hp - 1, 0));
        SetUpDamageCalculation(damage);
        if (CharacterType != CharacterControlType.OtherUser)
            Controller!.OnDamageEntry(damage);
        if (IsDead())
            return false;
        CheckReaction(damage);
        return base.Damage(damage);
    }

    public override void Heal(HealData healData)
    {
        if (IsDead())
            return;
        ParameterEffectManager.I.Entry(this, healData);
        if (CharacterType == CharacterControlType.Enemy)
            HpNpc.Send(healData, this);
        else if (IsMainCharacter && healData.AttackTarget.Contains(AttackTarget.SubMember))
            ShareHeal(healData);
    }

    /// <summary>Gives one of the player's party all hit points back, and takes off what ails it.</summary>
    public void HealFully(BaseObject healer)
    {
        var heal = new HealData(MaxHp, healer, true) { Effect = EffectType.CureAll };
        if (IsMainCharacter)
            Heal(heal);
        else
            HealAside(heal);
    }

    /// <summary>Draws how the character reacts to a hit, also to one that landed on another client.</summary>
    public virtual void CheckReaction(DamageData damage)
    {
        DamageReactionController.OnDamage(damage);
        var (isStagger, isHitBack) = (DamageReactionController.IsStagger(), DamageReactionController.IsHitBack());
        damageMotion |= isStagger || isHitBack;
        if (!hitBack)
        {
            hitBack = isHitBack;
            HitBackAttackX = damage.Attacker == null ? damage.AttackCollisionPosition.X : damage.Attacker.GetCenterPosition().X;
        }

        if (CharacterType == CharacterControlType.Enemy && (isStagger || isHitBack))
            MmoManager.I.AddChangeStateData(
                SyncId, damage.Attacker == null ? 0 : damage.Attacker.SyncId, isDown: false, isHitBack, isStagger, enchant: null);
    }

    /// <summary>Kinds run it after a hit that was taken.</summary>
    public virtual void CheckDamageReaction(DamageData damage) => CheckDpsArmorReaction(damage);

    /// <summary>Kinds run it before a hit is taken; the graphs of monsters may answer.</summary>
    public virtual void CheckReactionNodeDamage(DamageData damage)
    {
    }

    public void ApplyDamageMotion() => damageMotion = true;

    public void ClearDamageMotion() => ResetReactions();

    public void SetReaction(ReactionType reaction)
    {
        if (reaction == ReactionType.Stagger)
            SetStaggerAction();
        else if (reaction == ReactionType.HitBack)
            SetHitBackAction();
        else if (reaction == ReactionType.Down)
            SetDownAction();
    }

    public virtual void SetStaggerAction()
    {
        SetState(CharacterStateType.Damaged);
        DamageReactionController.OnDamageReaction();
    }

    public virtual void SetHitBackAction()
    {
        IsLeft = HitBackAttackX < GetCenterPosition().X;
        SetState(CharacterStateType.HitBack);
        DamageReactionController.OnDamageReaction();
    }

    public virtual void SetDownAction()
    {
    }

    /// <summary>Steps that push a character away that has just died.</summary>
    public IEnumerator KnockBackRoutine(bool moveLeft)
    {
        if (CharacterType == CharacterControlType.User)
            DefenseStateController.SetStateTimer(DefenseState.AvoidDamage, HitBackDuration + KnockBackProtection);
        yield return Push(moveLeft ? -HitBackSpeed : HitBackSpeed, HitBackDuration);
        CurrentKnockBackRoutine = null;
    }

    public override void OnHitOwnAttack(AttackCollision attack, DamageData damageData, BaseObject target)
    {
        base.OnHitOwnAttack(attack, damageData, target);
        EnchantController?.OnHitOwnAttack(damageData, target);
        EquipController?.OnHitOwnAttack(target);
    }

    public override void ApplyDamage(DamageData damage)
    {
        base.ApplyDamage(damage);
        ApplySpecialEffect(damage);
        maxDamage = Math.Max(maxDamage, damage.Value);
    }

    public override void ApplyHeal(HealData heal)
    {
        base.ApplyHeal(heal);
        ApplySpecialEffect(heal);
        if (CharacterType == CharacterControlType.User && heal.HasHealEffect)
            CharacterVoiceUtils.PlayVoiceHeal(this);
    }

    public override int ModifyHealedValue(int healValue) =>
        base.ModifyHealedValue(EnchantController?.ModifyHealedValue(healValue) ?? healValue);

    public override void UpdateParameterEffect()
    {
        if (IsSafeField)
            LimitTotalDamage(Math.Max(Hp - 1, 0));
        base.UpdateParameterEffect();
        var isOwn = CharacterType == CharacterControlType.User;
        if (!IsDead() && !(isOwn && LocalPlayer.User() is { IsChangingChara: true }))
        {
            if (isOwn && !IsMainCharacter)
                return;
            React();
        }

        ResetReactions();
    }

    /// <summary>The view shakes when the player's own character is hit.</summary>
    public override bool IsDamageCameraShake() => CharacterType == CharacterControlType.User;

    /// <summary>Holds the motion for an instant, so that a blow is felt.</summary>
    public void StartHitStop() => SetHitStop(true);

    public void FinishHitStop() => SetHitStop(false);

    /// <summary>An enchant has stopped whatever the character did.</summary>
    public virtual void OnForceIdleByEnchant() => ToEnemyColliderController.Unlock();

    /// <summary>Kinds adjust a hit before the character reacts to it.</summary>
    protected virtual void SetUpDamageCalculation(DamageData damage)
    {
        if (CurrentStateType == CharacterStateType.Charge)
            damage.Value = 0;
    }

    protected virtual void ApplySpecialEffect(ParameterEffectData effect)
    {
        EnchantController?.OnApplyDamage(effect);
        SpecialEffectProcessor.ApplySpecialEffect(effect, this);
    }

    protected override void OnDamaged(float value)
    {
        base.OnDamaged(value);
        if (Controller == null)
            return;
        Controller!.OnDamaged(value);
        EquipController?.OnDamaged();
    }

    /// <summary>Heals a member of the party who is not in the field.</summary>
    void HealAside(HealData heal)
    {
        var value = heal.CalcHealValue(this);
        GatherHeal(value);
        ApplySpecialEffect(heal);
        UpdateParameterEffect();
        HpPc.Send(heal, value, this, isReliable: true);
    }

    /// <summary>Heals those of the party who are not in the field.</summary>
    static void ShareHeal(HealData heal)
    {
        var hud = LocalPlayer.Hud();
        if (hud != null)
            hud!.SyncDeckMembersPrevHeal(false);
        foreach (var member in LocalPlayer.User()!.Charas)
        {
            if (!member.IsMainCharacter && !member.IsDead())
                member.HealAside(heal);
        }

        if (hud != null)
            hud!.ShowDeckMembersHeal();
    }

    void React()
    {
        if (damageChangeStateType != CharacterStateType.None)
            SetState(damageChangeStateType);
        else if (!MoveController.IsForceVelocityX && hitBack)
            SetHitBackAction();
        else if (!MoveController.IsForceVelocityX && damageMotion)
            SetStaggerAction();

        if (CharacterType == CharacterControlType.User && maxDamage >= 1 && !CurrentStateType.IsDamageMotion())
            CharacterVoiceUtils.PlayVoiceDamage(this, maxDamage);
        maxDamage = 0;
    }

    void ResetReactions()
    {
        damageMotion = hitBack = false;
        damageChangeStateType = CharacterStateType.None;
    }

    void SetHitStop(bool stopped)
    {
        IsHitStopping = stopped;
        AnimationController?.SetHitStop(stopped);
    }
}
