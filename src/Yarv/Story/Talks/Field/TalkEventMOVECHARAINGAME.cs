/*
 * Walks the named character to a place through his MoveController and waits for the callback. The
 * place counts from himself, or from the player's start position if cell 11 is "1". A skip makes
 * the duration 0.
 */
using System.Collections;
using System.Numerics;
using Dravik;

namespace Yarv;

/// <summary>Somebody walks.</summary>
public sealed class TalkEventMOVECHARAINGAME : TalkEventBase
{
    string name = "";
    Vector2 place;
    float duration;
    bool hasSteps;
    bool endsLeft;
    bool isFromStart;

    public override IEnumerator? Play() =>
        Controller.Charas.TryGetValue(name, out var character) && character != null ? WithoutTaps(Walk(character)) : null;

    protected override void Setup(TalkLine line)
    {
        // A shorter line leaves the name empty, and Play then looks for nobody the script has
        // named.
        if (line.Cells.Length < 12)
            return;
        (name, place, duration) = (line[6], new Vector2(line.Needed(7), line.Float(8)), line.Float(9));
        (hasSteps, endsLeft, isFromStart) = (line.Flag(TalkLine.Param1, true), line[10] == "1", line[11] == "1");
    }

    IEnumerator Walk(Character character)
    {
        var type = isFromStart ? CommonEventAction.PosType.BY_PLAYER_START_POS : CommonEventAction.PosType.BY_SELF;
        // IsIgnoreY follows from the script's place, not from the converted one: (3, 0) sets it,
        // (3, 1) does not.
        yield return new WaitForCallback(done => character.MoveController.PlayAutoMove(
            new Vector3(CommonEventAction.ConvertPosition(character, place, type), 0),
            new MoveController.AutoMoveParam
            {
                Duration = IsSkip ? 0 : duration, CompleteDirectionLeft = endsLeft, IsPlayFootStepSE = hasSteps, IsIgnoreY = place.Y == 0,
            }, done));
    }
}
