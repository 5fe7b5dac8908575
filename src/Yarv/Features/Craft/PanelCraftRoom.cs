using System;
using System.Collections;
using System.Collections.Generic;
using Dravik;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>
/// What lies over the craft room: its name, and the ways to its workshops. Each leads the room's camera there and opens the list of what
/// can be made.
/// </summary>
[Template("PanelCraftRoom")]
public sealed partial class PanelCraftRoom : PanelBase
{
    /// <summary>From this lesson on equipment can grow and be changed into fashion.</summary>
    const int GrowthLesson = 210;

    [Stored] public PanelCraftRoomHeader PanelCraftRoomHeader;
    [Stored] public SceneObject CraftTopButtonRoot;

    /// <summary>In the order of <see cref="CraftListType"/>, from weapons on.</summary>
    [Stored] public CraftTopButton[] Buttons = [];

    /// <summary>Over the helper, as long as nothing is chosen.</summary>
    [Stored] public PanelCraftCharacter PanelCraftCharacter;

    [Stored] public PanelCraftComment PanelCraftComment;

    readonly AssetHolder<SceneObject> listAsset = new();

    public enum CraftListType
    {
        None = 0,
        Weapon = 1,
        Armor = 2,
        Food = 3,
        Item = 4,
        Levelup = 5,
        Fashion = 6,
        Event = 7,

        /// <summary>What a search has found, whatever it is.</summary>
        Search = 8,
    }

    public CraftRoom CraftRoom { get; set; } = null!;

    public PanelCraftRecipeList PanelCraftRecipeList { get; private set; } = null!;

    /// <summary>What the player makes; none while he looks over the room.</summary>
    public CraftListType SelectCraftListType { get; private set; }

    public IReadOnlyList<int> MainQuestTargetRecipeIds { get; private set; } = [];

    public IReadOnlyList<int> SideQuestTargetRecipeIds { get; private set; } = [];

    /// <summary>To be waited for before the panel opens.</summary>
    public IEnumerator LoadList()
    {
        yield return listAsset.LoadUITemplate("CraftRoom/PanelCraftRecipeList");
        if (!listAsset.HasAsset)
            yield break;
        PanelCraftRecipeList = Instantiate(listAsset.Asset!, Transform).Get<PanelCraftRecipeList>()!;
        PanelCraftRecipeList.PanelCraftRoom = this;
        PanelCraftRecipeList.Transform.SiblingIndex = 0;
        PanelCraftRecipeList.Object.Active = false;
    }

    public void Setup(CraftTopApiResponse answer)
    {
        GlobalDataManager.I.ItemManager.UpdateItemsData(answer);
        SetQuestTargets(answer.MainQuestingTargetRecipeIds, answer.SideQuestingTargetRecipeIds);
        ReadOnlySpan<(int New, QuestNaviState Quest)> marks =
        [
            (answer.IsNewWeaponRecipe, answer.QuestNaviStateWeapon), (answer.IsNewArmorRecipe, answer.QuestNaviStateArmor),
            (answer.IsNewCookingRecipe, answer.QuestNaviStateCooking), (answer.IsNewItemRecipe, answer.QuestNaviStateItem), default, default,
        ];
        for (var i = 0; i < Buttons.Length; i++)
            Buttons[i].Setup(marks[i].New > 0, EventManager.I.IsPlayingVistrelEvent ? QuestNaviState.None : marks[i].Quest);
        SetupLevelupButton();
        PanelCraftRecipeList.Setup(answer.UserCharacters);
        PanelCraftRoomHeader.Show(CraftListType.None);
        Comment();
    }

    /// <summary>After something was made.</summary>
    public void Setup(CraftMakeApiResponse answer)
    {
        SetQuestTargets(answer.MainQuestingTargetRecipeIds, answer.SideQuestingTargetRecipeIds);
        ReadOnlySpan<QuestNaviState> marks =
            [answer.QuestNaviStateWeapon, answer.QuestNaviStateArmor, answer.QuestNaviStateCooking, answer.QuestNaviStateItem];
        for (var i = 0; i < marks.Length; i++)
            Buttons[i].Setup(marks[i]);
        SetupLevelupButton();
    }

    public void OnTouchCategory(CraftListType type)
    {
        if (SelectCraftListType == CraftListType.None && !CraftRoom.IsPopCharacter)
            Run(OpenCategory(type));
    }

    /// <summary>Looks through the recipes of all workshops.</summary>
    public void OnTouchSearch()
    {
        if (SelectCraftListType == CraftListType.None && !CraftRoom.IsPopCharacter)
            ShowPanel<PanelSearchRecipe>(search => search.Setup(PanelCraftRecipeList.GetUsableRecipes(), found =>
            {
                PanelCraftRecipeList.Found = found;
                Run(OpenCategory(CraftListType.Search));
            }));
    }

