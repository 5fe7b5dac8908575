/*
 * Defines a floating monster that beckons with its two paper flags and then closes them around its
 * target. Row, Skills and AddTo give its numbers and its mind, States and Attacks pose the parts
 * that Draw lists, and Attack sets sounds and the hit against the keys of the one attack clip. The
 * words +tell, +hit and +hurt in the poses choose between the faces given to MonsterFace.On.
 */
using System.Collections.Generic;
using Engine;
using SkiaSharp;
using Yarv.WebAPI.Model;
using static Yarv.SampleWorld.MonsterContent;
using static Yarv.SampleWorld.Palette;
using static Yarv.SampleWorld.Shapes;

namespace Yarv.SampleWorld;

/// <summary>フワセン: a sticky note that came loose and wants a hug. It drifts up and down above the origin.</summary>
sealed class StickyNote() : MonsterKind(Number, muzzleX: 40, muzzleY: -90)
{
    public const int Number = 2005;

    public override Monsters.Monster Row =>
        new(Number, "sticky_note", "フワセン", Monsters.Paper, ElementType.Light, Hp: 450, Atk: 55, Def: 20, Drop: Materials.StickyNotes);

    public override int Voice => MonsterVoices.Paper;

    public override (WeaponType Weak, WeaponType Borne) Weakness => (WeaponType.Bow, WeaponType.Sword);

    public override IReadOnlyList<MonsterSkill> Skills => [new(Number, 1, "目かくしペタリ", Power: 50, Reach: 130) { Enchant = Enchants.Blindfold, Chance = 25 }];

    public override void AddTo(WorldBuilder world) =>
        Add<FloatMonster>(world, Number, Box(0.9f, 0.9f), name => Mind.Hunter(name, new Manner { Flies = true, Distance = 3 }));

    const string Calling = "all y-6 r-10; body w1.02 h1.1; arm_near y-16 r42 w1.3; arm_far x2 y-18 r-40 w1.3; +tell";
    /// <summary>
    /// The near flag is drawn at 160 degrees, so r186 brings it to 346, which is -14. The far one
    /// goes from -20 to -2. Both then point forward, around whoever stands there.
    /// </summary>
    const string Hugging = "all x10 y6 r16; body w1.06 h.86; arm_near x10 y20 r186 w1.4 h1.2; arm_far y2 r18 w1.5 h1.2; +hit";
    const string Hurt = "all r14; body w.9 h.9; arm_near r40; arm_far r-40; +hurt";

    /// <summary>
    /// Dead sinks in steps, y10, 34, 58 and 80, while it rocks from side to side, and shrinks to a
    /// twentieth at the end, so that nothing is left to vanish at once.
    /// </summary>
    public override IEnumerable<Clip> States =>
    [
        Act("Idle", 1.8f, loops: true).At(0, "all r4").At(0.9f, "all y-12 r-3; body h1.03; arm_near r16; arm_far r-16").Clip,
        Act("Walk", 1, loops: true).At(0, "all r10; body w1.03 h.97; arm_near r-14; arm_far r8").At(0.5f, "all y-12 r14; arm_near r14; arm_far r-14").Clip,
        Damaged(Hurt),
        Act("Dead", 1).At(0, Hurt).At(0.25f, $"{Hurt}; all x20 y10 r-30").At(0.5f, $"{Hurt}; all x-20 y34 r34").At(0.75f, $"{Hurt}; all x10 y58 r-20 w.8 h.8").At(1, $"{Hurt}; all y80 r10 w.05 h.05").Clip,
    ];

    /// <summary>
    /// It begins and ends with "all r4", the first pose of Idle, so the change between the two
    /// clips does not show.
    /// </summary>
    public override IEnumerable<Clip> Attacks =>
    [
        Act("StickyNoteHug", 1.5f)
            .At(0, "all r4").At(0.12f, Calling).At(0.4f, $"{Calling}; all y-14 r-14").At(0.7f, $"{Calling}; all y-4 r-16")
            .At(0.8f, Hugging).At(1.1f, $"{Hugging}; all x12 y8 r8").At(1.3f, "all y-10 r-6; arm_near r20; arm_far r-20").At(1.5f, "all r4").Clip,
    ];

