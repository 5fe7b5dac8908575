using System.Collections;
using Engine;
using Yarv;

namespace Vistrel.Actions.YarvEvent;

/// <summary>Writes a line below the movie, when that has come so far.</summary>
public sealed class PlayMovieSubtitle : EventFlow
{
    [Stored] public string Subtitle = "";

    /// <summary>Seconds into the movie.</summary>
    [Stored] public FsmFloat StartTime = new();

    /// <summary>Seconds for each character.</summary>
    [Stored] public FsmFloat PlayDuration = new();

    /// <summary>Of the speaker.</summary>
    [Stored] public FsmInt GenderId = new();

    [Stored] public FsmVector2 Offset = new();

    protected override IEnumerator Play()
    {
        yield return PanelMovie.WaitFor(StartTime.Value);
        if (UIManager.I.FindPanel<PanelMovie>() is { } movie)
            movie.PlaySubtitle(Subtitle, PlayDuration.Value, GenderId.Value, Offset.Value);
    }
}
