/*
 * Registers the dungeon screens with the world, and then the pictures found by asset path. The
 * screens are built from the world's kit as they are added. The local function Add turns a kind of
 * asset and a dungeon's number into a path and assigns it a picture; without a number it uses
 * Plain. Several paths may share one picture, as the tower does with the general banner and
 * poster.
 */
namespace Yarv.SampleWorld;

/// <summary>The way into dungeons, from their lists to the lobby, with the pictures that are loaded for them.</summary>
static class DungeonContent
{
    /// <summary>For all dungeons whose picture doesn't carry their name.</summary>
    const int Plain = 0;

    public static void AddTo(WorldBuilder world)
    {
        var kit = world.Kit;
        world.AddScreen(DungeonListScreens.School(kit));
        world.AddScreen(DungeonListScreens.Field(kit));
        world.AddScreen(DungeonDetailScreens.Together(kit));
        world.AddScreen(PanelDungeonDetail.SoloTemplate, DungeonDetailScreens.Alone(kit));
        world.AddScreen(DungeonDetailScreens.Challenge(kit));
        world.AddScreen(FloorScreens.Cellar(kit));
        world.AddScreen(DungeonDetailScreens.Cellar(kit));
        world.AddScreen(FloorScreens.Tower(kit));
        world.AddScreen(DungeonDetailScreens.Tower(kit));
        world.AddScreen(LobbyScreens.Lobby(kit));
        world.AddScreen(LobbyScreens.Invitation(kit));
        world.AddScreen(LobbyScreens.Friends(kit));

        Add(AssetPath.DungeonBanner, "dungeon/banner");
        Add(AssetPath.DungeonImage, "dungeon/poster_alone");
        // Same kind as the line above but with the store's own number, so the two paths differ and
        // both stay registered.
        Add(AssetPath.DungeonImage, "dungeon/poster_store_named", Fields.LostStore);
        Add(AssetPath.DungeonCoopImage, "dungeon/poster");
        // Each room gets two pictures by its name: GiftRoom, for example, gets dungeon/banner_gift
        // and dungeon/poster_gift.
        foreach (var (room, picture) in new[] { (Fields.GiftRoom, "gift"), (Fields.StarRoom, "star") })
        {
            Add(AssetPath.DungeonBanner, $"dungeon/banner_{picture}", room);
            Add(AssetPath.DungeonCoopImage, $"dungeon/poster_{picture}", room);
        }

        Add(AssetPath.TowerDungeonBanner, "dungeon/banner");
        Add(AssetPath.TowerDungeonImage, "dungeon/poster");

        Add(AssetPath.DailyDungeonListBg, "dungeon/cupboard", Dungeons.Cellar);
        Add(AssetPath.DailyDungeonListTitle, "dungeon/cellar_title", Dungeons.Cellar);
        // This path also depends on the size, which Add can't pass on, so the picture is added
        // directly. Both sizes use the same one.
        foreach (var isLarge in (bool[])[false, true])
            world.AddPicture(
                AssetPath.DailyDungeonImage.Of(Dungeons.Cellar, isLarge),
                "dungeon/poster_cellar");

        void Add(AssetKind kind, string picture, int number = Plain) =>
            world.AddPicture(kind.Of(number), picture);
    }
}
