namespace Yarv.SampleWorld;

/// <summary>The quest board, and the sheets that tell of quests.</summary>
static class QuestContent
{
    public static void AddTo(WorldBuilder world)
    {
        var kit = world.Kit;
        world.AddScreen(QuestBoardScreen.Board(kit));
        world.AddScreen(QuestSheets.Information(kit));
        world.AddScreen(QuestSheets.Deliver(kit));
        world.AddScreen(QuestSheets.Result(kit));
        world.AddScreen(NotebookScreen.Notebook(kit));
    }
}
