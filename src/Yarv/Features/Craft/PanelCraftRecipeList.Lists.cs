/*
 * Shows either recipe cards or the player's pieces in one scroll window, depending on Category.
 * ShowTabs lays out the window and picks the first tab, but fills nothing. FillList does that,
 * through FillRecipes or FillPieces, and a change of tab or order comes back to it by way of
 * FillLocked. Both fills load their template once, reuse the rows they have, hide the surplus and
 * spread the work over several frames. The selected tab is shared state: it decides what is
 * filtered, how it is sorted and which recipes stop being new.
 */
using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Dravik;
using Engine;
using Yarv.Network;
using Yarv.WebAPI.Model;
using CraftListType = Yarv.PanelCraftRoom.CraftListType;
using SortType = Yarv.PanelRecipeSort.SortType;

namespace Yarv;

// Cards of recipes, or rows of equipment, in the order that the player has chosen.
public sealed partial class PanelCraftRecipeList
{
    /// <summary>Cards that are filled in one frame.</summary>
    const int CreateFrameMaxNum = 6;

    /// <summary>The list's paper and its window reach up to there, from the stage's lower edge.</summary>
    const float SheetWithTabs = 834;
    /// <summary>
    /// Without tabs the sheet reaches 98 higher, into the room that they would take.
    /// </summary>
    const float SheetAlone = 932;
    const float Foot = 92;
    const float UsersHeight = 158;

    [Stored] public RectTransform Sheet;
    [Stored] public ScrollView RecipeScrollRect;

    /// <summary>Both stand in the window; only one is its content.</summary>
    [Stored] public RectTransform RecipeContentRoot;
    [Stored] public RectTransform LevelupEquipContentRoot;

    [Stored] public Label NonRecipeText;
    [Stored] public YarvButton SortButton;
    [Stored] public CraftTabs WeaponTab;
    [Stored] public CraftTabs ArmorTab;
    [Stored] public CraftTabs LevelupTab;
    [Stored] public WeaponUsers WeaponUsers;

    readonly AssetHolder<SceneObject> contentAsset = new();
    readonly AssetHolder<SceneObject> equipAsset = new();
    /// <summary>
    /// Cards are kept between fills. Their number only grows in FillRecipes, and those not needed
    /// are switched off, so code that reads the rows has to look at their active flag.
    /// </summary>
    readonly List<RecipeContentBox> recipeContents = [];
    readonly List<LevelupEquipContent> equipContents = [];
    readonly CraftSorting sorting = new();

    /// <summary>What the list shows after a search.</summary>
    public IReadOnlyList<MasterRecipe> Found { get; set; } = [];

    /// <summary>
    /// Where this is false, Tabs still gives LevelupTab, so ask here before using its selection.
    /// </summary>
    bool HasTabs => Category is not (CraftListType.Food or CraftListType.Item or CraftListType.Search);

    /// <summary>Items aren't worth anything by themselves, and only what becomes fashion tells how far it has to grow.</summary>
    float CardHeight => Category switch
    {
        CraftListType.Item => 158,
        CraftListType.Levelup => 150,
        CraftListType.Fashion => 172,
        _ => 186,
    };

    /// <summary>Those of the category, if it has any.</summary>
    CraftTabs Tabs => Category switch
    {
        CraftListType.Weapon => WeaponTab,
        CraftListType.Armor => ArmorTab,
        _ => LevelupTab,
    };

    /// <summary>
    /// Decides between the two contents, the two templates and the two fills, which have to agree.
    /// </summary>
    bool ShowsPieces => Category is CraftListType.Levelup or CraftListType.Fashion;

    /// <summary>
    /// On the tabs for pieces the kind None stands for all weapons, so it separates weapon orders
    /// from armor orders. A search has no tabs and ends at FashionWeapon, but that only labels the
    /// hidden sort button, because FillRecipes leaves a search unsorted.
    /// </summary>
    SortType SortType => (Category, HasTabs ? Tabs.Selected.Kind : ItemSubCategory.None) switch
    {
        (CraftListType.Item, _) => SortType.MatItem,
        (CraftListType.Food, _) => SortType.Food,
        (CraftListType.Weapon, _) => SortType.Weapon,
        (CraftListType.Armor, _) => SortType.Armor,
        (CraftListType.Levelup, ItemSubCategory.None) => SortType.LevelupWeapon,
        (CraftListType.Levelup, _) => SortType.LevelupArmor,
        (_, ItemSubCategory.None) => SortType.FashionWeapon,
        _ => SortType.FashionArmor,
    };

    /// <summary>
    /// Looks at all of the player's recipes, whatever category or tab is open.
    /// </summary>
    public static List<MasterRecipe> GetUsableRecipes() => [.. GetRecipes().Where(static recipe => recipe.IsUsable).Select(static recipe => recipe.Master)];

