using System;
using Engine;
using Yarv;

namespace Vistrel.Actions.YarvEvent;

/// <summary>Begins a movie, and goes on as soon as it can be seen.</summary>
public sealed class PlayMovie : EventCall
{
    [Stored] public string MovieName = "";

    protected override void Begin(Action onEnd)
    {
        EventManager.I.StopSkip();
        EventManager.I.PlayMovie(MovieName, onEnd);
    }
}