    /// <summary>The player has seen the new recipes of a kind.</summary>
    /// <param name="craftItemType">None for dishes and items.</param>
    /// <param name="isNew">There are others in the category.</param>
    public void ChangeRecipeToExisting(ItemSubCategory recipeType, ItemSubCategory craftItemType, bool isNew)
    {
        Buttons[(int)SelectCraftListType - 1].SetNew(isNew);
        UIManager.I.Run(Send());

        IEnumerator Send()
        {
            yield return NetworkManager.Request(new CraftChangeRecipeToExistingApi { Param = { RecipeType = recipeType, CraftItemType = craftItemType } });
        }
    }

    /// <summary>Where a recipe's work is done; at the anvil without one.</summary>
    public WorkShop GetWorkShop(MasterRecipe? recipe) => recipe?.CraftItemCategory switch
    {
        ItemCategory.Item => CraftRoom.ItemWorkShop,
        ItemCategory.Food => CraftRoom.CookingWorkShop,
        ItemCategory.Equipment when !EquipmentUtil.IsWeapon(recipe.CraftItemType) => CraftRoom.ArmorWorkShop,
        _ => CraftRoom.WeaponWorkShop,
    };

    /// <summary>The player has closed the list: back over the whole room.</summary>
    public void ActivePanel()
    {
        SelectCraftListType = CraftListType.None;
        PanelCraftRoomHeader.Show(CraftListType.None);
        CraftRoom.SetDefaultCameraTarget();
        CraftTopButtonRoot.Active = true;
        SetActiveGlobalMenu(true);
        Comment();
    }

    /// <summary>Somebody is there to help.</summary>
    public void SetHelper(Character? helper)
    {
        PanelCraftCharacter.BgCharacter = helper;
        if (helper == null)
            return;
        PanelCraftComment.CloseImmediate();
        PanelCraftCharacter.Open();
    }

    public static void SetActiveGlobalMenu(bool isActive)
    {
        if (UIManager.IsValid && UIManager.I.PanelGlobalMenu != null)
            UIManager.I.PanelGlobalMenu!.BottomMenuActive(isActive);
    }

    /// <summary>Over the whole room the key leads out of it.</summary>
    public override bool CheckBackKeyReact() => InputLocker.IsLocked || SelectCraftListType != CraftListType.None;

    public override void OnPressBackKey()
    {
        if (!InputLocker.IsLocked)
            PanelCraftRecipeList.OnPressBackKey();
    }

    protected override void OnDestroyed()
    {
        listAsset.Release();
        SetActiveGlobalMenu(true);
        base.OnDestroyed();
    }

    IEnumerator OpenCategory(CraftListType type)
    {
        using var input = InputLocker.Hold(this);
        SelectCraftListType = type;
        PanelCraftComment.CloseImmediate();
        CraftTopButtonRoot.Active = false;
        SetActiveGlobalMenu(false);
        PanelCraftRoomHeader.Show(type);
        yield return CraftRoom.ChangeCameraTarget(type switch
        {
            CraftListType.Armor => CraftRoom.ArmorWorkShop,
            CraftListType.Food => CraftRoom.CookingWorkShop,
            CraftListType.Item => CraftRoom.ItemWorkShop,
            CraftListType.Levelup or CraftListType.Search => CraftRoom.CraftTopWorkShop,
            _ => CraftRoom.WeaponWorkShop,
        }, isSilent: type == CraftListType.Fashion);
        yield return PanelCraftRecipeList.OpenList(type);
    }

    /// <summary>Points at what the player can make now, unless somebody is there who asks him.</summary>
    void Comment()
    {
        if (PanelCraftCharacter.BgCharacter != null)
            return;
        var place = PanelCraftRecipeList.FindMakeable();
        PanelCraftComment.Setup(Buttons[(int)(place ?? CraftListType.Weapon) - 1], place is not null);
        PanelCraftComment.Open();
    }

    void SetQuestTargets(List<int>? main, List<int>? side) => (MainQuestTargetRecipeIds, SideQuestTargetRecipeIds) = (main ?? [], side ?? []);

    void SetupLevelupButton()
    {
        var isOpen = EventManager.TutorialState >= GrowthLesson || EventManager.I.IsPlayingVistrelEvent;
        Buttons[(int)CraftListType.Levelup - 1].Button.SetEnable(isOpen);
        Buttons[(int)CraftListType.Fashion - 1].Button.SetEnable(isOpen);
    }
}
