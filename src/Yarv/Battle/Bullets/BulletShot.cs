using System.Numerics;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>All that a bullet is fired with.</summary>
/// <param name="HitId">The hit's place in the skill.</param>
/// <param name="Speed">In multiples of the bullet's own.</param>
/// <param name="Rotation">About z, as if fired to the right.</param>
/// <param name="IsLeft">It is fired to the left.</param>
/// <param name="LifeTime">In milliseconds; below 0, the bullet's own.</param>
/// <param name="TargetSyncId">−1 for whom the shooter is fighting.</param>
public readonly record struct BulletShot(
    MasterBullet Model, BaseObject Owner, MasterSkill? Skill, int HitId, MasterHit Hit, float Speed, Vector3 Position, Quaternion Rotation,
    bool IsLeft, float LifeTime, long TargetSyncId);
