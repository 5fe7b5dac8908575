using System;
using Engine;

namespace Yarv.MMO;

/// <summary>Who waits for the answer to an operation. Whoever asks next takes his place, and a return to the title forgets him.</summary>
sealed class PendingAnswer<T>
{
    Action<T>? action;

    public PendingAnswer() => World.OnReload(() => action = null);

    public void Set(Action<T>? onReceive) => action = onReceive;

    public void Tell(T answer)
    {
        var told = action;
        action = null;
        told?.Invoke(answer);
    }
}
