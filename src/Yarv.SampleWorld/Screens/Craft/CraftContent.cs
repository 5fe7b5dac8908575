/*
 * Registers the craft room with the world: its screens, the stage, three tools, icons for field
 * objects and the camera. AddTo does it in one pass and keeps nothing; AddTool wraps a single
 * picture in a template. The paths are the keys for looking these things up, so renaming one means
 * renaming it wherever it is asked for.
 */
using System;
using System.Numerics;
using Engine;

namespace Yarv.SampleWorld;

/// <summary>The craft room with its screens, and what people hold there.</summary>
static class CraftContent
{
    public static void AddTo(WorldBuilder world)
    {
        var kit = world.Kit;
        world.AddScreen(CraftRoomScreen.Room(kit));
        world.AddScreen("CraftRoom/PanelCraftRecipeList", RecipeListScreen.List(kit));
        world.AddScreen(SearchScreen.Search(kit));
        world.AddScreen("CraftRoom/RecipeContentBox", RecipeCards.Recipe(kit));
        world.AddScreen("CraftRoom/LevelupEquipContent", RecipeCards.Piece(kit));
        world.AddScreen(RouteScreen.Routes(kit));
        world.AddScreen(GrowthScreen.Growth(kit));
        world.Add(AssetPath.TemplateAt("stage/craftroom"), CraftStage.Build());
        AddTool(world, "crafthammer", "icon/craft");
        AddTool(world, "craftcooking_l", "icon/stew");
        AddTool(world, "craftcooking_r", "icon/chopsticks");
        // The id makes the path and the text names the icon, so id 6 leads to icon/fish_red. The
        // cast gives the list a type, which foreach can't infer from the brackets alone.
        foreach (var (id, picture) in (ReadOnlySpan<(int, string)>)
                 [(1, "paper_flower"), (2, "shavings"), (3, "crayon_stone"), (4, "button"), (5, "origami"), (6, "fish_red"), (7, "bag"),
                     (10001, "craft"), (20001, "capsule_red"), (20002, "capsule_star"), (30001, "shop"), (40001, "dungeon")])
            world.AddPicture(AssetPath.FieldObjectIcon.Of(id), $"icon/{picture}");

        var camera = SceneObject.Template("craftroomcamera").Add<CraftRoomCamera>();
        (camera.FollowSmoothness, camera.FieldBoundaries.Enabled) = (new Vector2(0.01f), false);
        // The mask has every bit set but that of the UI layer, so this camera leaves out what lies
        // there.
        var view = camera.Get<Camera>()!;
        (view.Near, view.Mask) = (1, ~(1 << LayerID.UI));
        world.Add(AssetPath.Camera.Of(nameof(CraftRoomCamera)), camera.Object);
    }

    static void AddTool(WorldBuilder world, string name, string picture)
    {
        // One name serves twice: for the template and, after "stage/", for its path.
        var tool = SceneObject.Template(name);
        var sprite = tool.Add<SpriteRenderer>();
        (sprite.Sprite, sprite.SortingLayerId, sprite.Order) = (SpriteBook.Single(PictureBook.Get(picture), 80), SortingLayerID.UserCharacter, 5);
        world.Add(AssetPath.TemplateAt("stage/" + name), tool);
    }
}
