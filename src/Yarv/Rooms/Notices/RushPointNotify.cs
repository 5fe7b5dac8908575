/*
 * Shows the points from the room on the player's HUD, and leaves the notice unread while there is
 * none.
 */
using Sunderbow.MsgPack;
using Yarv.Proto.Game2room;

namespace Yarv.MMO.Room.API;

/// <summary>Points in the boss rush.</summary>
public static class RushPointNotify
{
    public static void OnReceive(Client sender, TqMsgPackReader reader)
    {
        if (LocalPlayer.Hud() is { } hud)
            hud.UpdatePointViewParam(reader.ReadModel<RushPointNotifyApiParam>());
    }
}
