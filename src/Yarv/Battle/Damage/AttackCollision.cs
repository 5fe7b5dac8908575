using System;
using System.Collections.Generic;
using System.Numerics;
using Dravik;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>
/// A place where an attack hits, for as long as it lives. It follows a bone of its attacker or stays where it was made, and knows whom it
/// has hit. Whoever touches it asks whether the hit counts, and takes it.
/// </summary>
[UpdateOrder(UpdateOrders.AttackCollision)]
public class AttackCollision : CacheableObject
{
    /// <summary>Boxes that live no longer than a frame don't wait for somebody who avoids them.</summary>
    const float MinLifeTime = 1 / 60f;

    const float Endless = -1;

    EnchantController? attackerEnchant;
    readonly List<Character> avoiding = new(2);
    Collider2D? ownCollider;

    /// <summary>What the box follows; none for a fixed place.</summary>
    Transform? parent;

    Vector3 localPosition;
    Vector3 localScale;
    bool hasTicked;

    /// <summary>In seconds; -1 has no end.</summary>
    public float LifeTime { get; set; }

    public BaseObject? Attacker { get; private set; }

    public MasterSkill? Skill { get; set; }

    public MasterHit? Hit { get; set; }

    /// <summary>Somebody has taken a hit.</summary>
    public bool IsCheckHit { get; set; }

    /// <summary>Whom the box has hit, if it hits everybody once.</summary>
    public List<BaseObject> HitObjects { get; } = new(4);

    public bool IsOnce { get; private set; }

    /// <summary>False once its action is over: it hits nobody any more.</summary>
    public bool IsEnterDamage { get; set; } = true;

    /// <summary>The camera shakes when the player's own attack hits.</summary>
    public bool ShakeOnHit { get; set; }

    /// <summary>The player's own attack stands still for a moment when it hits.</summary>
    public bool HitStop { get; set; }

    /// <summary>A meal reaches players in the midst of an event, too.</summary>
    public bool IsFood { get; set; }

    /// <summary>Tells the attack that made the box that it has gone back to the pool.</summary>
    public Action<AttackCollision>? Ended { get; set; }

    /// <summary>In seconds.</summary>
    protected float ElapsedTime { get; private set; }

    /// <summary>Makes a hit box of an attack.</summary>
    /// <param name="lifeTime">In seconds.</param>
    /// <param name="parentName">The bone to follow; without one, the box stays where it is made.</param>
    /// <param name="offset">From the bone or the attacker, as it faces.</param>
    public static AttackCollision CreateAttackBoxCollision(
        BaseObject attackOwner, MasterHit? hit, float lifeTime, bool isOnce, string parentName, Vector3 offset, Vector3 size)
    {
        var box = AttackCollisionManager.I.Create(attackOwner, hit);
        box.SetupAttacker(attackOwner);
        box.SetCollisionData(lifeTime, isOnce);
        box.Follow(attackOwner, parentName, offset);
        box.localScale = size;
        box.UpdatePosition();
        return box;
    }

    public static bool IsHit(AttackTarget attackTarget, BaseObject attacker, BaseObject target) =>
        attackTarget.Contains(AttackTarget.Myself) && attacker == target ||
        attackTarget.Contains(AttackTarget.Friend) && attacker.TeamId == target.TeamId ||
        attackTarget.Contains(AttackTarget.Enemy) && attacker.TeamId != target.TeamId;

    public void SetupAttacker(BaseObject attackOwner)
    {
        Attacker = attackOwner;
        attackerEnchant = attackOwner is Character character ? character.EnchantController : null;
    }

    public void SetCollisionData(float lifeTimeSec, bool isOnce)
    {
        LifeTime = lifeTimeSec;
        IsOnce = isOnce;
        HitObjects.Clear();
    }

