using System;
using Engine;
using Yarv;

namespace Vistrel.Actions.YarvEvent;

/// <summary>Changes how loud a sound of the event is.</summary>
public sealed class FadeSoundVolume : EventCall
{
    [Stored] public FsmString SoundName = new();

    /// <summary>The volume in the end.</summary>
    [Stored] public FsmFloat StopSound = new();

    /// <summary>In seconds.</summary>
    [Stored] public FsmFloat Duration = new();

    protected override void Begin(Action onEnd) =>
        EventManager.I.FadeSound(SoundName.Value!, StopSound.Value, EventManager.I.IsSkip ? 0 : Duration.Value, onEnd);
}
