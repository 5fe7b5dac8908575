using System;
using System.Collections.Generic;
using Engine;

namespace Yarv.SampleWorld;

/// <summary>
/// How the parcel beasts move: all in the same way. They bob, draw back, and lunge; what comes of it, each has a timeline for.
/// </summary>
/// <param name="hurt">What a pose adds for one that is hurt.</param>
/// <param name="tell">The same before a blow.</param>
/// <param name="lunge">The pose of the blow itself.</param>
/// <param name="acts">The timeline of each attack by its place.</param>
sealed class BeastMotions(
    int monster, float muzzleX, float muzzleY, string hurt, string tell, string lunge, Func<BeastMotions, int, Timeline> acts, params FigureBone[] points)
    : MonsterFigure(monster, muzzleX, muzzleY, points)
{
    /// <summary>The moment of the blow in <see cref="Strike"/>.</summary>
    public const float Blow = 0.72f;

    const float BowTime = 2.6f;

    /// <summary>The pose of one that bows down now and then, so that its head can be reached. Empty for the others.</summary>
    public string Bowed { get; init; } = "";

    public override IEnumerable<Clip> States =>
    [
        Body.Act("Idle", 2, loops: true).At(0, "all y0 r1").At(1, "all y-9 r-1").Clip,
        Body.Act("Walk", 0.8f, loops: true).At(0, "all y0 r4").At(0.4f, "all y-8 r-3").Clip,
        Body.Act("TargetRight", 2, loops: true).At(0, "all y0 r-5").At(1, "all y-9 r-7").Clip,
        Body.Act("TargetLeft", 2, loops: true).At(0, "all y0 r5").At(1, "all y-9 r7").Clip,
        Body.Act("Charge", 0.2f, loops: true).At(0, $"{tell}; all x-3 w1.04 h.97").At(0.1f, $"{tell}; all x3 w1.06 h.95").Clip,
        Damaged(hurt),
        Body.Act("Dead", 1.4f).At(0, hurt).At(0.2f, $"{hurt}; all y-20 r-12").At(0.6f, $"{hurt}; all y20 r60").At(0.9f, $"{hurt}; all y30 r86").Hold(1.2f)
            .At(1.4f, $"{hurt}; all y30 r86 w.05 h.05").Clip,
    ];

    public override IEnumerable<Clip> Attacks =>
    [
        Body.Act(StrikeName, 1.6f).At(0).At(0.15f, $"{tell}; all r-9 w.97 h1.04").At(0.6f, $"{tell}; all r-14 w.94 h1.07").At(Blow, lunge).At(0.95f, lunge).At(1.2f, "all r-3").At(1.6f).Clip,
        Body.Act(StirName, 0.4f, loops: true).At(0, "all x-4 y-4 r-3").At(0.2f, "all x4 y-10 r3").Clip,
        .. Bowed.Length > 0 ? [Body.Act(BowName, BowTime).At(0).At(0.4f, Bowed).Hold(BowTime - 0.4f).At(BowTime).Clip] : Array.Empty<Clip>(),
    ];

    internal override Timeline Attack => AttackAt(0);

    string StrikeName => $"Beast{Id}Strike";

    string StirName => $"Beast{Id}Stir";

    string BowName => $"Beast{Id}Bow";

    internal override Timeline AttackAt(int place) => acts(this, place);

    /// <summary>Draws back and lunges, to the sound of it.</summary>
    internal Timeline Strike(Timeline? before = null) => (before ?? new Timeline()).Motion(StrikeName, 1.6f).Sound(0.15f, Cues.Creak).Sound(Blow - 0.04f, Cues.Swing);

    /// <summary>Bows down to whom it has struck at.</summary>
    internal Timeline Bow(Timeline before) => before.Motion(BowName, BowTime);

    /// <summary>Is at something else for so long.</summary>
    internal Timeline Stir(float seconds, Timeline? before = null) => (before ?? new Timeline()).Motion(StirName, seconds);

    /// <summary>The same until it is told to end, or so often at most.</summary>
    internal Timeline Until(float seconds, int most, Timeline before) => before.Motion(StirName, seconds, ActionFinishType.Loop, most);
}
