using System.Numerics;

namespace Yarv;

public sealed class BattelyParams : PlacementObjectParams
{
    public int Bullet;

    /// <summary>Below 0 for a turret that doesn't shoot.</summary>
    public int Hit;

    /// <summary>Only tools read it, as the next one.</summary>
    public int Graze;

    /// <inheritdoc cref="Graze"/>
    public int Power;

    /// <summary>In degrees.</summary>
    public float Direction;

    /// <summary>Seconds from one shot to the next.</summary>
    public float Interval = 1;

    /// <summary>Where shots begin, from the object.</summary>
    public Vector2 Muzzle;

    /// <summary>0 for the bullet's own.</summary>
    public float Speed;

    /// <summary>In milliseconds; 0 for the bullet's own.</summary>
    public float LifeTime;

    protected internal override void Pass(ParamLists lists)
    {
        base.Pass(lists);
        lists.Next(ref Bullet).Next(ref Hit).Next(ref Graze).Next(ref Power);
        lists.Next(ref Direction).Next(ref Interval).NextPair(ref Muzzle).Next(ref Speed).Next(ref LifeTime);
    }
}
