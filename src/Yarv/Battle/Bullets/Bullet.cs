using System;
using System.Collections;
using System.Numerics;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>
/// The usual bullet. It flies, falls or speeds up, may aim at its target when it is fired or home in on it, and ends at walls and at whom
/// it hits, or passes through.
/// </summary>
public class Bullet : BulletBase
{
    /// <summary>From there on a homing bullet flies straight.</summary>
    const float CurveReach = 10;

    /// <summary>Seconds that the camera stays with a target that the bullet has chosen.</summary>
    const float GazeAfterSkill = 0.3f;

    [Stored] public CollisionType CharaCollisionType;
    [Stored] public CollisionType StageCollisionType;

    /// <summary>The only part that walls stop. It hits nobody.</summary>
    [Stored] public Collider2D? StageHitCollider;

    readonly Vector3[] path = new Vector3[2];
    bool isHoming;

    [Flags]
    enum ChaseType
    {
        Aim = 1,
        Homing = 2,

        /// <summary>Finds a target of its own when the shooter has none.</summary>
        Search = 4,
    }

    /// <summary>Some kinds have a way of their own.</summary>
    protected virtual bool CanHome => true;

    ChaseType Chase => (ChaseType)Model.ChaseType;

    public override void Setup(in BulletShot fired)
    {
        Tween.Kill(Transform);
        base.Setup(fired);
        isHoming = CanHome && Chase.HasFlag(ChaseType.Homing) && Target is Character;
        IsEnterDamage &= !isHoming && CharaCollisionType != CollisionType.Ignore;
        if (isHoming)
            StartHoming();
    }

    public override void FinalForCache()
    {
        Tween.Kill(Transform);
        base.FinalForCache();
    }

    protected override BaseObject? FindTarget(long syncId)
    {
        if (syncId >= 0 || Shooter.CharacterType == CharacterControlType.OtherUser)
            return CharacterManager.I.FindCharacterFromSyncID(syncId, EnemyTeam, out var named, isSearchAll: true) ? named : null;
        if (Shooter.TargetController.TryGetTargetObject(out var current) || !Chase.HasFlag(ChaseType.Search))
            return current;
        var found = TargetUtils.SearchTarget(EnemyTeam, Shooter, SearchRange.SearchBulletRange);
        if (found != null && Shooter.CharacterType == CharacterControlType.User && CameraManager.I.CachedCharacterCamera != null)
            CameraManager.I.Run(ShowTarget(CameraManager.I.CachedCharacterCamera!, Shooter, Skill, found!));
        return found;
    }

    protected override Vector2 CalcTargetDirection()
    {
        var ahead = base.CalcTargetDirection();
        return Target != null && Chase.HasFlag(ChaseType.Aim) ? Aim(Target!, ahead) : ahead;
    }

    protected override void Move()
    {
        base.Move();
        if (LifeTime <= 0 || isHoming)
            return;
        var change = Direction * Model.Acceleration + new Vector2(0, FallAcceleration);
        if (change != Vector2.Zero)
            Velocity += change * (float)Clock.TickLength;
    }

    protected override void OnEndLifeTime()
    {
        if (isHoming && Target != null && !Target!.IsDead()
            && Shooter.CharacterType is CharacterControlType.User or CharacterControlType.Enemy)
            Target.Damage(CreateDamageData(Target));
        base.OnEndLifeTime();
    }

    protected override void OnTriggerBegin(Collider2D other)
    {
        if (!Initialized || LifeTime <= 0)
            return;
        if (!TouchesWithStagePart(other))
            Meet(other, CharaCollisionType);
        if (StageCollisionType != CollisionType.Normal || !HitsWall(other))
            return;
        ShowWallHit();
        LifeTime = 0;
    }

    /// <summary>Lets the player see a target that the bullet has chosen, for as long as the skill lasts.</summary>
    static IEnumerator ShowTarget(CharacterCamera camera, BaseObject shooter, MasterSkill? skill, BaseObject target)
    {
        var before = camera.GazedTransform;
        camera.SetGazed(target.Transform);
        while (shooter != null && shooter.CurrentSkill == skill && skill is not null)
            yield return null;
        yield return Wait.Seconds(GazeAfterSkill);
        if (camera != null && camera.Object.ActiveInTree)
            camera.SetGazed(before);
    }

    /// <summary>It meets its target when its time is up; nothing on the way stops it.</summary>
    void StartHoming()
    {
        foreach (var collider in Colliders)
            collider.Enabled = false;
        var (from, to) = (Transform.Position, Target!.GetCenterPosition() with { Z = Transform.Position.Z });
        var distance = Vector3.Distance(from, to);
        if (distance > CurveReach)
        {
            Velocity = new Vector2(to.X - from.X, to.Y - from.Y) / LifeTime;
            return;
        }

        Velocity = Vector2.Zero;
        var rise = MathF.Acos(distance / CurveReach);
        path[0] = from + new Vector3(MathF.Cos(rise) * Facing, MathF.Sin(rise), 0) * CurveReach / 2;
        path[1] = to;
        Transform.Path(path, LifeTime, new Vector3(0, 0, Facing)).Ease(Ease.InQuad);
    }

    bool TouchesWithStagePart(Collider2D other) => StageHitCollider != null && Physics2D.Touching(StageHitCollider, other);

    /// <summary>Platforms only stop what comes down on them, or up.</summary>
    bool HitsWall(Collider2D other)
    {
        var layer = other.Object.Layer;
        if (layer != LayerID.Stage && (layer != LayerID.StagePassGround || Dravik.Math.FloatEqual(Direction.Y, 0)))
            return false;
        return StageHitCollider == null || TouchesWithStagePart(other);
    }
}