    /// <summary>A category in which something can be made, best for a quest; none if nothing can be made at all.</summary>
    public CraftListType? FindMakeable() => GetRecipes()
        .Where(static recipe => recipe.IsUsable && UserManager.I.Money >= recipe.Master.Money && MaterialData.CheckCreateRecipe(recipe.Master, Items))
        .OrderBy(recipe => CheckQuestRecipe([recipe]) == QuestNaviState.None).ThenBy(CategoryOf)
        .Select(static recipe => (CraftListType?)CategoryOf(recipe)).FirstOrDefault();

    public void OnTouchTab(CraftTab tab)
    {
        // A tap on the open tab would only fill the same list again and throw it back to the top.
        if (tab == Tabs.Selected)
            return;
        // Selected before the fill starts, because the filter, the order and the marks all read
        // the selected tab.
        Tabs.Select(tab);
        Run(FillLocked());
    }

    public void OnTouchSort() => ShowPanel<PanelRecipeSort>(dialog =>
    {
        dialog.OnChangeSortSetting = () =>
        {
            // The changed setting is read before the refill, which would otherwise sort by the old
            // one.
            sorting.Load();
            Run(FillLocked());
        };
        dialog.Open(SortType);
    });

    /// <summary>Scrolls to a piece, for a story that tells of it.</summary>
    public void ScrollTargetEquipment(int equipmentId, double seconds, Action? onComplete)
    {
        // Hidden rows are left over from a longer list and would shift the position.
        var shown = equipContents.FindAll(static row => row.Object.Active);
        // A piece that isn't listed gives -1, which becomes 0, so the list scrolls to its top.
        var at = System.Math.Max(shown.FindIndex(row => row.UserEquipment.EquipmentId == equipmentId), 0);
        // One is the top and zero the bottom: the second of five rows is at 1 - 1/4 = 0.75. Fewer
        // than two rows stay at the top, which also avoids a division by zero.
        var place = shown.Count < 2 ? 1 : 1 - (float)at / (shown.Count - 1);
        Tween.To(RecipeScrollRect, static view => view.Normalized, static (view, value) => view.Normalized = value, new Vector2(0, place), seconds)
            .OnComplete(onComplete);
    }

    /// <summary>
    /// Category has to be set to the same value before the call, because HasTabs, Tabs, ShowsPieces
    /// and CardHeight read the property and not the parameter.
    /// </summary>
    void ShowTabs(CraftListType category)
    {
        foreach (var tabs in (CraftTabs[])[WeaponTab, ArmorTab, LevelupTab])
            tabs.Object.Active = HasTabs && tabs == Tabs;
        // Every category starts on its first tab. Without tabs this touches LevelupTab, whose
        // selection isn't read then.
        Tabs.Select(Tabs.Tabs[0]);
        var top = HasTabs ? SheetWithTabs : SheetAlone;
        Sheet.SizeDelta = Sheet.SizeDelta with { Y = top };
        WeaponUsers.Object.Active = category == CraftListType.Weapon;
        var view = RecipeScrollRect.RectTransform;
        // What is left for the window: 834 - 92 - 12 = 730 for armor, 572 for weapons because of
        // the users' strip, and 828 without tabs.
        view.SizeDelta = view.SizeDelta with { Y = top - Foot - (category == CraftListType.Weapon ? UsersHeight : 0) - 12 };
        (RecipeContentRoot.Object.Active, LevelupEquipContentRoot.Object.Active) = (!ShowsPieces, ShowsPieces);
        // The scroll view has to be given the content that was just switched on, and the cell
        // height is then set on that content's grid.
        var content = RecipeScrollRect.Content = ShowsPieces ? LevelupEquipContentRoot : RecipeContentRoot;
        var grid = content.Get<GridLayout>()!;
        grid.Cell = grid.Cell with { Y = CardHeight };
    }

    IEnumerator FillLocked()
    {
        // Held until the fill has ended, also when it ends early, so no tap can start a second
        // fill over the same rows.
        using var input = InputLocker.Hold(this);
        yield return FillList(isNewList: true);
    }

    /// <param name="isNewList">Begins at the top.</param>
    IEnumerator FillList(bool isNewList)
    {
        // There is no yield in this method, so the button, the scroll position and the users
        // change at the call itself. Only the fill that it returns runs over several frames.
        SortButton.Object.Active = Category != CraftListType.Search;
        SortButton.ButtonText!.Text = sorting.GetLabel(SortType);
        if (isNewList)
            RecipeScrollRect.Normalized = new Vector2(0, 1);
        // ShowTabs switches the strip on for weapons only, so its active flag tells whether there
        // is anything to show.
        if (WeaponUsers.Object.Active)
            WeaponUsers.Show(UserCharacters, WeaponTab.Selected.Kind);
        return ShowsPieces ? FillPieces() : FillRecipes();
    }

