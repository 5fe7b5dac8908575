/*
 * Hands the panel a foreground picture with the position it starts from, and has the talk wait for
 * the panel's routine.
 */
using System.Collections;
using System.Numerics;

namespace Yarv;

/// <summary>A picture before everything else on the stage.</summary>
public sealed class TalkEventSETFGTEXTURE : TalkEventBase
{
    string picture = "";
    Vector2 start;

    public override IEnumerator? Play() => WithoutTaps(Panel.SetForeGroundTexture(picture, start));

    protected override void Setup(TalkLine line) => (picture, start) = (line[6], new Vector2(line.Float(7), line.Float(8)));
}
