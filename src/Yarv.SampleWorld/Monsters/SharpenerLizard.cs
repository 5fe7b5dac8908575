/*
 * Defines the sharpener lizard: its data, its running clips, its charge and its puppet. Draw
 * builds two frills from one shape, a folded one for everyday and an open one that takes its place
 * during the warning. The pose strings move the parts by the names given in Draw, and Attack sets
 * the push and the blow to the SharpenerLizardCharge clip. Stride and Counterstride serve both the
 * walk and the charge.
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

/// <summary>ケズリトカゲ: its body is a sharpener, its tail the pencil, and its frill the shaving, which snaps open before it charges.</summary>
sealed class SharpenerLizard() : MonsterKind(Number, muzzleX: 100, muzzleY: -56)
{
    public const int Number = 2009;

    public override Monsters.Monster Row =>
        new(Number, "sharpener_lizard", "ケズリトカゲ", Monsters.Stationery, ElementType.Fire, Hp: 460, Atk: 70, Def: 30, Drop: Materials.Shavings);

    public override int Voice => MonsterVoices.Tin;

    public override (WeaponType Weak, WeaponType Borne) Weakness => (WeaponType.Glove, WeaponType.Spear);

    /// <summary>
    /// Power 140 alone would give Stagger; the initializer runs after that default and replaces it
    /// with Blow. Reach 500 is 5 units.
    /// </summary>
    public override IReadOnlyList<MonsterSkill> Skills => [new(Number, 1, "けずりダッシュ", Power: 140, Reach: 500) { Effect = EffectType.Blow }];

    public override void AddTo(WorldBuilder world) =>
        Add<LandMonster>(world, Number, Box(1.1f, 0.6f), name => Mind.Hunter(name, new Manner { Rest = (2, 3), Distance = 4.5f }));

    /// <summary>
    /// Moves frill_tell, the open frill, while Streaming moves the folded one, since the warning is
    /// over by then. A pose that names the wrong one of the two would move a frill that isn't
    /// showing.
    /// </summary>
    const string Threat = "body r-8; tail x-4 y4 r-4; frill_tell x-2 y-12; head x-2 y-12 r-4; leg_near_front y-6 r-30; leg_far_front y-6 r-30; +angry; +tell";
    const string Streaming = "body r4; head x8 y10 r12; frill x4 y6 r8 w1.4; tail y6 r-10; +angry";
    const string Hurt = "all r-8; head y-4 r-16; frill x4 r-40; tail r24; leg_near_front y-6 r-40; leg_far_front y-6 r-40; +hurt";
    /// <summary>
    /// Legs go in diagonal pairs: near back swings with far front, and near front with far back.
    /// Counterstride swaps the near and far angles, so the two have to be changed together.
    /// </summary>
    const string Stride = "leg_near_back r34; leg_far_back r-30; leg_near_front r-34; leg_far_front r30";
    const string Counterstride = "leg_near_back r-30; leg_far_back r34; leg_near_front r30; leg_far_front r-34";

    /// <summary>
    /// The four keys of Walk lie 0.09 s apart, a quarter of its 0.36 s, so the way back to the
    /// first takes as long as each other step and the loop runs evenly.
    /// </summary>
    public override IEnumerable<Clip> States =>
    [
        Act("Idle", 1.5f, loops: true).At(0).At(0.7f, "body h.97; head y2 r2; frill r3; tail r4").At(0.9f, "body h.97; head y2 r3; frill r8; tail r6").Clip,
        Act("Walk", 0.36f, loops: true)
            .At(0, $"{Stride}; body r2; head r-3; tail r-4").At(0.09f, "all y-4; head y-2").At(0.18f, $"{Counterstride}; body r-2; head r3; tail r4 h.85").At(0.27f, "all y-4; head y-2").Clip,
        Damaged(Hurt),
        Dead(Hurt, 84, 180),
    ];

    /// <summary>
    /// The warning lasts until 0.5. From 0.58 to 1.08 the strides alternate every 0.1 s, with a
    /// lift of 4 on each second one, and at 1.22 the lizard leans back to brake.
    /// </summary>
    public override IEnumerable<Clip> Attacks =>
    [
        Act("SharpenerLizardCharge", 1.6f)
            .At(0).At(0.06f, Threat).At(0.3f, $"{Threat}; all x-8; frill_tell x-2 y-12 r8").At(0.5f, $"{Threat}; all x-14; frill_tell x-2 y-12 r-6")
            .At(0.58f, $"{Streaming}; all x10; {Stride}").At(0.68f, $"{Streaming}; all x10 y-4; {Counterstride}").At(0.78f, $"{Streaming}; all x10; {Stride}")
            .At(0.88f, $"{Streaming}; all x10 y-4; {Counterstride}").At(0.98f, $"{Streaming}; all x10; {Stride}").At(1.08f, $"{Streaming}; all x10 y-4; {Counterstride}")
            .At(1.22f, "all x6 r-6; body w.96; head x-8 r-8; frill x6 r20; leg_near_front r-40; leg_far_front r-40").At(1.6f).Clip,
    ];

    /// <summary>
    /// The push of 9 runs from 0.52 to 1.1, and 9 * 0.58 = 5.2 just covers the skill's Reach of 5
    /// units. The blow starts at 0.56 and lasts 0.55 s, about as long as the push. LizardDash takes
    /// over at 1.1, when the push stops, and the call with 0 at 1.4 has to follow to end it before
    /// the clip does.
    /// </summary>
    internal override Timeline Attack => new Timeline().Motion("SharpenerLizardCharge", 1.6f).Sound(0.04f, Cues.Crank).Push(0.52f, 9).Push(1.1f, 0).Sound(0.52f, Cues.Swing)
        .Hit(0.56f, 0.55f, 1.3f, 1.1f, -0.1f, 0, bone: Muzzle)
        .Call(1.1f, "LizardDash", 6f).Call(1.4f, "LizardDash", 0f);          // strong ones skid on

    /// <summary>
    /// Rim divides a float by it, so half folds keep their fraction. Each fold takes 360 / 9 = 40
    /// degrees.
    /// </summary>
    const int Folds = 9;

    static readonly Tone Skin = new(0xF08A5A, 0xB8493C);
    static readonly Tone FarSkin = new(0xB8493C, 0x8C3433);
    static readonly Tone Shaving = new(0xF8D9A8, 0xC98A4E);
    static readonly SKPoint Neck = new(48, -56);
    /// <summary>
    /// Both frills hang here, so they swap without a jump.
    /// </summary>
    static readonly SKPoint Collar = new(46, -58);

    /// <summary>
    /// The folded frill is moved with its collar to the origin, squeezed to 0.26 by 0.62, and only
    /// then put back, slightly behind. Squeezed first, it would slide towards the feet. The
    /// matrices apply in the order in which they are written. The open frill keeps its shape
    /// through the identity.
    /// </summary>
    public override Puppet Draw() => new("sharpener_lizard",
    [
        new("leg_far_back", new Cutout().Add(Limb(-14, -20, 9, -12, -6, 7), FarSkin), new(-10, -20)),
        new("leg_far_front", new Cutout().Add(Limb(42, -20, 9, 46, -6, 7), FarSkin), new(46, -20)),
        new("tail", Tail(), new(-46, -42)),
        new("body", Torso(), new(-6, -18)),
        new("frill", Frill(SKMatrix.CreateTranslation(-Collar.X, -Collar.Y).PostConcat(SKMatrix.CreateScale(0.26f, 0.62f))
            .PostConcat(PathExtensions.Placed(Collar.X - 10, Collar.Y + 2, 1, 10))), Collar),
        new("frill_tell", Frill(SKMatrix.Identity), Collar) { IsAlternative = true, InPlaceOf = "frill" },
        new("leg_near_back", new Cutout().Add(Limb(-38, -20, 10, -34, -7, 8), Skin), new(-34, -20)),
        new("leg_near_front", new Cutout().Add(Limb(22, -20, 10, 27, -7, 8), Skin), new(26, -20)),
        new("head", new Cutout().Add(Blob("34,-62 44,-88 74,-92 104,-74 114,-56 96,-38 54,-34 38,-44"), Skin, canvas =>
            canvas.Fill(Svg("M30,-50 Q70,-44 120,-56 V-20 H30 Z"), Rgb(0xFFDFB8)), 7), Neck),
        .. MonsterFace.On("head", Neck, Rounded(40, -96, 76, 62, 0), DrawFace, ("angry", DrawAngry), ("hurt", DrawHurt)),
        MonsterFace.Ticks(108, -108, 56),
    ]);

    /// <summary>
    /// The pencil reaches to x -40, beneath the body that is drawn after it, so no gap opens when
    /// the tail turns. Ferrule and rubber overlap in the same way.
    /// </summary>
    static Cutout Tail() => new Cutout()
        .Add("M-40,-52 H-92 V-32 H-40 Z", Teal, canvas =>
        {
            canvas.Fill(-100, -40, 70, 10, Teal.Shade);
            canvas.Fill(-100, -48, 70, 3, Teal.Light);
        }, 0)
        .Add(Rounded(-102, -53, 12, 22, 2), Steel, line: 0.8f)
        .Add(Rounded(-116, -52, 16, 20, 7), Coral, shade: 4);

    /// <summary>
    /// The dark band runs from -70 to 60, wider than the outline's -56 to 46, so the outline alone
    /// sets where it ends.
    /// </summary>
    static Cutout Torso() => new Cutout()
        .Add("M-56,-16 L-50,-74 Q-49,-78 -45,-78 H30 Q34,-78 35,-74 L46,-16 Q-4,-10 -56,-16 Z", Silver, canvas =>
        {
            canvas.Fill(-70, -34, 130, 30, Silver.Shade);
            // Draws nine ribs, at x -52, -41 and so on to 36; the next, at 47, would be past the
            // edge.
            for (float x = -52; x < 46; x += 11)
                canvas.Line(x, -33, x, -6, Silver, 3.4f);
        }, 6)
        .Add(Polygon(-38, -70, 22, -64, 20, -42, -36, -46), Snow, canvas => canvas.Line(-40, -50, 24, -46, Sky, 4), 0)
        .Add(Disc(-8, -57, 7), Yuzu, canvas => canvas.Line(-12, -61, -4, -53, Ink, 2.6f), 0, 0.8f);

    /// <summary>A shaving with a painted edge.</summary>
    static Cutout Frill(SKMatrix folding)
    {
        // Each fold is a curve between two notches at 0.86 of the radius 58, about 50. Its control
        // point at 1.22, about 71, isn't touched: the curve peaks halfway, near 59.
        var shape = Shapes.Build(path =>
        {
            path.MoveTo(Rim(0, 0.86f));
            // The last curve ends at Rim(9), a full turn from Rim(0), so closing the path adds no
            // visible edge.
            for (var fold = 0; fold < Folds; fold++)
                path.QuadTo(Rim(fold + 0.5f, 1.22f), Rim(fold + 1, 0.86f));
            path.Close();
        });
        // Through is applied to the finished cutout, so painted edge and creases are folded along
        // with the shape.
        return new Cutout().Add(shape, Shaving, canvas =>
        {
            canvas.Line(shape, Teal, 17);
            // Creases stop at 0.83, just short of the notches at 0.86.
            for (var fold = 0; fold < Folds; fold++)
                canvas.Line(50, -60, Rim(fold, 0.83f).X, Rim(fold, 0.83f).Y, Shaving.Shade, 3);
        }, 0).Through(folding);

        // Fold 0 lies a quarter turn before angle zero, and fractions fall between notches: 0.5 is
        // the middle of the first fold.
        static SKPoint Rim(float fold, float share) => OnCircle(new(50, -60), 58 * share, (fold / Folds - 0.25f) * MathF.Tau);
    }

    /// <summary>
    /// Shared by the calm and the angry face, which differ in mouth, brows and cheek. The farther
    /// eye is a little smaller.
    /// </summary>
    static void DrawEyes(SKCanvas canvas)
    {
        MonsterFace.Eye(canvas, 64, -70, 6.4f, 9.5f);
        MonsterFace.Eye(canvas, 90, -69, 5.6f, 9);
        canvas.Dot(106, -60, 2.2f, Ink);
    }

    static void DrawFace(SKCanvas canvas)
    {
        DrawEyes(canvas);
        canvas.Line("M60,-49 Q82,-42 106,-52", Ink, 4);
        MonsterFace.Cheek(canvas, 54, -56, 6);
    }

    /// <summary>
    /// Builds on DrawEyes rather than DrawFace, because the smile would show behind the jagged
    /// mouth.
    /// </summary>
    static void DrawAngry(SKCanvas canvas)
    {
        DrawEyes(canvas);
        MonsterFace.Brows(canvas, 64, 90, -84);
        canvas.Line("M62,-50 L71,-45 L80,-51 L89,-46 L98,-53 L107,-50", Ink, 4);
    }

    /// <summary>
    /// Doesn't call DrawEyes, so the dot at the nose goes along with the open eyes.
    /// </summary>
    static void DrawHurt(SKCanvas canvas)
    {
        MonsterFace.Hurt(canvas, 62, 92, -69, 6.4f);
        canvas.Dot(80, -48, 7, 5, Ink);
    }
}
