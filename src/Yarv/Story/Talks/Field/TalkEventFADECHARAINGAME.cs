namespace Yarv;

public sealed class TalkEventFADECHARAINGAME : TalkFieldStep
{
    CommonEventAction.FadeType fade;
    float duration;

    protected override int LeastCells => 9;

    protected override void Read(TalkLine line) =>
        (fade, duration) = (line[TalkLine.Param1] == "1" ? CommonEventAction.FadeType.ONT : CommonEventAction.FadeType.IN, line.Float(7));

    protected override void Do(Character character) => CommonEventAction.FadeChara(character, fade, IsSkip ? 0 : duration, null);
}
