/*
 * Shakes the characters, the ground, the screen's background and the view picture together through
 * TalkShake, unless the talk is skipped.
 */
using System.Collections;
using System.Numerics;

namespace Yarv;

/// <summary>Shakes the stage with all that is on it.</summary>
public sealed class TalkEventSHAKECAMERAOUTGAME : TalkEventBase
{
    Vector2 amplitude;
    float duration;
    bool fades;

    public override IEnumerator? Play() => IsSkip
        ? null
        : WithoutTaps(TalkShake.Play(
            [Panel.CharacterRoot, Panel.Ground.Picture.Transform, Panel.ScreenBg.Transform, Panel.ViewTexture.Transform], amplitude, duration, fades));

    /// <summary>
    /// Param2 multiplies both axes: 2 with (3, 4) gives an amplitude of (6, 8).
    /// </summary>
    protected override void Setup(TalkLine line) => (fades, amplitude, duration) = (
        line.Flag(TalkLine.Param1), line.Float(TalkLine.Param2) * new Vector2(line.Float(6), line.Float(7)), line.Float(TalkLine.Param3));
}
