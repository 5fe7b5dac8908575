/*
 * Defines a monster that fights from two places, out on the floor and under it: its numbers,
 * clips, attack and drawing. AddTo registers it with a mind and the graph for hiding. The pose
 * strings in States and Attacks move the parts that Draw names, and a word such as +under or +hit
 * brings out the parts and faces marked with that word. Attack is timed against the clips in
 * Attacks, so their names, lengths and keys have to change together.
 */
using System;
using System.Collections.Generic;
using Engine;
using SkiaSharp;
using Yarv.WebAPI.Model;
using static Yarv.SampleWorld.MonsterContent;
using static Yarv.SampleWorld.Palette;
using static Yarv.SampleWorld.Shapes;

namespace Yarv.SampleWorld;

/// <summary>スタンプダケ: a rubber stamp that grew into a toadstool. It creeps about under the card, where it has torn a hole, and comes out to puff ink.</summary>
sealed class StampMushroom() : MonsterKind(Number, muzzleX: 50, muzzleY: -50)
{
    /// <summary>
    /// A const, so that the base constructor call can read it before there is an instance. Row,
    /// Skills and AddTo are tied together by it.
    /// </summary>
    public const int Number = 2003;

    public override Monsters.Monster Row =>
        new(Number, "stamp_mushroom", "スタンプダケ", Monsters.Stationery, ElementType.Fire, Hp: 500, Atk: 60, Def: 25, Drop: Materials.InkPad);

    public override int Voice => MonsterVoices.Rubber;

    public override (WeaponType Weak, WeaponType Borne) Weakness => (WeaponType.Spear, WeaponType.Rod);

    public override IReadOnlyList<MonsterSkill> Skills => [new(Number, 1, "インクのけむり", Power: 60, Reach: 150) { Enchant = Enchants.Poison }];

    public override void AddTo(WorldBuilder world) =>
        Add<MushroomMonster>(world, Number, Box(0.9f, 0.8f), name => Mind.Hunter(name, new Manner { Rest = (1, 3), Distance = 2.5f }), MonsterGraph.BuildHiding());

    /// <summary>
    /// Y grows downwards: y62 takes the cap's anchor from -72 to -10, so that it rests just above
    /// the floor line, and +under puts hole_under in the place of base. The Puff starts in this
    /// pose and the Duck ends in it, so they join the Under clip without a jump.
    /// </summary>
    const string Hidden = "stem y24 h.3; cap y62 w1.08 h.8; +under";
    const string Peeping = "stem y24 w1.1 h.9; cap y32 w1.16 h.9; +under; +tell";
    const string Puffing = "stem h1.35; cap y-20 r-4 w.96 h1.04; +hit";
    const string Hurt = "stem r-8 h.92; cap x-18 y-8 r-24; base r-4; +hurt";

    public override IEnumerable<Clip> States =>
    [
        Act("Idle", 1.2f, loops: true).At(0).At(0.5f, "stem w1.04 h.95; cap y4 w1.03").At(0.65f, "stem w1.03 h.96; cap y5 r2 w1.03").Clip,
        Act("Walk", 0.6f, loops: true)
            .At(0, "stem w1.08 h.88; cap y10 w1.05")
            .At(0.15f, "all y-12 r-6; stem h1.08; cap y-2 r5").At(0.3f, "all y-16 r4; stem h1.04; cap y-10 r-4").At(0.45f, "all y-4 r2; cap y-9").Clip,
        Act("Under", 1.6f, loops: true).At(0, Hidden).At(0.8f, $"{Hidden}; cap y59 r2 w1.06 h.84").Clip,
        Act("UnderWalk", 0.5f, loops: true).At(0, $"{Hidden}; cap y62 r-4 w1.08 h.8").At(0.25f, $"{Hidden}; cap y57 r4 w1.04 h.86").Clip,
        Damaged(Hurt, "DamageOut"),
        Act("DamageUnder", 0.4f).At(0, $"{Hidden}; cap y66 w1.2 h.6").At(0.12f, $"{Hidden}; cap y50 r-10 w1 h.95").At(0.24f, $"{Hidden}; cap y64 r6 w1.1 h.75").At(0.4f, Hidden).Clip,
        Dead(Hurt, 50, name: "DeadOut"),
        Act("DeadUnder", 0.8f).At(0, $"{Hidden}; cap y66 w1.2 h.6").At(0.2f, $"{Hidden}; cap y20 r-30").At(0.5f, $"{Hidden}; cap y60 r20").At(0.8f, $"{Hidden}; cap y70 w.05 h.05").Clip,
    ];

