using System;
using System.Numerics;
using Engine;

namespace Yarv;

public sealed class ActionObjectEventShoot : ActionObjectEvent
{
    /// <summary>0 for the bullet of the weapon.</summary>
    [Stored] public int BulletId;

    /// <summary>Which hit of the skill the bullet carries.</summary>
    [Stored] public int HitId;

    /// <summary>In milliseconds; below 1, the bullet's own.</summary>
    [Stored] public int OverwriteLifeTime;

    [Stored] public Vector3 Offset;

    /// <summary>In multiples of the bullet's own.</summary>
    [Stored] public float Speed = 1;

    /// <summary>In degrees.</summary>
    [Stored] public float Rotate;

    /// <summary>The bone that it starts from.</summary>
    [Stored] public string ParentName = "";

    public override void OnReach(ActionEventParam param) =>
        param.Owner.ShootBullet(BulletId, HitId, Speed, Rotate, ParentName, Offset, Math.Max(OverwriteLifeTime, 0));
}
