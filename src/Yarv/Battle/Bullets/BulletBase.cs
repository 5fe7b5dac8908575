using System;
using System.Collections;
using System.Collections.Generic;
using System.Numerics;
using Engine;
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>A hit box that flies, straight ahead. Its template brings along colliders, a body and whatever makes it seen.</summary>
public partial class BulletBase : AttackCollision
{
    const int Order = 9;
    const float Gravity = -9.81f;

    /// <summary>Share of its life after which a bullet fades; those of a second and less fade all the time.</summary>
    const float FadeBegin = 0.8f;

    [Stored] public bool FadeAction = true;

    /// <summary>Share of its life after which a fading bullet hits nobody any more.</summary>
    [Stored] public float FadeCnt = 0.8f;

    /// <summary>Shown where it hits somebody, and at its end.</summary>
    [Stored] public int AttackEffectID = -1;

    [Stored] public HitEffectType HitEffectType;

    /// <summary>Size and speed are those of its shooter.</summary>
    [Stored] public bool ScaleReflection;

    readonly List<ParticleSystem> particles = [];
    readonly List<Renderer> renderers = [];
    readonly List<Collider2D> colliders = [];
    Color[] particleColours = [];
    Body2D body = null!;
    Vector3 ownScale;
    BulletShot shot;

    public MasterBullet Model => shot.Model;

    // How the bullet started, for the other players.
    public Quaternion SyncRotate => shot.Rotation;

    public float SyncSpeed => shot.Speed;

    /// <summary>In milliseconds; −1 for the bullet's own.</summary>
    public float SyncLifeTime { get; private set; }

    protected BaseObject? Target { get; private set; }

    protected BaseObject Shooter => shot.Owner;

    protected IReadOnlyList<Collider2D> Colliders => colliders;

    /// <summary>Where it flies. A bullet that has stopped keeps it.</summary>
    protected Vector2 Direction { get; private set; }

    protected Vector2 Velocity
    {
        get => body.Velocity;
        set
        {
            body.Velocity = value;
            if (value == Vector2.Zero)
                return;
            Direction = Vector2.Normalize(value);
            Transform.Rotation = Rotations.AboutZ(MathF.Atan2(Direction.Y * Facing, Direction.X * Facing) * 180 / MathF.PI);
        }
    }

    /// <summary>1 when it was fired to the right, −1 to the left.</summary>
    protected float Facing { get; private set; } = 1;

    /// <summary>In units per second squared.</summary>
    protected float FallAcceleration { get; private set; }

    public long GetShooterSyncID() => Shooter == null ? 0 : Shooter.SyncId;

    public long GetTargetSyncID() => Target == null ? 0 : Target!.SyncId;

    public int GetHitId() => Hit?.Id ?? 0;

    /// <summary>Fires it.</summary>
    public virtual void Setup(in BulletShot fired)
    {
        shot = fired;
        var scale = ScaleReflection ? MathF.Abs(fired.Owner.Transform.LocalScale.X) : 1;
        Facing = fired.IsLeft ? -1 : 1;
        FallAcceleration = fired.Model.GravityScale * Gravity * scale;
        SetupAttack();
        SetupLooks(scale);
        Target = FindTarget(fired.TargetSyncId);
        Direction = CalcTargetDirection();
        Velocity = Direction * (fired.Model.Velocity / 100f * fired.Speed * scale);
        PlayStart();
    }

    public override void SetColliderNoDamage(BaseObject target)
    {
        // It has flown on before anybody can be hit again.
    }

    public override void FinalForCache()
    {
        base.FinalForCache();
        (Target, shot) = (null, default);       // or the pool would keep both with their pictures
    }

    /// <summary>As the shooter aims.</summary>
    protected virtual Vector2 CalcTargetDirection()
    {
        var right = Vector3.Transform(Vector3.UnitX, shot.Rotation);
        return Vector2.Normalize(new Vector2(MathF.Abs(right.X) * Facing, right.Y));
    }

    protected override void Move()
    {
        if (LifeTime <= 0)
            Velocity = Vector2.Zero;
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        body = Get<Body2D>()!;
        GetAll(Scope.Children, colliders, true);
        GetAll(Scope.Children, renderers);
        GetAll(Scope.Children, particles, true);
        particleColours = [.. particles.ConvertAll(static system => system.Colour)];
        ownScale = Transform.LocalScale;
    }

    protected override void OnLateFrame()
    {
        base.OnLateFrame();
        if (!FadeAction || !Initialized)
            return;
        var begin = LifeTime * FadeBegin is >= 1 and var late ? late : 0;
        var left = LifeTime > begin ? System.Math.Clamp((LifeTime - ElapsedTime) / (LifeTime - begin), 0, 1) : 1;
        for (var i = 0; i < particles.Count; i++)
            particles[i].Colour = particleColours[i].Faded(particleColours[i].A * left);
        if (ElapsedTime > LifeTime * FadeCnt)
            IsEnterDamage = false;
    }

