/*
 * Turns the person at a place to the left for "L"; any other text, even none, means not left.
 */
namespace Yarv;

/// <summary>Somebody turns round.</summary>
public sealed class TalkEventCHARADIR : TalkStep
{
    TargetPosition place;
    bool isLeft;

    protected override void Setup(TalkLine line) => (place, isLeft) = (line.Place(), line[TalkLine.Param1] == "L");

    protected override void Do() => Panel.SetCharacterDirection(place, isLeft);
}
