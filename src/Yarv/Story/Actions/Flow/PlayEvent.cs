using Engine;
using Yarv;

namespace Vistrel.Actions.YarvEvent;

/// <summary>Asks for another event. It begins when this one is over.</summary>
public sealed class PlayEvent : EventStep
{
    [Stored] public int EventID;

    /// <summary>This one is over now.</summary>
    [Stored] public FsmBool EndCurrentEvent = new();

    protected override void Do()
    {
        if (EndCurrentEvent.Value)
            EventManager.I.EndEvent(true);
        EventManager.I.PlayEvent(EventID);
    }
}
