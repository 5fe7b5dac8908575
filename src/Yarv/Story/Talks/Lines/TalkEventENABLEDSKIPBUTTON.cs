/*
 * Shows the skip button only for the exact word TRUE; anything else hides it.
 */
namespace Yarv;

public sealed class TalkEventENABLEDSKIPBUTTON : TalkStep
{
    bool isShown;

    protected override void Setup(TalkLine line) => isShown = line[TalkLine.Param1] == "TRUE";

    protected override void Do() => Panel.EnabledSkipButton(isShown);
}
