using System.Collections;
using System.Collections.Generic;
using Yarv.WebAPI.Model;

namespace Yarv;

// Quests that begin, go on or end in an event.
public sealed partial class EventManager
{
    /// <summary>Their cursors pop up at the end of the event or talk, when there is a field to point at.</summary>
    readonly List<int> startQuestIDs = [];

    /// <summary>Does nothing for a quest that the player has.</summary>
    public IEnumerator StartQuest(int questId, int npcId)
    {
        var quests = GlobalDataManager.I.QuestManager;
        if (quests.GetUserOpenQuest(questId) is { QuestState: not QuestState.Acceptable })
            yield break;
        var start = quests.StartQuest(questId, npcId);
        yield return start;
        if (start.Response is null)
            yield break;
        CrashReporter.SetQuestId(questId);
        startQuestIDs.Add(questId);
    }

    /// <summary>The quest is over, and the player sees what it has brought.</summary>
    public IEnumerator FinishQuest(int questId, int npcId)
    {
        var quests = GlobalDataManager.I.QuestManager;
        var finish = quests.FinishQuest(questId, npcId);
        yield return finish;
        if (finish.Response is not { } answer || quests.GetMasterOpenQuest(questId) is not { } master
            || quests.CreateResultData(master, answer) is not { } result)
            yield break;
        using var screen = LendScreen();
        yield return QuestResultContent.OpenDialog(result).Attend();
    }

    /// <summary>Shows a quest that the player has. He can only read it.</summary>
    public IEnumerator OpenQuestInformation(int questId)
    {
        if (GlobalDataManager.I.QuestManager.GetUserOpenQuest(questId) is not { } quest)
            yield break;
        using var screen = LendScreen();
        yield return QuestInformationDialog.OpenDialog(quest, closeMode: true).Attend();
    }

    /// <summary>The player sees the field again.</summary>
    public void PointToStartedQuests()
    {
        if (!leftovers.HasFlag(EventLeftovers.TargetNavi) && QuestManager.Navigation() is { } navigation)
            foreach (var questId in startQuestIDs)
                navigation.QuestNaviButtonEffect(questId, 0);
        startQuestIDs.Clear();
    }
}
