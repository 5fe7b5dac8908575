/*
 * Shows a logo chosen by its number and holds the talk until the UI manager calls back; a skipped
 * talk shows none.
 */
using System.Collections;
using Dravik;

namespace Yarv;

/// <summary>A large word over the stage.</summary>
public sealed class TalkEventPLAYLOGO : TalkEventBase
{
    LogoType type;

    public override IEnumerator? Play() => IsSkip ? null : WithoutTaps(Show());

    protected override void Setup(TalkLine line) => type = (LogoType)line.Int(TalkLine.Param1);

    IEnumerator Show()
    {
        yield return new WaitForCallback(done => UIManager.I.PlayLogo(type, false, null, done));
    }
}
