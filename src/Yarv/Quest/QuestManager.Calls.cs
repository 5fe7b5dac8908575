using System;
using System.Collections;
using System.Collections.Generic;
using Yarv.MMO.Room.API;
using Yarv.Proto.Game2room;
using Yarv.WebAPI.Model;

namespace Yarv;

// What the player settles with the server: taking a quest, and bringing it to its end.
public sealed partial class QuestManager
{
    /// <summary>Seconds from the start of a quest until its cursors pop up.</summary>
    const float EffectDelay = 3;

    /// <summary>Begins without a logo.</summary>
    const int SilentQuestId = 110100503;

    /// <summary>The threads of the phone, as they were fetched last.</summary>
    public QuestContactGroupListApiResponse? QuestContactGroupListResponse { get; private set; }

    /// <param name="onComplete">Runs in any case.</param>
    public IEnumerator UpdateQuestContactGroupList(Action? onComplete = null) => NetworkManager.Request(new QuestContactGroupListApi(), answer =>
    {
        QuestContactGroupListResponse = answer;
        UpdateMasterOpenQuest(answer.MasterOpenQuests);
        UpdateMasterScenario(answer.MasterScenarios);
    }, onComplete: onComplete);

    /// <summary>What people have written to the player, by person.</summary>
    public List<UserMessageGroup> UserMessageGroups => QuestContactGroupListResponse?.UserMessageGroups ?? [];

    /// <summary>The player has read a message that belongs to no quest, and with it the earlier ones of that person.</summary>
    public IEnumerator ReadMessage(MessageLog log) => NetworkManager.Request(new QuestMessageReadApi { Param = { Ids = [log.Id] } }, answer =>
    {
        UpdateMasterOpenQuest(answer.MasterOpenQuests);
        UpdateMasterScenario(answer.MasterScenarios);
        QuestContactGroupListResponse?.UserMessageGroups = answer.UserMessageGroups ?? UserMessageGroups;
    });

    public QuestCall<QuestStartApiResponse> StartQuest(int questId, int npcId) => new(onStarted => Start(questId, npcId, onStarted));

    /// <param name="consumeItems">What the player hands over.</param>
    public QuestCall<QuestFinishApiResponse> FinishQuest(int questId, int npcId, List<ConsumeItem>? consumeItems = null) =>
        new(onFinished => Finish(questId, npcId, consumeItems, onFinished));

    /// <summary>Also shows the logo, and where the way leads.</summary>
    public IEnumerator StartQuestAndEffect(int questId, int npcId)
    {
        var start = StartQuest(questId, npcId);
        yield return start;
        if (start.Response is { } answer)
            PlayStartEffect(answer);
    }

    public static void PlayStartEffect(QuestStartApiResponse answer)
    {
        if (answer.UserOpenQuest.QuestId != SilentQuestId)
            UIManager.I.PlayQuestLogo(answer.ScenarioUpdateInfo);
        ShowWay(answer.UserOpenQuest.QuestId, EffectDelay);
    }

    /// <summary>Draws the player's eye to a quest that he has taken, and to where it leads.</summary>
    /// <param name="delay">In seconds.</param>
    public static void ShowWay(int questId, float delay)
    {
        if (LocalPlayer.Hud() is { } hud)
            hud.PlayQuestButtonEffect(questId, delay);
        if (Navigation() is { } navigation)
            navigation.QuestNaviButtonEffect(questId, delay);
    }

    /// <summary>Goes on with a quest that follows by itself, if there is one: with its talk, or with a call.</summary>
    public IEnumerator FinishAndStartQuest(QuestFinishApiResponse finished)
    {
        if (finished.MessageLog is not { } log || GetMasterOpenQuest(log.QuestId) is not { } next)
            yield break;
        if (next.StartType == QuestStartType.Phone)
            SetAndPlayOmbrPhoneCall(next.Id);
        if (next.StartType != QuestStartType.ForceTalk)
            yield break;
        yield return PlayTalk(log.MessageId);
        yield return StartQuestAndEffect(next.Id, next.StartNpcId);
    }

