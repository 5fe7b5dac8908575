/*
 * Shows one story as a card in the notebook. A card is set up by SetupPlaying or SetupCleared, and
 * isCleared then decides what a tap does. For a story under way the target rows stand there from
 * the start and Fold rolls out the message; for one that is over, the first tap fetches the rows
 * through LoadRows, and later taps show or hide them. Rows are clones of QuestTarget, made by
 * AddRow and kept in the order they are seen.
 */
using System;
using System.Collections;
using System.Collections.Generic;
using Engine;
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>A story in the notebook, with the targets of its quests. A tap unfolds what it tells.</summary>
public sealed class AdventureNotebookQuestGroupButton : Component
{
    const double FoldTime = 0.25;
    const double WritingTime = 0.5;
    const float Margin = 24;

    /// <summary>Among the colours, after those of the kinds.</summary>
    const int ClearedLook = 4;

    [Stored] public QuestGiver Giver;
    [Stored] public Label Title;
    [Stored] public Label LocationName;
    [Stored] public Image HeaderBG;
    [Stored] public Image HeaderLocationTextBG;

    /// <summary>By <see cref="QuestLooks"/>, and for what is over. So are the other colours.</summary>
    [Stored] public Color[] HeaderColors = [];

    [Stored] public Color[] HeaderSubColors = [];
    [Stored] public Image HeaderIcon;

    /// <summary>By <see cref="QuestIconType"/>.</summary>
    [Stored] public Sprite[] IconSprites = [];

    [Stored] public SceneObject QuestTarget;
    [Stored] public RectTransform MessageRoot;
    [Stored] public Label MessageText;
    [Stored] public RectTransform Arrow;
    [Stored] public YarvButton Button;
    [Stored] public SceneObject CancelButtonRoot;
    [Stored] public LimitTimer LimitTimer;

    readonly List<AdventureNotebookQuestTarget> rows = new(6);
    readonly TalkTypingSound typingSound = new();
    ScenarioInfo scenarioInfo = null!;
    /// <summary>
    /// The last fold begun. OnClick drops taps while it is Waiting, so two folds don't pull at the
    /// same height and arrow.
    /// </summary>
    Tween? folding;
    bool isCleared;
    /// <summary>
    /// Set only by the answer in LoadRows. It stays false for a story under way, where OnClick
    /// doesn't look at it.
    /// </summary>
    bool hasRows;
    bool isOpen;

    public Action<ScenarioInfo>? OnClickRetireQuest { get; set; }

    static QuestManager Quests => GlobalDataManager.I.QuestManager;

    public void SetupPlaying(ScenarioInfo info, MasterScenario scenario)
    {
        Show(info, scenario, scenario.Category.Look);
        // The last quest speaks for the story: its giver, icon, text and expiry. Without it, or
        // without its master data, the card gets just its title, place and colours.
        if (info.UserOpenQuests is not [.., var last] || Quests.GetMasterOpenQuest(last.QuestId) is not { } quest)
            return;
        // A sole quest that is still Acceptable means the story hasn't begun, so its name stays
        // hidden. With a cleared quest before the acceptable one, the name is shown.
        if (info.UserOpenQuests is [{ QuestState: QuestState.Acceptable }])
            Title.Text = "????";
        Giver.Show(quest.StartNpcId, quest.QuestCategory);
        typingSound.Setup(GenderOf(quest.StartNpcId), isPlayTypingSound: true);
        HeaderIcon.Sprite = IconSprites[(int)quest.GetQuestIconType(last.QuestState)];
        foreach (var told in info.UserOpenQuests)
            AddRows(Quests.GetUserOpenQuest(told.QuestId) ?? told);
        Write(quest.GetFlavor((Quests.GetUserOpenQuest(last.QuestId) ?? last).QuestState, scenario));
        CancelButtonRoot.Active = scenario.IsCancelable;
        LimitTimer.Setup(scenario.IsCancelable ? last.ExpireAt : default);
    }

    /// <summary>Its targets come when the player wants to read them.</summary>
    public void SetupCleared(ScenarioInfo info, MasterScenario scenario)
    {
        isCleared = true;
        Show(info, scenario, ClearedLook);
        Giver.Show(scenario.StartNpcId, scenario.Category);
        HeaderIcon.Object.Active = CancelButtonRoot.Active = LimitTimer.Object.Active = false;
    }

    /// <summary>That very time of playing it.</summary>
    public bool HasQuest(UserOpenQuest quest) => scenarioInfo.UserOpenQuests.Exists(open => open.Id == quest.Id);

    public void OnClick()
    {
        if (folding is { Waiting: true })
            return;
        // If the request brings no answer, hasRows stays false and the next tap asks again.
        if (isCleared && !hasRows)
            Run(LoadRows());
        else
            Fold(!isOpen);
    }

    public void OnClickRetire() => OnClickRetireQuest?.Invoke(scenarioInfo);

    protected override void OnDestroyed() => typingSound.Stop();

    static string GetLocationName(MasterScenario scenario) =>
        MasterDataManager.I.MasterAreas.Get(scenario.AreaId) is { } area && MasterDataManager.I.MasterProvinces.Get(area.ProvinceId) is { } province
            ? $"{province.Name}/{area.Name}"
            : "";

