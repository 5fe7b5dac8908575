using System;
using Engine;
using Yarv;

namespace Vistrel.Actions.YarvEvent;

/// <summary>Dims the music, until another fade.</summary>
public sealed class FadeBGM : EventCall
{
    /// <summary>The volume in the end.</summary>
    [Stored] public FsmFloat StopSound = new();

    /// <summary>In seconds.</summary>
    [Stored] public FsmFloat Duration = new();

    protected override void Begin(Action onEnd)
    {
        EventManager.I.Remember(nameof(FadeBGM), StopSound.Value < 1 ? static () => SoundManager.I.BGMFade(1, 1) : null);
        SoundManager.I.BGMFade(StopSound.Value, Duration.Value, onEnd);
    }
}
