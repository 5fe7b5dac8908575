using System;
using System.Collections;
using Dravik;
using Engine;
using Yarv.MMO;
using Yarv.Proto.Game2room;

namespace Yarv;

// Quests with a time limit. Once one of them has run out, only a new login tells how all of them stand.
public sealed partial class QuestManager
{
    Routine? expiredCheckRoutine;
    bool isAlreadyExpiredQuest;

    /// <summary>The time of an open quest has run out.</summary>
    public bool IsAlreadyExpiredQuest => isAlreadyExpiredQuest;

    /// <summary>The player doesn't know yet. Whoever has told him takes this back.</summary>
    public bool IsReloadDialogOpen { get; set; } = true;

    /// <summary>Waits for the quest that ends first.</summary>
    /// <param name="hitExpiredQuest">One whose time is over already counts, too.</param>
    void UpdateExpiredCheck(bool hitExpiredQuest = false)
    {
        if (isAlreadyExpiredQuest)
            return;
        expiredCheckRoutine?.Stop();
        expiredCheckRoutine = null;
        var next = DateTime.MaxValue;
        foreach (var quest in OpenQuestModels)
            if (quest.ExpireAt < next && (hitExpiredQuest ? TimeManager.HasLimit(quest.ExpireAt) : TimeManager.I.IsFuture(quest.ExpireAt)))
                next = quest.ExpireAt;
        if (next < DateTime.MaxValue)
            expiredCheckRoutine = GlobalDataManager.I.Run(StartExpiredCheck(next));
    }

    IEnumerator StartExpiredCheck(DateTime expiredAt)
    {
        do
            yield return null;
        while (TimeManager.I.UtcNow() < expiredAt);         // which also goes on while the machine sleeps
        isAlreadyExpiredQuest = true;
        while (MmoManager.I.CurrentRoomType != RoomType.Field || InputManager.I.IsLocked)
            yield return null;
        if (IsReloadDialogOpen)
            yield return new WaitForCallback(done => UIManager.I.OpenDialog(MessageManager.I.Get(MessageKey.QUEST_EXPIRED), DialogType.Yes, done));
        IsReloadDialogOpen = true;
        SceneManager.I.RebootTitle(false);
    }
}
