/*
 * Defines a monster that spits glue: its rows, its mind, its clips, its timeline and its drawing.
 * Draw names the pieces, and the clips pose them by these names, with a suffix such as +tell or
 * +hurt choosing the pieces drawn for that moment. Attack plays the spitting clip by its name and
 * takes its bullet from Skills by way of Number, so the three have to be changed together.
 */
using System.Collections.Generic;
using Engine;
using SkiaSharp;
using Yarv.WebAPI.Model;
using static Yarv.SampleWorld.MonsterContent;
using static Yarv.SampleWorld.Palette;
using static Yarv.SampleWorld.Shapes;

namespace Yarv.SampleWorld;

/// <summary>ノリガエル: a frog that lives in a glue bottle. It sits, and hops a little. Its throat swells with glue before it spits.</summary>
sealed class GlueFrog() : MonsterKind(Number, muzzleX: 84, muzzleY: -72)
{
    public const int Number = 2008;

    /// <summary>Who ends the second floor of the cellar.</summary>
    public const int Elder = 2932;

    public override Monsters.Monster Row =>
        new(Number, "glue_frog", "ノリガエル", Monsters.Stationery, ElementType.Water, Hp: 520, Atk: 60, Def: 25, Drop: Materials.Glue);

    /// <summary>
    /// The elder is a second row under its own number, with 4800 hit points against the 520 of the
    /// common frog.
    /// </summary>
    public override IEnumerable<Monsters.Monster> Rows => [.. base.Rows, Giant(Elder, "沼のぬしガエル", hp: 4800, atk: 70)];

    public override int Voice => MonsterVoices.Ink;

    public override (WeaponType Weak, WeaponType Borne) Weakness => (WeaponType.Rod, WeaponType.Glove);

    /// <summary>
    /// The bullet described here is the one Attack fires, as BulletOf is asked for this monster's
    /// Number.
    /// </summary>
    public override IReadOnlyList<MonsterSkill> Skills =>
    [
        new(Number, 1, "べたべた弾", Power: 80, Reach: 800)
        {
            Enchant = Enchants.Glued, Chance = 25, Bullet = new(Speed: 900, Life: 1500, Cues.Splash, "effect/glue") { Gravity = 1 },
        },
    ];

    public override void AddTo(WorldBuilder world) =>
        Add<ShootMonster>(world, Number, Box(0.8f, 0.9f), name => Mind.Hunter(name, new Manner { Rest = (2, 3), Distance = 4.5f }));

    /// <summary>
    /// The pose before the spit: the head leans back and the glue shows at the throat. +tell brings
    /// the swelling face and throat_tell together.
    /// </summary>
    const string Swollen = "body w1.04 h.94; head x-10 y2 r-14; throat_tell w1.1 h1.1; +tell";
    /// <summary>
    /// The pose of the spit: the frog recoils by 18 and the open mouth of +hit takes over from the
    /// swollen throat.
    /// </summary>
    const string Spit = "all x-18; body r-6 w.96; head x-6 y-2 r-6; leg_near w1.1; +hit";
    /// <summary>
    /// Shared by Damaged and Dead, so a change to the pose shows in both.
    /// </summary>
    const string Hurt = "all r-8; head r-10; cap x-4 y-26 r-26; leg_near r10; +hurt";

    /// <summary>
    /// Up is negative here, so the hop in Walk is highest at 0.32 with y-30. It starts and ends in
    /// nearly the same crouch, h.88 and h.86, so the loop closes without a visible jump. The cap
    /// lags behind the head: it is thrown to y-12 while the body is already coming down.
    /// </summary>
    public override IEnumerable<Clip> States =>
    [
        Act("Idle", 1.6f, loops: true).At(0).At(0.7f, "body w1.03 h.95; head y4; cap y1").At(0.9f, "body w1.03 h.96; head y4; cap y3").Clip,
        Act("Walk", 0.7f, loops: true)
            .At(0, "body w1.08 h.88; head y8; cap y3")
            .At(0.15f, "all y-14 r-8; body w.95 h1.08; head y-4; leg_near r30 w1.1; leg_far r30; cap y4")
            .At(0.32f, "all y-30; head y-2; cap y-6; leg_near r16; leg_far r16")
            .At(0.48f, "all y-8 r6; cap y-12; leg_near r-8; leg_far r-8")
            .At(0.56f, "body w1.1 h.86; head y9; cap y4").Clip,
        Damaged(Hurt),
        Dead(Hurt, 46),
    ];

    /// <summary>
    /// The throat grows over the keys at 0.12, 0.4 and 0.6, then the head snaps forward within
    /// 0.08. The clip starts and ends at rest.
    /// </summary>
    public override IEnumerable<Clip> Attacks =>
    [
        Act("GlueFrogSpit", 1.3f)
            .At(0).At(0.12f, $"{Swollen}; throat_tell w.6 h.6").At(0.4f, Swollen).At(0.6f, $"{Swollen}; head x-12 y4 r-18; throat_tell w1.2 h1.2")
            .At(0.68f, Spit).At(0.9f, $"{Spit}; head x2 y2 r6").At(1.1f, "body w1.04 h.95; head y4").At(1.3f).Clip,
    ];

