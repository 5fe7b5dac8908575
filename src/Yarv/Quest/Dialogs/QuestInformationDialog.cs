/*
 * Shows one quest, lets the player take it or give it up, and hands the outcome to whoever opened
 * it. OpenDialog fills the sheet through SetQuestData while the panel is prepared, and the opening
 * tween then unfolds it. Taking or giving up sets isDeciding, which holds off further presses, and
 * leads through a stamp, a notice or a server request to Close. QuestState has to be set before
 * Close, because the onClose callback reads it once closing is complete. Taking sends no request
 * from here: the caller is told Start.
 */
using System;
using System.Collections;
using System.Collections.Generic;
using System.Numerics;
using Dravik;
using Engine;
using Yarv.MMO.Room.API;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>A quest's sheet: what it tells, what it asks for and what its story pays. The player takes it here, or gives it up.</summary>
[Template("PanelQuestInformationDialog")]
public sealed class QuestInformationDialog : PanelDisableInput
{
    /// <summary>
    /// Seconds for the sheet, and again for each row, to unfold. The rows follow one another, so
    /// four of them take 4 × 0.13 = 0.52 seconds.
    /// </summary>
    const double Step = 0.13;
    const double FadeTime = 0.2;
    /// <summary>
    /// The tilt at rest. SetQuestData gives it to a stamp that already lies there and Stamp ends on
    /// it, so both look alike.
    /// </summary>
    static readonly Vector3 StampAngles = new(0, 0, 20);

    const string AcceptJingle = "JIN022";
    /// <summary>One of them is heard when the quest is taken.</summary>
    const int FirstVoice = 3;

    [Stored] public BlurredStage Backdrop;
    [Stored] public Image BgMask;
    [Stored] public RectTransform DialogRoot;
    [Stored] public QuestHead Head;
    [Stored] public Image QuestClearTypeIcon;

    /// <summary>By <see cref="QuestLooks"/>.</summary>
    [Stored] public Sprite[] QuestTypeIcons = [];
    [Stored] public Label QuestClearType;
    [Stored] public Label QuestInformationText;
    [Stored] public RectTransform TargetTransform;
    [Stored] public RectTransform RewardTransform;
    [Stored] public SceneObject NonRewardInfo;

    /// <summary>Shows on every quest but the story's last, which alone pays.</summary>
    [Stored] public SceneObject LaterRewardInfo;

    /// <summary>They unfold one after the other.</summary>
    [Stored] public RectTransform[] Rows = [];

    /// <summary>By <see cref="GetButtonType"/>.</summary>
    [Stored] public SceneObject[] ButtonSets = [];

    /// <summary>Comes down on the sheet when the quest is taken.</summary>
    [Stored] public AlphaGroup QuestStartState;

    /// <summary>
    /// SetQuestData sets this and the master before the sheet opens; the other methods use them
    /// without a null check.
    /// </summary>
    UserOpenQuest quest = null!;
    MasterOpenQuest master = null!;

    /// <summary>Being taken or given up: the buttons wait.</summary>
    bool isDeciding;

    /// <summary>Hands things over. Without it the sheet has no button for that.</summary>
    public Action? OnClickDeliverButtonAction { get; set; }

    /// <summary>
    /// Stays None when the player just closes the sheet, or when the request to give the quest up
    /// gets no answer.
    /// </summary>
    public QuestUpdateState QuestState { get; private set; }

    static QuestManager Quests => GlobalDataManager.I.QuestManager;

    /// <param name="scenarioInfo">Tells whether the story has been played before. Without it the first rewards show.</param>
    /// <param name="closeMode">The player can't take the quest here.</param>
    public static PanelVisit<QuestInformationDialog> OpenDialog(
        UserOpenQuest quest, ScenarioInfo? scenarioInfo = null, bool closeMode = false, Action<QuestInformationDialog>? onCreate = null,
        Action<QuestUpdateState>? onClose = null) =>
        UIManager.I.PreparePanel<QuestInformationDialog>(dialog =>
        {
            // Must come before SetQuestData, which looks at OnClickDeliverButtonAction to choose
            // the buttons: an action set later would bring up no button.
            onCreate?.Invoke(dialog);
            // QuestState is read when closing is complete, not now, so the caller gets what was
            // decided in between.
            dialog.OnCompleteClose += () => onClose?.Invoke(dialog.QuestState);
            return dialog.SetQuestData(quest, scenarioInfo, closeMode);
        });

    /// <summary>
    /// The set of buttons that suits the quest: 0 only closes, 1 gives it up, 2 and 4 take it, 5 and 6 hand things over, 5 also gives it up.
    /// </summary>
    internal static int GetButtonType(MasterOpenQuest master, QuestState state, bool isCancelable, bool canDeliver, bool closeMode) => state switch
    {
        WebAPI.Model.QuestState.Reportable when canDeliver && QuestManager.IsDeliver(master) => isCancelable ? 5 : 6,
        WebAPI.Model.QuestState.Reportable or WebAPI.Model.QuestState.Questing when isCancelable => 1,
        WebAPI.Model.QuestState.Acceptable when !closeMode => master.QuestCategory switch
        {
            QuestCategory.Main => 4,
            QuestCategory.Story => 0,
            _ => 2,
        },
        _ => 0,
    };

