using System;
using System.Numerics;
using Engine;

namespace Yarv;

// Whom a bullet flies to, and whom it meets.
public partial class BulletBase
{
    /// <summary>What becomes of a bullet that touches something.</summary>
    public enum CollisionType
    {
        Normal = 0,
        Penetration = 1,

        /// <summary>Nothing happens; it doesn't hit either.</summary>
        Ignore = 2,
    }

    /// <summary>Whom the shooter's team fights.</summary>
    protected int EnemyTeam => Shooter.CharacterType == CharacterControlType.Enemy ? TeamID.Character : TeamID.Enemy;

    /// <summary>Whom the shooter fights. The other players' clients name him.</summary>
    protected virtual BaseObject? FindTarget(long syncId)
    {
        if (Shooter.CharacterType != CharacterControlType.OtherUser)
            return Shooter.TargetController.Target;
        return CharacterManager.I.FindCharacterFromSyncID(syncId, TeamID.Enemy, out var named, isSearchAll: true) ? named : null;
    }

    /// <summary>The way to a target, unless it is farther up or down than the bullet may turn, or met anyway.</summary>
    protected Vector2 Aim(BaseObject target, Vector2 ahead)
    {
        if (FliesOverTo(target, ahead))
            return ahead;
        var way = target.GetNearColliderCenterPosition(Transform.Position) - Transform.Position;
        var aim = Vector2.Normalize(new Vector2(way.X, way.Y));
        if (Model.ChaseArg1 == 0 && Model.ChaseArg2 == 0)
            return aim;
        var angle = MathF.Atan2(ahead.X * aim.Y - ahead.Y * aim.X, Vector2.Dot(ahead, aim)) * 180 / MathF.PI * Facing;
        return angle >= Model.ChaseArg1 && angle <= Model.ChaseArg2 ? aim : ahead;
    }

    /// <summary>Shows a hit on somebody. Most bullets end with it.</summary>
    protected void Meet(Collider2D other, CollisionType type)
    {
        if (type == CollisionType.Ignore || !HitsSomebody(other))
            return;
        PlayAttackEffect();
        if (type == CollisionType.Normal)
            LifeTime = 0;
    }

    /// <summary>Somebody for whom the hit is meant, and who can be hit now.</summary>
    protected bool HitsSomebody(Collider2D other) =>
        FindMet(other) is { } met && met.DefenseStateController.IsHit(Skill, false) && !IsOthersMatter(met);

    /// <summary>Whose collider it is, if the hit is meant for him.</summary>
    protected BaseObject? FindMet(Collider2D other) =>
        Hit is not null && other.Body != null && other.Body.Get<BaseObject>() is { } met && met.TeamId != TeamID.NPC && IsHit(Hit.Target, Shooter, met)
            ? met
            : null;

    /// <summary>A level shot that meets its target anyway needn't be aimed.</summary>
    bool FliesOverTo(BaseObject target, Vector2 ahead)
    {
        if (Shooter.TeamId == TeamID.Enemy || ahead.Y != 0 || Shooter.IsLeft == target.IsLeft)
            return false;
        return MathF.Abs(target.GetCenterPosition().Y - Transform.Position.Y) < target.ColliderHeight / 2;
    }

    /// <summary>An enemy that only its own player fights doesn't stop what others shoot.</summary>
    bool IsOthersMatter(BaseObject met) =>
        Shooter.CharacterType == CharacterControlType.OtherUser && met is Character { Controller: BattleAIController mind }
        && mind.SyncType == SpawnPoint.EnemySyncType.Myself;
}
