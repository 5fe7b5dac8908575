using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using Engine;
using Yarv.MMO;
using Yarv.Proto.Game2room;
using Yarv.WebAPI.Model;

namespace Yarv;

// How much is left of each target. The room counts what is done, the player's things tell what he holds: they come in any order, late and
// twice. What a quest has come to follows from the counts alone.
public sealed partial class QuestManager
{
    readonly List<UserOpenQuest> completeCoreQuests = [];

    /// <summary>Quests that were done when there was no HUD to tell it, as at the end of a boss rush.</summary>
    readonly HashSet<int> untoldQuestIds = [];

    Routine? coreRoutine;

    /// <summary>The quest that is being reported. What the player gives for it doesn't count as lost.</summary>
    int finishingQuestId;

    /// <summary>Capsules that lie in the field and wait for the player.</summary>
    public int DropCoreCount { get; set; }

    /// <summary>The room has counted. What it says of quests that the player doesn't have comes too early or too late.</summary>
    public void UpdateQuestProgress(StatusQuestApiParam progress)
    {
        if (GetUserOpenQuest(progress.QuestId) is not { } quest || quest.QuestState == QuestState.Acceptable
            || GetMasterOpenQuest(quest.QuestId) is not { } master)
            return;
        var counts = progress.Conditions ?? [];
        List<TargetParam> moved = [];
        foreach (var (index, target) in master.TargetParams.Index())
        {
            var isReached = target.TargetType == TargetType.Gimmick && quest.QuestProgress[index] == 0;
            if (IsHolding(target) || isReached || index >= counts.Count || counts[index] == quest.QuestProgress[index])
                continue;
            if (counts[index] < quest.QuestProgress[index])
                moved.Add(target);
            quest.QuestProgress[index] = counts[index];
        }

        if (moved.Exists(static target => target.TargetType == TargetType.TalkNpc))
            PlacementObjectManager.I.RequestAllNpcBalloonsUpdate();       // who has been talked to no longer calls

        var isDone = master.StateOf(quest.QuestProgress) != QuestState.Questing;
        foreach (var target in moved)
            ShowCount(quest, master, target, isDone && target == moved[^1]);
        if (isDone && master.FinishType == QuestFinishType.Phone && moved.Exists(static target => target.TargetType == TargetType.GetCore))
            WaitForCapsules(quest);
        UserOpenQuestProgressChange(quest);
        OnUpdateQuest?.Invoke(quest);
    }

    /// <param name="num">So many the player holds now.</param>
    public void UpdateQuestProgressItem(int itemId, int num)
    {
        foreach (var quest in OpenQuestModels.ToArray())
            UpdateHoldings(quest, target => target.TargetValue == itemId ? num : null);
    }

    public void UpdateAllQuestProgressItem()
    {
        foreach (var quest in OpenQuestModels.ToArray())
            UpdateHoldings(quest, static target => GlobalDataManager.I.ItemManager.GetAmount(target.TargetValue));
    }

    /// <summary>The player has got something that he only had to hold. The server remembers that for good.</summary>
    public void OwnItemClearCheck(UserOpenQuest quest, TargetParam target)
    {
        var index = GetMasterOpenQuest(quest.QuestId)!.TargetParams.IndexOf(target);
        var call = new QuestApplyCurrentStateApi { Param = { QuestId = quest.QuestId, TargetIndex = index } };
        UserOpenQuest? answer = null;
        GlobalDataManager.I.Run(NetworkManager.Request(call, response => answer = response.UserOpenQuest, onComplete: () =>
        {
            if (GetUserOpenQuest(quest.QuestId) is not { } present)
                return;
            if (answer is null)
                present.QuestProgress[index] = 1;       // the next change of the item asks again
            else
                present.QuestProgress = answer.QuestProgress;
            UserOpenQuestProgressChange(present);
        }));
    }

    /// <summary>Brings a quest's state in line with its counts, and tells all who care.</summary>
    public void UserOpenQuestProgressChange(UserOpenQuest quest)
    {
        if (quest.QuestState == QuestState.Acceptable || GetMasterOpenQuest(quest.QuestId) is not { } master)
            return;
        var before = quest.QuestState;
        quest.QuestState = master.StateOf(quest.QuestProgress);
        LogState(quest);
        UpdateTargetIcon();
        if (LocalPlayer.Hud() is { } hud)
            hud.QuestNaviInfomation.Renew(quest);
        if (quest.QuestState != before && IsDone(quest) && !completeCoreQuests.Contains(quest))
            Announce(quest);
    }

    /// <summary>The HUD has gone before it could tell that a quest is done. The next one does.</summary>
    public void TellLater(int questId) => untoldQuestIds.Add(questId);