    static int GenderOf(int npcId) => MasterDataManager.I.MasterNpcs.Get(npcId) is { } person
        ? CharacterBuilder.GetMasterBaseChara(person.BaseCharacterId)?.Gender ?? 0
        : 0;

    void Show(ScenarioInfo info, MasterScenario scenario, int look)
    {
        scenarioInfo = info;
        (Title.Text, LocationName.Text) = (scenario.Name, GetLocationName(scenario));
        (HeaderBG.Colour, HeaderLocationTextBG.Colour) = (HeaderColors[look], HeaderSubColors[look]);
        QuestTarget.Active = MessageRoot.Object.Active = false;
    }

    void AddRows(UserOpenQuest quest)
    {
        if (Quests.GetMasterOpenQuest(quest.QuestId) is not { } master)
            return;
        if (quest.QuestState == QuestState.Acceptable)
        {
            AddRow().SetupWay(master, isStart: true);
            return;
        }

        AddTargets(master, quest.QuestState, quest.QuestProgress);
        if (quest.QuestState == QuestState.Clearable)
            AddRow().SetupWay(master, isStart: false);
    }

    void AddTargets(MasterOpenQuest master, QuestState state, List<int> progress)
    {
        // Progress runs parallel to TargetParams, so i also counts the skipped None entries. It
        // holds what is left: TargetNum 5 with progress 2 reads 3/5. A missing entry counts as
        // nothing left.
        for (var i = 0; i < master.TargetParams.Count; i++)
            if (master.TargetParams[i].TargetType != TargetType.None)
                AddRow().Setup(master.TargetParams[i], master, state, i < progress.Count ? progress[i] : 0);
    }

    AdventureNotebookQuestTarget AddRow()
    {
        var row = Instantiate(QuestTarget, QuestTarget.Transform.Parent).Get<AdventureNotebookQuestTarget>()!;
        row.Object.Active = true;
        // Asked before the row is added, so the first row gets no line above it.
        row.Separator.Active = rows.Count > 0;
        rows.Add(row);
        // Counted after adding: with the template at 2, the first row goes to 3 and the second to
        // 4.
        row.Transform.SiblingIndex = QuestTarget.Transform.SiblingIndex + rows.Count;
        return row;
    }

    IEnumerator LoadRows()
    {
        // Held until the routine ends, so that a second tap can't load the rows twice. The card
        // has to lie below the notebook panel, or there is no locker to find.
        using var input = Get<PanelSmartPhoneAdventureNotebook>(Scope.Parents)!.InputLocker.Hold(this);
        yield return NetworkManager.Request(new QuestScenarioDetailApi { Param = { ScenarioId = scenarioInfo.ScenarioId } }, answer =>
        {
            hasRows = true;
            // Has to come before the loop, which looks the quests up there. The progress passed on
            // may be empty, because a Cleared row shows itself as full.
            Quests.UpdateMasterOpenQuest(answer.MasterOpenQuests);
            foreach (var id in answer.QuestIds)
                if (Quests.GetMasterOpenQuest(id) is { } master)
                    AddTargets(master, QuestState.Cleared, []);
        });
        if (hasRows)
            Fold(true);
    }

    /// <summary>Nothing to tell, nothing to unfold.</summary>
    void Write(string text)
    {
        MessageText.Text = text;
        Button.Enabled = Arrow.Object.Active = text.Length > 0;
    }

    /// <summary>What is told is written out letter by letter. Of what is over, only the targets are there to be seen.</summary>
    void Fold(bool isOpening)
    {
        isOpen = isOpening;
        typingSound.Stop();
        if (isCleared)
        {
            rows.ForEach(row => row.Object.Active = isOpening);
            folding = Arrow.LocalTurnTo(new(0, 0, isOpening ? 180 : 0), FoldTime);
            return;
        }

        // Both go to zero before the message is switched on, or the full text could flash up
        // first.
        if (isOpening)
            (MessageText.VisibleCharacters, MessageRoot.SizeDelta) = (0, MessageRoot.SizeDelta with { Y = 0 });
        MessageRoot.Object.Active = true;
        // Height and arrow move together. A text 100 high opens to 124 with the margin.
        var fold = new TweenSequence()
            .Append(MessageRoot.SizeTo(Axis.Y, isOpening ? MessageText.PreferredHeight + Margin : 0, FoldTime))
            .Join(Arrow.LocalTurnTo(new(0, 0, isOpening ? 180 : 0), FoldTime));
        // Writing starts once the fold is open and takes WritingTime for a text of any length: 50
        // letters come at 100 a second. On closing, the message is switched off only after it has
        // shrunk, or it would vanish at once.
        if (isOpening)
            fold.Callback(() => typingSound.SetWriting(true))
                .Append(Tween.To(MessageText, static text => text.VisibleCharacters, static (text, count) => text.VisibleCharacters = count, MessageText.Text.Length, WritingTime))
                .Callback(typingSound.Stop);
        else
            fold.Callback(() => MessageRoot.Object.Active = false);
        folding = fold.On(this);
    }
}
