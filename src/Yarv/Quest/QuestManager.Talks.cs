using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using Dravik;
using Engine;
using Yarv.MMO;
using Yarv.Proto.Game2room;
using Yarv.WebAPI.Model;

namespace Yarv;

// Quests that begin or end by themselves: with a talk wherever the player is, or with a call. The server decides which, one after the other,
// and each at a moment at which nothing else goes on.
public sealed partial class QuestManager
{
    readonly Queue<(int[] QuestIds, Action? OnComplete)> talkChecks = [];
    Routine? talks;
    Routine? boardVisit;
    Routine? afterCall;

    /// <summary>Rings as soon as there is a HUD again.</summary>
    bool isStartCall;

    /// <summary>The player has a moment for a talk, and has got all that he has won. The clock of a boss rush waits for nobody.</summary>
    static bool IsFreeForTalk => BattleSceneManager.IsValid && BattleSceneManager.I.IsPlaying
        && !BattleSceneManager.I.IsRushInProgress && !BattleSceneManager.I.IsRushOver && LocalPlayer.MainChara() != null
        && !LocalPlayer.IsInEvent && LocalPlayer.Hud() is not { IsCatching: true } && !InputManager.I.IsLocked && !CommonEventAction.IsPlayingEventOrTalk() && !GameCameraBase.CheckBossField();

    public void CheckAndStartTalk(UserOpenQuest quest, Action? onComplete = null) => CheckAndStartTalk([quest], onComplete);

    /// <summary>Starts the talks and calls that these quests wait for. Those that can't be had here come in the next field.</summary>
    /// <param name="onComplete">Runs when all have been told, or at once if there is none.</param>
    public void CheckAndStartTalk(IReadOnlyList<UserOpenQuest> quests, Action? onComplete)
    {
        RingIfWaiting();
        int[] ids = [.. quests.Where(GoesOnByItself).Select(static quest => quest.QuestId)];
        if (ids.Length == 0)
        {
            onComplete?.Invoke();
            return;
        }

        talkChecks.Enqueue((ids, onComplete));
        if (talks is not { Ended: false })
            talks = GlobalDataManager.I.Run(PlayTalks());
    }

    /// <summary>The player goes to a board, if he isn't at one.</summary>
    public void VisitBoard(BoardVisit visit)
    {
        if (boardVisit is not { Ended: false })
            boardVisit = GlobalDataManager.I.Run(visit.Play());
    }

    /// <summary>Takes the board away at once, with all that has opened over it.</summary>
    public void LeaveBoard() => boardVisit?.Stop();

    /// <summary>What the player has heard by phone has its end in the field, as long as he stays on this stage.</summary>
    public void GoOnAfterCall(IEnumerator news) => afterCall = GlobalDataManager.I.Run(news);

    /// <summary>The phone rings until the player answers. Without a HUD it does so later.</summary>
    public void SetAndPlayOmbrPhoneCall(int questId)
    {
        isStartCall = true;
        if (LocalPlayer.Hud() is { } hud)
            hud.SmartphoneButton.SetCall(questId);
        RingIfWaiting();
    }

    /// <summary>Tells a story over the field. Nothing for 0.</summary>
    public static IEnumerator PlayTalk(int messageId)
    {
        if (messageId == 0)
            yield break;
        var camera = CameraManager.I.MainCamera;
        using var curtain = FieldCurtain.Draw(nameof(QuestManager), fadeOutCharas: true);
        yield return new WaitForCallback(done => TalkManager.I.StartStory(messageId, done));
        if (camera == null)
            yield break;
        camera.SetGazed(null);
        (camera.FollowX, camera.FollowY) = (true, true);
        camera.DefaultScreenSize(1, Ease.InQuad);
    }

    bool GoesOnByItself(UserOpenQuest quest) => GetMasterOpenQuest(quest.QuestId) is { } master && quest.QuestState switch
    {
        QuestState.Acceptable => master.StartType is QuestStartType.ForceTalk or QuestStartType.ForcePhone,
        QuestState.Reportable or QuestState.Clearable => master.FinishType >= QuestFinishType.ForceTalk,
        _ => false,
    };

