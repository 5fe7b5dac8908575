using Engine;
using Yarv;

namespace Vistrel.Actions.YarvEvent;

/// <summary>Whoever stands before the player says a line, and the event waits for a tap.</summary>
public sealed class ShowEventMessage : EventStateAction
{
    [Stored] public string TalkMessage = "";
    [Stored] public int GenderId;
    [Stored] public string EyeName = "Joy";
    [Stored] public string MouthName = "Joy";
    [Stored] public bool IsLipSync = true;

    /// <summary>Seconds for which a second tap counts as part of the first.</summary>
    [Stored] public float ContinuousTapTime = 0.5f;

    PanelEventCharacter? panel;
    double lastTap;

    protected override void OnEnter()
    {
        var events = EventManager.I;
        if (!events.IsSkip && events.ShowEventMessage(TalkMessage, GenderId, IsLipSync, EyeName, MouthName) is { } shown)
        {
            (panel, lastTap, events.IsEnabledTouch) = (shown, double.NegativeInfinity, true);
            events.OnClickAction += OnTap;
        }
        else
            Finish();
    }

    protected override void OnExit() => EventManager.I.OnClickAction -= OnTap;

    void OnTap()
    {
        if (lastTap + ContinuousTapTime > Clock.RealTime || IsFinished)
            return;
        lastTap = Clock.RealTime;
        if (panel != null && panel.IsMessagePlaying)
            panel.SkipMessage();
        else
            Finish();
    }
}
