/*
 * Holds what the flames of the boss share: three faces on one paper shape, the clips that switch
 * between them, and the start of the attack timeline. A subclass gives its number, the name of its
 * picture and the name of its blowing clip, draws its resting face in DrawFace, and adds its own
 * shot to Blow.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using Engine;
using SkiaSharp;
using static Yarv.SampleWorld.Palette;
using static Yarv.SampleWorld.Shapes;

namespace Yarv.SampleWorld;

/// <summary>The face of a flame of <see cref="MaskKing"/>, who brings the fire.</summary>
abstract class Flame(int number, string picture, string blow) : MonsterKind(number, 30, 20)
{
    public override bool HasStrongOnes => false;

    public override int Voice => MonsterVoices.Paper;

    public override IEnumerable<Clip> States =>
    [
        Act("Idle", 1.1f, loops: true).At(0).At(0.55f, "face y-4 w1.04 h.95").Clip,
        Act("Damaged", 0.4f).At(0, "+hurt").At(0.1f, "face_hurt r-12; +hurt").At(0.2f, "face_hurt r12; +hurt").At(0.4f).Clip,
        Act("Dead", 0.3f).At(0, "+hurt").At(0.3f, "face_hurt w.1 h.1; +hurt").Clip,
    ];

    /// <summary>
    /// The name and the length 1.8 must match Blow. From 0.95 the keys name face_tell alone and
    /// shrink the plain face to nothing, which keeps the blowing mouth without the warning of
    /// +tell. The keys at 1.3 and 1.31 lie so close that the face changes at once.
    /// </summary>
    public override IEnumerable<Clip> Attacks =>
    [
        Act(blow, 1.8f)
            .At(0, "+tell").At(0.2f, "face_tell w1.2 h1.2; +tell").At(0.5f, "face_tell w1.15 h1.2 y-4; +tell").At(0.85f, "face_tell w1.4 h1.4; +tell")
            .At(0.95f, "face w0 h0; face_tell w1.1 h1.1 x10").At(1.3f, "face w0 h0; face_tell x4").At(1.31f).At(1.8f).Clip,
    ];

    /// <summary>Without the sparks.</summary>
    protected Timeline Blow => new Timeline().Motion(blow, 1.8f).Sound(0.2f, Cues.Crackle);

    public override Puppet Draw() => new(picture,
    [
        .. new (string Moment, Action<SKCanvas> Draw)[]
        {
            ("", DrawFace), ("_tell", DrawBlowing), ("_hurt", static c => MonsterFace.Hurt(c, -25, 25, 0, 10, 22)),
        }.Select(static face => new BodyPart($"face{face.Moment}", new Cutout().Draw(Rounded(-50, -36, 100, 76, 0), face.Draw))
        {
            // The resting face has an empty moment and is the normal piece; the others stay hidden
            // until a clip asks for them and then replace it.
            IsAlternative = face.Moment.Length > 0, InPlaceOf = face.Moment.Length > 0 ? "face" : "",
        }),
        MonsterFace.Ticks(84, 0, 90, 1.2f) with { On = "" },
    ]);

    protected abstract void DrawFace(SKCanvas canvas);

    static void DrawBlowing(SKCanvas canvas)
    {
        MonsterFace.Eye(canvas, -25, -4, 9, 12);
        MonsterFace.Eye(canvas, 25, -4, 9, 12);
        MonsterFace.Brows(canvas, -25, 25, -20, 11);
        canvas.Dot(0, 20, 12, 13, Ink);
        canvas.Dot(0, 23, 8, 8, Coral);
    }
}
