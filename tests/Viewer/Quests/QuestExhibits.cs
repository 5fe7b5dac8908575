/*
 * Opens the quest board, the sheets about a quest and the notebook. Each stage calls Start first,
 * which registers the stage's panel as content, fills the master data and creates the managers.
 * Then the sample scenarios and quests go to the quest manager, through Take or, for the board,
 * directly. The panel or dialog opens last, as it needs both.
 */
using System.Linq;
using Yarv;
using Yarv.Network;
using Yarv.SampleWorld;
using Yarv.WebAPI.Model;

namespace Viewer;

/// <summary>The quest board, and sheets that tell of quests.</summary>
static class QuestExhibits
{
    /// <summary>
    /// Shared by all stages, and not only read: Board and Notebook write categories into its
    /// scenarios, and these stay for whatever opens later in the same run.
    /// </summary>
    static readonly ServerTables Rows = new();

    /// <summary>With stories of all kinds in all states.</summary>
    public static void Board(Stage stage)
    {
        var ui = Start(stage, content => content.Add("PanelQuestBoard", QuestBoardScreen.Board(stage.Kit)));
        (QuestCategory Kind, QuestState State, bool IsNew)[] looks =
        [
            (QuestCategory.Main, QuestState.Clearable, false), (QuestCategory.Side, QuestState.Acceptable, true), (QuestCategory.Event, QuestState.Questing, false),
            (QuestCategory.Chara, QuestState.Acceptable, true), (QuestCategory.Chara, QuestState.Locked, false),
        ];
        // Zip ends with the shorter side, so at most five scenarios get a category; the rest keep
        // theirs. It is done before the scenarios go to the quest manager.
        foreach (var (scenario, look) in Rows.Scenario.Zip(looks))
            scenario.Category = look.Kind;
        var quests = GlobalDataManager.I.QuestManager;
        quests.UpdateMasterScenario([.. Rows.Scenario]);
        quests.UpdateMasterOpenQuest([.. Rows.Quest]);
        // The same pairing again, so each story's state fits its category, and its start quest has
        // the state of the story. Scenarios past the fifth are known to the manager but don't
        // appear on the board. Only a locked story names what it waits for.
        var data = new QuestBoardApiResponse
        {
            ScenarioInfos = [.. Rows.Scenario.Zip(looks, (scenario, look) => new ScenarioInfo
            {
                ScenarioId = scenario.Id, State = look.State, IsNew = look.IsNew,
                UserOpenQuests = [new UserOpenQuest { QuestId = scenario.StartQuestId, QuestState = look.State, QuestProgress = [0] }],
                ReqInfos = look.State == QuestState.Locked ? [new ScenarioReqInfo { ReqTitle = "はじめての魚つりのあとで" }] : [],
            })],
        };
        ui.PreparePanel<PanelQuestBoard>(panel =>
        {
            // The data goes in before the backdrop is captured, and the capture is what the
            // preparation returns.
            panel.SetupBoardData(new BoardVisit(null!, 1, 0, 1), 1, data);
            return panel.Backdrop.Capture(isUrgent: true);
        });
    }

    /// <summary>A quest that can be taken; its sheet closes with a stamp.</summary>
    public static void Information(Stage stage)
    {
        Start(stage, content => content.Add("PanelQuestInformationDialog", QuestSheets.Information(stage.Kit)));
        // Take is an argument, so it runs first, and the manager knows the quest when the dialog
        // opens.
        QuestInformationDialog.OpenDialog(Take(1001, QuestState.Acceptable));
    }

    /// <summary>What was won with it.</summary>
    public static void Result(Stage stage)
    {
        Start(stage, content => content.Add("PanelQuestResultContent", QuestSheets.Result(stage.Kit)));
        // Called only for what it gives the quest manager; the quest it returns isn't needed.
        Take(1002, QuestState.Clearable);
        var scenario = Rows.Scenario.First(scenario => scenario.StartQuestId == 1002);
        var quest = Rows.Quest.First(quest => quest.Id == 1002);
        // Gold and money are plain amounts in the scenario, so each is turned into an item value
        // to stand in one list with the other rewards.
        QuestResultContent.OpenDialog(new ResultData(
            scenario.Name, quest,
            [.. scenario.FirstRewards, ItemIds.Value(ItemSubCategory.Gold, scenario.Gold), ItemIds.Value(ItemSubCategory.Money, scenario.Money)], [], []));
    }

