/*
 * Asks SoundManager to stop the music at the given priority, and holds the event while it fades.
 */
using System.Collections;
using Engine;
using Yarv;

namespace Vistrel.Actions.YarvEvent;

/// <summary>Gives up music.</summary>
public sealed class StopBGM : EventFlow
{
    /// <summary>In which it fades, in seconds.</summary>
    [Stored] public FsmFloat Duration = new();

    [Stored] public FsmInt Priority = new();

    protected override IEnumerator Play()
    {
        // A skip makes both the fade and the wait 0 seconds.
        var seconds = EventManager.I.IsSkip ? 0 : Duration.Value;
        SoundManager.I.StopBGM(seconds, 0.5f, Priority.Value);
        yield return Engine.Wait.Seconds(seconds);
    }
}