    /// <summary>
    /// The Puff goes from Hidden to rest and the Duck from rest to Hidden, so they only fit in this
    /// order: 1.7 + 1.6 = 3.3 seconds for coming out and going back. A key without a string is the
    /// pose at rest.
    /// </summary>
    public override IEnumerable<Clip> Attacks =>
    [
        Act("StampMushroomPuff", 1.7f)
            .At(0, Hidden).At(0.12f, Peeping).At(0.4f, $"{Peeping}; cap y28 w1.2 h.94").At(0.6f, $"{Peeping}; cap y36 w1.22 h.84")
            .At(0.7f, Puffing).At(0.95f, $"{Puffing}; cap y-12 r4; stem h1.2").At(1.1f, "stem w1.06 h.9; cap y10 w1.05").At(1.3f, "stem h1.04; cap y-4").At(1.7f).Clip,
        Act("StampMushroomDuck", 1.6f)
            .At(0).At(0.5f, "stem w1.04 h.95; cap y4 w1.03").At(1).At(1.15f, "stem h1.1; cap y-9").At(1.35f, "stem y10 w1.1 h.6; cap y40 w1.1 h.9").At(1.42f, Hidden).Hold(1.6f).Clip,
    ];

    /// <summary>
    /// The times follow the keys of the clips. SetOutGround turns true at 0.6, ahead of the Hit
    /// that meets the Puffing key at 0.7. In the Duck it turns false at 1.5, when the pose has been
    /// Hidden since 1.42; any earlier, and the state would change while the body is still in sight.
    /// </summary>
    internal override Timeline Attack => new Timeline().Motion("StampMushroomPuff", 1.7f).Sound(0.1f, Cues.Squeak).Chase(7, 0.12f).Push(0.6f, 0).Call(0.6f, "SetOutGround", true).Sound(0.66f, Cues.Splash).Hit(0.7f, 0.3f, 3.4f, 1.6f, 0, 0.6f)
        .Motion("StampMushroomDuck", 1.6f).Call(1.5f, "SetOutGround", false);

    static readonly Tone InkCloud = new(0xFF8F80, 0xF2655A);
    static readonly SKPoint Foot = new(0, -24);

    /// <summary>
    /// The parts are listed from back to front. hole_under names a part in InPlaceOf and so
    /// replaces the base, while cloud_hit and flower_hit name none and are shown in addition.
    /// </summary>
    public override Puppet Draw() => new("stamp_mushroom",
    [
        new("cloud_hit", Cloud(-78, 1.2f).Add(Cloud(80, 1.3f)), new(0, 0)) { IsAlternative = true, On = BodyPart.Floor },
        new("base", Base(), new(0, 0)),
        new("stem", new Cutout().Add(Blob("-35,-84! 35,-84! 33,-52 41,-24! -41,-24! -33,-52", 0.16f), Plaster, shade: 7), Foot),
        .. MonsterFace.On("stem", Foot, Rounded(-32, -74, 72, 50, 0), DrawFace, ("tell", DrawPeeping), ("hit", DrawBlowing), ("hurt", DrawHurt)),
        new("cap", Cap(), new(0, -72)),
        new("hole_under", new Cutout().Add("M-72,0 L-62,-17 L-44,-7 L-28,-20 L-9,-8 L10,-20 L27,-7 L46,-19 L58,-7 L72,0 Z", Card), new(0, 0))
        {
            IsAlternative = true, On = BodyPart.Floor, InPlaceOf = "base",
        },
        new("flower_hit", new Cutout().Draw(Disc(100, -88, 48), DrawFlower), new(40, -80)) { IsAlternative = true, On = BodyPart.Floor },
        MonsterFace.Ticks(0, -104, 0),
    ]);

