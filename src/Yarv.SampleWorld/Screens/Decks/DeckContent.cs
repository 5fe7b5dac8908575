namespace Yarv.SampleWorld;

/// <summary>The screen of the player's parties, and what opens from there.</summary>
static class DeckContent
{
    public static void AddTo(WorldBuilder world)
    {
        var kit = world.Kit;
        world.AddScreen(DeckScreen.Deck(kit));
        world.AddScreen("Character/DeckCharacterButton", DeckScreen.Character(kit));
        world.AddScreen(DeckScreen.ShortCut(kit));
        world.AddScreen(SortScreens.Dialog<PanelCharacterSort>(kit));
        world.AddScreen(StatusScreens.Status(kit));
    }
}
