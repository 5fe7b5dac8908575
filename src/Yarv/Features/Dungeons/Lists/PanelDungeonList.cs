/*
 * Shows the school's dungeons as rows in two sections, events and permanent ones. Fetch asks for
 * the list under an input lock and hands the answer to OpenDialog, which fills the panel's fields;
 * SetupProcess then builds the rows from them. Once the panel opens, a RecruitWatch keeps asking
 * which dungeons want companions and passes each result to UpdateMatching. A click leads to Visit,
 * which hides title and menu until the visit ends.
 */
using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>The school's dungeons for several: those that are always there, and above them those of events.</summary>
[Template("Dungeon/PanelDungeonList")]
public sealed class PanelDungeonList : PanelSceneBase
{
    /// <summary>What the school lists.</summary>
    const int SchoolGroupId = 20200101;

    /// <summary>Together with the global menu, it gives way to a dungeon's poster.</summary>
    [Stored] public RectTransform TitleTransform;

    [Stored] public DungeonListItem ItemTemplate;

    /// <summary>There only while there are any.</summary>
    [Stored] public SceneObject EventSection;

    [Stored] public RectTransform EventDungeonRoot;
    [Stored] public RectTransform NormalDungeonRoot;

    /// <summary>
    /// Rows of both sections by dungeon id. UpdateMatching finds its row here, and
    /// ShowEventDungeons finds the rows it has to replace.
    /// </summary>
    readonly Dictionary<int, DungeonListItem> dungeonListItems = [];
    int dungeonGroupId;
    List<MasterDungeon> masterDungeons = [];
    List<MasterDungeon> eventDungeons = [];
    List<UserDungeon>? userDungeons;
    /// <summary>
    /// Negative until a list sets it; RecruitWatch asks nothing while its seconds are negative.
    /// </summary>
    int nextUpdateDuration = -1;

    protected override SchoolSceneState SceneState => SchoolSceneState.CoopDungeon;

    protected override int CharacterId => 5000700;

    protected override float CharacterScale => 240;

    protected override int ExplainScenarioId => 12010105;

    /// <summary>Asks the servers for the school's list, and opens it.</summary>
    public static void OpenDungeonListPanel() => UIManager.I.Run(Fetch());

    /// <summary>Opens a list that has been fetched.</summary>
    public static void OpenDialog(int dungeonGroupId, DungeonListApiResponse list) =>
        OpenPanel<PanelDungeonList>(panel =>
        {
            panel.dungeonGroupId = dungeonGroupId;
            (panel.masterDungeons, panel.eventDungeons) = (list.MasterDungeons ?? [], list.EventDungeons ?? []);
            (panel.userDungeons, panel.nextUpdateDuration) = (list.UserDungeons, list.SecondBeforeNextAccess);
        });

    protected override void OnCreated()
    {
        base.OnCreated();
        ItemTemplate.Object.Active = false;
    }

    protected override void SetupProcess(Action onComplete)
    {
        if (StageManager.IsValid)
            StageManager.I.UpdateBGM(true);
        ShowEventDungeons();
        AddItems(masterDungeons, NormalDungeonRoot);
        Run(Prepare(onComplete));
    }

    protected override void OnStartOpen()
    {
        base.OnStartOpen();
        if (masterDungeons.Count == 0)
            DungeonHelper.TellNothingToChallenge();
        // The watch takes this panel along because it waits with its questions until the panel is
        // open.
        Run(new RecruitWatch(dungeonGroupId, UpdateMatching).Run(this, nextUpdateDuration));
    }

    static IEnumerator Fetch()
    {
        GlobalDataManager.I.DungeonResumeData.SetDungeon(DungeonType.OasisCoop, SchoolGroupId);
        // Held until the coroutine ends, so input stays locked from the request through whichever
        // of the three outcomes follows.
        using var input = InputManager.I.Lock(typeof(PanelDungeonList));
        var request = NetworkManager.Request(new DungeonListApi { Param = { GroupId = SchoolGroupId } });
        yield return request;
        // Without an answer no list opens: the player goes back to the schoolyard if the school
        // scene is there, and GiveUp handles the rest.
        if (request.Response is { } list)
            OpenDialog(SchoolGroupId, list);
        else if (SchoolSceneManager.IsValid)
            SchoolSceneManager.I.OnClickMove(SchoolSceneState.Schoolyard);
        else
            GiveUp();
    }

    IEnumerator Prepare(Action onComplete)
    {
        yield return WaitWhileFading();
        yield return CreateCharacter();
        yield return ExplainScene();
        onComplete();
    }

    void ShowEventDungeons()
    {
        // Runs at setup and again when a visit finds its group closed. The old rows must go before
        // the list is filtered: a dungeon taken out of eventDungeons first would leave its row on
        // the screen. At setup the dictionary is still empty, so nothing is destroyed.
        foreach (var dungeon in eventDungeons)
            if (dungeonListItems.Remove(dungeon.Id, out var old))
                Destroy(old.Object);
        eventDungeons.RemoveAll(static dungeon => !DungeonScheduler.I.IsOpen(dungeon.GroupId));
        EventSection.Active = eventDungeons.Count > 0;
        AddItems(eventDungeons, EventDungeonRoot);
    }

    /// <summary>The newest comes first.</summary>
    void AddItems(List<MasterDungeon> dungeons, RectTransform root)
    {
        // AsEnumerable picks the Reverse of LINQ, which leaves the list as it is; the list's own
        // Reverse would turn it round in place and return nothing. Entries 1, 2, 3 become rows 3,
        // 2, 1.
        foreach (var dungeon in dungeons.AsEnumerable().Reverse())
        {
            var item = dungeonListItems[dungeon.Id] = Instantiate(ItemTemplate, root);
            item.Object.Active = true;
            item.Setup(dungeon, userDungeons.IsNew(dungeon.Id), true, () => OnClickDungeon(dungeon));
        }
    }

    void UpdateMatching(int dungeonId, bool isMatching)
    {
        // An answer may name a dungeon without a row, such as an event whose row has been removed;
        // it is passed over.
        if (dungeonListItems.TryGetValue(dungeonId, out var item))
            item.UpdateMatching(isMatching);
    }

    void OnClickDungeon(MasterDungeon dungeon)
    {
        if (!InputLocker.IsLocked && !IsLeaving)
            Run(Visit(dungeon));
    }

    IEnumerator Visit(MasterDungeon dungeon)
    {
        // Held for the whole visit, so OnClickDungeon starts no second one meanwhile. It is
        // released after the title and menu are back.
        using var input = InputLocker.Hold(this);
        ShowFrame(false);
        var end = DungeonVisitEnd.Cancelled;
        yield return DungeonVisit.Begin(dungeon, userDungeons, how => end = how);
        while (end == DungeonVisitEnd.Entered)
            yield return null;      // the way to the room closes the list
        // Only the event section is rebuilt; the permanent rows stay as they are.
        if (end == DungeonVisitEnd.GroupClosed)
            ShowEventDungeons();
        ShowFrame(true);
    }

    void ShowFrame(bool isShown)
    {
        TitleTransform.Object.Active = isShown;
        if (isShown)
            SetupGlobalMenu();
        else if (UIManager.I.PanelGlobalMenu != null)
            UIManager.I.PanelGlobalMenu!.CloseImmediate();
    }
}
