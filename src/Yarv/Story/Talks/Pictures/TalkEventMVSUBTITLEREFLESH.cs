using System.Collections;
using Engine;

namespace Yarv;

/// <summary>Takes the subtitle away when the film has come so far.</summary>
public sealed class TalkEventMVSUBTITLEREFLESH : TalkEventBase
{
    float position;

    public override IEnumerator Play()
    {
        yield return TalkFilm.WaitFor(Panel, position);
        if (Panel.PanelMovie.Alive() is { } film)
            film.ClearSubtitle();
    }

    protected override void Setup(TalkLine line) => position = line.Needed(TalkLine.Param1);
}
