using System.Collections;
using Engine;
using Yarv;

namespace Vistrel.Actions.YarvEvent;

/// <summary>Takes the line below the movie away, when that has come so far.</summary>
public sealed class ClearMovieSubtitle : EventFlow
{
    /// <summary>Seconds into the movie.</summary>
    [Stored] public FsmFloat StartTime = new();

    protected override IEnumerator Play()
    {
        yield return PanelMovie.WaitFor(StartTime.Value);
        if (UIManager.I.FindPanel<PanelMovie>() is { } movie)
            movie.ClearSubtitle();
    }
}
