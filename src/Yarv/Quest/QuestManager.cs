using System;
using System.Collections.Generic;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>
/// The player's quests: which are open, how far they are, and what follows from it in the field and on the phone. The rows of quests and
/// stories come with the answers that name them; the first one of each id stays.
/// </summary>
public sealed partial class QuestManager
{
    /// <summary>The quest with which the phone is explained.</summary>
    public const int FirstSmartphoneQuestId = 110100101;

    /// <summary>The lesson on rides to quests. It plays after <see cref="QuestFastTravelTargetQuestId"/>.</summary>
    public const int QuestFastTravelEventId = 10001014;

    public const int QuestFastTravelTargetQuestId = 110100102;

    readonly Dictionary<int, MasterScenario> masterScenarios = [];
    readonly Dictionary<int, MasterOpenQuest> masterOpenQuests = new(5);

    /// <summary>Raised when a quest has come or was told anew.</summary>
    public event Action<UserOpenQuest>? OnAddQuest;

    /// <summary>Raised when some of a quest was done, or lost again.</summary>
    public event Action<UserOpenQuest>? OnUpdateQuest;

    /// <summary>Raised with the id of a quest that has gone.</summary>
    public event Action<int>? OnRemoveQuestId;

    /// <summary>One of each id, in the order in which they came.</summary>
    public List<UserOpenQuest> OpenQuestModels { get; } = new(8);

    /// <summary>Messages that the player hasn't read. Calls of quests are counted by the phone's button.</summary>
    public int EventBadgeCount { get; set; }

    /// <summary>The cursors of the open quests, while there is a field.</summary>
    internal static PanelTargetNavi? Navigation() =>
        UIManager.IsValid ? UIManager.I.PanelTargetNavi.Alive() : null;

    /// <summary>Null for a quest that no server has told of.</summary>
    public MasterOpenQuest? GetMasterOpenQuest(int questId) => masterOpenQuests.GetValueOrDefault(questId);

    /// <inheritdoc cref="GetMasterOpenQuest"/>
    public MasterScenario? GetMasterScenario(int scenarioId) => masterScenarios.GetValueOrDefault(scenarioId);

    public void UpdateMasterOpenQuest(List<MasterOpenQuest>? quests) => quests?.ForEach(UpdateMasterOpenQuest);

    public void UpdateMasterOpenQuest(MasterOpenQuest? quest)
    {
        if (quest is not null)
            masterOpenQuests.TryAdd(quest.Id, quest);
    }

    public void UpdateMasterScenario(List<MasterScenario>? scenarios) => scenarios?.ForEach(UpdateMasterScenario);

    public void UpdateMasterScenario(MasterScenario? scenario)
    {
        if (scenario is not null)
            masterScenarios.TryAdd(scenario.Id, scenario);
    }

    public UserOpenQuest? GetUserOpenQuest(int questId)
    {
        foreach (var quest in OpenQuestModels)
            if (quest.QuestId == questId)
                return quest;
        return null;
    }

    public bool CheckRequiredQuest(int questId) => GetUserOpenQuest(questId) is not null;

    /// <summary>Things have to be handed over at the end.</summary>
    public static bool IsDeliver(MasterOpenQuest master) => master.TargetParams.Exists(static target => target.TargetType == TargetType.DeliverItem);

    /// <summary>The player may give it up.</summary>
    public bool IsCancelable(UserOpenQuest quest) =>
        GetMasterOpenQuest(quest.QuestId) is { } master && GetMasterScenario(master.ScenarioId) is { IsCancelable: true };

    /// <summary>The phone has its first quest to tell of, and no other.</summary>
    public bool HasFirstSmartphoneQuest() => OpenQuestModels is [{ QuestId: FirstSmartphoneQuestId }];

    public void AddQuest(List<UserOpenQuest>? quests) => quests?.ForEach(AddQuest);

    /// <summary>A quest that is known already gets its latest state.</summary>
    public void AddQuest(UserOpenQuest? quest)
    {
        if (quest is null)
            return;
        CountHoldings(quest);
        var index = OpenQuestModels.FindIndex(known => known.QuestId == quest.QuestId);
        if (index < 0)
        {
            OpenQuestModels.Add(quest);
            if (Navigation() is { } navigation)
                navigation.AddQuestNavi(quest);
        }
        else
        {
            OpenQuestModels[index] = quest;
            if (Navigation() is { } navigation)
                navigation.UpdateCursor(quest);
            if (LocalPlayer.Hud() is { } hud && !SmartphoneButton.IsNeedAddQuestId(quest))
                hud.SmartphoneButton.EndCall(quest.QuestId);        // it was taken at a board
        }

        LogState(quest);
        UpdateExpiredCheck();
        UpdateTargetIcon();
        if (IsDone(quest) || quest.QuestState == QuestState.Acceptable)
            Announce(quest);
        OnAddQuest?.Invoke(quest);
    }

    public void RemoveQuest(UserOpenQuest quest) => RemoveQuest(quest.QuestId);

    public void RemoveQuest(int questId)
    {
        if (Navigation() is { } navigation)
            navigation.RemoveQuestNavi(questId);
        if (LocalPlayer.Hud() is { } hud)
        {
            hud.TargetDisplay.RemoveQuestId(questId);
            hud.SmartphoneButton.EndCall(questId);
        }

        if (OpenQuestModels.RemoveAll(quest => quest.QuestId == questId) > 0)
        {
            Log.Info($"Quest {questId} is over");
            OnRemoveQuestId?.Invoke(questId);
        }

        UpdateExpiredCheck();
        UpdateTargetIcon();
    }

    /// <summary>Takes the quests of a login. The field marks what they want when it is set up, and a call that was missed there rings again.</summary>
    public void SetResumeQuests(List<UserOpenQuest> quests)
    {
        quests.ForEach(CountHoldings);
        quests.ForEach(LogState);
        isStartCall |= OpenQuestModels.Count > 0 && quests.Find(IsDone) is { } done && GetMasterOpenQuest(done.QuestId)?.FinishType == QuestFinishType.Phone;
        OpenQuestModels.Clear();
        OpenQuestModels.AddRange(quests);
        isAlreadyExpiredQuest = false;
        UpdateExpiredCheck();
    }

    /// <summary>The stage goes away. Whatever was being told or reported ends, and gives back all that it held.</summary>
    public void Reset()
    {
        isAlreadyExpiredQuest = false;
        StopTalks();
        UpdateExpiredCheck(hitExpiredQuest: true);
    }

    static void LogState(UserOpenQuest quest) =>
        Log.Info($"Quest {quest.QuestId} is {quest.QuestState}, {string.Join(" and ", quest.QuestProgress)} to go");

    internal static bool IsDone(UserOpenQuest quest) => quest.QuestState is QuestState.Reportable or QuestState.Clearable;
}
