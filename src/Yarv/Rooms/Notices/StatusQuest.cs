using Sunderbow.MsgPack;
using Yarv.Proto.Game2room;

namespace Yarv.MMO.Room.API;

/// <summary>The player has come further in a quest.</summary>
public static class StatusQuest
{
    public static void OnReceive(Client sender, TqMsgPackReader reader) =>
        GlobalDataManager.I.QuestManager.UpdateQuestProgress(reader.ReadModel<StatusQuestApiParam>());
}
