using System.Text.RegularExpressions;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>A line of the notebook: what has to be done, and how much of it is.</summary>
public sealed partial class AdventureNotebookQuestTarget : Component
{
    static readonly Color DoneColour = new(0.5f, 0.5f, 0.5f);

    /// <summary>The box, and the tick in it.</summary>
    [Stored] public SceneObject CheckRoot;

    [Stored] public SceneObject CheckMarkRoot;
    [Stored] public Label Title;
    [Stored] public Label Count;

    /// <summary>Parts the line from the one above.</summary>
    [Stored] public SceneObject Separator;

    /// <param name="left">Isn't looked at when the quest is over.</param>
    public void Setup(TargetParam target, MasterOpenQuest quest, QuestState state, int left)
    {
        var isCleared = state == QuestState.Cleared;
        var done = isCleared ? target.TargetNum : target.TargetNum - left;
        var isDone = isCleared || target.TargetType != TargetType.DeliverItem && done >= target.TargetNum;
        var title = MessageManager.I.GetTitleMessage(target.TargetType, target.TargetValue, target.TargetNum, quest);
        CheckMarkRoot.Active = isDone;
        (Title.Text, Count.Text) = (isDone ? Tags().Replace(title, "") : title, $"{done}/{target.TargetNum}");
        if (isDone)
            Title.Colour = Count.Colour = DoneColour;
    }

    /// <summary>Where to take the quest, or to report it.</summary>
    public void SetupWay(MasterOpenQuest quest, bool isStart)
    {
        CheckRoot.Active = Count.Object.Active = false;
        Title.Text = isStart
            ? quest.StartType switch
            {
                QuestStartType.Talk => $"{Paint(quest.StartNpcId)}に話しかけよう！",
                QuestStartType.BoardTalk or QuestStartType.BoardPhone => "掲示板を確認しよう!",
                QuestStartType.Phone => "おんぶフォンを開いてみよう!",
                _ => "",
            }
            : quest.FinishType switch
            {
                QuestFinishType.Talk => $"{Paint(quest.FinishNpcId)}に報告しよう！",
                QuestFinishType.Phone => "おんぶフォンで報告しよう！",
                _ => "掲示板に報告しよう！",
            };
    }

    static string Paint(int npcId) => $"<color=#0000ff>{QuestHints.GetNPCName(npcId)}</color>";

    [GeneratedRegex("<.*?>")]
    private static partial Regex Tags();
}
