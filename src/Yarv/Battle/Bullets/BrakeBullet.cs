using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>Carries another bullet. It slows down to a stop, and at its end it sends the other one to a target.</summary>
public sealed class BrakeBullet : Bullet
{
    /// <summary>Seconds until it stands. At 0 it never does.</summary>
    [Stored] public float StoppedTime;

    /// <summary>How far around the shooter it finds a target of its own.</summary>
    [Stored] public float SearchDistance = 1;

    [Stored] public ShapeType SearchShapeType = ShapeType.Circle;

    /// <summary>Off, the shooter's enchants let it last longer.</summary>
    [Stored] public bool InvalEnchant = true;

    /// <summary>Of the bullet that it carries, in milliseconds; 0 for that one's own.</summary>
    [Stored] public float CarrierLifeTime;

    /// <summary>Shown where the carried bullet starts, in place of the effect of a hit.</summary>
    [Stored] public int CreateBulletEffectID = -1;

    readonly SearchRange searchRange = new();
    Vector2 deceleration;

    protected override bool CanHome => false;

    public override void Setup(in BulletShot fired)
    {
        base.Setup(fired);
        searchRange.Setup(SearchShapeType, SearchDistance * System.MathF.Abs(Transform.LocalScale.X));
        deceleration = StoppedTime > 0 ? -Velocity / StoppedTime : Vector2.Zero;
    }

    protected override float ModifyLifeTime(float lifeTime) => InvalEnchant ? lifeTime : base.ModifyLifeTime(lifeTime);

    /// <summary>It doesn't turn round.</summary>
    protected override void Move()
    {
        var next = Velocity + deceleration * (float)Clock.TickLength;
        Velocity = LifeTime <= 0 || next.LengthSquared() < 1 || Vector2.Dot(next, Velocity) <= 0 ? Vector2.Zero : next;
    }

    protected override void PlayAttackEffect()
    {
        if (CreateBulletEffectID < 1 || Target == null)
            base.PlayAttackEffect();
    }

    protected override void Release(int hitId)
    {
        var target = Target == null ? TargetUtils.SearchTarget(EnemyTeam, Shooter, searchRange) : Target;
        if (target == null)
            return;
        BulletManager.I.CreateBullet(
            Shooter, Skill, hitId, Model.LandingBulletId, 1, Transform.Position, CarrierLifeTime > 0 ? CarrierLifeTime : -1, target!.SyncId);
        PlayEffect(CreateBulletEffectID);
    }
}
