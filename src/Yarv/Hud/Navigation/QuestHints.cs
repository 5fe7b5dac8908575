/*
 * Builds the hint texts for a quest from its state, its master data and the navigation of the
 * moment. Callers first ask whether the quest's place can't be found, then pass that answer to the
 * message and progress methods, which don't work it out themselves. While a quest is under way,
 * message and progress both rest on the first target that isn't met, so they speak of the same
 * one. In a dungeon the message is a fixed notice and the progress is empty. Nothing is stored
 * here; the texts are made anew from the managers on each call.
 */
using System.Linq;
using System.Text.RegularExpressions;
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>Tells the player in words what a quest asks for now.</summary>
static partial class QuestHints
{
    static QuestManager Quests => GlobalDataManager.I.QuestManager;

    /// <summary>
    /// False without a navigation, and during the tutorial even inside a dungeon, so hints go on
    /// there as they do outside.
    /// </summary>
    static bool IsDungeon => QuestManager.Navigation() is { IsDungeon: true } && !EventManager.I.IsTutorial;

    /// <summary>What isn't taken yet keeps its name to itself.</summary>
    public static string GetTitle(UserOpenQuest quest) => quest.QuestState == QuestState.Acceptable
        ? "????"
        : Quests.GetMasterOpenQuest(quest.QuestId) is { } master ? Quests.GetMasterScenario(master.ScenarioId)?.Name ?? master.Name : "";

    /// <summary>The quest leads to a place, but none can be found from here.</summary>
    public static bool IsNotFoundQuestTarget(QuestNaviModel model)
    {
        var (quest, master) = (model.Quest, model.Master);
        // One cursor is enough to count as found. In a dungeon the answer is false too, as
        // GetMessage has its own notice for that.
        if (IsDungeon || model.IsFound)
            return false;
        // A quest that can go on without a place isn't reported as not found: one that starts or
        // finishes by phone, starts at the board, or has at least one unmet target without a
        // place.
        return quest.QuestState switch
        {
            QuestState.Acceptable => master.StartType is not (QuestStartType.Phone or QuestStartType.BoardTalk or QuestStartType.BoardPhone),
            QuestState.Questing => !master.TargetParams.Zip(quest.QuestProgress).Any(static target => target.Second != 0 && HasNoPlace(target.First)),
            _ => master.FinishType != QuestFinishType.Phone,
        };
    }

    /// <param name="naviData">That of another province, if the player looks at that one.</param>
    public static string GetMessage(UserOpenQuest quest, bool isNotFound, NaviData? naviData = null)
    {
        // Comes before the other cases, so a dungeon hides even a not-found result that the caller
        // passes in.
        if (IsDungeon)
            return "ダンジョン内のためナビが表示されません";
        var master = Quests.GetMasterOpenQuest(quest.QuestId);
        // When this province lacks the goal, the taxi is suggested. Otherwise a not-found quest
        // falls through to the advice to widen the area.
        if (isNotFound && QuestManager.Navigation() is { } navigation && navigation.QuestNotFoundProvince(quest, naviData))
        {
            // The master may still be null here, as it is only ruled out further down; the general
            // text then stands in.
            var goal = master is not null && QuestManager.IsDone(quest) ? GetReportMessage(master) : "ターゲットがこの地方にいません";
            return goal + "\nタクシーで別の地方を探してみましょう";
        }

        if (isNotFound)
            return "ターゲットは近くにいません。クエスト\nを進めて、探索可能エリアを増やしましょう。";
        // Checked after the not-found texts, which can do without a master.
        if (master is null)
            return "";
        return quest.QuestState switch
        {
            QuestState.Acceptable => master.StartType switch
            {
                QuestStartType.Talk => $"{GetNPCName(master.StartNpcId)}に話しかけてみよう！",
                QuestStartType.Phone => "おんぶフォンを開いてみよう!",
                QuestStartType.BoardTalk or QuestStartType.BoardPhone => "掲示板を確認しよう!",
                _ => "",
            },
            QuestState.Questing => FindTarget(quest, master) is var (target, _) ? GetTargetMessage(target, master) : "",
            QuestState.Clearable or QuestState.Reportable => GetReportMessage(master),
            _ => "",
        };
    }

