using System;
using Engine;
using Yarv;

namespace Vistrel.Actions.YarvEvent;

/// <summary>Dims the music, until another fade or the end of the event.</summary>
public sealed class FadeBGM : EventCall
{
    /// <summary>The volume in the end.</summary>
    [Stored] public FsmFloat StopSound = new();

    /// <summary>In seconds.</summary>
    [Stored] public FsmFloat Duration = new();

    protected override void Begin(Action onEnd) => EventManager.I.FadeMusic(StopSound.Value, Duration.Value, onEnd);
}
