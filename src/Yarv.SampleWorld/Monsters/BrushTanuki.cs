/*
 * Describes a monster that strikes with its tail, and the stronger master of its kind, which Rows
 * adds to the plain Row. The poses move parts by the ids from Draw, with +angry and +hurt choosing
 * the face, and the Timeline sets sound, movement and hit to the times of the clip, so ids and
 * times have to be changed on both sides. Tail and tuft are drawn upright and leaned by one
 * matrix, so their numbers aren't those of the finished puppet.
 */
using System.Collections.Generic;
using Engine;
using SkiaSharp;
using Yarv.WebAPI.Model;
using static Yarv.SampleWorld.MonsterContent;
using static Yarv.SampleWorld.Palette;
using static Yarv.SampleWorld.Shapes;

namespace Yarv.SampleWorld;

/// <summary>フデダヌキ: a raccoon dog whose tail is a brush full of paint. It trots with its tail up, and turns its back on you before it splashes.</summary>
sealed class BrushTanuki() : MonsterKind(Number, muzzleX: 60, muzzleY: -60)
{
    public const int Number = 2002;

    /// <summary>Who ends the third floor of the cellar.</summary>
    public const int Master = 2933;

    public override Monsters.Monster Row =>
        new(Number, "brush_tanuki", "フデダヌキ", Monsters.Stationery, ElementType.Water, Hp: 520, Atk: 60, Def: 25, Drop: Materials.BrushHair);

    public override IEnumerable<Monsters.Monster> Rows => [.. base.Rows, Giant(Master, "大筆ダヌキ", hp: 4800, atk: 70)];

    public override int Voice => MonsterVoices.Ink;

    public override (WeaponType Weak, WeaponType Borne) Weakness => (WeaponType.Glove, WeaponType.Rod);

    public override IReadOnlyList<MonsterSkill> Skills => [new(Number, 1, "しっぽスプラッシュ", Power: 200, Reach: 200) { Enchant = Enchants.Soaked }];

    /// <summary>
    /// Rest draws a mood up to 100, and below 50 the next approach is a feint, so about every
    /// second one. The feint sets the mood to 100, which keeps it from feinting again before the
    /// next rest. Distance stays 0: it rests where it struck.
    /// </summary>
    public override void AddTo(WorldBuilder world) =>
        Add<RaccoonMonster>(world, Number, Box(0.8f, 1), name => Mind.Hunter(name, new Manner { Feints = 50 }));

    /// <summary>
    /// A width of -1 mirrors. The whole animal is turned round and the head once more, so that it
    /// looks back at its target while the tail points there. Sweep keeps both mirrorings, so
    /// nothing flips between the two poses.
    /// </summary>
    const string Turned = "all x-14 w-1; head x8 y8 r-8 w-1; tail x-4 r4; tuft w1.2 h1.06; body w1.06 h.92; arm_near r20; arm_far r30; +angry; +tell";
    const string Sweep = "all x-44 w-1; head x8 y2 r10 w-1; tail y-8 r-62; tuft w.74; arm_near r-40; arm_far r-60; foot_far y-4 r-30; +angry; +hit";
    const string Hurt = "all r-10; head x-4 r-10; tail r-10; tuft r-64 w.9; arm_near r80; arm_far r-90; foot_far y-3 r-24; +hurt";

    /// <summary>
    /// The second half of Walk is the first with near and far exchanged: at 0.25 each foot and arm
    /// has the values its opposite had at 0. Change one half and the other has to follow.
    /// </summary>
    public override IEnumerable<Clip> States =>
    [
        Act("Idle", 1.4f, loops: true).At(0).At(0.6f, "body w1.03 h.96; head y3; tail r6; tuft r4; arm_near r5").At(0.8f, "body w1.03 h.97; head y3 r2; tail r9; tuft r10").Clip,
        Act("Walk", 0.5f, loops: true)
            .At(0, "head r-2; tail r16; tuft r-6; foot_near x14 r-14; foot_far x-14 y-2 r16; arm_near r24; arm_far r-24")
            .At(0.125f, "all y-7 r3; head r3; tail r22; tuft r6; foot_near y2; foot_far y-8 r10")
            .At(0.25f, "head r-2; tail r16; tuft r-6; foot_near x-14 y-2 r16; foot_far x14 r-14; arm_near r-24; arm_far r24")
            .At(0.375f, "all y-7 r3; head r3; tail r22; tuft r6; foot_near y-8 r10; foot_far y2")
            .Clip,
        Damaged(Hurt),
        Dead(Hurt, 42),
    ];

    public override IEnumerable<Clip> Attacks =>
    [
        Act("BrushTanukiSplash", 1.15f)
            .At(0).At(0.12f, Turned).At(0.35f, $"{Turned}; tail x-4 r12").At(0.5f, $"{Turned}; tail x-4 r16")
            .At(0.58f, Sweep).At(0.78f, $"{Sweep}; tail y-8 r-68; tuft r-12 w.74")
            .At(0.95f, "all x-10 y-6; tail r20; tuft r12").At(1.15f).Clip,
    ];

    /// <summary>
    /// The hit starts at 0.56 and lasts 0.2 seconds, until 0.76, while the clip swings into Sweep
    /// at 0.58 and keeps the tail out until 0.78. The sound at 0.52 comes just ahead of both.
    /// </summary>
    internal override Timeline Attack => new Timeline().Motion("BrushTanukiSplash", 1.15f).Sound(0.06f, Cues.Bristles).Chase(30, 0.48f).Push(0.6f, 0).Sound(0.52f, Cues.Splash).Hit(0.56f, 0.2f, 2.4f, 1.6f, 0.4f, 0.2f, bone: Muzzle);

