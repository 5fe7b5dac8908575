using Engine;
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>A card that tells about a thing: its picture, how many the player has, and what it does.</summary>
public sealed class RecipeContent : Component
{
    /// <summary>Until this lesson nobody knows how equipment grows.</summary>
    const int GrowthLesson = 210;

    [Stored] public IconButton Thumbnail;
    [Stored] public Label ItemName;
    [Stored] public Label ItemStockText;
    [Stored] public Label ItemStockNum;
    [Stored] public ItemDetailBody Body;

    /// <summary>Leads to what a recipe takes.</summary>
    [Stored] public SceneObject? NeedItemButton;

    /// <summary>Leads to how a piece grows.</summary>
    [Stored] public SceneObject? UpgradeButton;

    /// <summary>The row of both, if they have one.</summary>
    [Stored] public SceneObject? Ways;

    MasterRecipe? masterRecipe;
    MasterEquipment? masterEquipment;

    /// <param name="isFashion">Only pieces that are worn for their looks, or only the others.</param>
    public static int GetStockNum(int id, bool isFashion = false)
    {
        var items = GlobalDataManager.I.ItemManager;
        return ItemIds.Category(id) == ItemCategory.Equipment ? items.GetAmountEquip(id, isFashion) : items.GetAmount(id);
    }

    /// <summary>What a recipe of the player's makes.</summary>
    public void SetupDetail(UserRecipe recipe)
    {
        if (MasterDataManager.I.GetMasterRecipe(recipe.RecipeId) is { } master)
            SetupDetail(master.CraftItemId, master.CraftItemCategory, GetStockNum(master.CraftItemId), master.Name, CoreRare.C, null);
    }

    /// <summary>A piece of the player's, for its looks.</summary>
    public void SetupDetail(UserEquipment piece)
    {
        if (MasterDataManager.I.GetMasterDataEquipment(piece.EquipmentId) is { } master)
            SetupDetail(
                master.Id, ItemCategory.Equipment, GetStockNum(master.Id, piece.IsFashion), master.Name, CoreRare.C,
                new UserEquipment { EquipmentId = piece.EquipmentId, IsFashion = true });
    }

    /// <param name="count">How many the player has, or how often he can use a recipe.</param>
    /// <param name="coreRarity">Only capsules have one.</param>
    public void SetupDetail(int id, ItemCategory category, int count, string text, CoreRare coreRarity, UserEquipment? userEquipment)
    {
        ItemName.Text = text;
        ItemStockText.Text = MessageManager.I.Get(category == ItemCategory.Recipe ? MessageKey.USAGE_COUNT : MessageKey.POSSESION_COUNT);
        ItemStockNum.Text = count.ToString();
        ItemStockText.Transform.Parent!.Object.Active = category != ItemCategory.StarCore;
        if (category == ItemCategory.Recipe)
            Thumbnail.SetupIconRecipe(IconButtonMode.NONE, id, 0, 0, withTypeIcon: true);
        else
            Thumbnail.SetUpIcon(new GeneralItem { Category = category, Type = ItemRules.GetItemSubCategory(id), Id = id, Rarity = (int)coreRarity }, IconButtonMode.NONE);
        Body.Setup(id, category, userEquipment);

        masterRecipe = category == ItemCategory.Recipe ? MasterDataManager.I.GetMasterRecipe(id) : null;
        masterEquipment = MasterDataManager.I.GetMasterDataEquipment(masterRecipe?.CraftItemId ?? id);
        var (isMade, grows) = (
            masterRecipe is not null, masterEquipment is not null && userEquipment is not { IsFashion: true } && EventManager.TutorialState >= GrowthLesson);
        Show(NeedItemButton, isMade);
        Show(UpgradeButton, grows);
        Show(Ways, isMade || grows);
    }

    public void OnClickNeedItem()
    {
        if (masterRecipe is { } recipe)
            Owner().ShowPanel<ItemDetailRecipe>(panel =>
            {
                panel.OnClickHowToGet = material =>
                    panel.ShowPanel<PanelNonMaterialDialog>(dialog => dialog.Setup(material));
                panel.SetupRecipe(recipe);
            });
    }

    public void OnTouchUpgrade()
    {
        if (masterEquipment is not { } equipment)
            return;
        if (MasterDataManager.I.MasterGrowEquipmentTrees.Exists(equipment.Id))
            Owner().ShowPanel<PanelEquipmentUpgrade>(panel => panel.Setup(equipment, null, upgradable: false));
        else
            UIManager.I.OpenDialog("この装備は強化できません", DialogType.Close);
    }

    static void Show(SceneObject? part, bool isShown)
    {
        if (part != null)
            part.Active = isShown;
    }

    PanelBase Owner() => Get<PanelBase>(Scope.Parents)!;
}
