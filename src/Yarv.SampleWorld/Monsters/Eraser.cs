/*
 * Defines one monster from end to end: its table rows, how it enters the world, its clips, and a
 * figure drawn in code and mounted on a skeleton written by hand. Draw supplies the pieces.
 * Pieces, Plan and Bones are worked out from them on first use and then kept, so clips, figure and
 * textures agree on one set of joints and one sheet. Build ties pieces to bones through ChainOf
 * and paints the plain sheet, while PaintStrong paints the same plan with the extra sign. The
 * clips move bones by name, and Attack starts the punch clip by its name.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using Engine;
using SkiaSharp;
using Yarv.WebAPI.Model;
using static Yarv.SampleWorld.MonsterContent;
using static Yarv.SampleWorld.Palette;
using static Yarv.SampleWorld.Shapes;

namespace Yarv.SampleWorld;

/// <summary>
/// ケシゴロン: a rubber block in its paper sleeve. It waddles, punches and guards. As it bends when it moves, it has a skeleton of its own.
/// </summary>
sealed class Eraser() : MonsterKind(Number, muzzleX: 76, muzzleY: -66)
{
    public const int Number = 2010;

    /// <summary>Who ends the first floor of the cellar.</summary>
    public const int Mayor = 2931;

    public override Monsters.Monster Row =>
        new(Number, "eraser", "ケシゴロン", Monsters.Stationery, ElementType.Wood, Hp: 500, Atk: 55, Def: 25, Drop: Materials.EraserCrumbs);

    /// <summary>
    /// Giant adds a second row under the number Mayor, with 4800 hit points against the 500 of Row.
    /// </summary>
    public override IEnumerable<Monsters.Monster> Rows => [.. base.Rows, Giant(Mayor, "町内会長ゴロン", hp: 4800, atk: 70)];

    public override int Voice => MonsterVoices.Rubber;

    /// <summary>A ruler cuts it, a pencil only gets rubbed out.</summary>
    public override (WeaponType Weak, WeaponType Borne) Weakness => (WeaponType.Sword, WeaponType.Spear);

    public override IReadOnlyList<MonsterSkill> Skills => [new(Number, 1, "ごしごしパンチ", Power: 200, Reach: 250)];

    public override void AddTo(WorldBuilder world) =>
        Add<SoldierMonster>(world, Number, Box(1.1f, 0.95f), name => Mind.Hunter(name, new Manner { Covers = true }));

    public override IEnumerable<Clip> States => [Idle(), Walk(), Guard(), BeHurt(), Fall()];

    public override IEnumerable<Clip> Attacks => [Punch()];

    /// <summary>
    /// The name and the length 0.9 must match the clip made in Punch. The blow comes at 0.38, just
    /// after the swing sound at 0.36, so a change to the pace of the clip means moving these times
    /// too.
    /// </summary>
    internal override Timeline Attack =>
        new Timeline().Motion("EraserPunch", 0.9f).Sound(0.02f, Cues.Rub).Sound(0.36f, Cues.Swing).Hit(0.38f, 0.12f, 2.6f, 1.6f, 1.3f, 0.7f);

    /// <summary>Every clip shows one of the two faces.</summary>
    Motion New(string name, float length, bool loops = false, bool hurts = false) =>
        new Motion(Bones, name, length, loops)
            .Stretch("j_face", [hurts ? 0 : 1], [hurts ? 0 : 1]).Stretch("j_hurt", [hurts ? 1 : 0], [hurts ? 1 : 0]);

    /// <summary>
    /// Width and height go against each other: as the body widens to 1.04 it sinks to 0.95, so it
    /// seems to keep its bulk while it breathes. The other clips squash it by the same rule.
    /// </summary>
    Clip Idle() => New("Idle", 1.2f, true)
        .Stretch("j_body", [1, 1.04f], [1, 0.95f]).Turn("j_top", 1, -1)
        .Turn("j_r_arm", 0, -8).Turn("j_l_arm", 0, 8)
        .Clip;

    /// <summary>
    /// The feet take turns. At the second value the left foot is lifted by 14 as it passes x 0, at
    /// the fourth the right one is, and Root rises by 7 at both. The foot on the ground slides from
    /// 14 back to -14 meanwhile.
    /// </summary>
    Clip Walk() => New("Walk", 0.7f, true)
        .Shift("Root", [0], [0, 7, 0, 7]).Turn("j_body", 7, 0, -7, 0).Turn("j_top", 4, -4, -8, 4)
        .Stretch("j_body", [1.05f, 0.98f, 1.05f, 0.98f], [0.94f, 1.04f, 0.94f, 1.04f])
        .Shift("j_r_foot", [14, 0, -14, 0], [0, 0, 0, 14]).Turn("j_r_foot", 8, 0, -14, 10)
        .Shift("j_l_foot", [-14, 0, 14, 0], [0, 14, 0, 0]).Turn("j_l_foot", -14, 10, 8, 0)
        .Turn("j_r_arm", -30, 0, 30, 0).Turn("j_l_arm", 24, 0, -24, 0)
        .Clip;

    /// <summary>Leans back for a long moment, then throws itself forward.</summary>
    Clip Punch() => New("EraserPunch", 0.9f)
        .Shift("Root", [0, -8, -14, -16, 22, 26, 22, 12, 4, 0], [0, 0, 0, 2, 10, 0, 0, 0, 0, 0])
        .Turn("j_body", 0, 10, 15, 16, -20, -22, -16, -8, -2, 0).Turn("j_top", 0, 6, 10, 10, -16, -8, 2, 4, 1, 0)
        .Stretch("j_body", [1, 1.06f, 1.1f, 1.1f, 0.92f, 1.08f, 1.05f, 1, 1, 1], [1, 0.94f, 0.88f, 0.88f, 1.1f, 0.92f, 0.95f, 1, 1, 1])
        .Turn("j_l_arm", 0, 60, 110, 120, -24, -16, -10, 0, 0, 0)
        .Stretch("j_l_arm", [1, 1, 1, 1, 1.8f, 1.7f, 1.3f, 1, 1, 1], [1, 1, 1, 1, 1.3f, 1.3f, 1.1f, 1, 1, 1])
        .Turn("j_r_arm", 0, -30, -40, -40, 50, 40, 20, 0, 0, 0)
        .Clip;

    /// <summary>
    /// A pose that is held: the values differ by a few units only, enough to keep it from looking
    /// frozen. It does not start from rest, unlike the punch.
    /// </summary>
    Clip Guard() => New("Guard", 0.8f, true)
        .Stretch("j_body", [1.08f, 1.1f], [0.86f, 0.84f]).Turn("j_body", 3, 4).Turn("j_top", 2)
        .Turn("j_r_arm", 150, 154).Turn("j_l_arm", 66, 70)
        .Clip;

    /// <summary>
    /// The tracks begin and end at rest (0 for shifts and turns, 1 for sizes), so the clip can lead
    /// back to standing without a jump.
    /// </summary>
    Clip BeHurt() => New("Damaged", 0.4f, hurts: true)
        .Shift("Root", [0, -12, -10, -5, 0], [0, 10, 0, 0, 0]).Turn("j_body", 0, 18, 10, -4, 0).Turn("j_top", 0, 14, -8, 5, 0)
        .Stretch("j_body", [1, 0.88f, 1.12f, 0.97f, 1], [1, 1.1f, 0.9f, 1.03f, 1])
        .Turn("j_r_arm", 0, -70, -40, -10, 0).Turn("j_l_arm", 0, 70, 40, 10, 0)
        .Clip;

    /// <summary>Hops once and lands on its back.</summary>
    Clip Fall() => New("Dead", 1, hurts: true)
        .Shift("Root", [0, -14, -30, -44, -50, -50, -50, -50], [0, 46, 56, 40, 58, 64, 62, 62]).Turn("Root", 0, 20, 52, 84, 94, 88, 90, 90)
        .Turn("j_top", 0, 12, 6, -10, 14, -6, 2, 0)
        .Stretch("j_body", [1, 0.9f, 0.96f, 1, 1.12f, 0.96f, 1.02f, 1], [1, 1.1f, 1.04f, 1, 0.9f, 1.04f, 0.98f, 1])
        .Turn("j_r_arm", 0, -60, -80, -70, -100, -84, -90, -90).Turn("j_l_arm", 0, 60, 80, 70, 100, 84, 90, 90)
        .Turn("j_r_foot", 0, 20, -20, 20, -20, 10, 0, 0).Turn("j_l_foot", 0, -20, 20, -20, 20, -10, 0, 0)
        .Clip;

    /// <summary>Clips show one face and hide the other, so both are there.</summary>
    BodyPart[] Pieces => field ??= [.. Draw().Parts.Select(static piece => piece with { IsAlternative = false }), StrongSign.For(Draw())];

    /// <summary>
    /// Made from all the pieces, the strong sign included, so the plain and the strong texture
    /// share one layout and the same figure can wear either.
    /// </summary>
    SheetPlan Plan => field ??= SheetPlan.Of(Pieces, FigureSheet.WideReach);

    /// <summary>
    /// Positions are those of the picture, with up as negative, even for bones below other bones.
    /// Shift in the clips counts upwards instead: Fall ends with Root turned by 90 and raised by
    /// 62, about half the width of the body, so that it lies on the floor. The faces have a bone
    /// each because New hides one by shrinking its bone to 0.
    /// </summary>
    FigureBone[] Bones => field ??=
    [
        new("Root", 0, 0),
        new("BalloonPosition", 0, -180),
        new("ShotPoint", ShotPoint),
        new("Root/j_body", JointOf("body")), new("Root/j_body/j_top", 0, -70),
        new("Root/j_body/j_top/j_face", JointOf("face")), new("Root/j_body/j_top/j_hurt", JointOf("face_hurt")),
        new("Root/j_body/j_l_arm", JointOf("arm_far")), new("Root/j_body/j_r_arm", JointOf("arm_near")),
        new("Root/j_l_foot", JointOf("foot_far")), new("Root/j_r_foot", JointOf("foot_near")),
    ];

    public override Figure Build(ClipTable? clips = null, Func<string, Func<Texture>, Texture>? painter = null)
    {
        var builder = new FigureBuilder("eraser", Bones, Plan);
        // The strong sign gets its place in the figure too, though the sheet painted below leaves
        // it out.
        foreach (var piece in Pieces)
            builder.Add(piece.Name, ChainOf(piece.Name));
        builder.AddPart("Body", Pieces.Select(static piece => piece.Name));
        return builder.Build(FigureShader.Material(FigureShader.Monster, "eraser", Plan.Size, Paint(false)), clips);
    }

    internal override Texture PaintStrong() => Paint(true);

    /// <summary>
    /// Leaves out only the sign, and only for the plain sheet; the plan is the same, so no other
    /// piece moves.
    /// </summary>
    Texture Paint(bool isStrong) => FigureSheet.Paint("eraser", Plan, Pieces.Where(piece => isStrong || piece.Name != StrongSign.Name));

    /// <summary>
    /// First throws when no piece has the name, so renaming a piece in Draw without changing Bones
    /// fails as soon as the bones are first needed.
    /// </summary>
    SKPoint JointOf(string piece) => Pieces.First(p => p.Name == piece).Joint;

    /// <summary>
    /// The body alone hangs on two bones, which lets it bend between j_body and j_top. The last
    /// case is meant for foot_far but takes any unknown name, so a new piece without a case here
    /// would silently follow the left foot.
    /// </summary>
    static string[] ChainOf(string piece) => piece switch
    {
        "body" => ["j_body", "j_top"],
        "face" => ["j_face"],
        "face_hurt" => ["j_hurt"],
        StrongSign.Name => ["j_top"],
        "arm_near" => ["j_r_arm"],
        "arm_far" => ["j_l_arm"],
        "foot_near" => ["j_r_foot"],
        _ => ["j_l_foot"],
    };

    static readonly Tone Rubber = new(0xFFF7F2, 0xE8C4C4);
    static readonly Tone Foot = new(0xF6B7AE, 0xBC3B48);

    /// <summary>
    /// The pieces are listed from back to front: the far arm before the body, the near arm after
    /// it. A joint is the point a piece turns about, so each arm has its joint at the first point
    /// of its limb, the shoulder.
    /// </summary>
    public override Puppet Draw() => new("eraser",
    [
        new("foot_far", new Cutout().Add(Rounded(14, -18, 30, 18, 9), Foot, shade: 4), new SKPoint(29, -14)),
        new("foot_near", new Cutout().Add(Rounded(-48, -18, 30, 18, 9), Foot, shade: 4), new SKPoint(-33, -14)),
        new("arm_far", new Cutout().Add(Limb(60, -52, 10, 82, -66, 11), Rubber, shade: 4), new SKPoint(60, -52)),
        new("body", Torso(), new SKPoint(0, -14)),
        .. MonsterFace.Parts(new SKPoint(24, -104), Face(), DrawFace, canvas => MonsterFace.Hurt(canvas, 3, 44, -104, 8, -83)),
        new("arm_near", new Cutout().Add(Limb(-40, -50, 10, -58, -30, 11), Rubber, shade: 4), new SKPoint(-40, -50)),
    ]);

    /// <summary>
    /// Covers x from -24 to 62 and y from -130 to -76; whatever DrawFace paints should stay within
    /// that.
    /// </summary>
    static SKPath Face() => Rounded(-24, -130, 86, 54, 0);

    static Cutout Torso() => new Cutout()
        .Add(Blob("-62,-14! 62,-14! 66,-60 62,-128! 44,-146 6,-142 -30,-150 -56,-138 -66,-112 -64,-60", 0.16f), Rubber, canvas =>
        {
            // The shaded corner runs past the outline of the rubber on purpose, so no pale gap is
            // left along the edge.
            canvas.Fill(Svg("M-66,-118 L-46,-126 L-40,-152 L-80,-152 Z"), Rgb(0xD9A9AE));
            canvas.Line("M-66,-117 L-47,-125 L-40,-150", Ink, 2.4f);
        }, 10)
        .Add("M-67,-74 L67,-70 L64,-10 L-64,-10 Z", Teal, canvas =>
        {
            // The band is 15 high from -44, so its lower edge is at -29; the two lines below trace
            // these edges and must move with it.
            canvas.Fill(-70, -44, 140, 15, Yuzu);
            canvas.Line(-70, -44, 70, -44, Ink, 2);
            canvas.Line(-70, -29, 70, -29, Ink, 2);
        }, 7);

    static void DrawFace(SKCanvas canvas)
    {
        // The eyes stand at 6 and 42, evenly about the face's joint at 24, so the face shrinks and
        // grows about the point between them.
        MonsterFace.Eye(canvas, 6, -104, 7.5f, 11);
        MonsterFace.Eye(canvas, 42, -104, 7, 11);
        // Both brows fall towards the middle, from -122 and -120 to -115, which makes it look
        // cross.
        canvas.Line("M-6,-122 L14,-115 M52,-120 L36,-115", Ink, 5);
        canvas.Line("M16,-86 Q24,-93 33,-86", Ink, 3.6f);
        MonsterFace.Cheek(canvas, -12, -90);
    }
}