    /// <summary>
    /// The hit starts at 0.76, between the last Calling key at 0.7 and the Hugging key at 0.8. With
    /// a length of 0.25 it is over at 1.01, while the arms are still closed. Move the keys and
    /// these times together.
    /// </summary>
    internal override Timeline Attack => new Timeline().Motion("StickyNoteHug", 1.5f).Sound(0.1f, Cues.Peel).Chase(16, 0.7f).Push(0.95f, 0).Sound(0.72f, Cues.Swing).Hit(0.76f, 0.25f, 1.5f, 1.3f, 0.1f, 0, bone: Muzzle);

    static readonly Tone Sheet = new(0xFFE66B, 0xE8B23A);
    static readonly SKPoint Centre = new(0, -90);

    public override Puppet Draw() => new("sticky_note",
    [
        new("arm_far", Flag(46, -92, -20), new(48, -92)),
        new("body", Torso(), Centre),
        .. MonsterFace.On("body", Centre, Rounded(-40, -124, 92, 70, 0), DrawFace, ("tell", DrawCalling), ("hit", DrawHugging), ("hurt", DrawHurt)),
        new("arm_near", Flag(-46, -90, 160), new(-46, -90)),
        MonsterFace.Ticks(96, -116, 66),
    ])
    {
        Middle = Centre,
    };

    /// <summary>
    /// Drawn to the right from its own origin and then turned, so that x and y are the end that is
    /// stuck to the sheet. The turns -20 and 160 are half a circle apart: the two flags lie in
    /// opposite directions.
    /// </summary>
    static Cutout Flag(float x, float y, float turn) => new Cutout().Add(Svg("M0,-10 H34 L25,0 L34,10 H0 Z").At(x, y, 1, turn), Sky);

    /// <summary>
    /// The curled corner, added last, runs along the same curve as the sheet, through (14,-42),
    /// (40,-44) and (54,-62). Change it in both paths, or a gap opens. The pale band is wider than
    /// the sheet, -70 to 70 against about -54 to 57, and counts on being kept inside the outline.
    /// </summary>
    static Cutout Torso() => new Cutout()
        .Add("M-52,-144 Q0,-150 54,-146 Q60,-96 54,-62 Q40,-44 14,-42 Q-20,-38 -54,-50 Q-48,-98 -52,-144 Z", Sheet, canvas =>
            canvas.Fill(Svg("M-70,-160 H70 V-129 Q0,-133 -70,-127 Z"), Rgb(0xFFF4B0)), 8)
        .Add("M54,-62 Q36,-72 20,-68 Q26,-52 14,-42 Q40,-44 54,-62 Z", new(0xFFF8D0, 0xE8B23A), shade: 0);

    static void DrawFace(SKCanvas canvas)
    {
        MonsterFace.Eye(canvas, -8, -98, 6.8f, 10.5f);
        MonsterFace.Eye(canvas, 28, -98, 6.4f, 10.5f);
        MonsterFace.Cheek(canvas, -24, -84);
        MonsterFace.Cheek(canvas, 42, -86, 5);
        canvas.Line("M4,-82 Q10,-76 16,-82", Ink, 3.8f);
    }

    static void DrawCalling(SKCanvas canvas)
    {
        MonsterFace.Eye(canvas, -10, -102, 8, 13);
        MonsterFace.Eye(canvas, 30, -102, 7.6f, 13);
        MonsterFace.Cheek(canvas, -28, -84);
        MonsterFace.Cheek(canvas, 44, -86, 5);
        MonsterFace.Mouth(canvas, "M-2,-82 Q10,-85 22,-82 Q20,-62 10,-62 Q0,-62 -2,-82 Z");
    }

    /// <summary>
    /// The eyes are two arcs, closed with delight, in place of the open ones that DrawFace and
    /// DrawCalling have.
    /// </summary>
    static void DrawHugging(SKCanvas canvas)
    {
        canvas.Line("M-21,-96 Q-12,-110 -3,-96 M21,-96 Q30,-110 39,-96", Ink, 5.4f);
        MonsterFace.Cheek(canvas, -26, -82);
        MonsterFace.Cheek(canvas, 44, -84, 6);
        canvas.Line("M0,-84 Q10,-72 20,-84", Ink, 4);
    }

    static void DrawHurt(SKCanvas canvas) => MonsterFace.Hurt(canvas, -8, 29, -98, 7, -76);
}