    public void OnCloseButton()
    {
        if (!isDeciding)
            Close();
    }

    public override void OnPressBackKey() => OnCloseButton();

    public void OnClickDeliverButton() => OnClickDeliverButtonAction?.Invoke();

    /// <summary>The player takes the quest.</summary>
    public void CloseAndOrderAnimation()
    {
        if (isDeciding || !IsOpened)
            return;
        // Nothing in this method sets it back, so OnCloseButton refuses from here on. That is why
        // both ways out below call Close directly.
        isDeciding = true;
        // An offer may run out while the sheet is open. Then no stamp falls, and the caller hears
        // Reload after the notice.
        if (TimeManager.I.IsExpired(quest.ExpireAt))
        {
            QuestState = QuestUpdateState.Reload;
            UIManager.I.OpenDialog(MessageManager.I.Get(MessageKey.QUEST_NO_ORDER), DialogType.Yes, () => Close());
            return;
        }

        QuestState = QuestUpdateState.Start;
        if (LocalPlayer.MainChara() is { } player)
            player.PlayVoice(FirstVoice + Engine.Random.Int(0, 2));
        After(0.1, static () => SoundManager.I.PlayOnce(SoundType.Jingle, AcceptJingle));
        Stamp().OnComplete(() => Close());
    }

    /// <summary>The player gives the quest up, if he is sure.</summary>
    public void CloseAndCancelAnimation()
    {
        if (isDeciding || !IsOpened)
            return;
        isDeciding = true;
        // Yes runs Cancel with isDeciding still set; No clears it, and the sheet can be used
        // again.
        UIManager.I.OpenDialog(
            $"{Quests.GetMasterScenario(master.ScenarioId)?.Name}\nのクエストを取り消しますか？", DialogType.YesNo, () => Run(Cancel()), () => isDeciding = false);
    }

    /// <summary>Tells about one thing, unless the sheet is about to close.</summary>
    public void ShowItemDetail(GeneralItem item)
    {
        if (!isDeciding)
            PanelItemDetail.Show(this, item);
    }

    protected override void OnStartOpen()
    {
        base.OnStartOpen();
        SoundManager.I.PlayOnce(SoundType.SE, Cues.Unfolding);
        // SetQuestData leaves the scale at zero on all axes and the opening tween grows Y alone,
        // so X has to be 1 by then or the sheet would have no width. The rows are the other way
        // round: they grow along X.
        DialogRoot.LocalScale = new Vector3(1, 0, 1);
        foreach (var row in Rows)
            row.LocalScale = new Vector3(0, 1, 1);
    }

    protected override Tween CreateOpenTween()
    {
        // The fades are joined to the sheet's own growth, while the rows are appended and wait for
        // their turn.
        var opening = new TweenSequence()
            .Append(DialogRoot.ScaleTo(Axis.Y, 1, Step)).Join(BgMask.FadeTo(0.5f, FadeTime)).Join(Backdrop.Picture.FadeTo(1, FadeTime));
        foreach (var row in Rows)
            opening.Append(row.ScaleTo(Axis.X, 1, Step));
        return opening.On(this);
    }

    protected override Tween CreateCloseTween() => new TweenSequence()
        .Append(DialogRoot.ScaleTo(0, FadeTime)).Join(BgMask.FadeTo(0, FadeTime)).Join(Backdrop.Picture.FadeTo(0, FadeTime))
        .On(this);

    /// <summary>
    /// Not an iterator, despite its return type: all the filling happens at the call itself, and
    /// just the backdrop's capture is left to be stepped through.
    /// </summary>
    IEnumerator SetQuestData(UserOpenQuest open, ScenarioInfo? scenarioInfo, bool closeMode)
    {
        (quest, master) = (open, Quests.GetMasterOpenQuest(open.QuestId)!);
        var scenario = Quests.GetMasterScenario(master.ScenarioId);
        Head.Show(master, scenario);
        QuestClearType.Text = MessageManager.CreateQuestTargetName(master.Goal);
        QuestClearTypeIcon.Sprite = QuestTypeIcons[master.GoalLook];
        // A quest whose scenario isn't found falls back on its own category.
        QuestClearTypeIcon.Colour = QuestCategoryColor.GetQuestCategoryOverlayColor(scenario?.Category ?? master.QuestCategory);
        // Keeps what stands before the first "##": "Find it##Well done" gives "Find it", and a
        // text without the mark stays whole.
        QuestInformationText.Text = master.GetFlavor(quest.QuestState, scenario).Split("##")[0];
        ShowTargets();
        ShowRewards(scenario, scenarioInfo is { IsCleared: true });
        // Giving up needs both checks to pass. A Reportable delivery quest then gets 5, otherwise
        // 6; without a deliver action it gets 1 or 0 instead. An Acceptable main quest gets 4, but
        // 0 in closeMode.
        var type = GetButtonType(
            master, quest.QuestState, Quests.IsCancelable(quest) && Quests.CheckRequiredQuest(quest.QuestId), OnClickDeliverButtonAction is not null, closeMode);
        for (var i = 0; i < ButtonSets.Length; i++)
            ButtonSets[i].Active = i == type;
        // Hidden while the quest can still be taken, so that Stamp can fade it in; in any other
        // state it is there from the start.
        QuestStartState.Alpha = quest.QuestState == WebAPI.Model.QuestState.Acceptable ? 0 : 1;
        QuestStartState.Transform.LocalAngles = StampAngles;
        // Sheet and mask are both out of sight before the capture begins; OnStartOpen and the
        // opening tween bring them back.
        DialogRoot.LocalScale = Vector3.Zero;
        BgMask.Colour = BgMask.Colour.Faded(0);
        return Backdrop.Capture(isUrgent: true);
    }

