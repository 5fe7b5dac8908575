using System.Collections;

namespace Yarv;

/// <summary>The talk goes on at another place of the field.</summary>
public sealed class TalkEventCHANGETALKSTARTPOS : TalkEventBase
{
    int marker;

    public override IEnumerator Play() => WithoutTaps(TalkPlaces.MoveTo(marker, isWalking: false));

    protected override void Setup(TalkLine line) => marker = line.Int(6);
}