    protected override void OnEndLifeTime()
    {
        if (Shooter != null && Shooter.CharacterType is CharacterControlType.User or CharacterControlType.Enemy && !Shooter.IsDead())
            FireLandingBullet();
        if (HitEffectType != HitEffectType.Wall)
        {
            PlayEffect(Model.LandingEffectId);
            PlayAttackEffect();
        }

        BulletManager.I.DeleteBullet(this);
    }

    protected virtual void PlayAttackEffect() => PlayEffect(AttackEffectID);

    /// <summary>Leaves another bullet behind.</summary>
    /// <param name="hitId">Which hit of the skill that one carries.</param>
    protected virtual void Release(int hitId) =>
        BulletManager.I.CreateBullet(Shooter, shot.Skill, hitId, Model.LandingBulletId, shot.Speed, Transform.Position);

    /// <summary>The shooter's enchants let it fly farther.</summary>
    /// <param name="lifeTime">In seconds.</param>
    protected virtual float ModifyLifeTime(float lifeTime) =>
        Skill is { } skill && Shooter != null && Shooter is Character shooter && shooter.EnchantController is { } enchants
            ? enchants.ModifyBulletLifeTime(lifeTime, (SkillType)skill.Type)
            : lifeTime;

    /// <summary>Shows that it has hit a wall. What others shoot shows it on their own screens.</summary>
    protected void ShowWallHit()
    {
        if (Model.LandingEffectId == 0 || HitEffectType == HitEffectType.LifeTime
            || Shooter.CharacterType == CharacterControlType.OtherUser)
            return;
        PlayEffect(Model.LandingEffectId);
        PlaySound(Model.LandingSeId);
    }

    protected void PlayEffect(int id)
    {
        if (id > 0)
            EffectManager.I.Create(id, Transform.Position, Transform.Rotation);
    }

    void SetupAttack()
    {
        var isOthers = Shooter.CharacterType == CharacterControlType.OtherUser;
        var isEnemys = Shooter.CharacterType == CharacterControlType.Enemy;
        Object.SetLayer(isEnemys ? LayerID.EnemyAction : isOthers ? LayerID.FriendAction : LayerID.StageAction, children: true);
        SetupAttacker(Shooter);
        (Hit, Skill) = (shot.Hit, shot.Skill);
        (SyncLifeTime, var lifeTime) = (shot.LifeTime, (shot.LifeTime < 0 ? Model.LifeTime : shot.LifeTime) / 1000);
        if (ModifyLifeTime(lifeTime) is var modified && modified != lifeTime)
            (lifeTime, SyncLifeTime) = (modified, modified * 1000);
        SetCollisionData(lifeTime, true);
        IsEnterDamage = !isOthers || shot.Hit.Target.Contains(AttackTarget.Friend);
        foreach (var collider in colliders)
        {
            collider.Enabled = true;
            foreach (var own in Shooter.MyColliders ?? [])
                Physics2D.Ignore(collider, own, !shot.Hit.Target.Contains(AttackTarget.Myself));
        }
    }

    void SetupLooks(float scale)
    {
        Transform.LocalScale = ownScale * new Vector3(scale * Facing, scale, 1);
        var layer = Shooter.CharacterType == CharacterControlType.User ? SortingLayerID.UserCharacter : SortingLayerID.Character;
        foreach (var renderer in renderers)
            (renderer.SortingLayerId, renderer.Order) = (layer, Order);
    }

    void PlayStart()
    {
        PlayEffect(Model.FiringEffectId);
        PlaySound(Model.FiringSeId);
        if (Model.LandingBulletId != 0 && MasterDataManager.I.MasterDataBullets.Get(Model.LandingBulletId) is { } landing)
            BulletManager.I.LoadRequestBulletObj(landing.TemplateId);
    }

    void FireLandingBullet()
    {
        if (Model.LandingBulletId == 0 || Model.LandingBulletId == Model.Id)
            return;
        var next = shot.Skill is { } skill && shot.HitId + 1 < skill.Hits.Count ? shot.HitId + 1 : shot.HitId;
        Release(next);
    }

    void PlaySound(string? name)
    {
        if (!string.IsNullOrEmpty(name))
            BulletManager.I.Run(Play(SoundManager.I.Load(SoundType.SE, name, Transform)));

        static IEnumerator Play(ISoundSource sound)
        {
            while (sound.IsLoading())
                yield return null;
            sound.Play();
            sound.Release();
        }
    }
}
