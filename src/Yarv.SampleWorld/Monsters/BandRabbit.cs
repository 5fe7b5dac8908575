/*
 * Describes one monster as a whole: its stats, skill, mind, clips, the timeline of its kick and
 * the puppet they move. The pose strings name parts by the ids that Draw gives them, and tell, hit
 * and hurt switch the faces drawn there, so a renamed part has to change in both. The kick's clip
 * and its Timeline share the same 1.15 seconds and must be retimed together. BandBall builds on
 * this class and takes over its voice, weakness, states and looks.
 */
using System.Collections.Generic;
using Engine;
using SkiaSharp;
using Yarv.WebAPI.Model;
using static Yarv.SampleWorld.MonsterContent;
using static Yarv.SampleWorld.Palette;
using static Yarv.SampleWorld.Shapes;

namespace Yarv.SampleWorld;

/// <summary>ワゴピョン: a ball of rubber bands with two loops left over. It hops, and shoots itself off with its own ears. In the air it is a ball.</summary>
class BandRabbit : MonsterKind
{
    public const int Number = 2004;

    public BandRabbit() : this(Number)
    {
    }

    /// <summary>
    /// Lets a derived kind pass its own number. Number inside this class stays 2004 even then, as a
    /// constant can't be overridden, so such a kind has to replace Row, Skills and AddTo, as
    /// BandBall does.
    /// </summary>
    protected BandRabbit(int number) : base(number, muzzleX: 40, muzzleY: -50)
    {
    }

    public override Monsters.Monster Row =>
        new(Number, "band_rabbit", "ワゴピョン", Monsters.Stationery, ElementType.Wood, Hp: 450, Atk: 55, Def: 20, Drop: Materials.RubberBand)
        {
            DropWeight = 88,      // the festival's first quest asks for two
        };

    public override int Voice => MonsterVoices.Rubber;

    public override (WeaponType Weak, WeaponType Borne) Weakness => (WeaponType.LargeSword, WeaponType.Glove);

    public override IReadOnlyList<MonsterSkill> Skills => [new(Number, 1, "びよーんキック", Power: 200, Reach: 300) { Effect = EffectType.Blow }];

    /// <summary>
    /// With a Distance above 0, Rest also moves it: after a kick it runs off to 3.5 units from its
    /// target, during the 1 to 2 seconds that Manner rests by default.
    /// </summary>
    public override void AddTo(WorldBuilder world) =>
        Add<RabbitMonster>(world, Number, Capsule(0.8f, 0.9f), name => Mind.Hunter(name, new Manner { Distance = 3.5f }));

    const string Aim = "body w1.24 h.62; ear_near x-24 y34 r-62 h1.1; ear_far x-30 y34 r-84 h1.1; foot_near x-8; foot_far x8; +tell";
    const string NoFeet = "foot_near w0 h0; foot_far w0 h0";
    const string Shot = $"all x12 y-30 r28; body w.9 h1.14; ear_near x-26 y30 r-134 w.8 h1.25; ear_far x-50 y34 r-172 w.8 h1.25; {NoFeet}; +hit";
    const string Hurt = "all r-12; body w1.04 h.94; ear_near r-50 h.7; ear_far r60 h.7; foot_far y-4 r-20; +hurt";
    const string Streaming = $"ear_near x-26 y24 r-100 h1.1; ear_far x-44 y30 r-130 h1.1; {NoFeet}";

    public override IEnumerable<Clip> States =>
    [
        Act("Idle", 1.2f, loops: true).At(0).At(0.5f, "body w1.04 h.94; ear_near y5 r-4; ear_far y5 r4").At(0.62f, "body w1.03 h.96; ear_near y5 r5; ear_far y5 r-6").Clip,
        Act("Walk", 0.55f, loops: true)
            .At(0, "body w1.12 h.84; ear_near y12 r-16 h.9; ear_far y12 r-14 h.9")
            .At(0.12f, "all y-16; body w.94 h1.1; ear_near y-2 r-30 h1.1; ear_far y-2 r-34 h1.1; foot_near y4 r24; foot_far y4 r24")
            .At(0.28f, "all y-38; ear_near r4; ear_far r-4; foot_near y2 r-6; foot_far y2 r-6")
            .At(0.44f, "all y-12; body w.97 h1.05; ear_near y-4 r26 h1.1; ear_far y-4 r20 h1.1")
            .Clip,
        Roll("Ball"),
        Damaged(Hurt),
        Dead(Hurt, 48),
    ];

    /// <summary>
    /// Crouches until 0.42, is off by 0.5, comes down at 0.84 and stands again at 1.15. Aim is set
    /// once more at 0.42, so that the crouch holds until the moment of the push.
    /// </summary>
    public override IEnumerable<Clip> Attacks =>
    [
        Act("BandRabbitKick", 1.15f)
            .At(0).At(0.1f, Aim).At(0.3f, $"{Aim}; body x-5 w1.28 h.58").At(0.42f, Aim)
            .At(0.5f, Shot).At(0.74f, $"{Shot}; all x12 y-20 r56")
            .At(0.84f, "body w1.2 h.72; ear_near y20 r30; ear_far y20 r20").At(0.96f, "body w.95 h1.08; ear_near r-12; ear_far r-8").At(1.15f).Clip,
    ];

