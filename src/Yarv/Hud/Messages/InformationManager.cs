using System;
using System.Collections.Generic;
using Engine;

namespace Yarv;

/// <summary>
/// The lines of information at the upper edge, one after the other. What can't be shown now waits, also for the next field.
/// </summary>
public sealed class InformationManager
{
    /// <summary>Seconds that the window must have been free before a line that waited comes.</summary>
    const double Pause = 3;

    readonly Queue<Message> messageQueue = new();
    PanelBattleInformationWindow? window;
    double freeSince = double.PositiveInfinity;

    /// <summary>Holds all lines back, as long as something else needs the place.</summary>
    public bool IsStopped
    {
        get;
        set
        {
            field = value;
            if (value)
                Stop();
        }
    }

    /// <param name="panel">The window of a new HUD.</param>
    public void Setup(PanelBattleInformationWindow panel)
    {
        window = panel;
        IsStopped = false;
        panel.OnEnded = PlayNext;
        panel.Object.Active = false;
        PlayNext();
    }

    /// <param name="sec">How long the line can be read.</param>
    /// <param name="onStart">Runs when it appears.</param>
    public void Play(string msg, InformationType type, float sec, JingleType jingle = JingleType.None, Action? onStart = null)
    {
        var message = new Message(msg, type, sec, jingle, onStart);
        if (IsPlayable())
            Show(message);
        else if (!IsWaiting(msg))
            messageQueue.Enqueue(message);
    }

    /// <summary>What was offered while the player was busy is of no use to him any more.</summary>
    public void ForgetOffers()
    {
        for (var left = messageQueue.Count; left > 0; left--)
            if (messageQueue.Dequeue() is { Type: not InformationType.Offer } other)
                messageQueue.Enqueue(other);
    }

    /// <summary>Ends the line that is shown. The next one comes after a pause.</summary>
    public void Stop()
    {
        freeSince = double.PositiveInfinity;
        if (window != null)
            window.Stop();
    }

    public bool IsPlaying => window != null && window.IsPlaying;

    /// <summary>That line is being shown.</summary>
    public bool IsSameMessageNow(string message) => window != null && window.IsPlaying && window.IsSameMessage(message);

    /// <summary>Runs each frame.</summary>
    public void OnUpdate()
    {
        if (messageQueue.Count == 0 || !IsPlayable())
            freeSince = double.PositiveInfinity;
        else if (double.IsPositiveInfinity(freeSince))
            freeSince = Clock.Time;
        else if (Clock.Time - freeSince >= Pause && !UIManager.I.IsTellingFieldName)     // the name stands in the same place
            PlayNext();
    }

    static string GetJingleName(JingleType type) => type switch
    {
        JingleType.Positive => Cues.GoodNews,
        JingleType.News => Cues.News,
        _ => Cues.BadNews,
    };

    bool IsPlayable()
    {
        if (window == null || window.IsPlaying || IsStopped || LocalPlayer.User() == null || LocalPlayer.IsInEvent)
            return false;
        return LocalPlayer.Hud() is { IsOpened: true, IsOpenedCoverScreenPanel: false } && !ScreenTransitionManager.I.IsFading
            && !PanelMatchingMain.IsCovered && !UIManager.I.HasOpenDialog;       // the line would pass behind them, unread
    }

    bool IsWaiting(string text)
    {
        foreach (var message in messageQueue)
            if (message.Text == text)
                return true;
        return false;
    }

    void PlayNext()
    {
        if (messageQueue.Count > 0 && IsPlayable())
            Show(messageQueue.Dequeue());
        else if (window != null)
            window.Object.Active = false;
    }

    void Show(Message message)
    {
        if (message.Jingle != JingleType.None)
            SoundManager.I.PlayOnce(SoundType.SE, GetJingleName(message.Jingle));
        window!.Object.Active = true;
        window.Play(message.Text, message.Type, message.Seconds);
        message.OnStart?.Invoke();
    }

    sealed record Message(string Text, InformationType Type, float Seconds, JingleType Jingle, Action? OnStart);
}
