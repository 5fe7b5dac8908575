namespace Yarv.SampleWorld;

/// <summary>The quest board, and the sheets that tell of quests.</summary>
static class QuestContent
{
    public static void AddTo(WorldBuilder world)
    {
        var kit = world.Kit;
        world.AddScreen("PanelQuestBoard", QuestBoardScreen.Board(kit));
        world.AddScreen("PanelQuestInformationDialog", QuestSheets.Information(kit));
        world.AddScreen("PanelQuestDeliverDialog", QuestSheets.Deliver(kit));
        world.AddScreen("PanelQuestResultContent", QuestSheets.Result(kit));
        world.AddScreen("OmbrPhone/PanelSmartPhoneAdventureNotebook", NotebookScreen.Notebook(kit));
    }
}