    IEnumerator FillRecipes()
    {
        if (!contentAsset.HasAsset)
            yield return contentAsset.LoadUITemplate("CraftRoom/RecipeContentBox");
        // Without the template the list stays as it was.
        if (!contentAsset.HasAsset)
            yield break;
        // Keeps unusable recipes and those of other tabs too, because the marks and TellSeen need
        // them. Only the usable ones on the open tab become cards.
        var all = GetRecipes().Where(BelongsHere).ToList();
        var shown = all.FindAll(recipe => recipe.IsUsable && IsOnTab(recipe));
        // A search stays in the order of the player's recipes, not in the order of Found.
        if (Category != CraftListType.Search)
            shown = sorting.Sort(SortType, shown);
        ShowText(shown.Count == 0, Category is CraftListType.Weapon or CraftListType.Armor ? MessageKey.CRAFT_STONEPLATE_NOTHING : MessageKey.CRAFT_RECIPE_NOTHING);
        // Surplus cards are hidden before the first pause: with ten cards and seven recipes, those
        // at 7, 8 and 9 go at once.
        for (var i = shown.Count; i < recipeContents.Count; i++)
            recipeContents[i].Object.Active = false;
        for (var i = 0; i < shown.Count; i++)
        {
            // The index rises one by one, so it can reach the end of the list but not pass it, and
            // one new card is enough.
            if (i == recipeContents.Count)
                recipeContents.Add(Instantiate(contentAsset.Asset!, RecipeContentRoot).Get<RecipeContentBox>()!);
            var (box, recipe) = (recipeContents[i], shown[i]);
            box.Object.Active = true;
            box.Setup(recipe, CheckQuestRecipe([recipe]), SelectedRecipeAction);
            box.SetEnoughInformation(MaterialData.CheckCreateRecipe(recipe.Master, Items), UserManager.I.Money >= recipe.Master.Money);
            // Pauses after the sixth card, the twelfth and so on, so that a long list doesn't hold
            // up a single frame.
            if (i % CreateFrameMaxNum == CreateFrameMaxNum - 1)
                yield return Wait.EndOfFrame;
        }

        // Comes after the cards, which were set up while their recipes still counted as new, and
        // before the marks, so the open tab loses its own. A search leaves recipes new.
        if (Category != CraftListType.Search)
            TellSeen(all);
        foreach (var tab in HasTabs ? Tabs.Tabs : [])
        {
            // A tab is marked for all recipes of its kind, not only for the usable ones that have
            // cards.
            var behind = all.FindAll(recipe => recipe.Master.CraftItemType == tab.Kind);
            tab.SetMarks(behind.Exists(static recipe => recipe.User.IsNew), CheckQuestRecipe(behind));
        }
    }

    /// <summary>What the player sees now isn't new any more, also what a filter hides from him.</summary>
    void TellSeen(List<RecipeEntry> all)
    {
        // The player has only seen the open tab; recipes on the others stay new.
        var seen = all.FindAll(recipe => recipe.User.IsNew && IsOnTab(recipe));
        if (seen.Count == 0)
            return;
        foreach (var recipe in seen)
            recipe.User.IsNew = false;
        // The last case is for items. A search is kept out by the caller, and pieces are never
        // filled through here.
        var (kind, tab) = Category switch
        {
            CraftListType.Weapon => (ItemSubCategory.WeaponRecipe, WeaponTab.Selected.Kind),
            CraftListType.Armor => (ItemSubCategory.ArmorRecipe, ArmorTab.Selected.Kind),
            CraftListType.Food => (ItemSubCategory.CookingRecipe, ItemSubCategory.None),
            _ => (ItemSubCategory.ItemRecipe, ItemSubCategory.None),
        };
        // By now the flags of this tab are cleared, so what is still new lies on other tabs of the
        // category.
        PanelCraftRoom.ChangeRecipeToExisting(kind, tab, all.Exists(static recipe => recipe.User.IsNew));
    }

