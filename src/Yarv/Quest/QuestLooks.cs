using System.Collections.Generic;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>Quests come on four kinds of sheets.</summary>
public static class QuestLooks
{
    static readonly string[] Titles = ["メインクエスト", "キャラクエスト", "サブクエスト", "イベントクエスト"];

    extension(QuestCategory category)
    {
        /// <summary>0 for the main story, 1 for characters, 3 for events, 2 for all others. Pictures and colours stand in that order.</summary>
        public int Look => category switch
        {
            QuestCategory.Main or QuestCategory.Story => 0,
            QuestCategory.Chara => 1,
            QuestCategory.Event => 3,
            _ => 2,
        };

        public string Title => Titles[category.Look];
    }

    extension(MasterScenario scenario)
    {
        /// <summary>Currencies that it pays, but for money.</summary>
        /// <param name="isCleared">The player has played it before.</param>
        public List<GeneralItem> GetValues(bool isCleared) =>
        [
            .. Value(ItemSubCategory.Gold, isCleared ? 0 : scenario.Gold, scenario.ClearGold),
            .. Value(ItemSubCategory.GachaTicket, isCleared ? 0 : scenario.FirstGachaTicketNum, scenario.ClearGachaTicketNum),
            .. Value(ItemSubCategory.CoreTicket, isCleared ? 0 : scenario.TicketNum, scenario.ClearTicketNum),
        ];

        /// <inheritdoc cref="GetValues"/>
        public List<GeneralItem> GetThings(bool isCleared) => [.. isCleared ? [] : scenario.FirstRewards ?? [], .. scenario.ClearRewards ?? []];
    }

    extension(MasterOpenQuest quest)
    {
        /// <summary>What the quest is about: its first target. One without any is a visit.</summary>
        public TargetType Goal => quest.TargetParams is [var first, ..] ? first.TargetType : TargetType.TalkNpc;

        /// <summary>0 for crafting, 1 for fighting, 2 for all else.</summary>
        public int GoalLook => quest.Goal switch
        {
            TargetType.CraftRecipe or TargetType.AllCraft => 0,
            TargetType.Enemy or TargetType.AllEnemy or TargetType.GetRushPointTotal => 1,
            _ => 2,
        };

        public QuestIconType GetQuestIconType(QuestState state) => state == QuestState.Acceptable ? QuestIconType.QuestionMark : quest.Goal switch
        {
            TargetType.Enemy or TargetType.AllEnemy or TargetType.GetRushPointTotal => QuestIconType.Enemy,
            TargetType.CraftRecipe or TargetType.AllCraft => QuestIconType.Craft,
            _ => QuestIconType.Human,
        };

        /// <summary>What the player is told of the quest as it stands.</summary>
        public string GetFlavor(QuestState state, MasterScenario? scenario)
        {
            var text = quest.Flavor;
            if (state is QuestState.Reportable or QuestState.Clearable && !string.IsNullOrEmpty(quest.SubFlavor))
                text = quest.SubFlavor;
            else if (state == QuestState.Acceptable && scenario?.StartQuestId == quest.Id && !string.IsNullOrEmpty(scenario.Flavor))
                text = scenario.Flavor;
            return (text ?? "").Replace("\\n", "\n");
        }
    }

    static GeneralItem[] Value(ItemSubCategory type, int first, int later) =>
        first > 0 ? [ItemIds.Value(type, first)] : later > 0 ? [ItemIds.Value(type, later)] : [];
}
