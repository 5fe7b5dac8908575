/*
 * Holds the talk for the seconds in the value cell, or not at all during a skip.
 */
using System.Collections;
using Engine;

namespace Yarv;

public sealed class TalkEventWAIT : TalkEventBase
{
    float seconds;

    public override IEnumerator? Play() => IsSkip ? null : WithoutTaps(Rest());

    protected override void Setup(TalkLine line) => seconds = line.Float(TalkLine.Value);

    IEnumerator Rest()
    {
        yield return Wait.Seconds(seconds);
    }
}
