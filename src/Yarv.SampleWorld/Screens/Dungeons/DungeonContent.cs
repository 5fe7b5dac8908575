namespace Yarv.SampleWorld;

/// <summary>The way into dungeons, from their lists to the lobby, with the pictures that are loaded for them.</summary>
static class DungeonContent
{
    /// <summary>For all dungeons whose picture doesn't carry their name.</summary>
    const int Plain = 0;

    public static void AddTo(WorldBuilder world)
    {
        var kit = world.Kit;
        world.AddScreen("Dungeon/PanelDungeonList", DungeonListScreens.School(kit));
        world.AddScreen("Dungeon/PanelEventDungeonList", DungeonListScreens.Field(kit));
        world.AddScreen("Dungeon/PanelDungeonDetail", DungeonDetailScreens.Together(kit));
        world.AddScreen("Dungeon/PanelDungeonDetailSolo", DungeonDetailScreens.Alone(kit));
        world.AddScreen("Dungeon/PanelDungeonChallengeDialog", DungeonDetailScreens.Challenge(kit));
        world.AddScreen("Dungeon/PanelDailyDungeonList", FloorScreens.Cellar(kit));
        world.AddScreen("Dungeon/PanelDailyDungeonDetail", DungeonDetailScreens.Cellar(kit));
        world.AddScreen("Dungeon/PanelTowerDungeonList", FloorScreens.Tower(kit));
        world.AddScreen("Dungeon/PanelTowerDungeonDetail", DungeonDetailScreens.Tower(kit));
        world.AddScreen("Dungeon/PanelMatchingMain", LobbyScreens.Lobby(kit));
        world.AddScreen("Dungeon/PanelFriendInvite", LobbyScreens.Invitation(kit));
        world.AddScreen("Dungeon/PanelInviteFollowList", LobbyScreens.Friends(kit));

        Add(AssetPath.DungeonBanner, "dungeon/banner");
        Add(AssetPath.DungeonImage, "dungeon/poster_alone");
        Add(AssetPath.DungeonImage, "dungeon/poster_store_named", Fields.LostStore);
        Add(AssetPath.DungeonCoopImage, "dungeon/poster");
        Add(AssetPath.TowerDungeonBanner, "dungeon/banner");
        Add(AssetPath.TowerDungeonImage, "dungeon/poster");

        Add(AssetPath.DailyDungeonListBg, "dungeon/cupboard", Dungeons.Cellar);
        Add(AssetPath.DailyDungeonListTitle, "dungeon/cellar_title", Dungeons.Cellar);
        foreach (var isLarge in (bool[])[false, true])
            world.AddPicture(
                AssetPath.DailyDungeonImage.Of(Dungeons.Cellar, isLarge),
                "dungeon/poster_store");

        void Add(AssetKind kind, string picture, int number = Plain) =>
            world.AddPicture(kind.Of(number), picture);
    }
}
