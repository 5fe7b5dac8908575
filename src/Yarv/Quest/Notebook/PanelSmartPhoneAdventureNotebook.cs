/*
 * Switches the notebook between the stories under way and the pages of cleared ones. Taps on tabs
 * and pages go through Show, which stops the routine it started last before it runs the next. A
 * list routine locks input, lets Turn clear the old cards, fetches what isn't kept yet, builds
 * cards with AddGroup and fades them in with Reveal. Answers are kept in playing and clearedPages,
 * so going back to a list needs no new request. Retire renews playing and then runs ShowPlaying
 * again.
 */
using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using Dravik;
using Engine;
using Yarv.MMO.Room.API;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>The player's notebook: the stories that are under way, and those that are over, by kind and page.</summary>
[Template("OmbrPhone/PanelSmartPhoneAdventureNotebook")]
public sealed class PanelSmartPhoneAdventureNotebook : PanelSmartPhoneBase
{
    const float HeaderHeightPlaying = 110;
    const float HeaderHeightCleared = 178;
    const float PageBarHidden = -90;
    const double MoveTime = 0.25;
    const double FadeTime = 0.2;

    [Stored] public RectTransform HeaderRoot;
    [Stored] public Label HeaderText;
    [Stored] public SceneObject QuestGroupButton;
    [Stored] public AlphaGroup PlayingQuestRoot;

    /// <summary>By <see cref="QuestLooks"/>.</summary>
    [Stored] public NotebookSection[] Sections = [];

    [Stored] public AlphaGroup ClearedQuestRoot;
    [Stored] public RectTransform CleardQuestButtonRoot;

    /// <summary>Tells that nothing has been cleared.</summary>
    [Stored] public SceneObject ClearedNote;

    /// <summary>By <see cref="ScenarioDisplayType"/>, from the first kind on.</summary>
    [Stored] public AdventureNotebookTabButton[] Tabs = [];

    [Stored] public RectTransform PageButtonRoot;
    [Stored] public ScrollPageJampUI ClearedPage;
    [Stored] public AdventureNotebookTabButton PlayingButton;
    [Stored] public AdventureNotebookTabButton CompleteButton;

    /// <summary>
    /// The cards on screen, shared by both lists. Turn destroys them and empties this, so the
    /// search for a quest and the count for ClearedNote see the new page only.
    /// </summary>
    readonly List<AdventureNotebookQuestGroupButton> groups = new(8);
    readonly Dictionary<(ScenarioDisplayType Kind, int Page), QuestScenarioListApiResponse> clearedPages = [];
    /// <summary>
    /// Null means the list has to be asked for. An empty list is an answer and isn't asked for
    /// again.
    /// </summary>
    List<ScenarioInfo>? playing;
    UserOpenQuest? flavorTargetQuest;
    /// <summary>
    /// Kept for the page buttons, which tell only the page.
    /// </summary>
    ScenarioDisplayType shownKind;
    Routine? listing;

    static QuestManager Quests => GlobalDataManager.I.QuestManager;

    /// <summary>This quest's text unfolds by itself.</summary>
    public void SetFlavorTargetQuest(UserOpenQuest targetQuest) => flavorTargetQuest = targetQuest;

    public override void Setup(PanelSmartPhone? panel, Transform? root, Action? onComplete)
    {
        Setup(panel, root);
        QuestGroupButton.Active = false;
        Run(Prepare());

        IEnumerator Prepare()
        {
            yield return ShowPlaying();
            onComplete?.Invoke();
        }
    }

    public void OnClickPlaying() => Show(ShowPlaying());

    public void OnClickComplete() => OnClickQuestTab((int)ScenarioDisplayType.Main);

    /// <param name="kind">As <see cref="ScenarioDisplayType"/>.</param>
    public void OnClickQuestTab(int kind) => Show(ShowCleared((ScenarioDisplayType)kind, 1));

    public void OnPageMoveCleardQuest(int page) => Show(ShowCleared(shownKind, page));

    void Show(IEnumerator list)
    {
        // Two routines at once would both add cards to groups.
        listing?.Stop();
        listing = Run(list);
    }

