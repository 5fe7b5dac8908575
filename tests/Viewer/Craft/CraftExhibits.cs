/*
 * Opens the craft room with recipes, items and equipment made from the master tables, then lets a
 * coroutine work its panel as a player would. Enter does the building: managers, the server's
 * answer, room, camera, screen and the people in it; show runs last. The Show coroutines build on
 * one another: ShowList waits for the list, ShowRecipe picks the first recipe, and the plan,
 * routes and result go on from there.
 */
using System;
using System.Collections;
using System.Linq;
using Dravik;
using Yarv;
using Yarv.Network;
using Yarv.SampleWorld;
using Yarv.WebAPI.Model;

namespace Viewer;

/// <summary>The craft room with somebody at work, and its screens.</summary>
static class CraftExhibits
{
    const int Ruler = 601000201;
    const int RiceBall = 800000101;

    /// <param name="show">Runs when the room is open.</param>
    public static Action<Stage> Open(Func<PanelCraftRoom, IEnumerator>? show = null) => stage => TrialStage.Open(stage, () => UIManager.I.Run(Enter(show)));

    public static IEnumerator ShowList(PanelCraftRoom panel) => ShowList(panel, PanelCraftRoom.CraftListType.Weapon);

    public static IEnumerator ShowGrowing(PanelCraftRoom panel) => ShowList(panel, PanelCraftRoom.CraftListType.Levelup);

    public static IEnumerator ShowPieces(PanelCraftRoom panel) => ShowList(panel, PanelCraftRoom.CraftListType.Fashion);

    public static IEnumerator ShowSearch(PanelCraftRoom panel)
    {
        panel.OnTouchSearch();
        // The search screen opens later than the touch and may not exist yet, so null counts as
        // not open.
        while (UIManager.I.FindPanel<PanelSearchRecipe>() is not { IsOpened: true })
            yield return null;
        var search = UIManager.I.FindPanel<PanelSearchRecipe>()!;
        search.OnTouchFilter(search.WorkshopButtons[1]);
        search.OnTouchFilter(search.WorkshopButtons[3]);
    }

    public static IEnumerator ShowFound(PanelCraftRoom panel)
    {
        yield return ShowSearch(panel);
        UIManager.I.FindPanel<PanelSearchRecipe>()!.OnTouchEnter();
    }

    /// <summary>
    /// Calls the steps of a craft one by one: the recipe's detail closes, the result is loaded, and
    /// the plan is then filled by hand.
    /// </summary>
    public static IEnumerator ShowPlan(PanelCraftRoom panel)
    {
        yield return ShowRecipe(panel);
        // ShowRecipe returns as soon as the recipe is picked, so this leaves its detail time to
        // open before it is closed.
        yield return Wait.Seconds(0.8);
        var list = panel.PanelCraftRecipeList;
        yield return list.RecipeDetail.Close();
        yield return list.CraftResult.Load(ItemIds.Amount(Ruler));
        panel.CraftRoom.PlayCraft(ItemIds.Amount(Ruler));
        list.CraftResult.Plan.Setup(ItemIds.Amount(Ruler), 300, 3);
        list.CraftResult.WaitForTap();
    }

    /// <summary>
    /// Needs no recipe list: the camera goes to the cooking workshop, and cooking starts after it
    /// has arrived.
    /// </summary>
    public static IEnumerator ShowBoiling(PanelCraftRoom panel)
    {
        yield return panel.CraftRoom.ChangeCameraTarget(panel.CraftRoom.CookingWorkShop, isAction: true);
        yield return Wait.Seconds(0.5);
        panel.CraftTopButtonRoot.Active = false;
        panel.CraftRoom.PlayCraft(ItemIds.Amount(RiceBall));
    }

    public static IEnumerator ShowRecipe(PanelCraftRoom panel)
    {
        yield return ShowList(panel);
        panel.PanelCraftRecipeList.SelectedRecipeAction(Items.UserRecipes[0]);
    }

    public static IEnumerator ShowRoutes(PanelCraftRoom panel)
    {
        yield return ShowRecipe(panel);
        yield return Wait.Seconds(0.8);
        panel.PanelCraftRecipeList.SelectedRecipeDetailMaterialAction(MasterDataManager.I.GetMasterRecipe(Items.UserRecipes[0].RecipeId)!.Materials[0]);
    }

    /// <summary>What was made, as after a craft.</summary>
    public static Func<PanelCraftRoom, IEnumerator> ShowResult(int id) => panel => Show(panel, id);

    public static IEnumerator ShowGrowth(PanelCraftRoom panel)
    {
        // Ruler has to be among the equipment Enter hands out, or First throws.
        var piece = Items.UserEquipments.First(static piece => piece.EquipmentId == Ruler);
        var screen = panel.ShowPanel<PanelEquipmentUpgrade>(
            upgrade => upgrade.Setup(MasterDataManager.I.GetMasterDataEquipment(Ruler)!, piece, upgradable: true));
        while (screen.Panel is not { IsOpened: true })
            yield return null;
    }

