using System;
using System.Collections;
using System.Collections.Generic;
using Yarv.Proto.Game2room;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>The player's quests. There are none yet.</summary>
public sealed partial class QuestManager
{
    public List<UserOpenQuest> OpenQuestModels { get; } = [];

    /// <summary>The phone has its first quest to tell of.</summary>
    public bool HasFirstSmartphoneQuest() => false;

    /// <summary>Starts the talks that open quests wait for.</summary>
    public void CheckAndStartTalk(IReadOnlyList<UserOpenQuest> quests, Action? onComplete) => onComplete?.Invoke();

    public void UpdateQuestProgress(StatusQuestApiParam progress)
    {
    }

    /// <summary>A quest sends the player after that enemy.</summary>
    public bool IsQuestTargetEnemy(int enemyId) => false;

    public void UpdateTargetIcon()
    {
    }

    public void OnInitEnemySpawn(Character enemy)
    {
    }

    public IEnumerator LoadAreaFastTravelData(int provinceId)
    {
        yield break;
    }

    /// <summary>The threads of the phone, as they were fetched last.</summary>
    public QuestContactGroupListApiResponse? QuestContactGroupListResponse => null;

    public IEnumerator UpdateQuestContactGroupList(Action? onComplete = null)
    {
        onComplete?.Invoke();
        yield break;
    }

    public void Reset()
    {
    }
}
