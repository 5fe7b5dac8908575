using System;
using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>Circles around its shooter, or farther and farther around the place where it was fired. It hits whenever somebody enters it.</summary>
public sealed class CurveBullet : Bullet
{
    const float Depth = 0.1f;

    /// <summary>Units by which the circle grows each second.</summary>
    [Stored] public float RadiusSpeedRate = 1;

    /// <summary>It goes with its shooter.</summary>
    [Stored] public bool IsProwl;

    [Stored] public float StartRadius = 2;

    /// <summary>It swings towards its target in place of circling.</summary>
    [Stored] public bool TargetMoving;

    float time;
    float angle;

    /// <summary>In radians a second.</summary>
    float turning;

    float radius;
    float speed;
    Vector2 centre;
    Vector2 way;

    protected override bool CanHome => false;

    public override void Setup(in BulletShot fired)
    {
        base.Setup(fired);
        SetCollisionData(LifeTime, isOnce: false);
        (time, turning, speed) = (0, fired.Speed, Velocity.Length());
        angle = 2 * MathF.Atan2(fired.Rotation.Z, fired.Rotation.W) + MathF.PI / 2;
        radius = StartRadius * (IsProwl && ScaleReflection ? Shooter.BaseScale : 1);
        centre = Flat(Transform.Position);
        way = Target == null ? Vector2.Zero : Flat(Target!.Transform.Position) - centre;
        if (TargetMoving && Target != null)
            return;
        Velocity = Vector2.Zero;
        Circle();
    }

    protected override void Move()
    {
        time += (float)Clock.TickLength;
        if (Shooter == null || Shooter.IsDead())
            LifeTime = 0;
        else if (TargetMoving && Target != null)
            Swing();
        else
            Circle();
    }

    static Vector2 Flat(Vector3 place) => new(place.X, place.Y);

    void Circle()
    {
        if (IsProwl)
            centre = Flat(Shooter.MyShotPoint == null ? Shooter.GetCenterPosition() : Shooter.MyShotPoint.Position);
        var (sin, cos) = MathF.SinCos(time * turning + angle);
        var reach = IsProwl ? radius : radius + RadiusSpeedRate * time;
        Transform.LocalPosition = new Vector3(centre + new Vector2(cos, sin) * reach, Depth);
    }

    /// <summary>Up and down in waves, and ever faster.</summary>
    void Swing()
    {
        var wave = 4 * time;
        Velocity = new Vector2(
            way.X + MathF.Sin(time) * way.X + time * time * Facing,
            way.Y + MathF.Cos(wave) * speed * MathF.Abs(way.X) - speed * wave * wave);
    }
}
