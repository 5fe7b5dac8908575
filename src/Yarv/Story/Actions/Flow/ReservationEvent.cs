using Engine;
using Yarv;

namespace Vistrel.Actions.YarvEvent;

/// <summary>Plays an event in the next field that the player comes to.</summary>
public sealed class ReservationEvent : EventStep
{
    [Stored] public int ReservationEventID;

    protected override void Do() => EventManager.I.ReservationEventId(ReservationEventID);
}
