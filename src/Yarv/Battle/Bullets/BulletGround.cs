using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>Runs along the ground to its target, or comes out of the ground there.</summary>
public sealed class BulletGround : BulletBase
{
    /// <summary>Ground that is as far above or below still carries it.</summary>
    const float Step = 1;

    const float Reached = 0.1f;

    static readonly Hit2D[] Ground = new Hit2D[1];

    [Stored] public ChaseType BulletType;
    [Stored] public CollisionType CharaCollisionType;

    float speed;

    /// <summary>Where it ends; none for one that runs on.</summary>
    float? goal;

    /// <summary>What it makes of its target.</summary>
    public enum ChaseType
    {
        None = 0,

        /// <summary>Runs there and ends.</summary>
        Target = 1,

        /// <summary>Begins below it or above it, in its own height.</summary>
        SearchGround = 2,

        /// <summary>Begins there.</summary>
        SearchPoint = 3,
    }

    public override void Setup(in BulletShot fired)
    {
        base.Setup(fired);
        IsEnterDamage &= CharaCollisionType != CollisionType.Ignore;
        speed = Velocity.Length();
        goal = null;
        if (Target == null)
            return;
        var place = Target!.Transform.Position;
        if (BulletType == ChaseType.SearchGround)
            Transform.Position = Transform.Position with { X = place.X };
        else if (BulletType == ChaseType.SearchPoint)
            Transform.Position = place;
        else if (BulletType == ChaseType.Target && (place.X - Shooter.Transform.Position.X) * Facing >= 0)
            goal = place.X;
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        if (BulletType is ChaseType.SearchGround or ChaseType.SearchPoint || LifeTime <= 0)
            return;
        if (goal is { } x && (x - Transform.Position.X) * Facing < Reached || !Follow())
            LifeTime = 0;
    }

    protected override void OnTriggerBegin(Collider2D other)
    {
        if (Initialized && LifeTime > 0)
            Meet(other, CharaCollisionType);
    }

    /// <summary>Stays on the ground, slower where it is steep. False where there is none.</summary>
    bool Follow()
    {
        var place = Transform.Position;
        if (Physics2D.Raycast(new Vector2(place.X, place.Y + Step), -Vector2.UnitY, 2 * Step, CommonLayerMask.StageLayerMask, Ground) == 0)
            return false;
        Transform.Position = new Vector3(Ground[0].Point, 0);
        Velocity = new Vector2(Ground[0].Normal.Y * speed * Facing, 0);
        return true;
    }
}
