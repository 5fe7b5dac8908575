/*
 * Keeps one environment playing per category, each with two sources from the same bank: one for
 * the loop and one for occasional sounds, which a routine plays at random intervals. The list from
 * InitializeSoundEffectData has to be there before LoadEnvironment does anything. Stopping keeps
 * the entry, so that it can be restarted; only loading another environment into the category gives
 * the sources back.
 */
using System;
using System.Collections;
using System.Collections.Generic;
using Dravik;
using Engine;

namespace Yarv;

// What a place sounds like: a loop, and now and then something above it. Time of day and weather each have their own.
public sealed partial class SoundManager
{
    readonly AssetHolder<EnvironmentSoundList> environmentSounds = new();
    readonly Dictionary<string, PlayingEnvironment> playingEnvironments = [];

    /// <summary>Whether a story scene runs; occasional sounds end with it, until <see cref="PlayEnvironmentAll"/>.</summary>
    public Func<bool> IsPlayingEvent { get; set; } = () => false;

    /// <summary>Null until they are loaded.</summary>
    public EnvironmentSoundList? EnvironmentSounds => environmentSounds.Asset;

    /// <summary>Loads the list of environments; before that all is silent.</summary>
    public IWaitable InitializeSoundEffectData() => environmentSounds.Load(AssetPath.EnvironmentLoadSoundList.Address);

    /// <summary>
    /// The first entry with the name wins. Null means an unknown name or a list that isn't loaded
    /// yet.
    /// </summary>
    public EnvironmentSound? GetEnvironment(string environmentName)
    {
        if (EnvironmentSounds != null)
            foreach (var sound in EnvironmentSounds.List)
                if (sound.Name == environmentName)
                    return sound;
        return null;
    }

    /// <param name="category">"Time" or "Weather".</param>
    /// <param name="environmentName">Empty for silence.</param>
    public void LoadEnvironment(string category, string environmentName)
    {
        // A request made too early is dropped, not remembered, so the caller has to ask again.
        if (EnvironmentSounds == null || !Working)
            return;
        var isActive = true;
        if (playingEnvironments.TryGetValue(category, out var old))
        {
            // The same name again changes nothing: a running loop isn't cut, and a stopped one
            // stays stopped.
            if (old.Sound.Name == environmentName)
                return;
            // The new environment inherits whether occasional sounds were going on. If a scene had
            // ended them, they stay off until a restart, though the new loop begins regardless.
            isActive = StopEnvironment(category);
            old.Source.Release();
            old.SourceLoop.Release();
            playingEnvironments.Remove(category);
        }

        // By now the old environment is gone, so an empty or unknown name leaves the category
        // silent.
        if (GetEnvironment(environmentName) is not { } sound)
            return;
        var playing = playingEnvironments[category] = new PlayingEnvironment(sound, LoadEnvironment(sound), LoadEnvironment(sound));
        // As long as the fade-out of the loop it replaces, so one swells while the other dies
        // away.
        playing.SourceLoop.SetFadeInTime(1000);
        playing.Source.Play(sound.LoadedShotSound);
        PlayAny(playing.SourceLoop, sound.LoopSounds);
        if (isActive)
            playing.Shots = Run(PlayShots(playing));
    }

    /// <summary>Tells whether it was going on.</summary>
    public bool StopEnvironment(string category)
    {
        if (!playingEnvironments.TryGetValue(category, out var playing))
            return false;
        // Read before the routine is stopped, since the answer is about the state before this
        // call.
        var wasActive = playing.Shots is { Ended: false };
        playing.Shots?.Stop();
        playing.Source.Stop();
        playing.SourceLoop.Stop();
        return wasActive;
    }

    public void RestartEnvironment(string category)
    {
        if (!Working || !playingEnvironments.TryGetValue(category, out var playing))
            return;
        playing.SourceLoop.Play();
        // Otherwise two routines would play shots on the same source.
        playing.Shots?.Stop();
        playing.Shots = Run(PlayShots(playing));
    }

    public void StopEnvironmentAll()
    {
        foreach (var category in playingEnvironments.Keys)
            StopEnvironment(category);
    }

    public void PlayEnvironmentAll()
    {
        foreach (var category in playingEnvironments.Keys)
            RestartEnvironment(category);
    }

    static void PlayAny(ISoundSource source, string[] cues)
    {
        if (cues.Length > 0)
            source.Play(cues[Engine.Random.Int(0, cues.Length)]);
    }

    ISoundSource LoadEnvironment(EnvironmentSound sound)
    {
        var source = LoadQueSheet(SoundType.Environment, sound.AssetName);
        source.SetFadeOutTime(1000);
        return source;
    }

    IEnumerator PlayShots(PlayingEnvironment playing)
    {
        // Asked only before each pause, so a scene that begins during one still gets that shot
        // unless the routine is stopped. Once it has ended, only a restart or another environment
        // brings shots back.
        while (!IsPlayingEvent())
        {
            yield return Wait.Seconds(Engine.Random.Float(5, 10));
            while (playing.Source.IsLoading())
                yield return null;
            PlayAny(playing.Source, playing.Sound.OneShotSounds);
        }
    }

    /// <summary>The sources are one for occasional sounds and one for the loop.</summary>
    sealed record PlayingEnvironment(EnvironmentSound Sound, ISoundSource Source, ISoundSource SourceLoop)
    {
        public Routine? Shots { get; set; }
    }
}