    /// <summary>Null if the quest has brought nothing. Money and star energy count as things.</summary>
    public ResultData? CreateResultData(MasterOpenQuest master, QuestFinishApiResponse answer)
    {
        if (answer.QuestReward is not { } reward)
            return null;
        List<GeneralItem> rewards = [.. reward.FirstRewards ?? [], .. reward.Rewards ?? []];
        AddValue(ItemSubCategory.Money, reward.Money);
        AddValue(ItemSubCategory.StarEnergy, reward.Brave);
        return rewards.Count == 0 ? null : new ResultData(
            GetMasterScenario(master.ScenarioId)?.Name ?? master.Name, master, rewards, answer.RewardBoxResults ?? [], answer.PresentItems ?? []);

        void AddValue(ItemSubCategory type, int amount)
        {
            if (amount > 0 && !rewards.Exists(item => item.Type == type))
                rewards.Add(ItemIds.Value(type, amount));
        }
    }

    IEnumerator Start(int questId, int npcId, Action<QuestStartApiResponse> onStarted)
    {
        var call = NetworkManager.Request(new QuestStartApi { Param = { NpcId = npcId, QuestId = questId } });
        yield return call;
        if (call.Response is not { } answer)
            yield break;
        if (!answer.IsSuccess)
        {
            TellRefusal(answer.PopupInformation, MessageKey.ERR_QUEST_START);
            yield break;
        }

        GlobalDataManager.I.ItemManager.UpdateItemsData(answer);
        UseOperationTicket.Send(answer.Tickets);
        TakeUser(answer.User, answer.CurrentGold);
        UpdateMasterOpenQuest(answer.MasterOpenQuests);
        UpdateMasterScenario(answer.MasterScenarios);
        TakeNews(answer.IsNewMessage, answer.MessageCount);
        PlacementObjectManager.I.UpdateAllNpc(answer.NpcPopups);
        AddQuest(answer.UserOpenQuest);
        onStarted(answer);
    }

    IEnumerator Finish(int questId, int npcId, List<ConsumeItem>? consumeItems, Action<QuestFinishApiResponse> onFinished)
    {
        yield return FlushData.SendAndWait(FlushType.Mission);      // what was done a moment ago counts, too
        var call = NetworkManager.Request(new QuestFinishApi
        {
            Param =
            {
                NpcId = npcId, QuestId = questId, ConsumeItems = consumeItems,
                UserCharacterId = LocalPlayer.MainChara() is { } player ? player.DataSet.UserCharacterId : 0,
            },
        });
        yield return call;
        if (call.Response is not { } answer)
            yield break;
        if (!answer.IsSuccess)
        {
            TellRefusal(answer.PopupInformation, MessageKey.ERR_QUEST_FINISH);
            yield break;
        }

        finishingQuestId = questId;
        GlobalDataManager.I.ItemManager.UpdateItemsData(answer);
        finishingQuestId = 0;
        UseOperationTicket.Send(answer.Tickets);
        TakeUser(answer.User, answer.CurrentGold);
        ReloadInfo.Send([ReloadType.Food]);
        UpdateMasterOpenQuest(answer.MasterOpenQuests);
        UpdateMasterScenario(answer.MasterScenarios);
        PlacementObjectManager.I.UpdateAllNpc(answer.NpcPopups);
        PlacementObjectManager.I.UpdateQuestBoards(answer.BoardPopups);
        TakeNews(answer.IsNewMessage, answer.MessageCount);
        LocalNotificationManager.I.UpdateNoLoginNotification(answer.CurrentAreaId);
        yield return GlobalDataManager.I.UpdateOpenFieldIds();

        AddQuest(answer.AddUserQuests);
        if (answer.AddUserQuests?.Exists(quest => quest.QuestId == questId) != true)       // one that can be done again at once stays
            RemoveQuest(questId);
        if (answer.IsReleaseScenario)
            PanelBattle.InformationManager.Play(MessageManager.QuestUpdateText(), InformationType.Info, 2, JingleType.Positive);
        onFinished(answer);
    }

    static void TakeUser(User? user, int gold)
    {
        if (user is not null && LocalPlayer.User() is { } player)
            player.UpdateUserModel(user, gold);
    }

    void TakeNews(bool isNewMessage, int count)
    {
        GlobalDataManager.I.EventCheckManager.IsNewMessage |= isNewMessage;
        EventBadgeCount = count;
    }

    /// <summary>The game no longer knows how the quest stands: the next login tells.</summary>
    static void TellRefusal(string? reason, MessageKey key) => UIManager.I.OpenDialog(
        string.IsNullOrEmpty(reason) ? MessageManager.I.Get(key) : reason, DialogType.Yes, static () => SceneManager.I.RebootTitle(false));
}