    static readonly Tone Fur = new(0xB98A62, 0x85593F);
    static readonly Tone Dark = new(0x6B4A3C, 0x47302C);
    static readonly SKPoint Neck = new(10, -70);

    /// <summary>
    /// Foot of the tail, the point it turns about and the centre of Leaning at once, so leaning the
    /// drawing doesn't tear it from the body.
    /// </summary>
    static readonly SKPoint Hip = new(-26, -24);

    /// <summary>The tail is drawn upright.</summary>
    static readonly SKMatrix Leaning = SKMatrix.CreateRotationDegrees(-34, Hip.X, Hip.Y);

    /// <summary>
    /// The tuft's turning point is given as in the upright drawing and has to go through Leaning
    /// too, or the tuft would turn about a place beside the top of the tail. On carries it along
    /// with the tail.
    /// </summary>
    public override Puppet Draw() => new("brush_tanuki",
    [
        new("tail", Tail().Through(Leaning), Hip),
        new("tuft", Tuft().Through(Leaning), Leaning.MapPoint(-26, -76)) { On = "tail" },
        new("foot_far", new Cutout().Add(Rounded(10, -15, 36, 15, 7.5f), Dark), new(26, -8)),
        new("arm_far", new Cutout().Add(Limb(32, -54, 9, 48, -38, 10), Dark), new(30, -56)),
        new("body", new Cutout().Add(Blob("0,-82 28,-74 42,-38 34,-8 -34,-8 -42,-38 -26,-74"), Fur, canvas => canvas.Dot(12, -30, 24, 27, Cream), 7),
            new(0, -8)),
        new("foot_near", new Cutout().Add(Rounded(-38, -15, 36, 15, 7.5f), Dark), new(-18, -8)),
        new("head", Head(), Neck),
        .. MonsterFace.On("head", Neck, Rounded(-18, -124, 90, 64, 0), DrawFace, ("angry", DrawAngry), ("hurt", DrawHurt)),
        new("arm_near", new Cutout().Add(Limb(-18, -54, 10, -10, -32, 10), Dark), new(-16, -56)),
        new("splash_hit", Splash(), new(20, -60)) { IsAlternative = true, On = BodyPart.Floor },
        MonsterFace.Ticks(100, -128, 66),
    ])
    {
        Middle = new(0, 0),
    };

    /// <summary>
    /// The limb ends at -60 and the metal begins at -56; the metal ends at -76 and the tuft begins
    /// at -74. These overlaps keep gaps from showing at the joints.
    /// </summary>
    static Cutout Tail() => new Cutout()
        .Add(Limb(-26, -24, 9, -26, -60, 9), Dark)
        .Add("M-40,-56 L-12,-56 L-10,-76 L-42,-76 Z", Steel, canvas => canvas.Line(-44, -66, -8, -66, Steel.Shade, 3));

    static Cutout Tuft() => new Cutout().Add(Blob("-41,-74! -11,-74! 4,-106 -2,-140 -26,-178! -48,-140 -56,-106"), Cream, canvas =>
        canvas.Fill(Svg("M-70,-104 Q-56,-92 -42,-106 T-14,-104 T20,-108 V-190 H-70 Z"), Sky), 8);

    static Cutout Head() => new Cutout()
        .Add(Oval(-28, -138, 17, 18), Dark, shade: 4)
        .Add(Oval(56, -136, 15, 17), Dark, shade: 4)
        .Add(Blob("14,-150 54,-138 74,-104! 62,-76 18,-66 -30,-76 -50,-104! -30,-138"), Fur, canvas =>
        {
            // The order matters: dark patches first, then the cream of muzzle and forehead over
            // their inner edges, and the nose last, on top of the muzzle.
            canvas.Fill(Blob("-36,-100 -8,-122 16,-112 18,-90 -10,-82"), Dark);
            canvas.Fill(Blob("70,-102 52,-120 36,-112 34,-90 58,-84"), Dark);
            canvas.Dot(28, -80, 24, 17, Cream);
            canvas.Fill(Blob("8,-154 17,-122 28,-122 36,-154"), Cream);
            canvas.Dot(28, -91, 8, 6, Ink);
        }, 8);

    /// <summary>What the brush leaves in the air, and two drops.</summary>
    static Cutout Splash() => new Cutout()
        .Add("M20,-140 Q104,-150 130,-40 Q134,-16 122,-14 Q112,-98 20,-140 Z", Sky, shade: 5)
        .Add(Drop(142, -104, 0.6f, 30), Sky)
        .Add(Drop(112, -152, 0.7f, 20), Sky);

    static SKPath Drop(float x, float y, float scale, float turn) => Blob("0,10 -10,4 -9,-6 0,-22! 9,-6 10,4").At(x, y, scale, turn);

    static void DrawEyes(SKCanvas canvas)
    {
        MonsterFace.RoundEye(canvas, 2, -103, 9.4f);
        MonsterFace.RoundEye(canvas, 49, -103, 9.4f);
    }

    static void DrawFace(SKCanvas canvas)
    {
        DrawEyes(canvas);
        canvas.Line("M17,-80 Q23,-73 28,-81 Q33,-73 39,-80", Ink, 3.8f);
    }

    static void DrawAngry(SKCanvas canvas)
    {
        DrawEyes(canvas);
        MonsterFace.Mouth(canvas, "M12,-82 Q28,-78 45,-82 Q40,-66 28,-66 Q16,-66 12,-82 Z");
    }

    static void DrawHurt(SKCanvas canvas)
    {
        // White, because these marks lie on the dark patches round the eyes, where ink would
        // hardly show.
        canvas.Line("M-7,-111 L7,-103 L-7,-95 M58,-111 L45,-103 L58,-95", White, 5.6f);
        canvas.Dot(28, -76, 7, 6, Ink);
    }
}
