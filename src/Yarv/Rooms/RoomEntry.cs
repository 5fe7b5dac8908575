using System;
using Engine;

namespace Yarv.MMO;

/// <summary>The way into a room's map, or into the field of it. All who need it wait for the same answer.</summary>
public sealed class RoomEntry(MmoClient room)
{
    Action? waiting;
    Routine? asking;

    public bool IsDone { get; private set; }

    /// <summary>Adds somebody who waits, or tells him at once.</summary>
    public void Await(Action? onDone)
    {
        if (IsDone)
            onDone?.Invoke();
        else
            waiting += onDone;
    }

    /// <summary>Asks the room until it answers, unless that is under way already. A lost link ends the asking, not the waiting.</summary>
    /// <param name="silentTries">So often the room is asked again before the player hears of it.</param>
    public void Ask(Action send, int silentTries)
    {
        if (!IsDone && asking is not { Waiting: true })
            asking = MmoManager.I.Run(MmoManager.I.AskUntilAnswered(
                room, send, () => IsDone, MmoManager.DefaultClientTimeoutTime, silentTries, static () => SceneManager.I.RebootTitle(true)));
    }

    /// <summary>The room has answered.</summary>
    public void Complete()
    {
        IsDone = true;
        var told = waiting;
        waiting = null;
        told?.Invoke();
    }

    /// <summary>The player is out again.</summary>
    public void Reset()
    {
        IsDone = false;
        asking?.Stop();
    }

    /// <summary>Nobody waits any more: the room is left for good.</summary>
    public void Forget() => waiting = null;
}
