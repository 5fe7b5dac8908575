using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Engine;
using Yarv.MMO;
using Yarv.Proto.Game2room;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>The phone on the HUD. It rings for quests that begin or end by phone, and shows how many calls and messages wait.</summary>
public sealed class SmartphoneButton : Component
{
    const float CallTime = 5;
    const double Pause = 1;
    const double ShakeTime = 3;

    /// <summary>Seconds for which the light is on, and off.</summary>
    const double LightTime = 0.27;

    const int FirstCallLesson = 10001007;
    [Stored] public SceneObject LightImage;
    [Stored] public SceneObject BadgeFlame;
    [Stored] public Label BadgeNumText;

    readonly List<int> questIds = [];
    Tween? ringing;
    Action? onStopped;
    Routine? lesson;
    double callingUntil;
    bool isStartedTutorial;

    /// <summary>Quests that wait for the player to answer.</summary>
    public IReadOnlyList<int> QuestIds => questIds;

    /// <summary>It rings.</summary>
    public bool ForceCalling => ringing is { Playing: true };

    bool IsExplaining => lesson is { Ended: false };

    static QuestManager Quests => GlobalDataManager.I.QuestManager;

    /// <summary>The quest begins, or ends, with a call that the player hasn't answered.</summary>
    public static bool IsNeedAddQuestId(UserOpenQuest quest) => Quests.GetMasterOpenQuest(quest.QuestId) is { } master && quest.QuestState switch
    {
        QuestState.Acceptable => master.StartType == QuestStartType.Phone,
        QuestState.Reportable or QuestState.Clearable => master.FinishType == QuestFinishType.Phone,
        _ => false,
    };

    /// <summary>Rings if a quest waits. In dungeons there is no phone.</summary>
    public void StartCall()
    {
        if (questIds.Count == 0 || MmoManager.IsValid && MmoManager.I.CurrentRoomType == RoomType.Dungeon)
            return;
        UpdateBadge();
        var isFirst = Quests.HasFirstSmartphoneQuest();
        PlayCallingEffect(isFirst ? float.MaxValue : CallTime);
        if (isFirst && !EventManager.I.IsPlayingVistrelEvent)
            Explain();
    }

    public void SetCall(int questId)
    {
        if (!questIds.Contains(questId))
            questIds.Add(questId);
        UpdateBadge();
    }

    /// <param name="questId">0 for a message that belongs to no quest.</param>
    public void EndCall(int questId)
    {
        if (questIds.Remove(questId))
            StopCallingEffect();
        if (questId == 0)
            Quests.EventBadgeCount = System.Math.Max(Quests.EventBadgeCount - 1, 0);
        UpdateBadge();
    }

    /// <summary>Finds out anew which quests wait.</summary>
    public void UpdateCallCount()
    {
        questIds.Clear();
        questIds.AddRange(Quests.OpenQuestModels.Where(IsNeedAddQuestId).Select(static quest => quest.QuestId));
        UpdateBadge();
    }

    /// <summary>Messages don't count while the phone's first call waits.</summary>
    public void UpdateBadge()
    {
        var waiting = questIds.Count + (Quests.HasFirstSmartphoneQuest() ? 0 : Quests.EventBadgeCount);
        BadgeFlame.Active = waiting > 0;
        BadgeNumText.Text = waiting.ToString();
    }

    /// <summary>Rings, or goes on ringing. Who hears that for the first time is shown what to do.</summary>
    /// <param name="time">Seconds, rounded up to whole rings.</param>
    /// <param name="onStop">Runs when it has stopped, whatever the reason.</param>
    public void PlayCallingEffect(float time = CallTime, Action? onStop = null)
    {
        if (!Object.ActiveInTree)
        {
            onStop?.Invoke();
            return;
        }

        onStopped += onStop;
        callingUntil = Clock.Time + time;
        ringing ??= CreateEffectSequence();
        EventManager.I.CheckFirstTime(FirstCallLesson, isFirst =>
        {
            if (isFirst && this != null)
                Explain();
        });
    }

    public void StopCallingEffect()
    {
        ringing?.Kill();
        ringing = null;
        Transform.LocalAngles = Vector3.Zero;
        LightImage.Active = false;
        var told = onStopped;
        onStopped = null;
        told?.Invoke();
    }

    protected override void OnCreated()
    {
        LightImage.Active = false;
        UpdateCallCount();
    }

    protected override void OnFrame()
    {
        if (ringing is not null)
            LightImage.Active = (int)(ringing.Elapsed / LightTime) % 2 == 1;
    }

    /// <summary>It rings on through its own lesson, which takes the HUD away at first.</summary>
    protected override void OnDisabled()
    {
        if (!IsExplaining)
            StopCallingEffect();
    }

    protected override void OnDestroyed() => lesson?.Stop();

    void Ring()
    {
        if (IsExplaining || Quests.HasFirstSmartphoneQuest() || !LocalPlayer.IsInEvent && !CommonEventAction.IsPlayingEventOrTalk())
            SoundManager.I.PlayOnce(SoundType.SE, Cues.PhoneRings);
    }

    Tween CreateEffectSequence() => new TweenSequence()
        .Interval(Pause)
        .Callback(Ring)
        .Append(Transform.Punch(Placement.Angles, new Vector3(0, 0, 20), ShakeTime, 2))
        .On(this)
        .OnComplete(() =>
        {
            ringing = null;
            if (IsExplaining || Clock.Time < callingUntil)
                ringing = CreateEffectSequence();
            else
                StopCallingEffect();
        });

    void Explain()
    {
        if (isStartedTutorial)
            return;
        isStartedTutorial = true;
        lesson = UIManager.I.Run(PlayFirstSmartphoneTutorial());
    }

    /// <summary>Explains the first call as soon as the player has a moment for it.</summary>
    IEnumerator PlayFirstSmartphoneTutorial()
    {
        using var input = InputManager.I.Lock(this);
        while (!BattleSceneManager.I.IsPlaying)
            yield return null;
        if (LocalPlayer.Hud() is { } hud)
            yield return hud.CloseFirstPanelAll();
        while (LocalPlayer.MainChara() is not { CurrentStateType: CharacterStateType.Idle } player || player.IsDead() || LocalPlayer.IsInEvent)
            yield return null;
        var isOver = false;
        yield return EventManager.I.PlayEventAfterResume(FirstCallLesson, onFinish: () => isOver = true);
        while (!isOver)
            yield return null;
    }
}