    IEnumerator FillPieces()
    {
        if (!equipAsset.HasAsset)
            yield return equipAsset.LoadUITemplate("CraftRoom/LevelupEquipContent");
        if (!equipAsset.HasAsset)
            yield break;
        var isFashion = Category == CraftListType.Fashion;
        // Growth and fashion share LevelupTab, so the kind comes from there in both cases.
        var shown = sorting.Sort(SortType, GetPieces(isFashion, LevelupTab.Selected.Kind));
        // Where keeps the order, so ready pieces come first and both halves stay sorted: a sorted
        // A, B, C with only B unready becomes A, C, B.
        if (isFashion)
            shown = [.. shown.Where(IsReady), .. shown.Where(static piece => !IsReady(piece))];
        ShowText(shown.Count == 0, isFashion ? MessageKey.CRAFT_FASHION_EQUIP_NOTHING : MessageKey.CRAFT_LEVELUP_EQUIP_NOTHING);
        for (var i = shown.Count; i < equipContents.Count; i++)
            equipContents[i].Object.Active = false;
        for (var i = 0; i < shown.Count; i++)
        {
            if (i == equipContents.Count)
                equipContents.Add(Instantiate(equipAsset.Asset!, LevelupEquipContentRoot).Get<LevelupEquipContent>()!);
            equipContents[i].Object.Active = true;
            var piece = shown[i].User;
            // Find gives null if no character has the id, which is how the row learns that nobody
            // wears the piece.
            equipContents[i].Setup(
                piece, shown[i].Master, UserCharacters.Find(character => character.Id == piece.EquipedCharaId), isFashion, SelectedEquipAction);
            if (i % CreateFrameMaxNum == CreateFrameMaxNum - 1)
                yield return Wait.EndOfFrame;
        }

        // Pieces are neither new nor wanted by a quest here, so marks are cleared on every tab.
        foreach (var tab in LevelupTab.Tabs)
            tab.SetMarks(false, QuestNaviState.None);
    }

    /// <param name="kind">None for all weapons.</param>
    static List<(UserEquipment User, MasterEquipment Master)> GetPieces(bool isFashion, ItemSubCategory kind)
    {
        // Pieces that are fashion already are left out. For fashion the master data must allow the
        // change, for growth there must be a tree for the piece. A piece unknown to the master
        // data is dropped.
        var tables = MasterDataManager.I;
        return
        [
            .. from piece in Items.UserEquipments
            where !piece.IsFashion
            let master = tables.GetMasterDataEquipment(piece.EquipmentId)
            where master is not null && (isFashion ? master.IsFashion : tables.MasterGrowEquipmentTrees.Exists(master.Id))
            where kind == ItemSubCategory.None ? EquipmentUtil.IsWeapon(master.Type) : master.Type == kind
            select (piece, master)
        ];
    }

    /// <summary>
    /// LevelupEquipContent makes the same comparison for its cover. Change both together, or
    /// covered pieces will stand among the ready ones.
    /// </summary>
    static bool IsReady((UserEquipment User, MasterEquipment Master) piece) =>
        EnchantUtils.GetTotalEnchantSlotLevel(piece.User) >= piece.Master.FashionEquipLevel;

    /// <summary>
    /// OfType drops the recipes for which Of gives null. The query is lazy, so each use goes
    /// through the player's recipes again.
    /// </summary>
    static IEnumerable<RecipeEntry> GetRecipes() => Items.UserRecipes.Select(RecipeEntry.Of).OfType<RecipeEntry>();

    /// <summary>
    /// Goes by what the recipe makes. Whatever is neither food nor equipment counts as an item.
    /// </summary>
    static CraftListType CategoryOf(RecipeEntry recipe) => recipe.Product switch
    {
        MasterFood => CraftListType.Food,
        MasterEquipment piece => EquipmentUtil.IsWeapon(piece.Type) ? CraftListType.Weapon : CraftListType.Armor,
        _ => CraftListType.Item,
    };

    /// <summary>
    /// A search ignores categories, so its result can mix food, items and equipment.
    /// </summary>
    bool BelongsHere(RecipeEntry recipe) => Category == CraftListType.Search ? Found.Contains(recipe.Master) : Category == CategoryOf(recipe);

    bool IsOnTab(RecipeEntry recipe) => !HasTabs || recipe.Master.CraftItemType == Tabs.Selected.Kind;

    /// <summary>
    /// The two states are joined as flags, so a tab with a recipe for a main quest and another for
    /// a side quest gets both.
    /// </summary>
    QuestNaviState CheckQuestRecipe(List<RecipeEntry> recipes) =>
        (recipes.Exists(recipe => PanelCraftRoom.MainQuestTargetRecipeIds.Contains(recipe.Master.Id)) ? QuestNaviState.Main : 0)
        | (recipes.Exists(recipe => PanelCraftRoom.SideQuestTargetRecipeIds.Contains(recipe.Master.Id)) ? QuestNaviState.Side : 0);

    void ShowText(bool isEmpty, MessageKey key)
    {
        NonRecipeText.Object.Active = isEmpty;
        NonRecipeText.Text = MessageManager.I.Get(key);
    }
}
