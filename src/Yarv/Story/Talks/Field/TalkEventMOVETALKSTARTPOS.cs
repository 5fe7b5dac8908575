using System.Collections;

namespace Yarv;

/// <summary>The player's character walks to another place, where the talk goes on.</summary>
public sealed class TalkEventMOVETALKSTARTPOS : TalkEventBase
{
    int marker;

    public override IEnumerator Play() => WithoutTaps(TalkPlaces.MoveTo(marker, isWalking: true));

    protected override void Setup(TalkLine line) => marker = line.Int(6);
}
