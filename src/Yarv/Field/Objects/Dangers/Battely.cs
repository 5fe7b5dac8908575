/*
 * Fires one bullet from a fixed muzzle in a fixed direction each time the interval has passed.
 * SetupSaveData reads the record and lets SetupBullet fill its gaps from the bullet's master row
 * and request the bullet's template; OnUpdate then counts the time and calls Launch.
 */
using System.Numerics;
using Engine;
using Yarv.Network;

namespace Yarv;

/// <summary>A turret. It shoots the same way again and again, whoever is there. Each client has its own shots.</summary>
public sealed class Battely : PlacementObject
{
    int bulletId;
    /// <summary>
    /// False if the record's Hit is negative or the bullet has no row; the time is still counted
    /// then, but nothing is launched.
    /// </summary>
    bool isFiring;
    float bulletDir;
    Vector2 bulletFirstPos;
    float interval;
    float bulletSpeed;
    int bulletLifeTime;
    float totalTime;
    float prevTime;

    public override int IntParamNum => base.IntParamNum + 4;

    public override int FloatParamNum => base.FloatParamNum + 6;

    public override void SetupSaveData(PlacementSaveData data)
    {
        base.SetupSaveData(data);
        TeamId = TeamID.Enemy;
        var told = data.Read<BattelyParams>();
        (bulletId, isFiring, interval) = (told.Bullet, told.Hit >= 0, told.Interval);
        (bulletDir, bulletFirstPos) = (told.Direction, told.Muzzle);
        (bulletSpeed, bulletLifeTime) = (told.Speed, (int)told.LifeTime);
        totalTime = prevTime = 0;
        SetupBullet();
    }

    public override void OnUpdate()
    {
        if (!BattleSceneManager.IsValid || MyState != PlacementObjectState.Active)
            return;
        totalTime += (float)Clock.Delta;
        // Both times start at zero, so the first shot comes a whole interval after setup. Time
        // outside the Active state isn't counted, and a long frame gives one shot at most.
        if (interval > totalTime - prevTime)
            return;
        prevTime = totalTime;
        if (isFiring)
            Launch();
    }

    /// <summary>What the record leaves open is as the bullet's own row says.</summary>
    void SetupBullet()
    {
        if (MasterDataManager.I.MasterDataBullets.Get(bulletId) is not { } bullet)
        {
            Log.Error($"The turret {Name} shoots the bullet {bulletId}, which no row describes.");
            isFiring = false;
            return;
        }

        BulletManager.I.LoadRequestBulletObj(bullet.TemplateId);
        // A speed of zero in the record means the row's Acceleration, or 1 if that isn't positive.
        if (Dravik.Math.FloatEqual(bulletSpeed, 0))
            bulletSpeed = bullet.Acceleration > 0 ? bullet.Acceleration : 1;
        if (bulletLifeTime == 0)
            bulletLifeTime = bullet.LifeTime;
    }

    void Launch() => BulletManager.I.CreateBullet(
        this, null, 0, bulletId, bulletSpeed, bulletDir, "", new Vector3(bulletFirstPos, 0), bulletLifeTime);
}
