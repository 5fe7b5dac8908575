using System;
using Yarv.Proto.Game2room;

namespace Yarv.MMO.Room.API;

/// <summary>Leaves a room's map and stays in the room.</summary>
public static class ExitMap
{
    /// <summary>Doesn't wait for the room: the player is out at once.</summary>
    public static void Send(Client sender, Action? action = null)
    {
        if (MmoManager.IsSendable(sender))
            sender.SendReliable(new ExitMapApi { Param = { Main = sender.IsMain } });
        sender.LeaveMap();
        if (sender.IsMain)
            EnterMap.Forget();
        action?.Invoke();
    }
}
