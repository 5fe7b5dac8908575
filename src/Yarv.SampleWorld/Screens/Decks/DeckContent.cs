namespace Yarv.SampleWorld;

/// <summary>The screen of the player's parties, and what opens from there.</summary>
static class DeckContent
{
    public static void AddTo(WorldBuilder world)
    {
        var kit = world.Kit;
        world.AddScreen("Character/PanelDeck", DeckScreen.Deck(kit));
        world.AddScreen("Character/DeckCharacterButton", DeckScreen.Character(kit));
        world.AddScreen(PanelCharacterShortCut.TemplateName, DeckScreen.ShortCut(kit));
        world.AddScreen("Character/PanelCharacterSort", SortScreens.Dialog<PanelCharacterSort>(kit));
        world.AddScreen(PanelCharacterStatus.TemplateName, StatusScreens.Status(kit));
    }
}
