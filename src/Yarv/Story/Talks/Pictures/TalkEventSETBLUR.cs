using System.Collections;

namespace Yarv;

/// <summary>Lets the field stand still behind the stage, or go on.</summary>
public sealed class TalkEventSETBLUR : TalkEventBase
{
    bool isOn;

    public override IEnumerator Play() => WithoutTaps(Change());

    protected override void Setup(TalkLine line) => isOn = line.Flag(TalkLine.Param1);

    IEnumerator Change()
    {
        yield return Panel.BlurScreen(isOn);
    }
}
