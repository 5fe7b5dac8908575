using System.Linq;
using System.Text.RegularExpressions;
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>Tells the player in words what a quest asks for now.</summary>
static partial class QuestHints
{
    static bool IsDungeon => UIManager.I.PanelTargetNavi != null && UIManager.I.PanelTargetNavi!.IsDungeon && !EventManager.I.IsTutorial;

    /// <summary>What isn't taken yet keeps its name to itself.</summary>
    public static string GetTitle(QuestNaviModel model) => model.Quest.QuestState == QuestState.Acceptable ? "????" : model.Master.Name;

    /// <summary>The quest leads to a place, but none can be found from here.</summary>
    public static bool IsLost(QuestNaviModel model) => !IsDungeon && !model.IsFound && NaviWay.Of(model.Quest, model.Master).Length > 0;

    public static string GetMessage(QuestNaviModel model)
    {
        if (IsDungeon)
            return "ダンジョン内のためナビが表示されません";
        if (IsLost(model))
            return "ターゲットは近くにいません。クエスト\nを進めて、探索可能エリアを増やしましょう。";
        var master = model.Master;
        return model.Quest.QuestState switch
        {
            QuestState.Acceptable => master.StartType switch
            {
                QuestStartType.Talk => $"{GetNPCName(master.StartNpcId)}に話しかけてみよう！",
                QuestStartType.Phone => "おんぶフォンを開いてみよう!",
                QuestStartType.BoardTalk or QuestStartType.BoardPhone => "掲示板を確認しよう!",
                _ => "",
            },
            QuestState.Questing => FindTarget(model) is var (target, _)
                ? Tags().Replace(MessageManager.I.GetTitleMessage(target.TargetType, target.TargetValue, target.TargetNum, master), "")
                : "",
            QuestState.Clearable or QuestState.Reportable => master.FinishType switch
            {
                QuestFinishType.Talk => $"{GetNPCName(master.FinishNpcId)}に報告しよう！",
                QuestFinishType.Phone => "おんぶフォンで報告しよう！",
                _ => "掲示板報告しよう！",
            },
            _ => "",
        };
    }

    /// <summary>"2/3"; empty when there is nothing to count.</summary>
    public static string GetProgressText(QuestNaviModel model) =>
        !IsDungeon && !IsLost(model) && model.Quest.QuestState == QuestState.Questing && FindTarget(model) is var (target, rest)
            ? $"{target.TargetNum - rest}/{target.TargetNum}"
            : "";

    static string GetNPCName(int npcId) => MasterDataManager.I.MasterNpcs.Get(npcId)?.Name ?? "不明なNPC";

    /// <summary>The first that isn't met, and how much is left of it.</summary>
    static (TargetParam Target, int Left)? FindTarget(QuestNaviModel model)
    {
        foreach (var target in model.Master.TargetParams.Zip(model.Quest.QuestProgress))
            if (target.Second != 0)
                return target;
        return null;
    }

    [GeneratedRegex("<.*?>")]
    private static partial Regex Tags();
}
