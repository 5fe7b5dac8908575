using Engine;
using Yarv;

namespace Vistrel.Actions.YarvEvent;

/// <summary>Asks for another event. It begins when this one is over.</summary>
public sealed class PlayEvent : EventStep
{
    [Stored] public int EventID;

    /// <summary>This one is over now.</summary>
    [Stored] public FsmBool EndCurrentEvent = new();

    /// <summary>The other one is asked for first, so that the HUD doesn't show up in between.</summary>
    protected override void Do()
    {
        var events = EventManager.I;
        var isAgain = EventID == events.PlayingEventId;
        if (!isAgain)
            events.PlayEvent(EventID);
        if (EndCurrentEvent.Value)
            events.EndEvent(true);
        if (isAgain)
            events.PlayEvent(EventID);
    }
}
