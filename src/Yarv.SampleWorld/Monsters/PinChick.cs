/*
 * Defines the drawing pin chick: its data, its hopping clips, its one attack and its puppet. Draw
 * names the parts, the pose strings move them by those names, and Attack plays the PinChickHop
 * clip with its push and blow timed to the leap. The pin is a part beside the body rather than on
 * it, so each pose has to place it, and that is how it comes to lag behind.
 */
using System.Collections.Generic;
using Engine;
using SkiaSharp;
using Yarv.WebAPI.Model;
using static Yarv.SampleWorld.MonsterContent;
using static Yarv.SampleWorld.Palette;
using static Yarv.SampleWorld.Shapes;

namespace Yarv.SampleWorld;

/// <summary>ガビョコ: a chick that hatched under a drawing pin and wears it as a helmet. It hops, its pin a beat late, and throws itself at you, needle first.</summary>
sealed class PinChick() : MonsterKind(Number, muzzleX: 30, muzzleY: -50)
{
    public const int Number = 2001;

    /// <summary>
    /// The crowned one in Rows has 130 * 3 / 2 = 195 Hp. Weakness isn't overridden, so it keeps the
    /// default pair.
    /// </summary>
    public override Monsters.Monster Row =>
        new(Number, "pin_chick", "ガビョコ", Monsters.Stationery, ElementType.Light, Hp: 130, Atk: 50, Def: 20, Drop: Materials.GoldPin);

    public override int Voice => MonsterVoices.Tin;

    /// <summary>
    /// Power below 100 makes Effect None, so the blow doesn't stop the player. It deals from 60
    /// percent of the attack: 50 gives 30.
    /// </summary>
    public override IReadOnlyList<MonsterSkill> Skills => [new(Number, 1, "ピヨたい当たり", Power: 60, Reach: 200)];

    public override void AddTo(WorldBuilder world) =>
        Add<SmallMonster>(world, Number, Box(0.8f, 0.7f), name => Mind.Hunter(name, new Manner { Distance = 3 }));

    /// <summary>
    /// The body is squeezed towards its joint at y -8, so its top at -94 sinks by 86 * 0.16, about
    /// 14. The pin goes down 10 to stay on the head.
    /// </summary>
    const string Bow = "all x-14 y-9 r28; body w1.1 h.84; pin y10; wing y4 r60; foot_near x4 y13 r-28; foot_far x2 y-4 r-28; +angry";
    /// <summary>
    /// Turned by 66 degrees, the upright needle points mostly to the right, the way the chick
    /// flies.
    /// </summary>
    const string Fly = "all x-34 y-36 r66; body w.95 h1.1; pin y-6 r10; wing r-40; foot_near y6 r30; foot_far y6 r20; +angry";
    const string Hurt = "all x8 r-12; pin x-20 y-36 r-40; wing y-8 r70; +hurt";

    /// <summary>
    /// In Idle the body sinks by 86 * 0.05, about 4, at 0.45, but the pin has gone only 2 by then
    /// and reaches 6 at 0.65. In Walk it is still low at 0.1 as the body rises, and floats at y-14
    /// at 0.38 as the body comes down.
    /// </summary>
    public override IEnumerable<Clip> States =>
    [
        Act("Idle", 1.3f, loops: true).At(0).At(0.45f, "body w1.03 h.95; pin y2; wing y2").At(0.65f, "body w1.03 h.95; pin y6; wing y3 r8").Clip,
        Act("Walk", 0.5f, loops: true)
            .At(0, "body w1.1 h.86; pin y9; wing r8")
            .At(0.1f, "all y-12 r-4; body w.95 h1.08; pin y8; wing r-30; foot_near y4 r26; foot_far y4 r26")
            .At(0.24f, "all y-28; pin y-6; wing r-60; foot_near y2 r10; foot_far y2 r14")
            .At(0.38f, "all y-10 r5; pin y-14; wing r-20; foot_near r-12; foot_far r-12")
            .Clip,
        Damaged(Hurt),
        Act("Dead", 0.7f).At(0, Hurt).At(0.3f, $"{Hurt}; all r-190 w.9 h.9").At(0.55f, $"{Hurt}; all r-380 w.5 h.5").At(0.7f, $"{Hurt}; all r-460 w.05 h.05").Clip,
    ];

    /// <summary>
    /// The crouch with its warning lasts until 0.42, when Attack starts to push. The squashed pose
    /// at 0.72 is the landing, after the push has ended.
    /// </summary>
    public override IEnumerable<Clip> Attacks =>
    [
        Act("PinChickHop", 1)
            .At(0).At(0.1f, $"{Bow}; +tell").At(0.32f, $"{Bow}; all x-18 y-7 r31; +tell").At(0.42f, $"{Bow}; +tell")
            .At(0.5f, Fly).At(0.64f, $"{Fly}; all x-30 y-24 r74")
            .At(0.72f, "all r20; body w1.14 h.8; pin y12; wing r30; +angry").At(0.84f, "all r-4; body h1.05; pin y-8").At(1).Clip,
    ];

