using System.Collections;
using Yarv;

namespace Vistrel.Actions.YarvEvent;

/// <summary>Lets the player see the movie to its end.</summary>
public sealed class WaitForMovieEnd : EventFlow
{
    protected override IEnumerator Play()
    {
        EventManager.I.StopSkip();
        while (UIManager.I.FindPanel<PanelMovie>() is { } movie && movie.IsPlaying())
            yield return null;
    }
}
