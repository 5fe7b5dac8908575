/*
 * Has the panel show a background picture, lit or not, and takes it away again when the step is
 * released.
 */
using System.Collections;

namespace Yarv;

/// <summary>Scenery behind the people.</summary>
public sealed class TalkEventSETBGTEXTURE : TalkEventBase
{
    string picture = "";
    bool isLit;

    public override IEnumerator? Play() => WithoutTaps(Panel.SetBackGroundTexture(picture, isLit));

    public override void Release() => Panel.RemoveBackGroundTexture();

    protected override void Setup(TalkLine line) => (picture, isLit) = (line[TalkLine.Value], line.Flag(TalkLine.Param1));
}
