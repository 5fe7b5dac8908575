namespace Yarv;

/// <summary>Somebody appears in the field or vanishes. He is there again when the talk ends.</summary>
public sealed class TalkEventFADECHARAINGAME : TalkFieldStep
{
    CommonEventAction.FadeType fade;
    float duration;
    Character? faded;

    protected override int LeastCells => 9;

    public override void Release()
    {
        if (faded != null && Controller.Charas.ContainsValue(faded!))
            faded!.FadeIn(0);
    }

    protected override void Read(TalkLine line) =>
        (fade, duration) = (line[TalkLine.Param1] == "1" ? CommonEventAction.FadeType.ONT : CommonEventAction.FadeType.IN, line.Float(7));

    protected override void Do(Character character)
    {
        faded = character;
        CommonEventAction.FadeChara(character, fade, IsSkip ? 0 : duration, null);
    }
}
