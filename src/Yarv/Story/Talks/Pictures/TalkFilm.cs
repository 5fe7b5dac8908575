using System.Collections;
using Engine;

namespace Yarv;

/// <summary>Waits for a film. Whoever skips the talk skips the film, too.</summary>
static class TalkFilm
{
    /// <param name="position">In seconds; the end if the film isn't that long.</param>
    public static IEnumerator WaitFor(PanelTalk panel, float position)
    {
        while (panel.PanelMovie.Alive() is { } film && film.IsPlaying() && film.GetCurrentMoviePosition() < position)
        {
            if (panel.TalkEventController.IsSkip)
                panel.StopMovie();
            yield return null;
        }
    }
}