    /// <summary>Things that a quest asks for.</summary>
    public static void Deliver(Stage stage)
    {
        var ui = Start(stage, content => content.Add("PanelQuestDeliverDialog", QuestSheets.Deliver(stage.Kit)));
        var quest = Rows.Quest.First(quest => quest.Id == 1002);
        // Here too the returned quest is dropped. The sheet gets the row from the table, with the
        // row's own targets as the things to deliver.
        Take(1002, QuestState.Reportable);
        ui.PreparePanel<PanelQuestDeliverDialog>(panel => panel.SetDeliverData(quest, quest.TargetParams));
    }

    /// <summary>Stories that are under way; the first tells its tale.</summary>
    public static void Notebook(Stage stage)
    {
        var ui = Start(stage, content => content.Add("OmbrPhone/PanelSmartPhoneAdventureNotebook", NotebookScreen.Notebook(stage.Kit)));
        Rows.Scenario[0].Category = QuestCategory.Main;
        Take(1001, QuestState.Questing);
        var notebook = ui.CreatePanelToMain<PanelSmartPhoneAdventureNotebook>(NotebookScreen.Notebook(stage.Kit).Object)!;
        // The Ids follow the index, so the first story's quest has Id 0. Only the second, i == 1,
        // is still to be accepted; the others are under way.
        notebook.Take(new QuestScenarioListApiResponse { ScenarioInfos = [.. Rows.Scenario.Select(static (scenario, i) => new ScenarioInfo
        {
            ScenarioId = scenario.Id,
            UserOpenQuests = [new UserOpenQuest
            {
                Id = i, QuestId = scenario.StartQuestId, QuestState = i == 1 ? QuestState.Acceptable : QuestState.Questing, QuestProgress = [1],
            }],
        })] });
        // Carries nothing but Id 0, which is the Id given to the first story's quest above. If
        // that numbering changes, this has to follow.
        notebook.SetFlavorTargetQuest(new UserOpenQuest { Id = 0 });
        notebook.Setup(null, null, () => notebook.OpenImmediate());
    }

    /// <summary>
    /// Hands fresh lists of all scenarios and quests to the quest manager, then makes an open quest
    /// with one target at 0. The new quest goes to the caller only, and questId isn't checked
    /// against the table.
    /// </summary>
    static UserOpenQuest Take(int questId, QuestState state)
    {
        var quests = GlobalDataManager.I.QuestManager;
        quests.UpdateMasterScenario([.. Rows.Scenario]);
        quests.UpdateMasterOpenQuest([.. Rows.Quest]);
        return new UserOpenQuest { QuestId = questId, QuestState = state, QuestProgress = [0] };
    }

    /// <summary>
    /// Brings up everything a quest stage needs and returns the UI. The caller's own content is
    /// added in the same callback as the faces and icons, after them.
    /// </summary>
    static UIManager Start(Stage stage, System.Action<SampleContent> addContent)
    {
        var tables = new MasterTables();
        ItemExhibits.Start(stage, content =>
        {
            // Ties a face to each NPC by way of his base character: for けい the picture is
            // face/kei_round. A name that the table lacks is passed over, but an NPC whose base
            // character is missing makes First fail.
            foreach (var (name, face) in ((string, string)[])[("けい", "kei"), ("ざらじい", "zara"), ("ちよ", "chiyo"), ("だん", "dan")])
                if (tables.Npc.Find(npc => npc.Name == name) is { } npc)
                {
                    var character = tables.BaseCharacter.First(character => character.Id == npc.BaseCharacterId);
                    content.Add(AssetPath.Character.FaceIcon.Of(character), $"face/{face}_round");
                }

            foreach (var (id, picture) in ((int, string)[])[(211000101, "gold_pin"), (214000101, "rubber_band"), (10000000, "coin"), (10300000, "gem")])
                content.AddIcon(id, picture);
            addContent(content);
        });
        CameraManager.CreateObject();
        // Filled from the same tables that gave the faces above, so ids match, and before the
        // GlobalDataManager is created.
        var masters = MasterDataManager.I;
        masters.MasterNpcs.Set(tables.Npc);
        masters.MasterDataBaseCharas.Set(tables.BaseCharacter);
        masters.MasterDataItems.Set(tables.Item);
        masters.MasterEnemys.Set(tables.Enemy);
        masters.MasterMessages.Set(tables.Message);
        masters.MasterAreas.Set(tables.Area);
        SoundManager.CreateObject();
        TimeManager.CreateObject();
        GlobalDataManager.CreateObject();
        return UIManager.I;
    }
}