    static Cutout Base() => new Cutout()
        .Add(Rounded(-45, -9, 90, 9, 3), Coral, shade: 0)
        .Add(Rounded(-51, -27, 102, 19, 5), Wood, canvas => canvas.Line(-50, -18, 50, -18, Wood.Shade.Fade(0.5f), 2.6f), 4);

    static Cutout Cap() => new Cutout().Add(Blob("-80,-72! -72,-112 -34,-140 34,-140 72,-112 80,-72! 40,-62 -40,-62", 0.22f), Coral, canvas =>
    {
        canvas.Dot(-38, -108, 17, 14, Paper);
        canvas.Dot(16, -118, 19, 14, Paper);
        canvas.Dot(58, -86, 13, 13, Paper);
        canvas.Dot(-10, -76, 11, 8, Paper);
        canvas.Dot(-74, -78, 10, 9, Paper);
    }, 10);

    /// <summary>
    /// The four ovals are joined before they are coloured, so the puff gets one outline around it.
    /// The shade grows with the scale: 6 * 1.2 = 7.2 for the left cloud.
    /// </summary>
    static Cutout Cloud(float x, float scale) => new Cutout().Add(
        Oval(-18, -8, 15, 13).With(Oval(0, -16, 18, 17)).With(Oval(19, -8, 14, 13)).With(Oval(2, -4, 24, 10)).At(x, 0, scale), InkCloud, shade: 6 * scale);

    /// <summary>The flower that teachers draw on good work: a spiral with petals.</summary>
    static void DrawFlower(SKCanvas canvas)
    {
        using var flower = Shapes.Build(path =>
        {
            path.MoveTo(3, 0);
            // The last step has the radius 3 + 60 / 4 = 18 and the angle 4.4 pi, which is 2.2
            // turns. The divisors must stay floats: in whole numbers step / 60 would be 0 until
            // the very end.
            for (var step = 1; step <= 60; step++)
                path.LineTo(OnCircle(default, 3 + step / 4f, step / 60f * 4.4f * MathF.PI));
            path.MoveTo(21, 0);
            // Eight arcs of 45 degrees; the last ends at 2 pi, back at (21, 0), and closes the
            // ring. The control points at 39 only pull the curve, so the petals reach about 29.
            for (var petal = 0; petal < 8; petal++)
                path.QuadTo(OnCircle(default, 39, (petal + 0.5f) * MathF.PI / 4), OnCircle(default, 21, (petal + 1) * MathF.PI / 4));
        });
        using var placed = flower.At(100, -88, 0.95f);
        // The wider white line goes first: (9 - 4.4) / 2 = 2.3 of it stays visible on both sides
        // of the coloured one.
        canvas.Line(placed, White, 9);
        canvas.Line(placed, Coral.Shade, 4.4f);
    }

    static void DrawFace(SKCanvas canvas)
    {
        MonsterFace.Eye(canvas, -8, -50, 6.8f);
        MonsterFace.Eye(canvas, 21, -50);
        MonsterFace.Cheek(canvas, -21, -36, 6);
        MonsterFace.Cheek(canvas, 33, -36, 5);
        canvas.Line("M2,-35 Q7,-39 12,-35", Ink, 3.8f);
    }

    static void DrawPeeping(SKCanvas canvas)
    {
        MonsterFace.Eye(canvas, -9, -46, 6.4f, 11);
        MonsterFace.Eye(canvas, 18, -46, 6.4f, 11);
    }

    static void DrawBlowing(SKCanvas canvas)
    {
        MonsterFace.Eye(canvas, -8, -56, 6, 7);
        MonsterFace.Eye(canvas, 18, -56, 6, 7);
        canvas.Dot(5, -38, 8, Ink);
        canvas.Dot(5, -35, 5, 3.6f, Coral);
    }

    static void DrawHurt(SKCanvas canvas) => MonsterFace.Hurt(canvas, -9, 19, -52, 6, -35);
}
