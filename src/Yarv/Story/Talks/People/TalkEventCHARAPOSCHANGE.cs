/*
 * Has the panel exchange the people at two places and waits for the returned tween only if the
 * third parameter is TRUE.
 */
using System.Collections;
using Engine;

namespace Yarv;

/// <summary>Somebody goes to another place, and whoever stands there comes to his.</summary>
public sealed class TalkEventCHARAPOSCHANGE : TalkEventBase
{
    TargetPosition from;
    TargetPosition to;
    bool isAwaited;

    /// <summary>
    /// The move begins even if it isn't awaited, because ChangePosition is called before isAwaited
    /// is tested.
    /// </summary>
    public override IEnumerator? Play() =>
        Panel.ChangePosition(from, to, IsSkip) is { } move && isAwaited ? WithoutTaps(Await(move)) : null;

    protected override void Setup(TalkLine line) =>
        (from, to, isAwaited) = (line.Place(TalkLine.Param1), line.Place(TalkLine.Param2), line[TalkLine.Param3] == "TRUE");

    static IEnumerator Await(Tween move)
    {
        yield return move;
    }
}
