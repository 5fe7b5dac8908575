using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using Engine;

namespace Yarv;

// Music: screens, battles and events ask for theirs, and the most important one plays.
public sealed partial class SoundManager
{
    public const int BATTLE_BGM_PRIORITY = 1;
    public const int BOSS_BGM_PRIORITY = 2;
    public const int BATTLE_EVENT_BGM_PRIORITY = 3;
    public const int TITLE_BGM_PRIORITY = 5;

    /// <summary>For screens with music of their own over that of the place.</summary>
    public const int SCREEN_BGM_PRIORITY = 10;

    /// <summary>Seconds of game time after which music that doesn't come is given up.</summary>
    const double LongestLoading = 30;

    readonly SortedList<int, string> requestBGMList = [];

    /// <summary>Where each music was when it last stopped, in milliseconds.</summary>
    readonly Dictionary<string, int> stops = [];

    SoundSourceData bgmSource = null!;
    CueSheet presetBGMCueSheet = null!;
    string playingBGMName = "";
    string requestBGMName = "";
    BGMChange nextChange;
    int lastFade;

    /// <summary>Music that was loaded beforehand, until it plays.</summary>
    CueSheet? fetchedBGM;

    /// <summary>
    /// Asks for music until <see cref="StopBGM"/>. The highest priority plays; fields and most screens ask with 0. One comes back to places and
    /// screens all the time, so their music goes on where it stopped. Fights and scenes begin theirs anew.
    /// </summary>
    /// <param name="crossFade">The old music fades while the new begins, and not before.</param>
    /// <param name="startTime">Seconds into the music.</param>
    public void RequestBGM(
        string? bgmName, float fadeOutSec, float fadeInSec, int priority = 0, bool crossFade = false, float startTime = 0)
    {
        if (string.IsNullOrEmpty(bgmName))
            requestBGMList.Remove(priority);
        else
            requestBGMList[priority] = bgmName;
        requestBGMName = requestBGMList.Values.LastOrDefault("");
        nextChange = new BGMChange((int)(fadeOutSec * 1000), (int)(fadeInSec * 1000), crossFade, (int)(startTime * 1000));
    }

    /// <summary>Gives up the priority's request. The times are for the music that comes back.</summary>
    public void StopBGM(float fadeOutSec, float fadeInSec, int priority = 0, bool crossFade = false, float startTime = 0) =>
        RequestBGM(null, fadeOutSec, fadeInSec, priority, crossFade, startTime);

    /// <summary>Begins to load music for <see cref="PlayBGM(CueSheet, float, float, int, bool, float)"/>, which takes it over.</summary>
    public CueSheet DownloadBGM(string bgmName) =>
        IsPreset(bgmName) ? presetBGMCueSheet : ResourceManager.CreateCueSheet(SoundType.BGM, bgmName);

    /// <summary>Asks for music as <see cref="RequestBGM"/>, but it plays whatever is more important, until the next request.</summary>
    public void PlayBGM(
        CueSheet cueSheet, float fadeOutSec, float fadeInSec, int priority = 0, bool crossFade = false, float startSec = 0)
    {
        ResourceManager.Release(fetchedBGM);
        fetchedBGM = cueSheet;
        var name = cueSheet.IsPreset ? TitleBGM : cueSheet.Name;
        RequestBGM(name, fadeOutSec, fadeInSec, priority, crossFade, startSec);
        requestBGMName = name;
    }

    public bool IsPlayingBGM() => playingBGMName.Length > 0;

    public bool IsPlayingBGM(string bgmName) => playingBGMName == bgmName;

    public bool IsRequestingBGM(int priority) => requestBGMList.ContainsKey(priority);

    public string GetRequestingBGMName(int priority) => requestBGMList.GetValueOrDefault(priority, "");

    /// <summary>In seconds.</summary>
    public float GetCurrentBGMTime() => bgmSource.Emitter.Position / 1000f;

    public float GetBGMVolume() => bgmSource.Emitter.Volume;

    /// <summary>
    /// Dims the music, also what comes next, until another fade. That one takes over at once, and the first only runs on for whoever waits
    /// for it. In silence nobody has to wait.
    /// </summary>
    public void BGMFade(float endValue, float duration, Action? onComplete = null)
    {
        var fade = ++lastFade;
        var isHeard = IsPlayingBGM();
        Tween.To(bgmSource.Emitter, e => e.Volume, (e, volume) => e.Volume = fade == lastFade ? volume : e.Volume, endValue, duration)
            .OnComplete(isHeard ? onComplete : null);
        if (!isHeard)
            onComplete?.Invoke();
    }

    /// <summary>Runs as long as the manager. Requests during a change wait for its end, and then only the last state counts.</summary>
    IEnumerator PlayBGM()
    {
        while (true)
        {
            while (playingBGMName == requestBGMName)
                yield return null;
            playingBGMName = requestBGMName;
            var change = nextChange;
            var emitter = bgmSource.Emitter;
            stops[emitter.Cue] = emitter.Position;
            (emitter.Fades, emitter.FadeOut, emitter.FadeIn) = (true, change.FadeOut, change.FadeIn);
            var sheet = FindBGM(playingBGMName);
            if (!change.CrossFade || sheet is null)
            {
                emitter.Stop();
                yield return WaitFade(emitter, change.FadeOut);
            }

            if (sheet is not null)
                yield return Change(emitter, sheet, change);
        }
    }

    /// <summary>Begins to load the music, so that it comes while the old one fades.</summary>
    CueSheet? FindBGM(string name)
    {
        var sheet = name.Length == 0 ? null : DownloadBGM(name);
        ResourceManager.Release(fetchedBGM);
        fetchedBGM = null;
        return sheet;
    }

    IEnumerator Change(SoundEmitter emitter, CueSheet sheet, BGMChange change)
    {
        for (var waited = 0.0; sheet.IsLoading && waited <= LongestLoading; waited += Clock.Delta)
            yield return null;

        if (sheet.IsLoading || sheet.Failed)
        {
            GiveUp(sheet);
            emitter.Stop();
            yield break;
        }

        var previous = bgmSource.CueSheet;
        bgmSource.CueSheet = sheet;
        bgmSource.Play(playingBGMName, change.StartTime == 0 && GoesOn(playingBGMName) ? stops.GetValueOrDefault(playingBGMName) : change.StartTime);
        if (change.CrossFade)
            yield return WaitFade(emitter, Math.Max(change.FadeOut, change.FadeIn));
        ResourceManager.Release(previous);
    }

    bool GoesOn(string bgmName) => bgmName == GetRequestingBGMName(0) || bgmName == GetRequestingBGMName(SCREEN_BGM_PRIORITY);

    /// <summary>Silence, until somebody asks for music again.</summary>
    void GiveUp(CueSheet sheet)
    {
        ResourceManager.Release(sheet);
        if (requestBGMName == playingBGMName)
            requestBGMName = "";
        playingBGMName = "";
    }

    static IEnumerator WaitFade(SoundEmitter emitter, int milliseconds)
    {
        for (var end = Clock.RealTime + milliseconds / 1000.0; emitter.Fading && Clock.RealTime < end;)
            yield return null;
    }

    /// <summary>How to pass to the next music; times in milliseconds.</summary>
    readonly record struct BGMChange(int FadeOut, int FadeIn, bool CrossFade, int StartTime);
}
