/*
 * Defines a monster that guards itself with the roll it carries, and adds a giant with a number of
 * its own to the rows. AddTo gives it a guarding mind and graph, with clips for guarding and for
 * the time when the guard is broken. Draw builds it from tape, eyes, body and shell, and the poses
 * in States and Attacks address these parts by name. Attack runs beside the single clip in Attacks
 * and shares its times.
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

/// <summary>テープマイマイ: a snail whose house is a roll of paper tape. It slides behind the roll, eyes in, until that breaks.</summary>
sealed class TapeSnail() : MonsterKind(Number, muzzleX: 90, muzzleY: -50)
{
    public const int Number = 2007;

    /// <summary>The last and strongest of the procession in the storehouse. It has the number that the strong ones of 2011 would have.</summary>
    public const int LastAct = 2511;

    public override Monsters.Monster Row =>
        new(Number, "tape_snail", "テープマイマイ", Monsters.Stationery, ElementType.Fire, Hp: 600, Atk: 65, Def: 40, Drop: Materials.TapeCore);

    /// <summary>
    /// Adds to the rows of the base class instead of replacing them, so the ordinary snail stays in
    /// the list beside the giant. AddTo places only Number.
    /// </summary>
    public override IEnumerable<Monsters.Monster> Rows => [.. base.Rows, Giant(LastAct, "大トリマイマイ", hp: 5800, atk: 80)];

    public override (WeaponType Weak, WeaponType Borne) Weakness => (WeaponType.LargeSword, WeaponType.Sword);

    public override IReadOnlyList<MonsterSkill> Skills => [new(Number, 1, "ぐるぐるプレス", Power: 200, Reach: 170) { Effect = EffectType.Down, Enchant = Enchants.Dizzy }];

    public override void AddTo(WorldBuilder world) =>
        Add<Heavytle>(world, Number, Box(1.2f, 0.9f), name => Mind.Guard(name, blows: 5, helplessTime: 4), MonsterGraph.BuildGuarding());

    /// <summary>
    /// The eyes sink by 34. They come before body and shell in Draw, so these cover them as they go
    /// down.
    /// </summary>
    const string EyesIn = "eye_near x-8 y34; eye_far x-12 y34";
    const string Wind = "all x-10; body w.94 h1.04; eye_near r-14; eye_far r-14; tape w.8; +tell";
    const string Press = "body w1.12 h.9; eye_near r-40 h.7; eye_far r-40 h.7; tape w1.5";
    /// <summary>
    /// With +hurt the parts eye_near_hurt and eye_far_hurt stand in for the open eyes. A pose has
    /// to turn them by those names, since they are parts of their own.
    /// </summary>
    const string Hurt = "all x-8 r-5; shell x-8 r-14; eye_near_hurt r-26; eye_far_hurt r-32; +hurt";
    /// <summary>
    /// The tape is anchored at its root, x -20, and its tip is at -106. A width of 1.9 therefore
    /// stretches it to -20 - 86 * 1.9 = about -183: the roll has come undone.
    /// </summary>
    const string Broken = "shell x-34 y6 r-50 w1.06 h.88; tape w1.9 h1.1; body w1.04 h.9; +hurt";

    /// <summary>
    /// Walk turns the shell by 120 degrees from key to key and ends at r360, which looks like the
    /// start, so the loop has no seam. GuardWalk makes the same full turn in 0.6 seconds, twice as
    /// fast.
    /// </summary>
    public override IEnumerable<Clip> States =>
    [
        Act("Idle", 1.8f, loops: true).At(0).At(0.6f, "body h.96; shell y2 r2; eye_near r8; eye_far r4").At(1.2f, "shell r-2; eye_near r-4; eye_far r-8").Clip,
        Act("Walk", 1.2f, loops: true)
            .At(0, "body w.96 h1.04").At(0.4f, "body w1.07 h.93; shell x-3 r120; eye_near r-10; eye_far r-12; tape w1.1").At(0.8f, "body w1.02 h.98; shell x4 r240; eye_near r8; eye_far r6; tape w.92")
            .At(1.2f, "body w.96 h1.04; shell r360").Clip,
        Act("Guard", 1.2f, loops: true).At(0, $"{EyesIn}; body w.94 h.92; shell x10 y6 w1.05 h1.05").At(0.6f, $"{EyesIn}; body w.96 h.9; shell x10 y7 r4 w1.06 h1.04").Clip,
        Act("GuardWalk", 0.6f, loops: true)
            .At(0, $"{EyesIn}; body w.94 h.92; shell x10 y6 w1.05 h1.05").At(0.2f, $"{EyesIn}; shell x10 y4 r120 w1.05 h1.05").At(0.4f, $"{EyesIn}; shell x10 y6 r240 w1.05 h1.05")
            .At(0.6f, $"{EyesIn}; body w.94 h.92; shell x10 y6 r360 w1.05 h1.05").Clip,
        Act("Broken", 1, loops: true).At(0, $"{Broken}; eye_near_hurt r-30; eye_far_hurt r20").At(0.5f, $"{Broken}; eye_near_hurt r20; eye_far_hurt r-30").Clip,
        Damaged(Hurt),
        Dead(Hurt, 136, 180),
    ];

    /// <summary>
    /// The shell winds up backwards to -900, two and a half turns, and then rolls forward to -360.
    /// That is a whole turn and looks like the rest pose; another last angle would make it jump
    /// when the next clip begins.
    /// </summary>
    public override IEnumerable<Clip> Attacks =>
    [
        Act("TapeSnailPress", 1.7f)
            .At(0).At(0.12f, $"{Wind}; shell x-6 r-60").At(0.5f, $"{Wind}; shell x-12 r-420").At(0.8f, $"{Wind}; shell x-16 r-900")
            .At(0.92f, $"{Press}; shell x76 y-8 r-700").At(1.12f, $"{Press}; shell x84 r-560").At(1.4f, "shell x10 r-380; eye_near r10").At(1.7f, "shell r-360").Clip,
    ];

    /// <summary>
    /// The hit starts at 0.86, while the shell is on its way from x-16 at 0.8 to x76 at 0.92, and
    /// its 0.12 seconds end at 0.98.
    /// </summary>
    internal override Timeline Attack => new Timeline().Motion("TapeSnailPress", 1.7f).Sound(0.1f, Cues.Unroll).Chase(16, 0.8f).Push(0.95f, 0).Sound(0.82f, Cues.Swing).Hit(0.86f, 0.12f, 1.8f, 1.4f, 0.1f, 0.1f, bone: Muzzle);

    static readonly Tone Skin = new(0xD8E79A, 0x97AF5E);
    static readonly Tone Stalk = new(0xC9D98A, 0x8FA65A);
    static readonly SKPoint Neck = new(80, -46);

    /// <summary>
    /// Each call of Eye gives two parts, the open one and the hurt one, hence the spreads. The
    /// body's face has versions for tell and hurt but none for hit, and so Press carries no such
    /// word.
    /// </summary>
    public override Puppet Draw() => new("tape_snail",
    [
        new("tape", Tape(), new(-20, -8)),
        .. Eye("eye_far", new(86, -50), new(103, -88)),
        .. Eye("eye_near", new(70, -52), new(80, -96)),
        new("body", new Cutout().Add(Blob("-70,0! 84,0! 104,-18 104,-46 84,-60 62,-50 44,-24 0,-22 -52,-16"), Skin, shade: 6), new(0, -4)),
        .. MonsterFace.On("body", Neck, Rounded(62, -44, 46, 36, 0), DrawFace,
            ("tell", canvas => canvas.Line("M84,-24 L92,-29 L101,-25", Ink, 3.6f)), ("hurt", canvas => canvas.Dot(94, -26, 6, 5, Ink))),
        new("shell", Shell(), new(-6, -74)),
        MonsterFace.Ticks(112, -110, 60),
    ]);

    static Cutout Tape() => new Cutout().Add("M-22,-16 L-104,-12 L-97,-6 L-106,0 L-18,0 Z", Coral, canvas =>
    {
        for (int i = 0; i < 6; i++)
            canvas.Dot(-88 + i * 15, -8, 2.6f, Coral.Light);
    });

    /// <summary>On its stalk, open and pressed shut.</summary>
    static IEnumerable<BodyPart> Eye(string name, SKPoint foot, SKPoint at) =>
    [
        new(name, OnStalk(foot, at, canvas =>
        {
            canvas.Dot(at.X + 4, at.Y + 1, 5.5f, 7.5f, Ink);
            canvas.Dot(at.X + 2.4f, at.Y - 2, 2, 2.4f, White);
        }), foot),
        new($"{name}_hurt", OnStalk(foot, at, canvas => canvas.Line($"M{at.X - 4},{at.Y - 6} L{at.X + 5},{at.Y} L{at.X - 4},{at.Y + 6}", Ink, 4)), foot)
        {
            // Built from the name that was passed in, so the two eyes are swapped independently,
            // each for its own hurt version.
            IsAlternative = true, InPlaceOf = name,
        },
    ];

    /// <summary>
    /// The ball is added after the stalk and hides its upper end. The look is painted on the ball
    /// alone, and so it has to be given around the point at.
    /// </summary>
    static Cutout OnStalk(SKPoint foot, SKPoint at, Action<SKCanvas> look) => new Cutout()
        .Add(Limb(foot.X, foot.Y, 4.5f, at.X, at.Y, 4.5f), Stalk, shade: 2)
        .Add(Oval(at.X, at.Y, 12, 13), Snow, look);

    static void DrawFace(SKCanvas canvas)
    {
        canvas.Line("M86,-26 Q94,-20 101,-28", Ink, 3.2f);
        MonsterFace.Cheek(canvas, 76, -30);
    }

    static Cutout Shell() => new Cutout()
        .Add(Disc(-6, -74, 66), Coral, canvas =>
        {
            // Twelve dots, 30 degrees apart. At radius 52 and 5 wide they fill 47 to 57, clear of
            // the ring at 40 and of the edge at 66. They are what lets one see the shell turn.
            for (int i = 0; i < 12; i++)
            {
                var dot = OnCircle(new(-6, -74), 52, i * MathF.PI / 6 + 0.2f);
                canvas.Dot(dot.X, dot.Y, 5, Coral.Light);
            }
            canvas.Ring(-6, -74, 40, Ink, 2.4f);
            canvas.Dot(-6, -74, 39, Rgb(0xF6DDB4));
            canvas.Ring(-6, -74, 35, Kraft, 2);
            canvas.Ring(-6, -74, 31, Kraft, 2);
        }, 9)
        .Add(Disc(-6, -74, 25), Kraft, canvas => canvas.Dot(-3, -70, 18, Rgb(0x5C3F4A)), 0);
}
