using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using Dravik;
using Engine;

namespace Yarv;

/// <summary>Loads a talk's script and plays its commands one after the other.</summary>
public sealed class TalkEventController(PanelTalk panel)
{
    const float MusicReturnTime = 1;

    static readonly char[] LineEnds = ['\n', '\r'];

    readonly List<TalkEventBase> events = [];
    readonly AssetPool assetPool = new();
    Action<bool>? onStopSkip;
    float? musicVolume;
    int position;
    bool isStarted;
    bool isReleased;

    public PanelTalk Panel => panel;

    /// <summary>Characters in the field, by the names that the script gives them.</summary>
    public Dictionary<string, Character> Charas { get; } = [];

    /// <summary>The player doesn't want to see the rest. Whoever can be done at once is.</summary>
    public bool IsSkip { get; private set; }

    /// <summary>How many lines will be said.</summary>
    public int TalkCount { get; private set; }

    /// <summary>How many have been said, the present one among them.</summary>
    public int NowTalkNum { get; set; }

    /// <summary>The present command and the next one are of a kind.</summary>
    public bool IsFollowedBySame => position < events.Count && position > 0 && events[position].GetType() == events[position - 1].GetType();

    /// <summary>The talk has come to its own end.</summary>
    public bool IsEnded { get; private set; }

    /// <summary>Runs when all commands have been released: characters in the field go last.</summary>
    public Action? OnReleaseLast { get; set; }

    /// <summary>The voice that speaks, or was the last one to do so.</summary>
    public ISoundSource? CurrentVoiceSource { get; set; }

    /// <summary>Cuts a script into its commands. Lines that begin with something else are notes.</summary>
    public static IEnumerable<TalkLine> Read(string text) =>
        text.Split(LineEnds).Select(static line => new TalkLine(line.Split(','))).Where(static line => TalkCommands.Has(line.Command));

    /// <summary>Plays a script from its load to the talk's end.</summary>
    public IEnumerator TalkStart(string fileName)
    {
        string? text = null;
        yield return assetPool.LoadAsset<TextAsset>(new("talk/" + fileName.ToLowerInvariant(), fileName + ".txt"), script => text = script.Text);
        if (text is null || !Open(text))
        {
            Log.Warning($"The talk {fileName} can't be told.");
            panel.Close();
            yield break;
        }

        while (events.Exists(static one => !one.IsSetupEnd))
            yield return null;
        panel.OnCompleteSetup();
        while (!isStarted)
            yield return null;
        while (position < events.Count)
            if (events[position++].Play() is { } steps)
                yield return steps;
        ExitTalkEvent();
    }

    /// <summary>The stage stands: the first line may begin.</summary>
    public void OnClick() => isStarted = true;

    /// <summary>Leaves out lines after the present one.</summary>
    public void JumpEvent(int jumpCount) => position += jumpCount;

    public void ExitTalkEvent()
    {
        (position, IsEnded) = (events.Count, true);
        StopSkip(true);
        panel.Close();
    }

    /// <param name="onStop">Hears whether the talk is over, too.</param>
    public void StartSkip(Action<bool> onStop)
    {
        (onStopSkip, IsSkip, isStarted) = (onStop, true, true);
    }

    /// <summary>There is something to be seen or answered. Nothing happens if the player doesn't skip.</summary>
    public void StopSkip(bool isExit)
    {
        if (!IsSkip)
            return;
        IsSkip = false;
        onStopSkip!(isExit);
    }

    /// <summary>The end of the talk brings the music back to where it is now, or will be.</summary>
    /// <returns>Its volume before the talk changed it.</returns>
    public float HoldMusicVolume() => musicVolume ??= SoundManager.I.GetBGMVolume();

    public void Release()
    {
        if (isReleased)
            return;
        isReleased = true;
        foreach (var one in events)
            one.Release();
        OnReleaseLast?.Invoke();
        if (musicVolume is { } volume && SoundManager.IsValid)
            SoundManager.I.BGMFade(volume, MusicReturnTime);
        CurrentVoiceSource.SafeStop();
        assetPool.Cleanup();
    }

    bool Open(string text)
    {
        var lines = Read(text).ToArray();
        try
        {
            var passedOver = 0;
            foreach (var line in lines)
            {
                var command = TalkCommands.Make(line.Command);
                events.Add(command);
                command.Setup(line, this);
                if (passedOver > 0)
                    passedOver--;
                else if (command is JumpEvent jump)
                    passedOver = jump.JumpCount;
                else if (command is TalkEventTALK)
                    TalkCount++;
            }
        }
        catch (FormatException fault)
        {
            Log.Warning(fault.Message);
            return false;
        }

        return lines.Length > 0;
    }
}
