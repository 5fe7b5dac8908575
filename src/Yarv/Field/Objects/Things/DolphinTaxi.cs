using System;
using System.Collections;
using Dravik;

namespace Yarv;

/// <summary>Takes the player away. It arrives at once yet.</summary>
public sealed class DolphinTaxi : BehaviourBase
{
    public void Setup()
    {
    }

    /// <summary>Steps of the ride.</summary>
    public IEnumerator MoveAction(Character rider, Action onComplete)
    {
        onComplete();
        yield break;
    }

    /// <summary>For a ride that the player has cut short.</summary>
    public void TaxiEndAction()
    {
    }
}
