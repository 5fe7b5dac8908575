using System.Collections;

namespace Yarv;

/// <summary>Begins a film. The talk goes on with its first picture.</summary>
public sealed class TalkEventPLAYVIDEO : TalkEventBase
{
    string movie = "";

    public override IEnumerator? Play() => movie.Length == 0 || IsSkip ? null : WithoutTaps(Panel.PlayMovie(movie));

    protected override void Setup(TalkLine line) => movie = line[TalkLine.Param1];
}
