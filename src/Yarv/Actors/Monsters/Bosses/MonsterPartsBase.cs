using System.Numerics;
using Engine;
using Yarv.MMO;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>
/// An enemy that sits on a boss. The room lets it appear like any other; then it looks for its boss, goes where that goes, and takes the blows
/// that land on its place. Whoever steers the boss steers it, too.
/// </summary>
public abstract class MonsterPartsBase : Monster
{
    /// <summary>None while it looks for one.</summary>
    public BossMonsterBase? ParentBossMonster { get; set; }

    /// <summary>Its boss can switch it off.</summary>
    public bool IsActiveParts { get; set; } = true;

    public override bool IsEnableDistance => false;

    public override bool InvisibleSpawnEffect => true;

    internal bool HasLivingBoss => ParentBossMonster != null && !ParentBossMonster.IsDead();

    public override Vector3 GetCenterPosition() => Transform.Position;

    public override Vector3 GetBalloonPosition() => Transform.Position + Vector3.UnitY;

    /// <summary>Turns as the boss does, whichever way it looks itself.</summary>
    public override Vector3 GetCollidersPosition(Collider2D collider)
    {
        var side = ParentBossMonster != null && ParentBossMonster.IsLeft ? -1 : 1;
        return collider.Transform.Position + new Vector3(side * collider.Offset.X, collider.Offset.Y, 0);
    }

    public override void Setup()
    {
        ParentBossMonster = null;
        ToEnemyColliderController.TrySetEnabled(false);
        ToEnemyColliderController.Lock();
        PartsCompleteSetup();
        AttachParentMonster();
        DefenseStateController.Resting = DefenseState.NoReaction;
        if (MyAIController != null)
            MyAIController!.IsReturnTerritoryFlg = true;
    }

    public override void OnUpdate()
    {
        base.OnUpdate();
        if (ParentBossMonster == null && Hp > 0)
            AttachParentMonster();
        if (ParentBossMonster != null && MyAIController != null && ParentBossMonster!.MyAIController != null && MmoManager.IsValid)
            FollowOwner(MyAIController!, ParentBossMonster.MyAIController!.NowOwnerType);
    }

    public override void SyncDeath()
    {
        if (ParentBossMonster != null)
        {
            ParentBossMonster!.DeathPartsReaction();
            ParentBossMonster.DeathPartsVisibleSkin(this);
            Detach();
        }

        base.SyncDeath();
    }

    public override void FinalForCache()
    {
        if (ParentBossMonster != null)
            ParentBossMonster!.DeathPartsVisibleSkin(this);     // it leaves without having died
        Detach();
        base.FinalForCache();
    }

    /// <summary>The boss has given it a place.</summary>
    public void SetParentObjectData(BossMonsterBase boss)
    {
        ParentBossMonster = boss;
        if (MySkinnedMeshRenderer == null)
            BodyShader.CopySheet(boss.MaterialPropertyBlock, MaterialPropertyBlock);
        Transform.LocalPosition = Vector3.Zero;
    }

    /// <summary>Leaves the boss, and stays in the field where it is.</summary>
    public void Detach()
    {
        ParentBossMonster = null;
        if (CharacterManager.IsValid)
            Transform.SetParent(CharacterManager.I.Transform);
    }

    /// <summary>Dies with its boss.</summary>
    public virtual void DeathSetUp()
    {
        Detach();
        SetState(CharacterStateType.ReservationDeath);
    }

    /// <summary>It can sit on that boss.</summary>
    internal virtual bool FitsOn(BossMonsterBase boss) => SpawnModel is { ParentId: not 0 and var parent } && parent == boss.SpawnModel?.EnemyId;

    /// <summary>Off, blows go through it.</summary>
    public void VisibleCollision(bool visible)
    {
        foreach (var collider in MyColliders ?? [])
            collider.Enabled = visible;
    }

    /// <summary>Takes a blow that has struck its place on the boss.</summary>
    /// <param name="resistValue">The blow does so many times less.</param>
    public void SetParentDamageData(AttackCollision attack, float resistValue = 1)
    {
        HitCollisionNum = 0;
        if (EnchantController is null)
            return;
        var damage = attack.CreateDamageData(this);
        CheckReactionNodeDamage(damage);
        damage.Value = (int)(damage.Value / resistValue);
        Damage(damage);
        CheckDamageReaction(damage);
    }

    protected override void UpdateVelocity()
    {
        SetMoveFloatVelocity();
        base.UpdateVelocity();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        IsOnceAttackHit = true;
    }

    void AttachParentMonster()
    {
        foreach (var enemy in CharacterManager.I.GetAliveCharaList(TeamID.Enemy))
        {
            if (enemy is BossMonsterBase boss)
                boss.SetPartsEnemyData(this);
            if (ParentBossMonster != null)
                return;
        }
    }

    /// <summary>A boss without an owner leaves its parts to whoever has them.</summary>
    void FollowOwner(AIController mind, OwnerType bossOwner)
    {
        if (mind.NowOwnerType == bossOwner || mind.NowOwnerType == OwnerType.None || bossOwner == OwnerType.None)
            return;
        mind.NowOwnerType = bossOwner;
        if (bossOwner == OwnerType.Myself)
            MmoManager.I.SetOwnerEnemyData(this);
        else
            MmoManager.I.RemoveOwnerEnemyData(SyncId);
    }
}