    /// <summary>
    /// Looked up at each use, as the manager does not exist until Enter has created it.
    /// </summary>
    static ItemManager Items => GlobalDataManager.I.ItemManager;

    /// <summary>
    /// id chooses the thing made; the recipe beside it is the first one, whatever id is.
    /// </summary>
    static IEnumerator Show(PanelCraftRoom panel, int id)
    {
        yield return ShowRecipe(panel);
        yield return Wait.Seconds(0.8);
        var list = panel.PanelCraftRecipeList;
        yield return list.RecipeDetail.Close();
        yield return list.CraftResult.Load(ItemIds.Amount(id));
        list.CraftResult.RecipeContent.SetupDetail(Items.UserRecipes[0]);
        yield return list.CraftResult.Open(isEquip: true, canRemake: true);
    }

    static IEnumerator ShowList(PanelCraftRoom panel, PanelCraftRoom.CraftListType type)
    {
        panel.OnTouchCategory(type);
        // Both must hold: an open list may still have its input locked, and callers touch it next.
        while (!panel.PanelCraftRecipeList.IsOpened || panel.InputLocker.IsLocked)
            yield return null;
    }

    static IEnumerator Enter(Func<PanelCraftRoom, IEnumerator>? show)
    {
        TimeManager.CreateObject();
        GlobalDataManager.CreateObject();
        var tables = new MasterTables();
        // Taken before SetUserModels puts another user in place, since both the answer and
        // PopCrafter need this character.
        var main = UserManager.I.MyUser.MainChara!.DataSet.UserCharacter!;
        UserManager.I.SetUserModels(new User { TutorialStatus = 255, Money = 12_480 });
        UserManager.I.Money = 12_480;
        // One counter numbers recipes, items and equipment, so no two share an id. It has moved on
        // when the later fields read it: the first recipe gets Id 100 but IsNew from 101 % 3 = 2,
        // false; the second gets 101 and 102 % 3 = 0, true.
        long id = 100;
        // Amounts lie between 2 and 20 (Id % 7 * 3 + 2). Equipment whose id is an InvisibleFashion
        // is left out.
        var answer = new CraftTopApiResponse
        {
            UserRecipes = [.. tables.Recipe.Select(recipe => new UserRecipe { Id = id++, RecipeId = recipe.Id, IsNew = id % 3 == 0, CraftItemType = recipe.CraftItemType, IsPermanent = recipe.IsPermanent, RemainingUsageCount = 3 })],
            UserItems = [.. tables.Item.Select(item => new UserItem { Id = id++, ItemId = item.Id, Type = item.Type, Amount = item.Id % 7 * 3 + 2 })],
            UserEquipments = [.. tables.Equipment.Where(static row => !Enum.IsDefined((InvisibleFashion)row.Id)).Select(row => new UserEquipment
            {
                Id = id++, EquipmentId = row.Id, BaseParams = row.BaseParams, EnchantSlotLevel1 = (int)id % 4, EnchantSlotLevel2 = (int)id % 3, EquipedCharaId = id % 5 == 0 ? main.Id : 0,
            })],
            UserFoods = [],
            UserCharacters = [main],
            MainQuestingTargetRecipeIds = [tables.Recipe[0].Id],
            SideQuestingTargetRecipeIds = [],
            QuestNaviStateWeapon = QuestNaviState.Main,
            IsNewArmorRecipe = 1,
        };

        // Hides the character on the stage, as PopCrafter puts the same one into the room.
        UserManager.I.MyUser.MainChara.Object.Active = false;
        var (room, camera, screen) = (new AssetHolder<SceneObject>(), new AssetHolder<SceneObject>(), new AssetHolder<SceneObject>());
        yield return room.Load(AssetPath.TemplateAt("stage/craftroom"));
        yield return camera.Load(AssetPath.Camera.Of(nameof(CraftRoomCamera)));
        yield return screen.LoadUITemplate("PanelCraftRoom");
        var view = EngineObject.Instantiate(camera.Asset!).Get<CraftRoomCamera>()!;
        CameraManager.I.SetMainCamera(view);
        var panel = UIManager.I.CreatePanelToMain<PanelCraftRoom>(screen)!;
        panel.CraftRoom = EngineObject.Instantiate(room.Asset!).Get<CraftRoom>()!;
        panel.CraftRoom.SetCamera(view);
        yield return panel.LoadList();
        panel.OpenImmediate();
        panel.Setup(answer);
        // SetHelper reads CraftNpc, so the helper must have come in first.
        yield return panel.CraftRoom.PopNpc();
        panel.SetHelper(panel.CraftRoom.CraftNpc);
        yield return panel.CraftRoom.PopCrafter(main);
        if (show is not null)
            yield return show(panel);
    }
}
