using System.Collections;

namespace Yarv;

/// <summary>Scenery behind the people.</summary>
public sealed class TalkEventSETBGTEXTURE : TalkEventBase
{
    string picture = "";

    public override IEnumerator? Play() => WithoutTaps(Panel.SetBackGroundTexture(picture));

    public override void Release() => Panel.RemoveBackGroundTexture();

    protected override void Setup(TalkLine line) => picture = line[TalkLine.Value];
}
