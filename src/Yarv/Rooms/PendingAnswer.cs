using System;
using System.Collections;
using Engine;
using Yarv.MMO.Room;

namespace Yarv.MMO;

/// <summary>Who waits for the answer to an operation. Whoever asks next takes his place, and a return to the title forgets him.</summary>
sealed class PendingAnswer<T>
{
    Action<T>? action;

    public PendingAnswer() => World.OnReload(() => action = null);

    public void Set(Action<T>? onReceive) => action = onReceive;

    /// <summary>Tells that answer if the room is lost, or has none in time.</summary>
    public IEnumerator GiveUp(Client room, T failure)
    {
        var asked = action;
        for (var end = Clock.RealTime + MmoManager.DefaultClientTimeoutTime; Clock.RealTime < end && room.IsConnected() && action == asked;)
            yield return null;
        if (action == asked)
            Tell(failure);
    }

    public void Tell(T answer)
    {
        var told = action;
        action = null;
        told?.Invoke(answer);
    }
}
