using System;
using Engine;

namespace Yarv;

// Music and sounds that go with the event that plays.
public sealed partial class EventManager
{
    /// <param name="soundName">Empty for the end of the event's music.</param>
    public void PlaySound(SoundType type, string soundName, int groupId)
    {
        if (type != SoundType.BGM)
            playing?.PlaySound(type, soundName, groupId == SoundGroup.Default ? SoundGroup.Event : groupId);
        else if (soundName.Length == 0)
            SoundManager.I.StopBGM(1, 0.5f, EVENT_BGM_PRIORITY);
        else
            PlayBGM(soundName, EVENT_BGM_PRIORITY);
    }

    public static void PlayBGM(string bgmName, int priority) => SoundManager.I.RequestBGM(bgmName, 1, 0.5f, priority);

    /// <summary>The music of the field and its hour.</summary>
    public static void PlayEnvironmentSound()
    {
        if (StageManager.IsValid)
            StageManager.I.UpdateBGM(true);
    }

    public void StopSound(string soundName) => playing?.StopSound(soundName);

    /// <param name="onComplete">Runs at once if the event has no such sound.</param>
    public void FadeSound(string soundName, float endValue, float duration, Action? onComplete)
    {
        if (playing?.FindSound(soundName) is { } sound)
            Tween.To(sound.GetVolume, sound.SetVolume, endValue, duration).On(this).OnComplete(onComplete);
        else
            onComplete?.Invoke();
    }
}
