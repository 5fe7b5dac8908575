/*
 * Passes place, zoom and duration to SetCamera, together with a character if the line names one.
 * Play either waits for the callback or starts the move and lets the talk go on; a skip makes the
 * duration 0.
 */
using System;
using System.Collections;
using System.Numerics;
using Dravik;
using Engine;

namespace Yarv;

/// <summary>Moves the view of the field.</summary>
public sealed class TalkEventMOVECAMERA : TalkEventBase
{
    string name = "";
    Vector2 place;
    float zoom;
    float duration;
    bool isLooking;
    bool isAwaited;
    CommonEventAction.PosType type;

    public override IEnumerator? Play()
    {
        Character? character = null;
        // An empty name is valid and passes on no character, but a name that Charas does not know
        // cancels the move.
        if (name.Length > 0 && (!Controller.Charas.TryGetValue(name, out character) || character == null))
            return null;
        if (isAwaited)
            return WithoutTaps(Move(character));
        Move(character, null);
        return null;
    }

    protected override void Setup(TalkLine line)
    {
        (isLooking, type, isAwaited) = (line.Flag(TalkLine.Param1), TalkPlaces.TypeOf(line[TalkLine.Param2]), line.Flag(TalkLine.Param3));
        // The name is optional and shifts the rest. With a cell 10, the name is in 6, the place in
        // 7 and 8, the zoom in 9 and the duration in 10; without it, the place starts at 6 and the
        // duration is in 9.
        var cell = 6;
        if (line.Holds(10))
            name = line[cell++];
        (place, zoom, duration) = (new Vector2(line.Float(cell), line.Float(cell + 1)), line.Float(cell + 2), line.Float(cell + 3));
    }

    IEnumerator Move(Character? character)
    {
        yield return new WaitForCallback(done => Move(character, done));
    }

    void Move(Character? character, Action? onEnd) =>
        CommonEventAction.SetCamera(character, type, place, zoom, IsSkip ? 0 : duration, isLooking, Ease.InOutQuad, onEnd);
}
