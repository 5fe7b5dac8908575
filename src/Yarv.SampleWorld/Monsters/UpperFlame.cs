/*
 * Defines a part of a boss that keeps to its place and shoots from there. Row ties it to its
 * master through MaskKing.Number, and AddTo gives it the mind of a turret. Flame supplies the
 * motion in Blow, to which Attack adds the shots; the bullet comes from Skills, and the face is
 * drawn here.
 */
using System.Collections.Generic;
using SkiaSharp;
using Yarv.WebAPI.Model;
using static Yarv.SampleWorld.MonsterContent;
using static Yarv.SampleWorld.Palette;

namespace Yarv.SampleWorld;

/// <summary>上の花紙 sits on top of ハリボテ大王, and lets sparks rain.</summary>
sealed class UpperFlame() : Flame(Number, "upper_flame", "UpperFlameBlow")
{
    public const int Number = 2902;

    public override Monsters.Monster Row =>
        new(Number, "upper_flame", "上の花紙", Monsters.StageProps, ElementType.Fire, Hp: 900, Atk: 70, Def: 20, Drop: 0)
        {
            Type = EnemyType.Parts, Boss = MaskKing.Number, Scale = 100,
        };

    public override IReadOnlyList<MonsterSkill> Skills =>
    [
        new(Number, 1, "上からひのこ", Power: 70, Reach: 1200)
        {
            Height = 1600, Enchant = Enchants.Scorched, Bullet = new(Speed: 650, Life: 2600, Cues.Toss, "effect/flame", Size: 0.8f) { Gravity = 1 },
        },
    ];

    internal override Timeline Attack
    {
        get
        {
            // Looked up by the number under which Skills defines it, then shared by the three
            // shots. They leave 0.06 seconds apart, at 30, 5 and -30.
            var bullet = MonsterSkills.BulletOf(Number);
            return Blow.Shoot(0.92f, 30, bullet).Shoot(0.98f, 5, bullet).Shoot(1.04f, -30, bullet);
        }
    }

    public override void AddTo(WorldBuilder world) => Add<ElementMonsterParts>(world, Number, static _ => { }, static name => BossMind.Turret(name, 4, 6));

    protected override void DrawFace(SKCanvas canvas)
    {
        MonsterFace.Eye(canvas, -25, -6, 9, 12);
        MonsterFace.Eye(canvas, 25, -6, 9, 12);
        canvas.Line("M-13,14 Q0,27 15,14", Ink, 5.4f);
    }
}