    IEnumerator ShowPlaying()
    {
        using var input = InputLocker.Hold(this);
        Turn(isPlaying: true);
        // Without an answer playing stays null: the sections show empty, and the next visit asks
        // again.
        if (playing is null)
            yield return NetworkManager.Request(new QuestScenarioListApi { Param = { IsPlaying = true } }, Take);
        foreach (var section in Sections)
            section.Clear();
        // Add puts each card right below the heading, so within a section the last story of the
        // answer stands first. Stories without master data are left out.
        foreach (var info in playing ?? [])
            if (Quests.GetMasterScenario(info.ScenarioId) is { } scenario)
                Sections[scenario.Category.Look].Add(AddGroup).SetupPlaying(info, scenario);
        PlayingButton.SetBadgeNum(playing?.Count(IsToBeReported) ?? 0);
        yield return Reveal(PlayingQuestRoot);
        // Comes after Reveal because ScrollTo reads sizes and positions, which the layout needs
        // time to settle.
        if (flavorTargetQuest is not { } target || groups.Find(group => group.HasQuest(target)) is not { } wanted)
            yield break;
        ScrollTo(wanted);
        wanted.OnClick();
    }

    /// <summary>Brings a story to the middle of the list, or as near as there are others around it.</summary>
    void ScrollTo(AdventureNotebookQuestGroupButton group)
    {
        var list = PlayingQuestRoot.Get<ScrollView>()!;
        var (content, card) = (list.Content!, (RectTransform)group.Transform);
        // How far the card's centre lies below the top of the content, if the content has its
        // pivot there. With height 100, pivot 1 and a local Y of -300 it is 50 + 300 = 350.
        var middle = card.Size.Y * (card.Pivot.Y - 0.5f) - content.InversePoint(card.Position).Y;
        var (room, window) = (content.Size.Y, list.Viewport!.Size.Y);
        // Half a window above that centre, kept within the list: 350 in a window of 600 gives 50,
        // and a room of 1000 allows up to 400. Content shorter than the window stays at 0.
        content.AnchoredPosition = content.AnchoredPosition with { Y = float.Clamp(middle - window / 2, 0, float.Max(room - window, 0)) };
    }

    /// <summary>
    /// Once it has run, ShowPlaying finds playing filled and sends no request. The master data has
    /// to go in too, as the cards are looked up from it.
    /// </summary>
    internal void Take(QuestScenarioListApiResponse answer)
    {
        playing = answer.ScenarioInfos;
        Quests.UpdateMasterOpenQuest(answer.MasterOpenQuests);
        Quests.UpdateMasterScenario(answer.MasterScenarios);
    }

    /// <summary>As the player's game knows it by now: the list may be older.</summary>
    static bool IsToBeReported(ScenarioInfo info) => info.UserOpenQuests is [.., var last]
        && (Quests.GetUserOpenQuest(last.QuestId) ?? last).QuestState is QuestState.Reportable or QuestState.Clearable;

    IEnumerator ShowCleared(ScenarioDisplayType kind, int page)
    {
        using var input = InputLocker.Hold(this);
        shownKind = kind;
        Turn(isPlaying: false);
        // Main has the first tab, so kind minus Main is the index in Tabs.
        for (var i = 0; i < Tabs.Length; i++)
            Tabs[i].SetEnable(i == kind - ScenarioDisplayType.Main);
        if (!clearedPages.ContainsKey((kind, page)))
            yield return NetworkManager.Request(new QuestScenarioListApi { Param = { ScenarioDisplayType = kind, Page = page } }, answer =>
            {
                clearedPages[(kind, page)] = answer;
                Quests.UpdateMasterScenario(answer.MasterScenarios);
            });
        // Null if no answer came; then there is one page, no card, and the note. Nothing was kept,
        // so the page is asked for again next time.
        var list = clearedPages.GetValueOrDefault((kind, page));
        ClearedPage.SetMaxPage(list?.MaxPage ?? 1, page);
        ClearedPage.UpdateNodeObjects();
        foreach (var info in list?.ScenarioInfos ?? [])
            if (Quests.GetMasterScenario(info.ScenarioId) is { } scenario)
                AddGroup(CleardQuestButtonRoot).SetupCleared(info, scenario);
        ClearedNote.Active = groups.Count == 0;
        yield return Reveal(ClearedQuestRoot);
    }

