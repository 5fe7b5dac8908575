/*
 * Fills the quest board from the server's answer and keeps it in step with later answers.
 * SetupBoardData has to run first: it stores the visit, which receives taps and can hold up
 * closing, restores how each list was folded, and passes the data to CreateBoardContents. That
 * method can run again with newer data, matching entries by scenario id and sorting new ones into
 * the four lists. Meanwhile OnFrame watches for expired quests, and the lists' folds are saved
 * when the panel is destroyed.
 */
using System.Linq;
using Engine;
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>The quest board, seen from near: the stories that hang there, by kind. What a tap on one does is told by its <see cref="BoardVisit"/>.</summary>
[Template("PanelQuestBoard")]
public sealed class PanelQuestBoard : PanelDisableInput
{
    /// <summary>
    /// Y positions of the board: it waits at -1400 and comes to rest at -32.
    /// </summary>
    const float BelowScreen = -1400;
    const float Height = -32;
    const double MoveTime = 0.2;
    const double FadeTime = 0.4;

    [Stored] public BlurredStage Backdrop;
    [Stored] public RectTransform BoardRoot;
    [Stored] public Label AreaName;
    [Stored] public QuestBoardList MainQuests;
    [Stored] public QuestBoardList CharaQuests;
    [Stored] public QuestBoardList EventQuests;
    [Stored] public QuestBoardList SubQuests;

    /// <summary>Title and list, hidden while there is no event.</summary>
    [Stored] public SceneObject EventRoot;
    [Stored] public RectTransform ContentRoot;
    [Stored] public SceneObject BoardContent;

    /// <summary>Darkens the board behind a logo.</summary>
    [Stored] public Image LogobackGround;

    BoardVisit visit = null!;
    /// <summary>
    /// Set once and never cleared, so that OnFrame opens the expiry dialog a single time for this
    /// panel.
    /// </summary>
    bool isExpireCheck;

    /// <summary>Lessons have led the player as far as the other lists.</summary>
    bool isUnlocked;

    QuestBoardList[] Lists => [MainQuests, CharaQuests, EventQuests, SubQuests];

    public void OnTouchClose()
    {
        // The back key comes through here too, so neither way closes the board while the visit is
        // busy.
        if (!visit.IsBusy)
            Close();
    }

    public override void OnPressBackKey() => OnTouchClose();

    internal void SetupBoardData(BoardVisit owner, int areaId, QuestBoardApiResponse data)
    {
        visit = owner;
        // Read once for the life of the panel. It decides which lists get entries, whether
        // CharaQuests is forced shut, and whether folds are saved. Without a user model it is
        // false.
        isUnlocked = UserManager.I.MyUserModel is { TutorialStatus: >= (int)TutorialStatus.UnlockBoard };
        AreaName.Text = "/" + (MasterDataManager.I.MasterAreas.Get(areaId)?.Name ?? "？？？");
        // The entry serves as a template. It stays hidden itself, and Add switches each copy on.
        BoardContent.Active = false;
        LogobackGround.Object.Active = false;
        foreach (var list in Lists)
            list.Restore();
        CreateBoardContents(data);
    }

    /// <summary>Entries whose story is still there stay in their place.</summary>
    internal void CreateBoardContents(QuestBoardApiResponse data)
    {
        // Holds the entries not yet matched by the new data; what remains after the loop is
        // destroyed. ToDictionary throws on a repeated scenario id, so no two entries may share
        // one.
        var old = Lists.SelectMany(static list => list.Contents).ToDictionary(static content => content.ScenarioInfo.ScenarioId);
        foreach (var info in data.ScenarioInfos)
            if (ListOf(info) is { } list)
            {
                // A match is taken out of the leftovers and keeps its place. With entries 1, 2, 3
                // and data for 3, 1, 4, the lists keep 1 and 3, 4 is appended, and 2 is destroyed.
                if (!old.Remove(info.ScenarioId, out var content))
                    content = Add(list);
                // An entry that can't be filled, new or kept, goes back among the leftovers and is
                // destroyed below.
                if (!content.Setup(info))
                    old[info.ScenarioId] = content;
            }

        foreach (var gone in old.Values)
        {
            foreach (var list in Lists)
                list.Contents.Remove(gone);
            Destroy(gone.Object);
        }

        EventRoot.Active = EventQuests.Contents.Count > 0;
        // Heights depend on the number of entries, so this has to follow all additions and
        // removals.
        foreach (var list in Lists)
            list.Arrange();
        if (!isUnlocked)
            CharaQuests.Fold(false, isForce: true);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        BoardRoot.LocalPosition = BoardRoot.LocalPosition with { Y = BelowScreen };
    }

    protected override void OnFrame()
    {
        if (isExpireCheck || !GlobalDataManager.I.QuestManager.IsAlreadyExpiredQuest)
            return;
        isExpireCheck = true;
        UIManager.I.OpenDialog(MessageManager.I.Get(MessageKey.QUEST_EXPIRED), DialogType.Yes, () =>
        {
            // The flag is cleared even if the panel is gone by the time the player answers; only
            // leaving the board needs the panel.
            GlobalDataManager.I.QuestManager.IsReloadDialogOpen = false;
            if (this != null)
                GlobalDataManager.I.QuestManager.LeaveBoard();
        });
    }

    protected override void OnStartOpen()
    {
        base.OnStartOpen();
        UIManager.I.CloseBottomPanels();
        Backdrop.Picture.FadeTo(1, FadeTime);       // the player can read meanwhile
    }

    protected override Tween CreateOpenTween() => BoardRoot.LocalMoveTo(Axis.Y, Height, MoveTime).Ease(Ease.InOutQuad);

    /// <summary>
    /// Unlike on opening, the fade belongs to the sequence, so closing takes 0.4 seconds although
    /// the board has left after 0.2.
    /// </summary>
    protected override Tween CreateCloseTween() => new TweenSequence()
        .Append(BoardRoot.LocalMoveTo(Axis.Y, BelowScreen, MoveTime).Ease(Ease.InOutQuad))
        .Join(Backdrop.Picture.FadeTo(0, FadeTime))
        .On(this);

    protected override void OnDestroyed()
    {
        // Before the unlock CharaQuests is folded by force, and saving would record that as the
        // player's own choice.
        if (isUnlocked)
            foreach (var list in Lists)
                list.Save();
        base.OnDestroyed();
    }

    /// <summary>Null for a story that the player isn't to see yet.</summary>
    QuestBoardList? ListOf(ScenarioInfo info) => GlobalDataManager.I.QuestManager.GetMasterScenario(info.ScenarioId)?.Category switch
    {
        null => null,
        QuestCategory.Main or QuestCategory.Story => MainQuests,
        QuestCategory.Chara => isUnlocked ? CharaQuests : null,
        QuestCategory.Event => isUnlocked ? EventQuests : null,
        _ => SubQuests,
    };

    QuestBoardContent Add(QuestBoardList list)
    {
        var made = Instantiate(BoardContent, list.Root).Get<QuestBoardContent>()!;
        made.Object.Active = true;
        made.OnSelected = visit.OnClickScenario;
        list.Contents.Add(made);
        return made;
    }
}
