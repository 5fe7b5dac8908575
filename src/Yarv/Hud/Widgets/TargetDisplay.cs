using System;
using System.Collections;
using System.Collections.Generic;
using System.Numerics;
using Dravik;
using Engine;
using Yarv.MMO;
using Yarv.Proto.Game2room;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>Pops up to tell how much of a quest's target is left, one change after the other.</summary>
public sealed class TargetDisplay : BehaviourBase
{
    /// <summary>How far down it goes in a rush, whose points and clock are where it is otherwise.</summary>
    const float WayDownInRush = 166;

    [Stored] public RectTransform AnimationRoot;
    [Stored] public Label AnimationNumText;

    /// <summary>Shown while something is left.</summary>
    [Stored] public SceneObject CountRoot;

    /// <summary>Shown when nothing is left.</summary>
    [Stored] public SceneObject CompleteRoot;

    /// <summary>What <see cref="CompleteRoot"/> says, and when all that is left to do in a dungeon is to get out.</summary>
    [Stored] public SceneObject CompleteText;

    [Stored] public SceneObject AchieveText;

    /// <summary>Shown while ether is what is wanted.</summary>
    [Stored] public Image EtherLabel;

    readonly Queue<Change> changes = new();
    Change? current;
    Routine? routine;

    /// <param name="num">What is left; 0 reaches the target.</param>
    /// <param name="isComplete">The whole quest is.</param>
    /// <param name="onComplete">Runs when it has been shown, or can't be any more.</param>
    /// <param name="isCall">The quest ends by phone.</param>
    /// <param name="isStopEvent">It waits for the end of a story. Those that are waiting already decide for it.</param>
    public void SetUpdateTargetCount(
        UserOpenQuest userQuest, int num, TargetType type, bool isComplete, Action? onComplete, bool isCall, bool isStopEvent)
    {
        changes.Enqueue(new Change(userQuest.QuestId, num, type, isComplete, onComplete, isCall));
        if (routine is not { Ended: false })
            routine = UIManager.I.Run(Play(isStopEvent));
    }

    /// <summary>What waits for that quest is forgotten.</summary>
    public void RemoveQuestId(int questId)
    {
        for (var count = changes.Count; count > 0; count--)
            if (changes.Dequeue() is var change && change.QuestId != questId)
                changes.Enqueue(change);
    }

    protected override void OnCreated() => AnimationRoot.Object.Active = false;

    protected override void OnDestroyed()
    {
        routine?.Stop();
        current?.OnComplete?.Invoke();
        while (changes.TryDequeue(out var change))
        {
            if (change.IsComplete && GlobalDataManager.IsValid)
                GlobalDataManager.I.QuestManager.TellLater(change.QuestId);
            change.OnComplete?.Invoke();
        }
    }

    IEnumerator Play(bool isStopEvent)
    {
        while (changes.Count > 0)
        {
            yield return Wait.Seconds(1);
            while (isStopEvent && (LocalPlayer.IsInEvent || InputManager.I.IsLocked)
                || UIManager.I.IsPlayingLogo || LocalPlayer.Hud() is not { IsOpened: true } || CameraManager.I.IsPresenting)
                yield return null;
            if (!changes.TryDequeue(out current))
                continue;
            yield return Show(current.Count, current.Type, current.IsComplete);
            if (current.IsComplete)
                CelebrateQuest(current.IsCall);
            var told = current.OnComplete;
            current = null;
            told?.Invoke();
        }
    }

    static void CelebrateQuest(bool isCall)
    {
        const int voiceQuestComplete = 5;
        if (LocalPlayer.MainChara() is { } character)
            character.PlayVoice(voiceQuestComplete);
        if (isCall && LocalPlayer.Hud() is { } hud)
            hud.SmartphoneButton.StartCall();
    }

    Tween Show(int count, TargetType type, bool isComplete)
    {
        if (count == 0)
            Celebrate(isComplete);
        CountRoot.Active = count > 0;
        CompleteRoot.Active = count == 0;
        EtherLabel.Enabled = type == TargetType.GetEther;
        AnimationNumText.Text = count.ToString();
        AnimationRoot.AnchoredPosition = new Vector2(0, BattleSceneManager.IsRushRunning ? -WayDownInRush : 0);
        AnimationRoot.Object.Active = true;
        return new TweenSequence()
            .Append(AnimationRoot.ScaleTo(1, 0.4).From(Vector3.Zero).Ease(Ease.OutBack))
            .Interval(1.5)
            .Append(AnimationRoot.ScaleTo(0, 0.33))
            .On(this)
            .OnComplete(() => AnimationRoot.Object.Active = false);
    }

    void Celebrate(bool isComplete)
    {
        var hasExit = MmoManager.I.CurrentRoomType == RoomType.Dungeon && !BattleSceneManager.IsRushRunning;
        AchieveText.Active = hasExit && isComplete;
        CompleteText.Active = !AchieveText.Active;
        SoundManager.I.PlayOnce(SoundType.Jingle, "JIN009");
        if (hasExit)
            PanelBattle.InformationManager.Play("ダンジョンをクリアしよう", InformationType.Info, 1, JingleType.Positive);
    }

    sealed record Change(int QuestId, int Count, TargetType Type, bool IsComplete, Action? OnComplete, bool IsCall);
}
