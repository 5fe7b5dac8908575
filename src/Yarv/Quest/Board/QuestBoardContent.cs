/*
 * Shows one story of the board and passes taps on through OnSelected. Setup takes the last of the
 * story's open quests, looks up its master rows, corrects its progress from local data and then
 * fills every part of the entry. It can be called again on the same entry, so each step sets both
 * the shown and the hidden case and stops what an earlier fill left running. The list that holds
 * the entry slides it in and out with OpenTab and CloseTab.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>A story on the quest board, with the quest that comes next in it.</summary>
public sealed class QuestBoardContent : Component
{
    const int MostRewards = 2;
    const float SlideWay = 600;
    const float StateSize = 0.7f;

    /// <summary>By <see cref="QuestLooks"/>.</summary>
    [Stored] public Sprite[] FlameSprites = [];
    [Stored] public Image FlameImage;
    [Stored] public Label QuestTitle;
    [Stored] public QuestGiver Giver;

    /// <summary>By <see cref="QuestLooks"/>.</summary>
    [Stored] public Sprite[] QuestClearTypeIconSprites = [];
    [Stored] public Sprite StoryQuestTypeIconSprite;
    [Stored] public Image QuestClearTypeIcon;
    [Stored] public Label QuestClearTypeText;

    /// <summary>New, under way, and ready.</summary>
    [Stored] public Sprite[] QuestStateSprites = [];
    [Stored] public Image QuestStateIcon;
    [Stored] public Image IsDailyIcon;

    /// <summary>The player is sent to this story.</summary>
    [Stored] public Image QuestTargetIcon;

    /// <summary>Whoever taps the entry hears a talk.</summary>
    [Stored] public Image TalkImage;
    [Stored] public LimitTimer LimitTimer;
    [Stored] public RectTransform RewardRoot;
    [Stored] public Image RewardsBack;
    [Stored] public SceneObject MaskObject;
    [Stored] public SceneObject[] LockerObjects = [];
    [Stored] public SceneObject[] NonLockerObjects = [];

    /// <summary>Tells why the story is locked.</summary>
    [Stored] public Label LockInfoText;
    [Stored] public RectTransform ButtonRoot;
    [Stored] public YarvButton Button;

    /// <summary>
    /// Icons of the current fill that have already arrived; the next fill destroys them.
    /// </summary>
    readonly List<IconButton> rewards = [];
    Tween? slide;
    Tween? pulse;

    /// <summary>Goes up with every fill: icons of an older one are dropped when they come.</summary>
    int fills;

    /// <summary>Gets the entry, and whether its mark was tapped: whoever taps that wants to hand things over.</summary>
    public Action<QuestBoardContent, bool>? OnSelected { get; set; }

    /// <summary>
    /// Null until Setup has succeeded once, as are the scenario and both quest properties. IsLocked
    /// reads it, so it can't be asked earlier.
    /// </summary>
    public ScenarioInfo ScenarioInfo { get; private set; } = null!;

    public MasterScenario Scenario { get; private set; } = null!;

    /// <summary>The quest that is to be taken, played or reported next.</summary>
    public UserOpenQuest TargetUserOpenQuest { get; private set; } = null!;

    /// <summary>
    /// Master row of the last quest in ScenarioInfo.UserOpenQuests, the same quest as
    /// TargetUserOpenQuest.
    /// </summary>
    public MasterOpenQuest Quest { get; private set; } = null!;

    public bool IsLocked => ScenarioInfo.State == QuestState.Locked;

    static QuestManager Quests => GlobalDataManager.I.QuestManager;

    public void OnClickContent() => OnSelected?.Invoke(this, false);

    public void OnClickContentDeliver() => OnSelected?.Invoke(this, true);

    /// <summary>Shows the story as it stands now. False if no row tells of it.</summary>
    public bool Setup(ScenarioInfo data)
    {
        // All lookups come before any assignment. A missing or empty quest list, or an unknown
        // scenario or quest, returns false and leaves the entry as it was.
        if (data.UserOpenQuests is not [.., var last] || Quests.GetMasterScenario(data.ScenarioId) is not { } scenario
            || Quests.GetMasterOpenQuest(last.QuestId) is not { } quest)
            return false;
        (ScenarioInfo, Scenario, Quest, TargetUserOpenQuest) = (data, scenario, quest, Latest(last, quest));
        var isStory = scenario.Category == QuestCategory.Story;
        FlameImage.Sprite = FlameSprites[scenario.Category.Look];
        QuestTitle.Text = scenario.Name;
        Giver.Show(quest.StartNpcId, quest.QuestCategory);
        QuestClearTypeIcon.Sprite = isStory ? StoryQuestTypeIconSprite : QuestClearTypeIconSprites[quest.GoalLook];
        QuestClearTypeIcon.Colour = QuestCategoryColor.GetQuestCategoryOverlayColor(scenario.Category);
        QuestClearTypeText.Text = isStory ? "ストーリー" : MessageManager.CreateQuestTargetName(quest.Goal);
        IsDailyIcon.Object.Active = scenario.ScenarioResetType == ScenarioResetType.Daily;
        QuestTargetIcon.Enabled = Quests.TargetScenarioIds.Contains(scenario.Id);
        TalkImage.Enabled = !IsLocked && HasTalk();
        ShowState();
        ShowLock();
        ShowRewards();
        // Has to come after ShowLock, which enables the button and would undo what ShowTimeUp
        // does.
        LimitTimer.OnLimit = ShowTimeUp;
        LimitTimer.Setup(last.ExpireAt);
        return true;
    }

    public void OpenTab(double duration, double delay) => Slide(0, duration, delay);

    public void CloseTab(double duration, double delay) => Slide(SlideWay, duration, delay);

    /// <summary>What the player holds may have changed since the server was asked. Things are handed over here only for quests that end here.</summary>
    static UserOpenQuest Latest(UserOpenQuest told, MasterOpenQuest quest)
    {
        // The server's word stands for quests not yet accepted, for those that aren't deliveries,
        // and for those with no local row. Otherwise local progress and state replace it.
        if (told.QuestState == QuestState.Acceptable || !QuestManager.IsDeliver(quest) || Quests.GetUserOpenQuest(told.QuestId) is not { } present)
            return told;
        (told.QuestProgress, told.QuestState) = (present.QuestProgress, present.QuestState);
        // A delivery that ends elsewhere counts as under way here, even if the player holds
        // everything. A locally Reportable one thus gets the mark for Questing, not the one for
        // ready.
        if (quest.FinishType is not (QuestFinishType.BoardTalk or QuestFinishType.BoardPhone))
            told.QuestState = QuestState.Questing;
        return told;
    }

    static bool IsStarCore(GeneralItem item) => ItemRules.GetItemCategory(item.Id) == ItemCategory.StarCore;

    void Slide(float x, double duration, double delay)
    {
        // Two slides at once would both move the same X, so the older one is stopped where it is
        // and the new one goes on from there.
        slide?.Kill();
        // Without a duration the entry jumps into place and the delay is ignored.
        if (duration > 0)
            slide = new TweenSequence().Interval(delay).Append(ButtonRoot.LocalMoveTo(Axis.X, x, duration)).On(this);
        else
            ButtonRoot.LocalPosition = ButtonRoot.LocalPosition with { X = x };
    }

    /// <summary>
    /// For an acceptable quest, either a board start with a message counts, or a quest without
    /// targets that has a finishing message. For a finished one, only a board finish counts, with a
    /// message of its own or a forced talk opening the next quest. A next quest that isn't found
    /// gives false.
    /// </summary>
    bool HasTalk() => TargetUserOpenQuest.QuestState switch
    {
        QuestState.Acceptable => Quest.StartType is QuestStartType.BoardTalk or QuestStartType.BoardPhone && Quest.StartMessageId > 0
            || Quest.TargetParams.Count == 0 && Quest.FinishMessageId > 0,
        QuestState.Reportable or QuestState.Clearable when Quest.FinishType is QuestFinishType.BoardTalk or QuestFinishType.BoardPhone =>
            Quest.FinishMessageId > 0 || Quests.GetMasterOpenQuest(Quest.NextQuestId) is
            {
                StartType: QuestStartType.ForceTalk or QuestStartType.ForcePhone, StartMessageId: > 0,
            },
        _ => false,
    };

    void ShowState()
    {
        // A stopped pulse leaves the icon at whatever size it had reached, so the scale is reset
        // right after.
        pulse?.Kill();
        QuestStateIcon.Transform.LocalScale = new(StateSize, StateSize, 1);
        // Index into QuestStateSprites. An acceptable quest that isn't new gets null and so no
        // mark.
        int? look = TargetUserOpenQuest.QuestState switch
        {
            QuestState.Acceptable when ScenarioInfo.IsNew => 0,
            QuestState.Questing => 1,
            QuestState.Reportable or QuestState.Clearable => 2,
            _ => null,
        };
        QuestStateIcon.Object.Active = look is not null && !IsLocked;
        if (look is not { } shown)
            return;
        QuestStateIcon.Sprite = QuestStateSprites[shown];
        QuestStateIcon.SetNativeSize();
        // Swings between 0.7 and 0.9, half a second each way, without end; only the next ShowState
        // or the end of the entry stops it.
        if (shown == 0)
            pulse = QuestStateIcon.Transform.ScaleTo(StateSize + 0.2f, 0.5).Ease(Ease.InOutQuad).Loops(-1, Loop.BackAndForth).On(this);
    }

    void ShowLock()
    {
        foreach (var part in LockerObjects)
            part.Active = IsLocked;
        foreach (var part in NonLockerObjects)
            part.Active = !IsLocked;
        // Only the first requirement is shown, up to the first line break or backslash. The
        // backslash covers a break written out as two characters: "Rank 5\nneeded" gives "Rank 5"
        // in either form. No requirement, or a null title, gives an empty text.
        LockInfoText.Text = ScenarioInfo.ReqInfos is [var first, ..] ? (first.ReqTitle ?? "").Split('\n', '\\')[0] : "";
        // A story quest under way is darkened like a locked one, but its lock parts stay hidden.
        MaskObject.Active = IsLocked || Scenario.Category == QuestCategory.Story && TargetUserOpenQuest.QuestState == QuestState.Questing;
        // Stays on even for a locked entry, so a tap still reaches OnSelected. It also takes back
        // what ShowTimeUp did in an earlier fill.
        Button.SetEnable(true);
    }

    void ShowTimeUp()
    {
        MaskObject.Active = true;
        Button.SetEnable(false);
    }

    void ShowRewards()
    {
        // Icons arrive through a callback that may run after another fill has begun. Each callback
        // keeps its own number and compares it with the field.
        var fill = ++fills;
        rewards.ForEach(static icon => Destroy(icon.Object));
        rewards.Clear();
        List<GeneralItem> all = [.. Scenario.GetThings(ScenarioInfo.IsCleared), .. Scenario.GetValues(ScenarioInfo.IsCleared)];
        // At most one star core, put first so that the limit of two can't cut it off. From A,
        // core, core, B this takes the core and A; the second core is dropped even if there is
        // room.
        GeneralItem[] shown =
        [
            .. all.Where(IsStarCore).Take(1).Concat(all.Where(static item => !IsStarCore(item))).Take(MostRewards),
        ];
        RewardsBack.Enabled = shown.Length > 0;
        foreach (var item in shown)
            IconButton.CreateIcon(RewardRoot, icon =>
            {
                if (fill != fills)
                {
                    Destroy(icon.Object);
                    return;
                }

                // Each icon goes in front of those already there, so the first to arrive, the star
                // core, ends up behind the others.
                icon.Transform.SiblingIndex = 0;        // a star capsule stands last
                icon.SetUpIcon(item, IconButtonMode.BoardContent);
                icon.SetSmallRarity();
                icon.InvisibleName();
                rewards.Add(icon);
            });
    }
}