    /// <summary>
    /// The shot and the end of the core effect share the time 0.64, halfway between the last
    /// swollen key at 0.6 and the spit at 0.68, so the glue leaves as the mouth comes open. Move
    /// all of them if the clip is retimed.
    /// </summary>
    internal override Timeline Attack => new Timeline().Motion("GlueFrogSpit", 1.3f).Sound(0.1f, Cues.Gurgle).Call(0.1f, "PlayCoreEffect", (0.35f, 0.43f))
        .Call(0.64f, "EndCoreEffect").Shoot(0.64f, 12, MonsterSkills.BulletOf(Number)).Call(1.2f, "ChargeStamina");

    static readonly Tone Skin = new(0x8CCB62, 0x4B9150);
    static readonly Tone Glue = new(0xFFFDF6, 0xD5DCEA);
    static readonly SKPoint Neck = new(4, -56);

    /// <summary>
    /// Listed from back to front, with the cap before the head so that its lower edge is hidden
    /// behind it. It names head as its carrier and thus follows each nod. The throat is an
    /// alternative and stays hidden until a clip asks for it.
    /// </summary>
    public override Puppet Draw() => new("glue_frog",
    [
        new("leg_far", new Cutout().Add("M26,0 Q24,-18 44,-18 Q66,-16 64,0 Z", new(0x4B9150, 0x33703F)), new(34, -20)),
        new("body", Torso(), new(0, -4)),
        new("leg_near", new Cutout().Add(Blob("-56,0! -66,-20 -52,-42 -30,-40 -18,-22 -8,-8 -6,0!"), Skin, shade: 6), new(-34, -22)),
        new("throat_tell", new Cutout().Add(Oval(40, -50, 38, 34), Glue, canvas => canvas.Line("M18,-62 Q24,-74 38,-74", White, 6), 8), new(30, -56))
        {
            IsAlternative = true,
        },
        new("cap", Cap(), new(14, -112)) { On = "head" },
        new("head", Head(), Neck),
        .. MonsterFace.On("head", Neck, Rounded(-44, -136, 124, 88, 0), DrawFace, ("tell", DrawSwelling), ("hit", DrawSpitting), ("hurt", DrawHurt)),
        MonsterFace.Ticks(92, -56, 90),
    ]);

    static Cutout Torso() => new Cutout().Add(Blob("-36,-66! 38,-66! 48,-40 44,-3! -44,-3! -48,-40", 0.16f), Cream, canvas =>
    {
        // The band reaches from -36 to -16 and is wider than the body, so its colour meets the
        // outline on both sides.
        canvas.Fill(-60, -36, 120, 20, Yuzu);
        canvas.Line("M-60,-36 H60 M-60,-16 H60", Ink, 2.4f);
    }, 7);

    static Cutout Cap() => new Cutout()
        .Add(Polygon(5, -126, 23, -126, 19, -152, 9, -152), Coral)
        .Add(Rounded(-6, -130, 40, 18, 5), Coral, shade: 4);

    static Cutout Head() => new Cutout()
        .Add(Oval(-14, -112, 18, 18), Skin, shade: 4)
        .Add(Oval(44, -112, 17, 18), Skin, shade: 4)
        .Add(Blob("14,-114 56,-106 70,-78 48,-54 -16,-54 -46,-76 -32,-106"), Skin, canvas =>
            canvas.Fill(Svg("M-60,-78 Q14,-60 80,-80 V-40 H-60 Z"), Rgb(0xDDF0B2)), 7);

    /// <summary>
    /// Shared by the three faces with open eyes, so that the eyes do not jump when the face
    /// changes; DrawHurt draws its own.
    /// </summary>
    static void DrawEyes(SKCanvas canvas)
    {
        MonsterFace.RoundEye(canvas, -12, -113, 11.5f);
        MonsterFace.RoundEye(canvas, 45, -113, 11.5f);
    }

    static void DrawFace(SKCanvas canvas)
    {
        DrawEyes(canvas);
        canvas.Line("M-30,-80 Q14,-62 60,-82", Ink, 4.2f);
        MonsterFace.Cheek(canvas, -26, -90);
    }

    static void DrawSwelling(SKCanvas canvas)
    {
        DrawEyes(canvas);
        canvas.Line("M8,-74 Q32,-70 58,-80", Ink, 4.2f);
        MonsterFace.Cheek(canvas, -22, -88);
        canvas.Line("M-26,-128 L-2,-122 M58,-128 L36,-122", Ink, 5.4f);
    }

    static void DrawSpitting(SKCanvas canvas)
    {
        DrawEyes(canvas);
        MonsterFace.Mouth(canvas, "M10,-82 Q40,-92 66,-86 Q74,-62 46,-56 Q18,-56 10,-82 Z");
    }

    static void DrawHurt(SKCanvas canvas)
    {
        MonsterFace.Hurt(canvas, -14, 46, -112, 7);
        canvas.Line("M-22,-74 Q-8,-82 6,-74 T34,-74 T56,-78", Ink, 4.2f);
    }
}