    void ShowTargets()
    {
        // An empty list still gets one icon, for talking to the NPC with whom the quest ends. A
        // list of nothing but None entries gets no icon.
        if (master.TargetParams.Count == 0)
            AddTarget(new TargetParam { TargetType = TargetType.TalkNpc, TargetValue = master.FinishNpcId });
        foreach (var target in master.TargetParams)
            if (target.TargetType != TargetType.None)
                AddTarget(target);
    }

    void AddTarget(TargetParam target) => IconButton.CreateQuestIcon(TargetTransform, icon =>
    {
        icon.SetUpIcon(target, IconButtonMode.Target, 0, target.TargetNum);
        // For these kinds TargetValue is passed on as an item, which the detail panel needs. For
        // TalkNpc, say, it is an NPC's id, so that icon gets no click action.
        if (target.TargetType is TargetType.OwnItem or TargetType.CollectItem or TargetType.DeliverItem)
            icon.SetClickAction(() => ShowItemDetail(ItemIds.Amount(target.TargetValue)));
    });

    void ShowRewards(MasterScenario? scenario, bool isCleared)
    {
        // The icons are created in list order: values, money, things. isCleared picks the values
        // and things, while the money is the same either way. Without a scenario the list stays
        // empty.
        List<GeneralItem> rewards = scenario is null ? [] : [.. scenario.GetValues(isCleared)];
        if (scenario is { Money: > 0 })
            rewards.Add(ItemIds.Value(ItemSubCategory.Money, scenario.Money));
        rewards.AddRange(scenario?.GetThings(isCleared) ?? []);
        // The two notices never show together: this one needs an empty list, the next one a filled
        // list.
        NonRewardInfo.Active = rewards.Count == 0;
        LaterRewardInfo.Active = rewards.Count > 0 && master.NextQuestId > 0;
        foreach (var item in rewards)
            IconButton.CreateIcon(RewardTransform, icon =>
            {
                icon.SetUpIcon(item, IconButtonMode.Result);
                icon.VisibleName();
                icon.SetClickAction(() => ShowItemDetail(item));
            });
    }

    TweenSequence Stamp()
    {
        var stamp = QuestStartState.Transform;
        (stamp.LocalScale, stamp.LocalAngles) = (new Vector3(3), default);
        // The stamp comes down from three times its size in 0.4 seconds, sounds as it lands,
        // rebounds for 0.1 + 0.1 and rests for 0.3, so about 0.9 seconds pass before OnComplete
        // closes the sheet.
        return new TweenSequence()
            .Append(QuestStartState.FadeTo(1, 0.2))
            .Join(stamp.ScaleTo(1, 0.4).Ease(Ease.InQuad))
            .Join(stamp.LocalTurnTo(StampAngles, 0.4).Ease(Ease.InQuad))
            .Callback(static () => SoundManager.I.PlayOnce(SoundType.SE, Cues.Accepted, SoundGroup.OutGame))
            .Append(stamp.ScaleTo(1.4f, 0.1).Ease(Ease.OutQuad))
            .Append(stamp.ScaleTo(1, 0.1).Ease(Ease.OutQuad))
            .Interval(0.3)
            .On(this);
    }

    IEnumerator Cancel()
    {
        // Checked after the player has confirmed, since time runs on while the question is open.
        // If the quest is over, no request is sent.
        if (TimeManager.I.IsExpired(quest.ExpireAt))
        {
            yield return new WaitForCallback(done => UIManager.I.OpenDialog(MessageManager.I.Get(MessageKey.QUEST_CANCELED), DialogType.Yes, done));
            QuestState = QuestUpdateState.Reload;
        }
        else
        {
            var call = NetworkManager.Request(new QuestCancelApi { Param = { QuestId = quest.QuestId } });
            yield return call;
            // Without an answer the quest stays in the list, QuestState remains None and the
            // buttons work again, so the player can retry.
            if (call.Response is not { } answer)
            {
                isDeciding = false;
                yield break;
            }

            UseOperationTicket.Send(answer.Tickets);
            PlacementObjectManager.I.UpdateAllNpc(answer.NpcPopups);
            QuestState = QuestUpdateState.Cancel;
        }

        // Reached when the quest has run out as well as when the server has cancelled it; a
        // request without an answer has left above.
        Quests.RemoveQuest(quest.QuestId);
        Close();
    }
}
