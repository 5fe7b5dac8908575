/*
 * Plays cues for one holder on an emitter that other holders may share, and keeps the latest
 * playback. Play and Release only queue their work through the manager: a start waits while the
 * cue sheet loads, and the share goes back once nothing loads or plays. From then on the source is
 * null, and calls no longer reach the emitter.
 */
using Engine;

namespace Yarv;

/// <summary>One holder's share of a source.</summary>
sealed class SoundSource(SoundManager manager, SoundSourceData source, string cueName) : ISoundSource
{
    SoundSourceData? source = source;
    string cueName = cueName;
    Playback? playback;
    Routine? waitPlay;
    float volume = 1;

    /// <summary>As it was when the sound began.</summary>
    float groupVolume = 1;

    float pitch;

    public void Play(string name)
    {
        cueName = name;
        Play();
    }

    public void Play()
    {
        // A start that still waits is dropped, so two calls during loading lead to one sound.
        waitPlay?.Stop();
        waitPlay = manager.WaitAction(IsLoading, PlayNow);
    }

    public void Stop()
    {
        waitPlay?.Stop();
        waitPlay = null;
        playback?.Stop();
    }

    /// <summary>
    /// Ends what other holders play on this emitter too.
    /// </summary>
    public void StopAll() => source?.Emitter.Stop();

    public bool IsLoading() => source is { IsLoading: true };

    public bool IsPlaying() => source is not null && (waitPlay is { Ended: false } || playback is { Playing: true });

    public bool IsLoop() => source is { Emitter.Looping: true };

    public void Release() => manager.WaitAction(() => IsPlaying() || IsLoading(), ReleaseNow);

    public string GetCueName() => cueName;

    public void SetCueName(string name) => cueName = name;

    public float GetVolume() => volume;

    /// <summary>
    /// Uses the group volume kept from the start, so muting the group later leaves a running sound
    /// alone: 0.5 in a group at 0.4 gives 0.2.
    /// </summary>
    public void SetVolume(float value)
    {
        volume = value;
        if (playback is not null)
            playback.Volume = value * groupVolume;
    }

    public void SetUse3D(bool use3d)
    {
        if (source is { Emitter: var emitter })
            emitter.Spatial = use3d;
    }

    public int GetGroupId() => source?.GroupId ?? -1;

    public void SetFadeOutTime(int milliseconds)
    {
        if (source is { Emitter: var emitter })
            (emitter.Fades, emitter.FadeOut) = (true, milliseconds);
    }

    public void SetFadeInTime(int milliseconds)
    {
        if (source is { Emitter: var emitter })
            (emitter.Fades, emitter.FadeIn) = (true, milliseconds);
    }

    public void SetPitch(float value) => pitch = value;

    bool IsSame(SoundSource other) => source?.CueSheet is { } sheet && sheet == other.source?.CueSheet && cueName == other.cueName;

    void PlayNow()
    {
        if (source is null)
            return;
        groupVolume = manager.VolumeManager.GetGroupVolume(source.GroupId);
        source.Emitter.Pitch = pitch;
        // An equal cue in the frame's list lends its playback instead of sounding twice; Stop or
        // SetVolume on either holder then acts on both.
        if (manager.PlayedInFrame.Find(IsSame) is { } twin)
        {
            playback = twin.playback;
            return;
        }

        playback = source.Play(cueName, volume: volume * groupVolume);
        manager.PlayedInFrame.Add(this);
    }

    void ReleaseNow()
    {
        if (source is { } held)
            manager.ResourceManager.Release(held);
        // A second queued release finds null, so the share is given back only once.
        source = null;
    }
}
