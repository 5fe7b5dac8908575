/*
 * Adds the title ids from the room to the item manager as new ones, then has the UI play their
 * logos.
 */
using Sunderbow.MsgPack;
using Yarv.Proto.Game2room;

namespace Yarv.MMO.Room.API;

/// <summary>The player has earned titles.</summary>
public static class HonoraryTitleNotify
{
    public static void OnReceive(Client sender, TqMsgPackReader reader)
    {
        var ids = reader.ReadModel<HonoraryTitleNotifyApiParam>().Ids;
        GlobalDataManager.I.ItemManager.AddNewHonorayTitles(ids);
        UIManager.I.PlayGetTitleLogos(ids);
    }
}
