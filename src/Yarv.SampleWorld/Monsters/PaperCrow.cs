/*
 * Defines the paper crow by answering what MonsterKind asks for: row, skill, mind, clips, attack
 * timeline and drawing. Draw builds a puppet of named parts, and the pose strings in States and
 * Attacks move those parts by the same names, so renaming a part means changing its poses as well.
 * Attack plays the PaperCrowDive clip and sets movement, blow and looks for the ground to its
 * keys. Nothing here changes at run time.
 */
using System.Collections.Generic;
using System.Linq;
using Engine;
using SkiaSharp;
using Yarv.WebAPI.Model;
using static Yarv.SampleWorld.MonsterContent;
using static Yarv.SampleWorld.Palette;
using static Yarv.SampleWorld.Shapes;

namespace Yarv.SampleWorld;

/// <summary>オリガラス: a crow folded from one sheet. It flaps above the origin, hangs still with its beak aimed, and dives.</summary>
sealed class PaperCrow() : MonsterKind(Number, muzzleX: 110, muzzleY: -100)
{
    /// <summary>
    /// A constant, so that it can go to the base constructor, where instance members are out of
    /// reach. The skill's Id follows from it: 2006 * 10 + 1 = 20061.
    /// </summary>
    public const int Number = 2006;

    /// <summary>
    /// HasStrongOnes stays true, so Rows derives a crowned crow from this one: 480 * 3 / 2 = 720
    /// Hp. A change here changes both.
    /// </summary>
    public override Monsters.Monster Row =>
        new(Number, "paper_crow", "オリガラス", Monsters.Paper, ElementType.Dark, Hp: 480, Atk: 65, Def: 20, Drop: Materials.Origami);

    public override int Voice => MonsterVoices.Paper;

    public override (WeaponType Weak, WeaponType Borne) Weakness => (WeaponType.Bow, WeaponType.Spear);

    /// <summary>
    /// With Power at 100 or more, Effect falls to Stagger by default. Reach 400 is 4 units, the
    /// same 4 that Attack hands to SetFallMovePosition.
    /// </summary>
    public override IReadOnlyList<MonsterSkill> Skills => [new(Number, 1, "急降下オリガミ", Power: 170, Reach: 400)];

    public override void AddTo(WorldBuilder world) =>
        Add<FlyInsectMonster>(world, Number, Box(1, 0.8f), Mind.Diver);

    /// <summary>
    /// Negative heights flip the wings below their joints. The near tip, drawn at y -186 over a
    /// joint at -80, comes to -80 + 0.6 * 106, about -16, before the turn by 8.
    /// </summary>
    const string WingsDown = "wing_near r8 w1.04 h-.6; wing_far h-.5";
    const string Aim = "all y-18 r16; head r16; wing_near r-10 h1.12; wing_far r6 h1.12; legs r-20; tail r8; +tell";
    const string Dive = "all x10 r44; head r-12; wing_near r-58 w.95 h1.05; wing_far r-66 h.9; tail r8; legs y-8 r-50 h.6";
    const string Hurt = "all r-22; head r-20; wing_near r34 h.6; wing_far r-10 h-.4; legs r30; +hurt";

    /// <summary>
    /// Dead starts from Hurt, so it joins on to the damaged pose, then spins past a full turn while
    /// it shrinks to a twentieth.
    /// </summary>
    public override IEnumerable<Clip> States =>
    [
        Act("Idle", 0.7f, loops: true).At(0, "legs r4").At(0.28f, $"all y-14; {WingsDown}; tail r-6; legs r-8; head r3").Clip,
        Act("Walk", 0.8f, loops: true)
            .At(0, "all r8; legs r-30").At(0.2f, $"all y-12 r8; {WingsDown}; tail r-6; legs r-34; head r-4").At(0.4f, "all r8; wing_near r-14 h.9; wing_far r-10 h.9; legs r-30").Clip,
        Damaged(Hurt),
        Act("Dead", 0.7f).At(0, Hurt).At(0.3f, $"{Hurt}; all r-200").At(0.55f, $"{Hurt}; all r-400 w.5 h.5").At(0.7f, $"{Hurt}; all r-470 w.05 h.05").Clip,
    ];

    /// <summary>
    /// Aim is held from 0.14 to 0.5 with only a slight drift, which is the player's time to dodge.
    /// Dive covers the span in which the blow counts.
    /// </summary>
    public override IEnumerable<Clip> Attacks =>
    [
        Act("PaperCrowDive", 1.5f)
            .At(0).At(0.14f, Aim).At(0.36f, $"{Aim}; all y-24 r20").At(0.5f, $"{Aim}; all y-26 r22")
            .At(0.6f, Dive).At(0.95f, $"{Dive}; all x10 r36")
            .At(1.1f, $"all r-16; {WingsDown}; tail r10; legs r10").At(1.25f, "all r-8; wing_near h1.1; wing_far h1.1").At(1.38f, $"all y-10; {WingsDown}").At(1.5f).Clip,
    ];

