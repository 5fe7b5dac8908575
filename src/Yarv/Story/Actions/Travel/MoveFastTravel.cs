using System;
using Engine;
using Yarv;

namespace Vistrel.Actions.YarvEvent;

/// <summary>Brings the player to a stop.</summary>
public sealed class MoveFastTravel : EventCall
{
    [Stored] public int TravelId;

    /// <summary>Without a ride.</summary>
    [Stored] public bool IsNoEventEffect;

    protected override bool CanBeSkipped => false;

    protected override void Begin(Action onEnd) => EventManager.MoveFastTravel(TravelId, IsNoEventEffect, onEnd);
}