    /// <summary>There is a HUD again. That of a dungeon would send the player to the exit, so it tells nothing that was done before.</summary>
    public void TellDoneQuests()
    {
        if (LocalPlayer.Hud() is not { } hud || MmoManager.I.CurrentRoomType == RoomType.Dungeon)
            return;
        foreach (var id in untoldQuestIds)
            if (GetUserOpenQuest(id) is { } quest && IsDone(quest) && GetMasterOpenQuest(id) is { } master)
                hud.TargetDisplay.SetUpdateTargetCount(quest, 0, master.Goal, isComplete: true, null, isCall: false, isStopEvent: true);
        untoldQuestIds.Clear();
    }

    static bool IsHolding(TargetParam target) => target.TargetType is TargetType.OwnItem or TargetType.DeliverItem;

    /// <summary>Tells on the HUD what is left of a target.</summary>
    void ShowCount(UserOpenQuest quest, MasterOpenQuest master, TargetParam target, bool isQuestDone)
    {
        if (LocalPlayer.Hud() is { } hud)
            hud.TargetDisplay.SetUpdateTargetCount(
                quest, quest.QuestProgress[master.TargetParams.IndexOf(target)], target.TargetType, isQuestDone, null,
                isCall: master.FinishType == QuestFinishType.Phone, isStopEvent: false);
        else if (isQuestDone)
            TellLater(quest.QuestId);
    }

    /// <summary>For a quest that comes anew. The server may not know yet what the room has given.</summary>
    void CountHoldings(UserOpenQuest quest)
    {
        if (quest.QuestState == QuestState.Acceptable || GetMasterOpenQuest(quest.QuestId) is not { } master)
            return;
        var isAsked = false;
        foreach (var (index, target) in master.TargetParams.Index())
        {
            if (!IsHolding(target) || target.TargetType == TargetType.OwnItem && quest.QuestProgress[index] == 0)
                continue;
            quest.QuestProgress[index] = System.Math.Max(target.TargetNum - GlobalDataManager.I.ItemManager.GetAmount(target.TargetValue), 0);
            if (target.TargetType != TargetType.OwnItem || quest.QuestProgress[index] > 0)
                continue;
            isAsked = true;
            OwnItemClearCheck(quest, target);
        }

        if (!isAsked)
            quest.QuestState = master.StateOf(quest.QuestProgress);
    }

    /// <param name="amountOf">How many the player holds of what a target asks for; null if that hasn't changed.</param>
    void UpdateHoldings(UserOpenQuest quest, Func<TargetParam, int?> amountOf)
    {
        if (quest.QuestState == QuestState.Acceptable || quest.QuestId == finishingQuestId || GetMasterOpenQuest(quest.QuestId) is not { } master)
            return;
        var (isChanged, isAsked) = (false, false);
        foreach (var (index, target) in master.TargetParams.Index())
        {
            if (!IsHolding(target) || target.TargetType == TargetType.OwnItem && quest.QuestProgress[index] == 0 || amountOf(target) is not { } amount)
                continue;
            var left = System.Math.Max(target.TargetNum - amount, 0);
            if (left == quest.QuestProgress[index])
                continue;
            quest.QuestProgress[index] = left;
            isChanged = true;
            ShowCount(quest, master, target, false);
            if (target.TargetType != TargetType.OwnItem || left > 0)
                continue;
            isAsked = true;
            OwnItemClearCheck(quest, target);
        }

        if (!isChanged)
            return;
        if (!isAsked)
            UserOpenQuestProgressChange(quest);
        OnUpdateQuest?.Invoke(quest);
    }

    /// <summary>The last capsule still lies in the field: the phone rings when it has been opened.</summary>
    void WaitForCapsules(UserOpenQuest quest)
    {
        completeCoreQuests.Add(quest);
        if (coreRoutine is not { Ended: false })
            coreRoutine = UIManager.I.Run(CheckingAllCoreBoxOpen());
    }

    IEnumerator CheckingAllCoreBoxOpen()
    {
        while (completeCoreQuests.Count > 0)
        {
            while (DropCoreCount > 0)
                yield return null;
            var quest = completeCoreQuests[0];
            completeCoreQuests.RemoveAt(0);
            if (!CheckRequiredQuest(quest.QuestId))
                continue;
            Announce(quest);
            if (GetMasterOpenQuest(quest.QuestId) is { } master && UIManager.I.PanelEventLog.Alive() is { } log)
                log.Entry(MessageManager.I.Get(MessageKey.QUEST_LOG_COMPLETE, master.Name));
            yield return null;
        }
    }
}