    /// <summary>
    /// The push of 8 lasts from 0.42 to 0.66, and 8 * 0.24 = 1.92 is close to the skill's Reach of
    /// 2 units. The blow, from 0.46 for 0.2 s, ends with the push, so a landed chick no longer
    /// hits.
    /// </summary>
    internal override Timeline Attack => new Timeline().Motion("PinChickHop", 1).Sound(0.04f, Cues.Rattle).Push(0.42f, 8).Push(0.66f, 0).Sound(0.42f, Cues.Swing).Hit(0.46f, 0.2f, 1.3f, 1.1f, 0.2f, 0.1f, bone: Muzzle);

    static readonly Tone Down = new(0xFFEC9E, 0xEDB54A);
    static readonly Tone Brass = new(0xFFBE2E, 0xCF7A14);

    /// <summary>
    /// The beak is set on the body and follows its squash; wing, feet and pin don't, which is why
    /// the poses name them separately.
    /// </summary>
    public override Puppet Draw() => new("pin_chick",
    [
        new("foot_far", new Cutout().Add("M6,0 Q4,-18 20,-18 Q40,-16 39,0 Z", new(0xE8863A, 0xB85A2A)), new(16, -8)),
        new("foot_near", new Cutout().Add("M-30,0 Q-32,-18 -16,-18 Q4,-16 3,0 Z", new(0xFF9F45, 0xC9652C)), new(-14, -8)),
        new("body", Torso(), new(0, -8)),
        .. MonsterFace.On("body", new(0, -8), Rounded(-22, -76, 76, 56, 0), DrawFace, ("angry", DrawAngry), ("hurt", DrawHurt)),
        new("beak", new Cutout().Add(Polygon(14, -42, 36, -42, 27, -26), new(0xFF8A3D, 0xC9552C)), new(25, -38)) { On = "body" },
        new("wing", new Cutout().Add(Blob("-34,-50! -12,-50 -6,-34 -20,-20 -50,-22!"), Down, shade: 4), new(-20, -46)),
        new("pin", Pin(), new(0, -72)),
        MonsterFace.Ticks(86, -104, 56),
    ])
    {
        Middle = new(0, -10),
    };

    /// <summary>
    /// Tail and tuft are added first, so the round body covers their roots. The tuft hides behind
    /// the pin at rest and shows when a pose lifts it.
    /// </summary>
    static Cutout Torso() => new Cutout()
        .Add(Blob("-36,-36! -66,-50 -60,-32! -70,-22 -38,-14!"), Down, shade: 4)
        .Add("M-8,-80 L-18,-106 L-3,-96 L3,-114 L10,-95 L24,-104 L14,-80 Z", Down)
        .Add(Blob("0,-94 37,-82 50,-48 36,-11 -36,-11 -50,-48 -37,-82"), Down, canvas =>
            canvas.Fill(Blob("14,-32 38,-26 30,0 -8,0 -10,-20"), Rgb(0xFFF8D8)), 9);

    static void DrawFace(SKCanvas canvas)
    {
        MonsterFace.Eye(canvas, 6, -48);
        MonsterFace.Eye(canvas, 38, -48, 5.8f);
        MonsterFace.Cheek(canvas, -8, -33);
    }

    /// <summary>
    /// Brows go over the usual face, so a change to DrawFace shows here too, unlike in DrawHurt,
    /// which draws its own eyes.
    /// </summary>
    static void DrawAngry(SKCanvas canvas)
    {
        DrawFace(canvas);
        MonsterFace.Brows(canvas, 6, 38, -62);
    }

    static void DrawHurt(SKCanvas canvas)
    {
        MonsterFace.Hurt(canvas, 4, 40, -48, 7);
        MonsterFace.Cheek(canvas, -10, -33);
    }

    /// <summary>
    /// The needle starts at y -98, below the cap's top at -110, and the cap is added after it to
    /// hide its foot.
    /// </summary>
    static Cutout Pin() => new Cutout()
        .Add("M-7,-98 L7,-98 L1.5,-156 L-1.5,-156 Z", Steel, shade: 2)
        .Add("M-58,-68 Q-56,-110 0,-110 Q56,-110 58,-68 Q0,-52 -58,-68 Z", Brass, canvas =>
        {
            canvas.Line("M-38,-80 Q-28,-97 -6,-99", White.Fade(0.9f), 6);
            canvas.Line("M-60,-74 Q0,-58 60,-74", Brass.Shade, 3);
        }, 8);
}
