using System.Numerics;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>
/// Runs from its shooter towards the target and lingers there. It hits once its head has left its own width behind. Walls don't stop it.
/// </summary>
public sealed class BulletBeam : BulletBase
{
    const int AimOnly = 1;

    /// <summary>Share of its life after which it runs no farther.</summary>
    const float RunningShare = 0.8f;

    [Stored] public CollisionType CharaCollisionType;

    /// <summary>Seconds that it lingers.</summary>
    [Stored] public float FinishTimeMax = 1;

    /// <summary>The part that hits; without one, the first.</summary>
    [Stored] public Collider2D? HitCollider;

    /// <summary>It also stops behind its target.</summary>
    [Stored] public bool CheckFinishTarget;

    float lingering;
    float startX;
    float width;
    Vector2? finish;

    public override void Setup(in BulletShot fired)
    {
        base.Setup(fired);
        IsEnterDamage = CharaCollisionType != CollisionType.Ignore
            && (Shooter.CharacterType != CharacterControlType.OtherUser || (fired.Hit.Target & AttackTarget.FriendAndMyself) != 0);
        if (HitCollider == null)
            HitCollider = Colliders[0];
        width = HitCollider!.Bounds.Width;
        HitCollider.Enabled = false;
        startX = Transform.Position.X;
        lingering = FinishTimeMax;
        finish = CheckFinishTarget && Target != null ? new Vector2(Target!.GetCenterPosition().X, Target.GetCenterPosition().Y) : null;
    }

    protected override Vector2 CalcTargetDirection()
    {
        var ahead = base.CalcTargetDirection();
        return Model.ChaseType == AimOnly && Target != null && Target!.IsVisible ? Aim(Target, ahead) : ahead;
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        if (ElapsedTime > LifeTime * RunningShare || HasPassedTarget())
            Linger();
        else if (System.MathF.Abs(Transform.Position.X - startX) > width)
            HitCollider!.Enabled = true;
    }

    protected override void OnTriggerBegin(Collider2D other)
    {
        if (Initialized && LifeTime > 0)
            Meet(other, CharaCollisionType);
    }

    void Linger()
    {
        Velocity = Vector2.Zero;
        lingering -= (float)Clock.Delta;
        if (lingering <= 0)
            OnEndLifeTime();
    }

    /// <summary>To the side and in height. One that runs level goes on.</summary>
    bool HasPassedTarget()
    {
        if (finish is not { } point)
            return false;
        var beyond = new Vector2(Transform.Position.X, Transform.Position.Y) - point;
        return beyond.X * Direction.X >= 0 && Direction.X != 0 && beyond.Y * Direction.Y >= 0 && Direction.Y != 0;
    }
}