    /// <summary>"2/3"; empty when there is nothing to count.</summary>
    public static string GetProgressText(UserOpenQuest quest, bool isNotFound) =>
        !IsDungeon && !isNotFound && quest.QuestState == QuestState.Questing && Quests.GetMasterOpenQuest(quest.QuestId) is { } master
        && FindTarget(quest, master) is var (target, rest)
            ? $"{target.TargetNum - rest}/{target.TargetNum}"
            : "";

    /// <summary>
    /// An id without an entry gives the text for an unknown NPC, not an error.
    /// </summary>
    public static string GetNPCName(int npcId) => MasterDataManager.I.MasterNpcs.Get(npcId)?.Name ?? "不明なNPC";

    /// <summary>It can be done anywhere, or there is nothing that a cursor could lead to.</summary>
    static bool HasNoPlace(TargetParam target) => target is { IsNavigate: true, NaviType: NaviType.None }
        || target.TargetType == TargetType.CraftRecipe && QuestManager.IsMissingRecipe(target)
        || target.TargetType is TargetType.ClearMultiDungeon or TargetType.ClearMultiDungeonGroup or TargetType.AllEnemy
            or TargetType.GetRushPointTotal or TargetType.AllCraft or TargetType.AllCollectItem;

    static string GetReportMessage(MasterOpenQuest quest) => quest.FinishType switch
    {
        QuestFinishType.Talk => $"{GetNPCName(quest.FinishNpcId)}に報告しよう！",
        QuestFinishType.Phone => "おんぶフォンで報告しよう！",
        _ => "掲示板に報告しよう！",
    };

    static string GetTargetMessage(TargetParam target, MasterOpenQuest quest)
    {
        // Only a recipe that the player lacks needs the detour below; other targets take the
        // common message. Its markup is cut out, so "<b>3</b>" becomes "3".
        if (target.TargetType != TargetType.CraftRecipe || !QuestManager.IsMissingRecipe(target))
            return Tags().Replace(MessageManager.I.GetTitleMessage(target.TargetType, target.TargetValue, target.TargetNum, quest), "");
        if (QuestManager.RecipeIdToScenarioItemRoute(target.TargetValue, target) is not { } route)
            return "このレシピを手にいれる方法がありません";
        // The route's first argument is used as a scenario id. If that scenario isn't under way,
        // the player is sent to the board; if it is, the text names it as the one to finish.
        if (!Quests.IsQuestingScenario(route.TargetArg1))
            return "掲示板からクエストを受けてレシピを手に入れよう";
        return Quests.GetMasterScenario(route.TargetArg1) is { } scenario ? $"[{scenario.Name}]\nをクリアしよう" : "";
    }

    /// <summary>The first that isn't met, and how much is left of it.</summary>
    static (TargetParam Target, int Left)? FindTarget(UserOpenQuest quest, MasterOpenQuest master)
    {
        // Progress counts down: the number is what is left, and 0 means met. Pairs go by position,
        // so with 0, 2, 5 the second target is returned with 2 left; if its TargetNum is 3,
        // GetProgressText shows "1/3". Zip ends at the shorter list.
        foreach (var target in master.TargetParams.Zip(quest.QuestProgress))
            if (target.Second != 0)
                return target;
        // On null the callers' tuple patterns don't match, and they fall back to an empty text.
        return null;
    }

    /// <summary>
    /// Lazy, so that a match ends at the first "&gt;" and the words between two tags stay.
    /// </summary>
    [GeneratedRegex("<.*?>")]
    private static partial Regex Tags();
}
