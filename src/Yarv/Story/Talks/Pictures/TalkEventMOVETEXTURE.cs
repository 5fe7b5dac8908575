/*
 * Slides the scenery or the picture before it between two points read from the script line, in no
 * time at all if the talk is skipped.
 */
using System.Collections;
using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>Moves the scenery, or the picture before it.</summary>
public sealed class TalkEventMOVETEXTURE : TalkEventBase
{
    bool isBg;
    bool isAwaited;
    Vector2 from;
    Vector2 to;
    float duration;

    public override IEnumerator? Play()
    {
        // The move starts here in either case; isAwaited only decides whether the talk gets a
        // routine to wait for.
        var move = Panel.MoveTexture(isBg, from, to, IsSkip ? 0 : duration);
        return isAwaited ? WithoutTaps(WaitFor(move)) : null;
    }

    protected override void Setup(TalkLine line)
    {
        (isBg, isAwaited) = (line.Flag(TalkLine.Param1), line.Flag(TalkLine.Param2));
        (from, to, duration) = (new Vector2(line.Float(6), line.Float(7)), new Vector2(line.Float(8), line.Float(9)), line.Float(10));
    }

    static IEnumerator WaitFor(Tween move)
    {
        yield return move;
    }
}