    /// <summary>
    /// The push starts at 0.42, where the clip leaves its crouch, and ends at 0.76, before the
    /// landing pose. The hit starts at 0.46 and lasts 0.3 seconds, so it ends at 0.76 too, and a
    /// rabbit that has landed strikes nobody.
    /// </summary>
    internal override Timeline Attack => new Timeline().Motion("BandRabbitKick", 1.15f).Sound(0.04f, Cues.Stretch).Push(0.42f, 11).Push(0.76f, 0).Sound(0.42f, Cues.Swing).Hit(0.46f, 0.3f, 1.4f, 1.3f, 0.1f, 0.2f, bone: Muzzle);

    /// <summary>Once round, as a ball.</summary>
    protected Clip Roll(string name) => Act(name, 0.6f, loops: true)
        .At(0, $"{Streaming}; body w.96 h1.05").At(0.3f, $"{Streaming}; all r180; body w1.05 h.96").At(0.6f, $"{Streaming}; all r360; body w.96 h1.05").Clip;

    static readonly Tone Rubber = new(0xFFA9B8, 0xD9627F);

    /// <summary>
    /// Far parts come first and near ones last, so that the near ones lie on top. The ears turn
    /// about points 2 units above their feet.
    /// </summary>
    public override Puppet Draw() => new("band_rabbit",
    [
        new("ear_far", Ear(22, -90, 14, Yuzu), new(22, -92)),
        new("ear_near", Ear(-10, -94, -10, Coral), new(-10, -96)),
        new("foot_far", new Cutout().Add(Rounded(8, -15, 42, 15, 7.5f), Yuzu), new(24, -8)),
        new("body", Torso(), new(0, -8)),
        .. MonsterFace.On("body", new(0, -8), Rounded(-16, -92, 70, 62, 0), DrawFace, ("tell", DrawAiming), ("hit", DrawFlying), ("hurt", DrawHurt)),
        new("foot_near", new Cutout().Add(Rounded(-42, -15, 44, 15, 7.5f), Yuzu), new(-20, -8)),
        MonsterFace.Ticks(48, -84, 45),
    ])
    {
        Middle = new(0, -52),
    };

    /// <summary>
    /// The oval reaches from -82 to 0, so its foot lies at the origin and lands on x, y. Taking out
    /// the inner oval leaves a band 10 wide: 17 - 7 and 41 - 31.
    /// </summary>
    static Cutout Ear(float x, float y, float turn, Tone tone) =>
        new Cutout().Add(Oval(0, -41, 17, 41).Without(Oval(0, -41, 7, 31)).At(x, y, 1, turn), tone, shade: 4);

    static Cutout Torso() => new Cutout()
        .Add(Disc(-52, -32, 13), Teal, shade: 4)
        .Add(Oval(0, -54, 52, 49), Rubber, canvas =>
        {
            foreach (var (band, tone) in new[]
                { ("M-64,-66 Q-20,-106 64,-86", Coral), ("M-14,-112 Q-50,-54 -8,4", Yuzu), ("M-64,-38 Q-6,-8 64,-28", Teal) })
            {
                // The wider line has to go first; it leaves 2 units of shade on either side of the
                // band.
                canvas.Line(band, Rubber.Shade, 14);
                canvas.Line(band, tone, 10);
            }
        }, 9);

    static void DrawFace(SKCanvas canvas)
    {
        MonsterFace.Eye(canvas, 8, -62);
        MonsterFace.Eye(canvas, 38, -62, 5.8f);
        MonsterFace.Cheek(canvas, -5, -48, 6);
        MonsterFace.Cheek(canvas, 46, -48, 4);
        canvas.Line("M17,-50 Q20,-45 23,-50 Q26,-45 30,-50", Ink, 3.4f);
    }

    static void DrawAiming(SKCanvas canvas)
    {
        MonsterFace.Eye(canvas, 8, -58);
        MonsterFace.Eye(canvas, 38, -58, 5.8f);
        MonsterFace.Brows(canvas, 8, 38, -74);
        canvas.Line("M16,-44 Q23,-49 30,-44", Ink, 3.8f);
    }

    static void DrawFlying(SKCanvas canvas)
    {
        MonsterFace.Eye(canvas, 8, -62);
        MonsterFace.Eye(canvas, 38, -62, 5.8f);
        MonsterFace.Brows(canvas, 8, 38, -77);
        // The mouth goes first and the tongue over it, ending just inside its lower edge: -41 +
        // 3.4 = -37.6 against -44 + 7 = -37.
        canvas.Dot(24, -44, 8, 7, Ink);
        canvas.Dot(24, -41, 5, 3.4f, Coral);
    }

    static void DrawHurt(SKCanvas canvas) => MonsterFace.Hurt(canvas, 7, 39, -62, 7, -46);
}