    public virtual bool IsValidHit(BaseObject target)
    {
        if (Hit is null || !IsEnterDamage || Attacker == null || target.TeamId == TeamID.NPC || Attacker!.TeamId == TeamID.NPC)
            return false;
        return IsHit(Hit.Target, Attacker, target) && !target.HitAttacks.Contains(this) &&
            !((IsOnce || target.IsOnceAttackHit) && HitObjects.Contains(target));
    }

    public DamageData CreateDamageData(BaseObject target) => new(Attacker, target, Hit!, Transform.Position, attackerEnchant);

    /// <summary>Somebody avoids the hit. The box tries again as soon as it can be hit, if it is still there.</summary>
    public virtual void SetColliderNoDamage(BaseObject target)
    {
        if (target is Character character && !avoiding.Contains(character))
            avoiding.Add(character);
    }

    public override void InitForDecache()
    {
        base.InitForDecache();
        Clear();
    }

    public override void FinalForCache()
    {
        var ended = Ended;
        Clear();
        ended?.Invoke(this);
        base.FinalForCache();
    }

    /// <summary>Forgets whom the box has hit.</summary>
    protected void ResetHitHistory()
    {
        IsCheckHit = false;
        IsOnce = false;
        HitObjects.Clear();
        avoiding.Clear();
        if (ownCollider != null)
            ownCollider.Enabled = true;
    }

    protected virtual void OnEndLifeTime() => Cache();

    /// <summary>Runs in each tick.</summary>
    protected virtual void Move() => UpdatePosition();

    protected override void OnCreated()
    {
        base.OnCreated();
        ownCollider = Get<Collider2D>();
    }

    protected override void OnTick()
    {
        Move();
        hasTicked = true;
    }

    protected override void OnFrame()
    {
        ElapsedTime += (float)Clock.Delta;
        for (var i = avoiding.Count - 1; i >= 0 && LifeTime > MinLifeTime; i--)
            TryAgain(i);
    }

    protected override void OnLateFrame()
    {
        if (hasTicked && LifeTime > Endless && LifeTime < ElapsedTime)
            OnEndLifeTime();
    }

    void Clear()
    {
        (Attacker, attackerEnchant, Skill, Hit, Ended, parent) = (null, null, null, null, null, null);
        (LifeTime, ElapsedTime, hasTicked) = (0, 0, false);
        IsEnterDamage = true;
        ShakeOnHit = HitStop = IsFood = false;
        ResetHitHistory();
    }

    void Follow(BaseObject owner, string parentName, Vector3 offset)
    {
        parent = null;
        localPosition = owner.Transform.Point(offset);
        if (parentName.Length == 0)
            return;
        var bone = owner is Character character
            ? character.ActionObjectPlayer.SearchTransform(character, parentName)
            : owner.SearchTransform(parentName);
        parent = bone == null ? owner.Transform : bone;
        localPosition = offset;
    }

    void UpdatePosition()
    {
        if (parent == null)
            Place(localPosition, localScale, Quaternion.Identity);
        else
            Place(parent.Point(localPosition), parent.Scale * localScale, parent.Rotation);
    }

    void Place(Vector3 point, Vector3 scale, Quaternion rotation)
    {
        Transform.LocalScale = scale;
        Transform.Rotation = rotation;
        Transform.Position = new Vector3(point.X, point.Y, 0);
    }

    bool CanHit(Character target) =>
        target.DefenseStateController.IsHit(Skill, Hit is not null && SpecialEffectProcessor.IsHeal(Hit)) &&
        (target.CharacterType != CharacterControlType.User || !DefenseStateController.IsNoHitInEvent(target));

    void TryAgain(int index)
    {
        var target = avoiding[index];
        if (target != null && !CanHit(target))
            return;
        avoiding.RemoveAt(index);
        if (target != null && Touches(target))
            target.OnTriggerEnterDamage(ownCollider!);
    }

    bool Touches(Character target)
    {
        foreach (var part in target.MyColliders ?? [])
            if (part != null && ownCollider != null && Physics2D.Touching(ownCollider, part))
                return true;
        return false;
    }
}
