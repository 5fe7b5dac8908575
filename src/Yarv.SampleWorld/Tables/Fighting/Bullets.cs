using System;
using System.Collections.Generic;
using System.Linq;
using Yarv.WebAPI.Model;

namespace Yarv.SampleWorld;

/// <summary>What flies. A bullet's id is its skill's × 10; one that takes its shooter's element also takes the next five ids.</summary>
static class Bullets
{
    /// <summary>Of the turrets.</summary>
    public const int Staple = 900010;

    const int Aimed = 1;

    /// <summary>In degrees. Whoever flutters at the shooter's feet, nearer than the shot begins, can still be aimed at.</summary>
    const int Steepest = 130;

    public static IReadOnlyList<MasterBullet> Rows =>
    [
        .. InColours(() => Bullet(Of(WeaponType.Bow), 2400, 700, Cues.Bowstring, Aimed)),
        .. InColours(() => Bullet(Of(WeaponType.Rod), 1600, 800, Cues.Wand, Aimed)),
        .. MonsterSkills.All.SelectMany(OfMonster),
        Bullet(Staple, 600, 2500, Cues.Staple, 0),
        Bullet(MonsterSkills.BulletOf(Beasts.Dragon, 2), 700, 3000, Cues.Toss, 0),
        Bullet(MonsterSkills.BulletOf(Beasts.Bit), 600, 4500, Cues.Toss, 0),
        Bullet(MonsterSkills.BulletOf(Beasts.Lantern), 500, 2400, Cues.Toss, 0),
        Bullet(MonsterSkills.BulletOf(Beasts.Bird, 2), 500, 2000, Cues.Toss, 0),
    ];

    /// <summary>Balls of crêpe paper that burn.</summary>
    public static int KingsPaper => MonsterSkills.BulletOf(MaskKing.Number, 2);

    /// <summary>All turrets hit with the row 0.</summary>
    public static MasterHit TurretHit => new() { Target = AttackTarget.Enemy, DamageType = DamageType.Value, AtkFactor = 40, Stagger = 100 };

    /// <summary>The shot of a weapon's first attack.</summary>
    public static int Of(WeaponType type) => PupilSkills.Id(type, 1) * 10;

    static IEnumerable<MasterBullet> OfMonster(MonsterSkill skill) =>
        skill.Bullet switch
        {
            { IsBeam: true } beam => [Searching(Bullet(skill.BulletId, beam.Speed, beam.Life, beam.Sound, Aimed))],
            { } shot => [Bullet(skill.BulletId, shot.Speed, shot.Life, shot.Sound, 0, shot.Gravity)],
            _ => [],
        };

    /// <summary>To all sides, however steep.</summary>
    static MasterBullet Searching(MasterBullet bullet)
    {
        bullet.ChaseArg1 = bullet.ChaseArg2 = 0;
        return bullet;
    }

    /// <summary>One for each element that the weapon may have. They look alike.</summary>
    static IEnumerable<MasterBullet> InColours(Func<MasterBullet> plain) => Enum.GetValues<ElementType>().Select(element =>
    {
        var bullet = plain();
        (bullet.Id, bullet.ChangeElement, bullet.FiringEffectId) = (bullet.Id + (int)element, element == ElementType.None, Effects.Shot);
        return bullet;
    });

    /// <param name="speed">In hundredths of a unit per second.</param>
    /// <param name="life">In milliseconds.</param>
    static MasterBullet Bullet(int id, int speed, int life, string sound, int aim, int gravity = 0) => new()
    {
        Id = id,
        TemplateId = id,
        LifeTime = life,
        Velocity = speed,
        ChaseType = aim,
        ChaseArg1 = -Steepest,
        ChaseArg2 = Steepest,
        ChangeElement = id < 10_000,
        GravityScale = gravity,
        FiringSeId = sound,
        LandingSeId = Cues.Patter,
        LandingEffectId = Effects.Hit,
    };
}
