/*
 * Waits through TalkFilm until the film has reached a position in seconds, then gives it the
 * subtitle to write.
 */
using System.Collections;
using Engine;

namespace Yarv;

/// <summary>Writes a subtitle when the film has come so far.</summary>
public sealed class TalkEventMVSUBTITLE : TalkEventBase
{
    float position;
    float secondsEach;
    int gender;
    string text = "";

    public override IEnumerator Play()
    {
        yield return TalkFilm.WaitFor(Panel, position);
        // The wait also ends when the film is gone, so it is looked up again.
        if (Panel.PanelMovie.Alive() is { } film)
            film.PlaySubtitle(text, secondsEach, gender);
    }

    protected override void Setup(TalkLine line) =>
        (position, text, secondsEach, gender) = (line.Needed(3), line[4], line.Needed(5), (int)line.Needed(6));
}
