/*
 * Sets up the boss for play: his row, skills and solid boxes, his clips, and a timeline for each
 * skill. AddTo hands AddSolid and Complete to the world builder; Complete links his flames to the
 * figure's parts and places. The clips are lines of text that pose the pieces from Draw, and
 * Turned writes the entry that swings him as one body. A skill is known by its place, which
 * AttackAt turns into a timeline, and that timeline names the clip to play. Clip times and
 * timeline times are written separately and must be kept in step.
 */
using System;
using System.Collections.Generic;
using System.Numerics;
using Engine;
using Yarv.WebAPI.Model;
using static Yarv.SampleWorld.MonsterContent;

namespace Yarv.SampleWorld;

/// <summary>
/// ハリボテ大王: a festival ball of newspaper and paint that was never opened. He hangs on two cords that are held far above him, and swings on them
/// as one piece. His eyes open wide and his cheeks turn before each blow; where it will come from, three ticks stand on the floor.
/// </summary>
sealed partial class MaskKing() : MonsterKind(Number, 90, -150, [
    new("Root/j_head/Shot_Point_mouth", 90, -150), new("EffectPoint", 0, -245),
    new(UpperPlace, 5, -402), new(LowerPlace, 0, -94),
])
{
    public const int Number = 2901;

    // The places of his skills.
    public const int Tongue = 0;
    /// <summary>
    /// The places count from 0 in the order of Skills, while the skills themselves are numbered
    /// from 1: Spit is place 1 and skill 2.
    /// </summary>
    public const int Spit = 1;
    public const int Great = 2;
    /// <summary>
    /// The swing on the cords, played by the clip MaskKingSwing. The looping clip named Charge is
    /// something else.
    /// </summary>
    public const int Charge = 3;
    public const int Roar = 4;

    /// <summary>Where his flames sit.</summary>
    const string UpperPlace = "Root/j_up/Place";

    /// <inheritdoc cref="UpperPlace"/>
    const string LowerPlace = "Root/j_low/Place";

    /// <summary>With his flames, and without the cords.</summary>
    static readonly Bounds Size = new(new Vector3(-1.6f, 0, 0), new Vector3(1.6f, 4.5f, 0));

    public override Monsters.Monster Row =>
        new(Number, "papier_mache_king", "ハリボテ大王", Monsters.StageProps, ElementType.Fire, Hp: 18000, Atk: 100, Def: 40, Drop: Materials.GoldOrigami)
        {
            Type = EnemyType.Boss, Scale = 180, Armour = 420, Ether = 100,
        };

    public override bool HasStrongOnes => false;

    public override int Voice => MonsterVoices.King;

    /// <summary>だん has a ruler made against him.</summary>
    public override (WeaponType Weak, WeaponType Borne) Weakness => (WeaponType.Sword, WeaponType.Glove);

    /// <summary>
    /// The order has to follow the places above. Only the third skill is charged, and its cast time
    /// is 5000 against 600 for the others.
    /// </summary>
    public override IReadOnlyList<MonsterSkill> Skills =>
    [
        new(Number, 1, "紙のベロ", Power: 100, Reach: 620, CastTime: 600) { Height = 700 },
        new(Number, 2, "花紙ふぶき", Power: 70, Reach: 1500, CastTime: 600) { Height = 700, Bullet = new(Speed: 700, Life: 2600, Cues.Toss, "effect/flame", Size: 1.1f) },
        new(Number, 3, "大だんえん", Power: 220, Reach: 1600, CastTime: 5000) { IsCharged = true, Effect = EffectType.Down },
        new(Number, 4, "大玉ゆらり", Power: 130, Reach: 900, CastTime: 600) { Height = 700, Effect = EffectType.Blow },
        new(Number, 5, "かんしゃく玉", Power: 0, Reach: 1600, CastTime: 600),
    ];

    /// <summary>
    /// Runs nothing of his own at once: the methods passed here are callbacks for the builder.
    /// </summary>
    public override void AddTo(WorldBuilder world) => Add<BigFace>(world, Number, AddSolid, BossMind.King, MonsterGraph.BuildWatching(), Complete);

    /// <summary>They hang on the bones, so that he is struck where he is seen.</summary>
    static void AddSolid(SceneObject body)
    {
        // The ball's box hangs on Root and the other two on the flames' places, so all of them
        // swing along with him.
        BossBody.AddBox(body, "Root", 2.7f, 2.5f);
        BossBody.AddBox(body, UpperPlace, 2.2f, 1);
        BossBody.AddBox(body, LowerPlace, 1.8f, 0.9f);
    }

    static void Complete(BigFace king, Figure figure)
    {
        // PartsOf looks up what is drawn by the group names given in Draw, while Place goes by
        // bone. A flame needs both, one to be shown or hidden and one for where it sits.
        var body = new BossBody(king, figure, Size);
        king.UpperFlames = body.PartsOf(UpperFire);
        king.LowerFlames = body.PartsOf(LowerFire);
        king.PartsBreakList =
        [
            body.Place((int)BigFace.PartsName.UpperFlame, UpperPlace), body.Place((int)BigFace.PartsName.LowerFlame, LowerPlace),
        ];
        king.DeathStandbyEffectId = Effects.Shower;
    }

    /// <summary>
    /// Shrinks the plain face to nothing and names face_tell by itself. +tell would bring the ticks
    /// on the floor as well, so a clip adds that only while it warns of a blow.
    /// </summary>
    const string Staring = "face w0 h0; face_tell; brow1 y-14 r-8; brow2 y-14 r8";
    /// <summary>
    /// The brows turn the opposite way from Staring, r14 and r-14 against r-8 and r8, so he looks
    /// helpless and not angry.
    /// </summary>
    const string Dizzy = "+hurt; brow1 r14; brow2 r-14";

    /// <summary>
    /// Appear starts 1100 units up, drops past his place to y46 and bounces once. In Charge the
    /// cheeks gain a quarter turn per key and end at 360, which looks like 0, so the loop has no
    /// seam. Dead trembles until 0.3 and switches to the +open pieces at 0.31, near enough to look
    /// like a burst; Hold then keeps him open to the end.
    /// </summary>
    public override IEnumerable<Clip> States =>
    [
        Act("Appear", 2.2f)
            .At(0, "all y-1100").At(0.5f, "all y46; head w1.1 h.86").At(0.68f, "all y-30; head w.95 h1.07; crown y-46 r-10").At(0.84f, "all y12; head w1.03 h.97; crown y2")
            .At(1, $"{Staring}; crown r-3").At(1.12f, $"{Staring}; tangue_out r-12 w.1; +out").At(1.24f, $"{Staring}; tangue_out r-14 w1.2; +out").Hold(1.7f)
            .At(1.84f, $"{Staring}; tangue_out r-8 w.1; +out").At(2.2f).Clip,
        Sway("Idle", "", ""),
        Sway("TargetRight", "head r-9; +up", "head r-7; +up"),
        Sway("TargetLeft", "head r7; +down", "head r5; +down"),
        Act("Charge", 0.4f, loops: true)
            .At(0, $"{Staring}; {Turned(0.6f)}; head w1.04 h.97; f_cheek1 w1.5 h1.5; f_cheek2 w1.5 h1.5")
            .At(0.1f, $"{Staring}; {Turned(-0.6f)}; head w1.07 h.95; f_cheek1 w1.6 h1.6 r90; f_cheek2 w1.6 h1.6 r-90; crown y-8")
            .At(0.2f, $"{Staring}; {Turned(0.6f)}; head w1.04 h.97; f_cheek1 w1.5 h1.5 r180; f_cheek2 w1.5 h1.5 r-180")
            .At(0.3f, $"{Staring}; {Turned(-0.6f)}; head w1.07 h.95; f_cheek1 w1.6 h1.6 r270; f_cheek2 w1.6 h1.6 r-270; crown y-8")
            .At(0.4f, $"{Staring}; {Turned(0.6f)}; head w1.04 h.97; f_cheek1 w1.5 h1.5 r360; f_cheek2 w1.5 h1.5 r-360").Clip,
        Act("Damaged", 3.4f)
            .At(0, $"{Dizzy}; {Turned(-6)}; crown y-70 r-30").At(0.5f, $"{Dizzy}; {Turned(5)}; head r12; crown y4 r14").At(1.1f, $"{Dizzy}; {Turned(-4)}; head r-12; crown r10")
            .At(1.7f, $"{Dizzy}; {Turned(3)}; head r10; crown r16").At(2.3f, $"{Dizzy}; {Turned(-2)}; head r-7; crown r8").At(2.9f, $"{Dizzy}; {Turned(1)}; head r4; crown r10")
            .At(3.05f, "crown y-16").At(3.4f).Clip,
        Act("Dead", 3.2f)
            .At(0, $"{Dizzy}; {Turned(-1)}").At(0.08f, $"{Dizzy}; {Turned(1)}; head w1.05 h1.05").At(0.16f, $"{Dizzy}; {Turned(-1)}; head w1.08 h1.08")
            .At(0.24f, $"{Dizzy}; {Turned(1)}; head w1.12 h1.12").At(0.3f, $"{Dizzy}; head w1.16 h1.16")
            .At(0.31f, "banner_open h.1; +open").At(0.5f, "half1_open r34; half2_open r-34; banner_open h1.1; crown_open x34 y-70 r20; +open")
            .At(0.7f, "half1_open r22; half2_open r-22; banner_open h.97; crown_open x30 y-6 r7; +open").At(0.9f, "half1_open r27; half2_open r-27; crown_open x30 y-10 r7; +open")
            .At(1.1f, "half1_open r25; half2_open r-25; crown_open x30 y-8 r7; +open").Hold(3.2f).Clip,
    ];

    /// <summary>
    /// Names and lengths must match AttackAt. Tongue and swing warn with +tell; the spit names
    /// ticks_tell alone, so that he keeps his plain face while his cheeks fill. The great blow
    /// starts out staring and the roar dizzy, so neither begins from rest. Where one piece replaces
    /// another, keys lie close together, as at 1.56 and 1.57 for the tongue.
    /// </summary>
    public override IEnumerable<Clip> Attacks =>
    [
        Act("MaskKingTongue", 2.1f)
            .At(0).At(0.12f, $"{Staring}; {Turned(-1.5f)}; head r-8; +tell").At(0.4f, $"{Staring}; {Turned(-2)}; head r-10; tangue w1.2 h1.2 r-20; f_cheek1 r220; f_cheek2 r220; +tell")
            .At(0.6f, $"{Staring}; {Turned(-2)}; head r-10; tangue w1.3 h1.3 r20; f_cheek1 r480; f_cheek2 r480; +tell")
            .At(0.85f, $"{Staring}; {Turned(-2.4f)}; head r-12; tangue w1.3 h1.3 r-20; f_cheek1 r720; f_cheek2 r720; +tell")
            .At(0.9f, $"{Staring}; {Turned(1)}; head r8; tangue_out r10 w.2; +out").At(0.98f, $"{Staring}; {Turned(1.5f)}; head r8; tangue_out r11 w1.45; +out")
            .At(1.15f, $"{Staring}; {Turned(1.5f)}; head r8; tangue_out r9 w1.35; +out").At(1.4f, $"{Staring}; {Turned(1)}; head r6; tangue_out r12 w1.38; +out")
            .At(1.56f, $"{Staring}; head r2; tangue_out r6 w.15; +out").At(1.57f, "head r2").At(2.1f).Clip,
        Act("MaskKingSpit", 2.4f)
            .At(0).At(0.12f, "head r-10; f_cheek1 w1.3 h1.3; f_cheek2 w1.3 h1.3; brow1 y-10; brow2 y-10; ticks_tell")
            .At(0.8f, "head r-16 w1.05 h1.05; f_cheek1 w2 h2; f_cheek2 w2 h2; brow1 y-16; brow2 y-16; ticks_tell")
            .At(0.88f, $"{Staring}; head r6").At(1, $"{Staring}; head r2").At(1.12f, $"{Staring}; head r8").At(1.26f, $"{Staring}; head r3").At(1.4f, $"{Staring}; head r9")
            .At(1.7f, "head r4; f_cheek1 w.9 h.9; f_cheek2 w.9 h.9").At(2.4f).Clip,
        Act("MaskKingSwing", 3.4f)
            .At(0).At(0.4f, $"{Staring}; {Turned(-9)}; head r-10; +tell").At(1.1f, $"{Staring}; {Turned(-11)}; head r-14; f_cheek1 r400; f_cheek2 r400; +tell")
            .At(1.4f, $"{Staring}; {Turned(2, 62)}; head r4").At(1.7f, $"{Staring}; {Turned(17, 40)}; head r14; crown y-20 r-12").At(2.2f, $"{Dizzy}; {Turned(3, 20)}; crown r8")
            .At(2.7f, $"{Dizzy}; {Turned(-3)}; head r-6; crown r12").At(3.1f, $"{Turned(1.5f)}").At(3.4f).Clip,
        Act("MaskKingGreat", 1.8f)
            .At(0, $"{Staring}; head w.9 h.9").At(0.25f, $"{Staring}; head w.84 h.84; f_cheek1 w1.6 h1.6; f_cheek2 w1.6 h1.6")
            .At(0.35f, $"{Staring}; head w1.2 h1.2; crown y-60").At(0.6f, $"{Staring}; head w1.12 h1.12; crown y-20").At(1, "head w.97 h.97").At(1.8f).Clip,
        Act("MaskKingRoar", 1.9f)
            .At(0, Dizzy).At(0.2f, $"{Dizzy}; head w.92 h.92").At(0.4f, $"{Staring}; {Turned(1)}; head r-10 w1.1 h1.1; crown y-30").At(0.6f, $"{Staring}; {Turned(-1)}; head r-14 w1.1 h1.1; crown y-20")
            .At(0.8f, $"{Staring}; {Turned(1)}; head r-10 w1.1 h1.1").At(1, $"{Staring}; {Turned(-1)}; head r-14 w1.1 h1.1").At(1.3f, $"{Staring}; head r-8").At(1.9f).Clip,
    ];

    /// <summary>
    /// Without a place given, he uses his tongue.
    /// </summary>
    internal override Timeline Attack => AttackAt(Tongue);

    /// <summary>
    /// The blows are set by the clips. The tongue hits at 0.94, while it shoots out between 0.9 and
    /// 0.98; the three papers leave at 0.9, 1.14 and 1.4, when the head nods; the swing strikes
    /// from 1.2, on its way forward, and is measured from Root. Any place without a case of its own
    /// gets the roar.
    /// </summary>
    internal override Timeline AttackAt(int place) => place switch
    {
        Tongue => new Timeline().Motion("MaskKingTongue", 2.1f).Sound(0.05f, Cues.Gathering).Sound(0.88f, Cues.Swing).Hit(0.94f, 0.5f, 5.6f, 1.1f, 2.35f, 0.62f),
        Spit => new Timeline().Motion("MaskKingSpit", 2.4f).Sound(0.05f, Cues.Gathering)
            .Shoot(0.9f, -4, Bullets.KingsPaper).Shoot(1.14f, -16, Bullets.KingsPaper).Shoot(1.4f, -32, Bullets.KingsPaper),
        Charge => new Timeline().Motion("MaskKingSwing", 3.4f).Sound(0.1f, Cues.Gathering).Sound(1.15f, Cues.Swing)
            .Hit(1.2f, 0.62f, 2.5f, 2.6f, 0, -0.1f, shakes: true, bone: "Root"),
        Great => new Timeline().Motion("MaskKingGreat", 1.8f).Call(0.05f, "SetBlarEffect", 0.5f).Sound(0.33f, Cues.Slap).Call(0.35f, "ShakeDisplay", (0.3f, 0.5f))
            .Effect(0.34f, Effects.Finale, 0, 2.1f).Hit(0.35f, 0.2f, 16, 9, 0, 2, shakes: true),
        _ => new Timeline().Motion("MaskKingRoar", 1.9f).Sound(0.3f, Cues.Roar).Call(0.4f, "ShakeDisplay", (0.2f, 0.8f)).Effect(0.35f, Effects.Anger, 0, 2.4f),
    };

    /// <summary>His skin is whole when he comes, and breaks once.</summary>
    internal override ClipWithHierarchyVisible.Pair[] PartsIn(string clip) => clip is "Appear" or "MaskKingRoar"
        ? [new() { TransformName = $"Body/{Crack}", IsVisible = clip == "MaskKingRoar" }]
        : [];

    /// <summary>The whole figure as it hangs when it has swung forward, or back, by so many degrees.</summary>
    /// <param name="lower">Units of cord that are let out.</param>
    static string Turned(float degrees, float lower = 0)
    {
        // The cords end at -1652 and Middle is at -245, which is 1407 apart: CordLength plus the
        // 127 between -372 and -245.
        const float length = CordLength + 127;
        // Shifting Middle along a circle and turning by the same angle equals a turn about the top
        // of the cords. For 17 degrees with 40 let out, x is 1407 × 0.2924 = 411.4 and y is 40 -
        // 61.5 = -21.5, which gives "all x411.4 y-21.5 r-17".
        var (sin, cos) = MathF.SinCos(degrees * MathF.PI / 180);
        return FormattableString.Invariant($"all x{length * sin:0.0} y{lower - length * (1 - cos):0.0} r{-degrees}");
    }

    /// <summary>
    /// One full swing in eight keys 0.4 apart; after 2.8 the loop leads back to the first. The
    /// first pose holds on the forward side and the second on the other. The tassel trails: at 0.8
    /// the body hangs straight while it is still at r4. For Idle both poses are empty, so its keys
    /// begin with an empty entry.
    /// </summary>
    Clip Sway(string name, string first, string second) => Act(name, 3.2f, loops: true)
        .At(0, $"{first}; {Turned(1.2f)}; b_lether r8; up h1.03; low h.97").At(0.4f, $"{first}; {Turned(0.8f)}; b_lether r7; up h.95 w1.03; low h1.05; beard1 r-2; beard2 r2")
        .At(0.8f, $"{first}; b_lether r4; up h1.05; low h.96").At(1.2f, $"{second}; {Turned(-0.8f)}; b_lether r-2; up h.96 w1.02; low h1.04")
        .At(1.6f, $"{second}; {Turned(-1.2f)}; b_lether r-8; up h1.04; low h.96; beard1 r2; beard2 r-2").At(2, $"{second}; {Turned(-0.8f)}; b_lether r-7; up h.95; low h1.05")
        .At(2.4f, $"{second}; b_lether r-3; up h1.05; low h.97").At(2.8f, $"{first}; {Turned(0.8f)}; b_lether r3; up h.96; low h1.03").Clip;
}
