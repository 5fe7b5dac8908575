/*
 * Describes the lower of the boss's flames as a monster of its own, adding to the shared flame
 * only its row, its skill, its single shot, its mind and its resting face.
 */
using System.Collections.Generic;
using SkiaSharp;
using Yarv.WebAPI.Model;
using static Yarv.SampleWorld.MonsterContent;
using static Yarv.SampleWorld.Palette;

namespace Yarv.SampleWorld;

/// <summary>下の花紙 hangs below ハリボテ大王, half asleep, and blows sparks along the floor.</summary>
sealed class LowerFlame() : Flame(Number, "lower_flame", "LowerFlameBlow")
{
    public const int Number = 2903;

    public override Monsters.Monster Row =>
        new(Number, "lower_flame", "下の花紙", Monsters.StageProps, ElementType.Fire, Hp: 900, Atk: 70, Def: 20, Drop: 0)
        {
            Type = EnemyType.Parts, Boss = MaskKing.Number, Place = 1, Scale = 100,
        };

    public override IReadOnlyList<MonsterSkill> Skills =>
    [
        new(Number, 1, "下からひのこ", Power: 70, Reach: 1000)
        {
            Height = 800, Enchant = Enchants.Scorched, Bullet = new(Speed: 550, Life: 2400, Cues.Toss, "effect/flame", Size: 0.8f),
        },
    ];

    /// <summary>
    /// The shot leaves at 0.92, between the widest face at 0.85 and the recoil at 0.95 in the
    /// shared blowing clip.
    /// </summary>
    internal override Timeline Attack => Blow.Shoot(0.92f, 0, MonsterSkills.BulletOf(Number));

    /// <summary>
    /// It adds no solid of its own: the box in which it is struck belongs to the king, who hangs it
    /// at LowerPlace.
    /// </summary>
    public override void AddTo(WorldBuilder world) => Add<ElementMonsterParts>(world, Number, static _ => { }, static name => BossMind.Turret(name, 5, 7));

    protected override void DrawFace(SKCanvas canvas)
    {
        canvas.Line("M-29,0 Q-21,8 -13,0 M13,0 Q21,8 29,0", Ink, 5);
        canvas.Dot(0, 15, 6, 5, Ink);
    }
}