    /// <summary>Begins a page: the old one goes, and the header makes room for what stands on the new one.</summary>
    void Turn(bool isPlaying)
    {
        PlayingButton.SetEnable(isPlaying);
        CompleteButton.SetEnable(!isPlaying);
        HeaderRoot.SizeTo(Axis.Y, isPlaying ? HeaderHeightPlaying : HeaderHeightCleared, 2 * MoveTime).Ease(Ease.OutQuad);
        HeaderText.Text = isPlaying ? "受注しているクエスト一覧です" : "クリア済みクエスト一覧です";
        HeaderText.Transform.LocalScale = new(1, 0, 1);
        HeaderText.Transform.ScaleTo(1, MoveTime);
        PageButtonRoot.AnchorTo(Axis.Y, isPlaying ? PageBarHidden : 0, MoveTime).Ease(isPlaying ? Ease.InQuad : Ease.OutQuad);
        // Both lists stay off while data is fetched; Reveal switches the right one on.
        PlayingQuestRoot.Object.Active = ClearedQuestRoot.Object.Active = false;
        foreach (var group in groups)
            Destroy(group.Object);
        groups.Clear();
    }

    static IEnumerator Reveal(AlphaGroup list)
    {
        (list.Alpha, list.Object.Active) = (0, true);
        // The cards were added while the list was off. Two frames at alpha 0 let the layout place
        // them before they are seen.
        yield return Wait.EndOfFrame;
        yield return Wait.EndOfFrame;
        yield return list.FadeTo(1, FadeTime);
    }

    AdventureNotebookQuestGroupButton AddGroup(RectTransform list)
    {
        var group = Instantiate(QuestGroupButton, list).Get<AdventureNotebookQuestGroupButton>()!;
        group.Object.Active = true;
        group.OnClickRetireQuest = info => Show(Retire(info));
        groups.Add(group);
        return group;
    }

    IEnumerator Retire(ScenarioInfo info)
    {
        // Only Yes sets it; the wait ends when the dialog has closed, whichever answer was given.
        var isSure = false;
        yield return new WaitForCallback(done => UIManager.I.OpenDialog(
            $"{Quests.GetMasterScenario(info.ScenarioId)?.Name} \nのクエストをキャンセルしますか？", DialogType.YesNo, () => isSure = true,
            onCompleteClose: _ => done()));
        if (!isSure)
            yield break;
        using var input = InputLocker.Hold(this);
        if (info.UserOpenQuests is [.., var last] && TimeManager.I.IsExpired(last.ExpireAt))
        {
            // The story has run out already, so no cancelling is sent. Null makes ShowPlaying
            // fetch the list anew.
            playing = null;
            yield return new WaitForCallback(done => UIManager.I.OpenDialog(MessageManager.I.Get(MessageKey.QUEST_CANCELED), DialogType.Yes, done));
        }
        else
        {
            var call = NetworkManager.Request(new QuestScenarioCancelApi { Param = { ScenarioId = info.ScenarioId } });
            yield return call;
            // No answer, no change: list, quests and cards stay as they were.
            if (call.Response is not { } answer)
                yield break;
            playing = answer.ScenarioInfos;
            UseOperationTicket.Send(answer.Tickets);
            PlacementObjectManager.I.UpdateAllNpc(answer.NpcPopups);
            info.UserOpenQuests.ForEach(Quests.RemoveQuest);
        }

        yield return ShowPlaying();
        // The phone may have gone while the list was built, and the badge is updated through it.
        if (Owner == null)
            yield break;
        // Has to finish first: the badge is drawn from the response read right after it.
        yield return Quests.UpdateQuestContactGroupList();
        Owner.UpdateUpdateQuestBadge(Quests.QuestContactGroupListResponse);
    }
}
