using System.Collections.Generic;
using Yarv.MMO.Room.API;
using Yarv.WebAPI.Model;

namespace Yarv;

// What the player settles with the server: taking a quest, and bringing it to its end.
public sealed partial class QuestManager
{
    public NetworkRequest<QuestStartApiResponse> StartQuest(int questId, int npcId) => NetworkManager.Request(
        new QuestStartApi { Param = { NpcId = npcId, QuestId = questId } }, answer =>
        {
            if (!answer.IsSuccess)
            {
                TellRefusal(answer.PopupInformation);
                return;
            }

            OpenQuestModels.RemoveAll(quest => quest.QuestId == questId);
            OpenQuestModels.Add(answer.UserOpenQuest);
            GlobalDataManager.I.ItemManager.UpdateItemsData(answer);
            PlacementObjectManager.I.UpdateAllNpc(answer.NpcPopups);
            UseOperationTicket.Send(answer.Tickets);
        });

    /// <param name="consumeItems">What the player hands over.</param>
    public NetworkRequest<QuestFinishApiResponse> FinishQuest(int questId, int npcId, List<ConsumeItem> consumeItems) =>
        NetworkManager.Request(new QuestFinishApi
        {
            Param =
            {
                NpcId = npcId, QuestId = questId, ConsumeItems = consumeItems,
                UserCharacterId = LocalPlayer.MainChara() is { } player ? player.DataSet.UserCharacterId : 0,
            },
        }, answer =>
        {
            if (!answer.IsSuccess)
            {
                TellRefusal(answer.PopupInformation);
                return;
            }

            OpenQuestModels.RemoveAll(quest => quest.QuestId == questId);
            OpenQuestModels.AddRange(answer.AddUserQuests ?? []);
            GlobalDataManager.I.ItemManager.UpdateItemsData(answer);
            PlacementObjectManager.I.UpdateAllNpc(answer.NpcPopups);
            PlacementObjectManager.I.UpdateQuestBoards(answer.BoardPopups);
            UseOperationTicket.Send(answer.Tickets);
        });

    static void TellRefusal(string? reason)
    {
        if (!string.IsNullOrEmpty(reason))
            UIManager.I.OpenDialog(reason, DialogType.Yes);
    }
}
