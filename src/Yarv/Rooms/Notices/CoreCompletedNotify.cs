/*
 * Passes the number of finished capsules to the badge on the player's HUD; a count of 0 or a
 * missing HUD changes nothing.
 */
using Sunderbow.MsgPack;
using Yarv.Proto.Game2room;

namespace Yarv.MMO.Room.API;

/// <summary>Capsules are ready to be opened.</summary>
public static class CoreCompletedNotify
{
    public static void OnReceive(Client sender, TqMsgPackReader reader)
    {
        var count = reader.ReadModel<CoreCompletedNotifyApiParam>().Num;
        if (count != 0 && LocalPlayer.Hud() is { } hud)
            hud.UpdateCompletedCoreBadge(count, false);
    }
}