    /// <summary>
    /// Name and length must match the clip in Attacks. The push of 11 starts at 0.5 and ends at 1;
    /// the blow lasts from 0.54 to 0.99, within it. Skim adds 16 looks 0.03 s apart, from 0.54 to
    /// 0.54 + 15 * 0.03 = 0.99, so they span exactly the blow. The names in Call are strings, which
    /// the compiler doesn't check.
    /// </summary>
    internal override Timeline Attack => Skim(new Timeline().Motion("PaperCrowDive", 1.5f).Sound(0.1f, Cues.Fold).Push(0, 0).Call(0.5f, "SetFallMovePosition", 4f).Push(0.5f, 11).Sound(0.5f, Cues.Swing)
        .Hit(0.54f, 0.45f, 1.4f, 1.3f, -0.2f, 0, bone: Muzzle).Call(1, "InitMovePosition").Push(1, 0));

    /// <summary>Looks out for the ground, so as not to dive into it.</summary>
    static Timeline Skim(Timeline dive) => Enumerable.Range(0, 16).Aggregate(dive, (timeline, look) => timeline.Call(0.54f + look * 0.03f, "GroundHitStopVelocity"));

    static readonly SKColor Light = Rgb(0xB9A8F5);
    static readonly SKColor Front = Rgb(0x8E78E0);
    static readonly SKColor Side = Rgb(0x6B55BE);
    static readonly SKColor Back = Rgb(0x4A3A94);
    /// <summary>
    /// Head and face share this joint, so that the face stays in place when the head turns.
    /// </summary>
    static readonly SKPoint Neck = new(48, -94);

    /// <summary>
    /// Parts are listed from far to near: the far wing comes first, and the near one after the body
    /// it crosses.
    /// </summary>
    public override Puppet Draw() => new("paper_crow",
    [
        new("wing_far", WingFar(), new(20, -90)),
        new("tail", Tail(), new(-36, -66)),
        new("legs", Legs(), new(4, -44)),
        new("body", Torso(), new(4, -70)),
        new("head", Head(), Neck),
        .. MonsterFace.On("head", Neck, Rounded(54, -138, 32, 36, 0), DrawFace, ("hurt", canvas => canvas.Line("M63,-124 L76,-117 L63,-110", Ink, 5))),
        new("wing_near", WingNear(), new(0, -80)),
        MonsterFace.Ticks(128, -62, 125),
    ])
    {
        Middle = new(4, -76),
    };

    /// <summary>
    /// Shade is 0, as in the other folded parts: flat facets in neighbouring tones do the shading.
    /// The far wing takes the two darkest.
    /// </summary>
    static Cutout WingFar() => new Cutout().Add(Polygon(4, -90, 16, -196, 50, -176, 36, -92), Back, canvas =>
        canvas.Fill(Polygon(4, -90, 16, -196, 28, -92), Side), 0);

    static Cutout Tail() => new Cutout().Add(Polygon(-36, -74, -104, -98, -92, -70, -108, -52, -34, -56), Side, canvas =>
        canvas.Fill(Polygon(-36, -74, -104, -98, -92, -74), Front), 0);

    static Cutout Legs() => new Cutout().Add(
        Svg("M-8,-42 L-14,-18 M-14,-18 L-24,-14 M-14,-18 L-6,-12 M12,-42 L10,-18 M10,-18 L0,-14 M10,-18 L20,-12").Inked(4.4f), Yuzu,
            shade: 0, line: 0.8f);

    /// <summary>
    /// The facets reuse corners of the outline, so a corner that moves has to move in both.
    /// </summary>
    static Cutout Torso() => new Cutout().Add(Polygon(-42, -70, 0, -96, 50, -104, 60, -78, 30, -46, -8, -38), Front, canvas =>
    {
        canvas.Fill(Polygon(-42, -70, 30, -46, -8, -38), Side);
        canvas.Fill(Polygon(30, -46, 60, -78, 14, -70), Back.Fade(0.45f));
    }, 0);

    static Cutout Head() => new Cutout()
        .Add(Polygon(34, -100, 44, -134, 78, -140, 92, -116, 76, -92, 48, -88), Front, canvas =>
        {
            canvas.Fill(Polygon(44, -134, 78, -140, 66, -112), Light);
            canvas.Fill(Polygon(66, -112, 76, -92, 48, -88, 34, -100), Side);
        }, 0)
        .Add(Polygon(88, -126, 124, -108, 84, -101), Yuzu, canvas => canvas.Fill(Polygon(88, -112, 124, -108, 84, -101), Yuzu.Shade), 0)
        .Add(Polygon(52, -136, 38, -160, 70, -139), Light, shade: 0);

    /// <summary>
    /// The eye sits at y -117, where the hurt mark has its point too, so the one replaces the other
    /// on the spot.
    /// </summary>
    static void DrawFace(SKCanvas canvas)
    {
        MonsterFace.Eye(canvas, 72, -117, 6, 8);
        canvas.Line(60, -131, 76, -126, Ink, 4);
    }

    /// <summary>
    /// Three triangles fan out from (-20, -84): one Light, one Side, and between them the bare
    /// Front. The ink creases run along their borders.
    /// </summary>
    static Cutout WingNear() => new Cutout().Add(Polygon(-20, -84, -54, -170, -12, -186, 26, -150, 24, -76), Front, canvas =>
    {
        canvas.Fill(Polygon(-20, -84, -54, -170, -12, -186), Light);
        canvas.Fill(Polygon(-20, -84, 26, -150, 24, -76), Side);
        canvas.Line("M-20,-84 L-12,-186 M-20,-84 L26,-150", Ink, 2);
    }, 0);
}
