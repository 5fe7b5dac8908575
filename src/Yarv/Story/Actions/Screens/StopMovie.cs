/*
 * Stops the movie through its panel; if no panel is found, nothing happens.
 */
using Yarv;

namespace Vistrel.Actions.YarvEvent;

/// <summary>Ends the movie.</summary>
public sealed class StopMovie : EventStep
{
    protected override void Do()
    {
        if (UIManager.I.FindPanel<PanelMovie>() is { } movie)
            movie.StopMovie();
    }
}