    /// <summary>The quest has got somewhere, and the player hears of it if it is of the kind that tells.</summary>
    void Announce(UserOpenQuest quest)
    {
        if (SmartphoneButton.IsNeedAddQuestId(quest))
            SetAndPlayOmbrPhoneCall(quest.QuestId);
        else
            CheckAndStartTalk(quest);
    }

    /// <summary>Calls that came while there was no HUD, or it was closed.</summary>
    public void RingIfWaiting()
    {
        if (!isStartCall || LocalPlayer.Hud() is not { IsOpened: true } hud)
            return;
        isStartCall = false;
        hud.SmartphoneButton.StartCall();
    }

    /// <summary>Nobody is told of what hasn't been played.</summary>
    void StopTalks()
    {
        talks?.Stop();
        LeaveBoard();
        afterCall?.Stop();
        talkChecks.Clear();
    }

    IEnumerator PlayTalks()
    {
        while (talkChecks.Count > 0)
        {
            while (!IsFreeForTalk)
                yield return null;
            var (ids, onComplete) = talkChecks.Dequeue();
            yield return CheckMessages([.. OpenQuestModels.Where(quest => ids.Contains(quest.QuestId) && GoesOnByItself(quest))]);
            onComplete?.Invoke();
        }
    }

    /// <param name="quests">Some may have been taken or reported since they were asked for.</param>
    IEnumerator CheckMessages(List<UserOpenQuest> quests)
    {
        if (quests.Count == 0)
            yield break;
        using var input = FieldInput.Lock(this);
        using var playerEvent = LocalPlayer.User()!.HoldEvent(false);
        var check = NetworkManager.Request(new QuestCheckMessageApi
        {
            Param = { StartQuestIds = IdsOf(static quest => !IsDone(quest)), FinishQuestIds = IdsOf(IsDone) },
        });
        yield return check;
        foreach (var log in check.Response?.MessageLogs ?? [])
            if (GetMasterOpenQuest(log.QuestId) is { } master && GetUserOpenQuest(log.QuestId) is { } quest && GoesOnByItself(quest)
                && IsDone(quest) == (log.QuestState != QuestState.Acceptable))
                yield return IsDone(quest) ? End(log, master) : Begin(log, master);

        List<int> IdsOf(Func<UserOpenQuest, bool> isWanted) => [.. quests.Where(isWanted).Select(static quest => quest.QuestId)];
    }

    IEnumerator Begin(MessageLog log, MasterOpenQuest master)
    {
        if (master.StartType == QuestStartType.ForcePhone)
        {
            yield return PlayPhoneTalk(log);
            yield break;
        }

        if (master.StartType != QuestStartType.ForceTalk || !CanTalkHere(isAnywhere: false))
            yield break;
        yield return PlayTalk(log.MessageId);
        yield return StartQuestAndEffect(master.Id, master.StartNpcId);
    }

    IEnumerator End(MessageLog log, MasterOpenQuest master)
    {
        if (master.FinishType is QuestFinishType.ForcePhone or QuestFinishType.AnywherePhone)
        {
            SetAndPlayOmbrPhoneCall(master.Id);
            yield break;
        }

        if (!CanTalkHere(master.FinishType == QuestFinishType.AnywhereTalk))
            yield break;
        yield return PlayTalk(log.MessageId);
        yield return Report(master, master.FinishNpcId, isPraised: static answer =>
            answer.ScenarioUpdateInfo.State == ScenarioUpdateType.Finish && !EventManager.I.IsTutorial);
    }

    /// <summary>Opens the phone, where the talk waits. It goes on when the player has heard it, or put the phone away.</summary>
    public static IEnumerator PlayPhoneTalk(MessageLog log)
    {
        if (LocalPlayer.Hud() is not { } hud)
            yield break;
        var isAnswered = false;
        (GlobalDataManager.I.CurrentLog, GlobalDataManager.I.ReservationAction) = (log, () => isAnswered = true);
        yield return hud.ForceOpenSmartPhone();
        while (!isAnswered && hud != null && (GlobalDataManager.I.ReservationAction is null || hud.IsOpenedCoverScreenPanel))      // it is taken with the call
            yield return null;
        (GlobalDataManager.I.CurrentLog, GlobalDataManager.I.ReservationAction) = (null, null);
    }

    static bool CanTalkHere(bool isAnywhere) => MmoManager.I.CurrentRoomType == RoomType.Field || isAnywhere;
}
