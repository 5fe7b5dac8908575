/*
 * Takes a monster's blows from hit to death. SetObjectDamageData creates the damage, lets the
 * graph react, decides whether the blow may kill, applies it and shows the reaction, in that
 * order. PreDeath is left empty here, and SyncDeath runs the base version once the hit points are
 * set to zero. A push is a timer that PlayDamageShake starts and OnUpdateDamageShake turns into an
 * offset.
 */
using System.Numerics;
using Engine;
using Vistrel;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>How a monster takes blows: it trembles and is pushed away, at most once a second, and dies by the room's word.</summary>
public abstract partial class Monster
{
    const float ReactionInterval = 1;
    const float DamageMoveDuration = 0.25f;

    static readonly Color DeathMonsterColor = new(0.6f, 0.6f, 0.6f, 1);
    /// <summary>
    /// Out to the full range in the first quarter of the push, then back to the start.
    /// </summary>
    static readonly Curve DamageMoveCurve = new(new CurveKey(0, 0, 4, 4), new CurveKey(0.25f, 1), new CurveKey(1, 0, -1.33f, -1.33f));

    double prevDamageShakeTime;
    float damageMoveDirectionX = 1;
    float damageMoveTimer;

    /// <summary>What a blow does besides hurting; the bits of the tables.</summary>
    [System.Flags]
    enum DamageShake
    {
        /// <summary>
        /// Bits add up: 3 is a shake with the motion, without a push.
        /// </summary>
        Shake = 1,
        Motion = 2,
        Push = 4,
    }

    /// <summary>The monster answers blows as its graph says.</summary>
    public override void CheckReactionNodeDamage(DamageData damage)
    {
        if (StateParam.Locks.ForbiddenAttack || MyVistrel == null
            || MyVistrel.StateMachine.Nodes.Find(static node => node.IsDamageReactionNode) is not { } reactions)
            return;
        if (damage.Attacker is Human human && human.EquipController?.CurrentWeapon is { } weapon)
            damage.WeaponType = weapon.WeaponType;

        Node? next = null;
        foreach (var transition in reactions.Transitions)
        {
            transition.OnEnter(reactions);
            if (transition.Validate(CurrentStateType, damage))
                next = transition.ToNode;           // the last one counts
        }

        if (next is null)
            return;
        MyVistrel.SetNode(next);
        // Run at once, so the reaction doesn't wait for the graph's next update.
        next.OnUpdate();
    }

    /// <summary>Not by itself: it waits for the room.</summary>
    public override void PreDeath()
    {
    }

    /// <summary>Hits may have been lost on their way here: whatever hit points are left go with it.</summary>
    public override void SyncDeath()
    {
        Hp = 0;
        base.PreDeath();
        BackgroundEffect = null;
    }

    public override void Death()
    {
        MovingSpeedReset();
        base.Death();
        if (EnemyCharaType == EnemyType.None)
        {
            // Turns to the side of HitBackAttackX: left if that is the smaller X.
            IsLeft = HitBackAttackX < GetCenterPosition().X;
            HoldDirection = false;
            UpdatePosture();
        }

        BaseMulColor = DeathMonsterColor;
    }

    protected override DamageData? SetObjectDamageData(AttackCollision attack)
    {
        var damage = attack.CreateDamageData(this);
        CheckReactionNodeDamage(damage);
        // Must come before Damage, because AddHpByDamage reads the lock that is set here.
        DeathConditions(damage);
        Damage(damage);
        CheckDamageReaction(damage);
        return damage;
    }

    /// <summary>Some blows can't kill it: then the room doesn't hear of them, and nothing is lost.</summary>
    protected virtual void DeathConditions(DamageData damage)
    {
        var mind = MyAIController;
        // Only a blow that would kill goes on: with 50 hit points left, 49 returns here and 50
        // doesn't.
        if (damage.Value < Hp || mind == null || mind.DeathCondition == DeathSetting.None)
            return;
        mind.IsLockSendDamage = mind.DeathCondition switch
        {
            DeathSetting.Both => true,
            DeathSetting.NormalAttack => damage.SkillType is SkillType.NormalAttackGround or SkillType.NormalAttackAerial
                or SkillType.NormalAttackDive or SkillType.Change,
            _ => damage.SkillType == SkillType.SpecialSkill,
        };
    }

    protected override void AddHpByDamage(int value)
    {
        // The lock stops losses only; a positive value still gets through.
        if (value > 0 || MyAIController == null || !MyAIController!.IsLockSendDamage)
            base.AddHpByDamage(value);
    }

    /// <summary>Whoever steers the monster decides.</summary>
    protected override void ApplySpecialEffect(ParameterEffectData effect)
    {
        if (IsOwn)
            base.ApplySpecialEffect(effect);
    }

    protected override void PlayDamageShake(DamageData damage)
    {
        if (EnemyCharaType != EnemyType.None || Clock.Time < prevDamageShakeTime + ReactionInterval)
            return;
        // Without a master entry, -1 sets all bits, so it shakes, plays the motion and is pushed.
        var shake = (DamageShake)(MasterEnemy?.DamageShakeType ?? -1);
        if (shake.HasFlag(DamageShake.Shake))
            base.PlayDamageShake(damage);
        if (DefenseStateController.IsNoReaction || CurrentStateType == CharacterStateType.SkillAttack
            || DamageChangeStateType != CharacterStateType.None)
            return;

        if (shake.HasFlag(DamageShake.Motion))
            PlayAnime(AnimationID.Damaged, false);
        if (shake.HasFlag(DamageShake.Push))
        {
            // Away from the attacker: to the right if that one stands further left, otherwise, or
            // without an attacker, to the left.
            damageMoveDirectionX = damage.Attacker != null && damage.Attacker!.GetCenterPosition().X < GetCenterPosition().X ? 1 : -1;
            damageMoveTimer = DamageMoveDuration;
        }

        prevDamageShakeTime = Clock.Time;
    }

    protected override bool OnUpdateDamageShake()
    {
        var isShaking = base.OnUpdateDamageShake();
        if (damageMoveTimer <= 0 || SettingData == null)
            return isShaking;
        // The timer runs down while the curve runs from 0 to 1. With 0.1875 of 0.25 seconds left
        // the curve is at 0.25, its peak, and the offset is the whole DamageMoveRange.
        var way = DamageMoveCurve.At(1 - damageMoveTimer / DamageMoveDuration) * SettingData!.DamageMoveRange * damageMoveDirectionX;
        // Once the base shake is over, the old offset still holds the last push; starting from
        // zero keeps the pushes from adding up.
        DamageShakeOffset = (isShaking ? DamageShakeOffset : Vector3.Zero) + new Vector3(way, 0, 0);
        damageMoveTimer -= (float)Clock.Delta;
        return true;
    }

    protected override void ResetDamageShake()
    {
        base.ResetDamageShake();
        // Otherwise the push would go on after the shake was reset.
        damageMoveTimer = 0;
    }
}
