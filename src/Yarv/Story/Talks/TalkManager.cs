using System;
using System.Collections;
using System.Numerics;
using Dravik;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>Tells stories in talks. The field makes way for them and comes back afterwards, however they end.</summary>
public sealed class TalkManager : Singleton<TalkManager>
{
    /// <summary>From a listener's feet down to the middle of the view.</summary>
    const float ViewDepth = 2;

    const float CameraTime = 0.3f;

    Routine? telling;

    static TalkManager() => World.OnReload(static () => I.InterruptPlayingTalk());

    public bool IsPlayingStory { get; private set; }

    /// <summary>Null until it has loaded, and after the end.</summary>
    public PanelTalk? Panel { get; private set; }

    /// <summary>The first lessons are over with the present talk.</summary>
    public bool EndsTutorial { private get; set; }

    /// <summary>A talk's script may end in an event, which then begins when the field is back.</summary>
    public int EventAtEnd { private get; set; }

    /// <summary>Tells a story. One without a script is over at once.</summary>
    /// <param name="onEnd">Runs when the field is back. A talk that is cut off tells nobody.</param>
    /// <param name="onStart">Gets the open panel.</param>
    /// <param name="fastStart">The stage doesn't slide in.</param>
    public void StartStory(int scenarioId, Action? onEnd = null, Action<PanelTalk>? onStart = null, bool fastStart = false)
    {
        if (!AssetManager.Has(AssetPath.StoryTalk.GetAssetBundleName(scenarioId)))
        {
            onEnd?.Invoke();
            return;
        }

        InterruptPlayingTalk();
        IsPlayingStory = true;
        telling = UIManager.I.Run(Tell($"talk_{scenarioId:D8}", onEnd, onStart, fastStart));
    }

    /// <summary>Tells a talk to whoever hasn't heard it yet.</summary>
    public IEnumerator TellOnce(int scenarioId)
    {
        var isNew = false;
        yield return new WaitForCallback(done => EventManager.I.CheckNotPlayVistrel(scenarioId, notPlayed =>
        {
            isNew = notPlayed;
            done();
        }));
        if (!isNew || LocalPlayer.MainChara() is not { } player)
            yield break;
        yield return TellAround(player, scenarioId);
        yield return EventManager.I.RegistVistrelHistory(new VistrelHistory { Id = scenarioId, IsRead = true });
    }

    /// <summary>The stage is taken away: the talk ends where it is.</summary>
    public void InterruptPlayingTalk()
    {
        var told = telling;
        telling = null;
        told?.Stop();
        (IsPlayingStory, EventAtEnd, EndsTutorial) = (false, 0, false);
    }

    /// <summary>The player's character stands above the talk's front.</summary>
    IEnumerator TellAround(Character player, int scenarioId)
    {
        using var camera = new TalkCamera();
        var middle = player.GetPosition2D() - new Vector2(0, ViewDepth);
        camera.MoveTo(middle, CameraTime, Ease.OutSine);
        StartStory(scenarioId);
        while (IsPlayingStory)
        {
            camera.Watch(middle);
            yield return null;
        }
    }

    IEnumerator Tell(string script, Action? onEnd, Action<PanelTalk>? onStart, bool fastStart)
    {
        (EventAtEnd, EndsTutorial) = (0, false);
        using (var mode = new TalkMode())
        {
            yield return mode.CloseHud();
            var visit = UIManager.I.ShowPanel<PanelTalk>(panel =>
            {
                (Panel, panel.FastOpenFrame) = (panel, fastStart);
                panel.Begin(script);
                onStart?.Invoke(panel);
            });
            try
            {
                yield return visit.Attend();
            }
            finally
            {
                Panel = null;
            }
        }

        (telling, IsPlayingStory) = (null, false);
        if (EndsTutorial)
            EventManager.I.EndTutorial();
        End(EventAtEnd, onEnd);
    }

    /// <summary>Whoever has asked for the talk goes on after the event that follows it, but an event that has told it has to end first.</summary>
    static void End(int eventAtEnd, Action? onEnd)
    {
        var isWithinEvent = EventManager.I.IsPlayingVistrelEvent;
        if (eventAtEnd == 0 || isWithinEvent)
            onEnd?.Invoke();
        if (eventAtEnd != 0)
            EventManager.I.PlayEvent(eventAtEnd, onFinish: isWithinEvent ? null : onEnd);
    }
}
