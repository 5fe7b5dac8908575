using System.Collections.Generic;
using System.Linq;
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv;

// What quests ask for, and where it comes from.
public sealed partial class QuestManager
{
    readonly Dictionary<int, MasterOpenQuest> masterOpenQuests = [];

    /// <summary>Null for a quest that the server hasn't told of.</summary>
    public MasterOpenQuest? GetMasterOpenQuest(int questId) => masterOpenQuests.GetValueOrDefault(questId);

    /// <summary>As the login tells them.</summary>
    public void SetOpenQuests(List<UserOpenQuest>? quests, List<MasterOpenQuest>? masters)
    {
        UpdateMasterOpenQuest(masters);
        OpenQuestModels.Clear();
        OpenQuestModels.AddRange(quests ?? []);
    }

    public void UpdateMasterOpenQuest(List<MasterOpenQuest>? quests)
    {
        foreach (var quest in quests ?? [])
            masterOpenQuests[quest.Id] = quest;
    }

    /// <summary>Its quests hang on every board.</summary>
    public static bool IsCommonBoard(int boardId) =>
        MasterDataManager.I.MasterGeneralParamLists.GetList(GeneralParamsGroupId.CommonBoardIds).Any(row => row.Val == boardId);

    /// <summary>Enemies that drop an item, always or for that quest.</summary>
    public static List<int> GetItemIdToDropEnemyIds(int itemId, int questId) =>
    [
        .. from route in MasterDataManager.I.MasterItemRoutes.GetListFromItemId(itemId)
           where route.TargetType == CraftMaterialHintType.EnemyDrop && (route.TargetArg3 == 0 || route.TargetArg3 == questId)
           select route.TargetArg2,
    ];

    /// <summary>What there is to collect that may hold an item.</summary>
    public static HashSet<int> ItemIdToRewardGroupIds(int itemId) =>
    [
        .. from route in MasterDataManager.I.MasterItemRoutes.GetListFromItemId(itemId)
           where route.TargetType == CraftMaterialHintType.Collect
           select route.TargetArg4,
    ];
}
