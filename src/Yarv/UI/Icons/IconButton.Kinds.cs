/*
 * Fills an icon with one thing to show, such as a reward, an item, food, a recipe or a piece of
 * equipment. The public set-ups sort the thing by type or category and look up its master row; the
 * private ones lay out frame, name, number and marks, and ShowPicture asks for the picture.
 * Loading may end later, so IfWanted compares the set-up count at the request with the one at
 * arrival and releases what is out of date. The count must therefore go up before a picture is
 * asked for, which Begin does, or the set-up itself where it bypasses Begin. itemDataId outlives
 * the set-up and steers the result animation.
 */
using System;
using Dravik;
using Engine;
using Yarv.Network;
using Yarv.WebAPI.Model;
using TextureCallback = System.Action<Dravik.AssetRef<Engine.Texture>?>;

namespace Yarv;

// One set-up for each kind of thing. All take the number that is shown as denominator, and call back once when the picture is there or
// can't be had. A new set-up replaces the one before, also when its picture arrives first.
public sealed partial class IconButton
{
    const float EquipmentSize = 1;
    /// <summary>
    /// CountUp pulses the picture to this scale too, so a change here also shows in the money
    /// animation.
    /// </summary>
    const float ItemSize = 0.8f;
    /// <summary>
    /// Unfold ends the growth of the picture at this scale, while the sheet and the element sign
    /// end at 1.
    /// </summary>
    const float RecipeSize = 0.65f;

    /// <summary>
    /// Id of the thing shown last. The result animation derives from it whether to count up,
    /// unfold, open a box or pop up, and does not start its standby below 1.
    /// </summary>
    int itemDataId;
    /// <summary>
    /// Goes up with each set-up, at times twice in one, as when a reward is counted here and again
    /// in Begin. That does no harm, since IfWanted only asks whether the count has changed since
    /// the request.
    /// </summary>
    int setUps;

    static MasterDataManager Masters => MasterDataManager.I;

    /// <summary>A reward, a present or a price.</summary>
    public void SetUpIcon(GeneralItem itemData, IconButtonMode mode, Action? onComplete = null)
    {
        // Counted here as well as in Begin, because an id without a row may never reach Begin, and
        // a picture still on its way for the former thing must be dropped even then.
        setUps++;
        itemDataId = itemData.Id;
        SetName(ItemRules.GetValueItemName(itemData.Type));
        switch (itemData.Type)
        {
            case ItemSubCategory.Money or ItemSubCategory.Gold:
                SetUpValue(itemData, mode, ItemSize, onComplete);
                break;
            case ItemSubCategory.StarEnergy or ItemSubCategory.CoreTicket or ItemSubCategory.GachaTicket or ItemSubCategory.Medal
                or ItemSubCategory.Stamp:
                SetUpValue(itemData, mode, EquipmentSize, onComplete);
                break;
            // The range relies on the order of the enum. If the row is missing the guard fails and
            // the thing goes on to the default case, which still ends in a call of onComplete.
            case >= ItemSubCategory.NormalCore and <= ItemSubCategory.BoxCore when Masters.MasterCores.Get(itemData.Id) is { } core:
                SetUpCoreIcon(core, (CoreRare)itemData.Rarity, mode, onComplete);
                break;
            case ItemSubCategory.JobReleaseItem when Masters.MasterDataItems.Get(itemData.Id) is { } item:
                // A single item passes 0 and so hides the badge: an amount of 1 shows no number,
                // an amount of 3 shows 3.
                SetUpItem(item, mode, itemData.Amount == 1 ? 0 : itemData.Amount, EquipmentSize, onComplete);
                // Has to follow SetUpItem, which sets up the item frame through BeginItem; done
                // earlier, this could be undone.
                SetEnableItemFrame(false);
                Enable(SquareFrame, false);
                break;
            default:
                SetUpById(itemData, mode, onComplete);
                break;
        }
    }

    /// <summary>An item by its id. Without a row for it, the icon stays as it is.</summary>
    public void SetUpIcon(
        int id, ItemCategory category, ItemSubCategory subCategory, IconButtonMode mode, int molecule, int denominator,
        Action? onComplete = null)
    {
        // Each condition also fetches the row, so a missing one falls through to the last branch,
        // which only reports completion. Recipes are not checked here because SetupIconRecipe
        // looks for the row itself; its answer is dropped.
        if (category == ItemCategory.Item && Masters.MasterDataItems.Get(id) is { } item)
            SetUpIcon(item, mode, molecule, denominator, onComplete);
        else if (category == ItemCategory.Food && Masters.MasterFoods.Get(id) is { } food)
            SetUpIcon(food, mode, molecule, denominator, onComplete);
        else if (category == ItemCategory.Recipe)
            SetupIconRecipe(mode, id, 0, denominator, false, _ => onComplete?.Invoke());
        else if (category == ItemCategory.Equipment && Masters.MasterDataEquipments.Get(id) is { } equipment)
            SetUpEquipment(equipment, EquipmentUtil.IsWeapon(subCategory), mode, denominator, onComplete);
        else
            onComplete?.Invoke();
    }

    /// <summary>A piece that the player owns; a mark tells whether somebody wears it.</summary>
    public void SetUpIcon(UserEquipment equip, Action? onComplete = null)
    {
        // Ids of characters count from 1 here, so 0 means that nobody wears the piece.
        Show(EquipingIcon, equip.EquipedCharaId > 0);
        SetUpIcon(
            equip.EquipmentId, ItemCategory.Equipment, ItemRules.GetItemSubCategory(equip.EquipmentId), IconButtonMode.EquipButton, 0, 0,
            onComplete);
    }

    /// <summary>
    /// molecule is accepted but goes no further; BeginItem passes 0 in its place.
    /// </summary>
    public void SetUpIcon(MasterItem data, IconButtonMode mode, int molecule, int denominator, Action? onComplete = null) =>
        SetUpItem(data, mode, denominator, ItemSize, onComplete);

    public void SetUpIcon(MasterFood data, IconButtonMode mode, int molecule, int denominator, Action? onComplete = null)
    {
        BeginItem(data.Id, data.Name, mode, denominator);
        HideSprite();
        ShowPicture(arrived => IconManager.LoadIconFood(data, arrived), ItemSize, onComplete);
    }

    public void SetUpIconWeapon(MasterEquipment data, IconButtonMode mode, int molecule, int denominator, Action? onComplete = null) =>
        SetUpEquipment(data, true, mode, denominator, onComplete);

    public void SetUpIconArmor(MasterEquipment data, IconButtonMode mode, int molecule, int denominator, Action? onComplete = null) =>
        SetUpEquipment(data, false, mode, denominator, onComplete);

    /// <summary>A recipe as the player has it.</summary>
    /// <param name="withTypeIcon">Also tells the kind and the stars of the piece that it makes.</param>
    /// <param name="onComplete">Hears whether there is such a recipe.</param>
    public void SetupIconRecipe(
        IconButtonMode mode, int recipeId, int molecule, int denominator, bool withTypeIcon, Action<bool>? onComplete = null)
    {
        // Runs before the look-up, so frame and number change even if there is no such recipe.
        Begin(mode);
        SetUpItemFlame(mode);
        SetIconMleculeAndDenominator(molecule, denominator);
        if (!Masters.MasterDataRecipes.TryGetValue(recipeId, out var recipe))
        {
            onComplete?.Invoke(false);
            return;
        }

        SetName(recipe.Name);
        itemDataId = recipe.Id;
        ShowRecipeGround(recipe);
        // MarkCrafted stands first in the condition because it also sets the element sign, which
        // is wanted without the type icon too.
        if (MarkCrafted(recipe) is { } crafted && withTypeIcon)
        {
            // Weapon type and gender limit share the image SubCategoryIcon, so just one of them
            // can be shown.
            if (EquipmentUtil.IsWeapon(crafted.Type))
                SetSubCategoryIcon(crafted.Id);
            else
                SetGenderLimitIcon((Gender)crafted.GenderLimit);
            SetRarity(crafted.Rarity);
        }

        // The true stands for the row that was found, not for the picture: it is also sent when
        // the picture can't be had or another set-up has taken over.
        ShowPicture(arrived => IconManager.LoadIconRecipe(recipe, arrived), RecipeSize, () => onComplete?.Invoke(true));
    }

    /// <summary>A recipe as a reward, a little askew.</summary>
    public void SetupIconRecipeAndImage(
        IconButtonMode mode, MasterRecipe recipe, int molecule, int denominator, Action? onComplete = null)
    {
        Begin(mode);
        SetUpItemFlame(mode);
        SetName(recipe.Name);
        SetIconMleculeAndDenominator(molecule, denominator);
        HideSprite();
        ShowRecipeGround(recipe);
        if (ItemFrame != null)
            ItemFrame.Transform.LocalScale = new(1.05f);
        Turn(ItemFrame, Askew);
        Turn(IconTextureImage, Askew);
        if (MarkCrafted(recipe) is { } crafted)
            SetRarity(crafted.Rarity);
        ShowPicture(arrived => IconManager.LoadIconRecipe(recipe, arrived), RecipeSize, onComplete);
    }

    /// <summary>An item that the room has counted.</summary>
    /// <param name="isShadow">Changes nothing, like the next one.</param>
    public void SetUpItemIcon(
        Proto.Game2room.Item data, bool isShadow, bool isBlackFrame, bool isButton, bool hideNmae, Action? onComplete = null)
    {
        // This path doesn't go through Begin, so it has to outdate earlier requests itself. It
        // leaves itemDataId alone.
        setUps++;
        SetNum(data.Num);
        Show(IconName != null ? IconName.Object : null, !hideNmae);
        ActivateYarvButton(isButton);
        // The name is written by LoadSprite once the sprite has arrived, not here.
        if (Masters.MasterDataItems.Get(data.Id) is { } item)
            LoadSprite(item, onComplete);
        else
            onComplete?.Invoke();
    }

    /// <summary>Food that can be eaten in battle.</summary>
    public void SetUpFoodIcon(UserFood food, IconButtonMode mode, Sprite frameSprite, bool isButton)
    {
        Begin(mode);
        SetNum(food.Amount);
        if (ItemFrame != null)
            ItemFrame.Sprite = frameSprite;
        ShowPicture(arrived => IconManager.LoadIconUserFood(food, arrived), ItemSize, null);
        Show(IconName != null ? IconName.Object : null, false);
        ActivateYarvButton(isButton);
    }

    void SetUpById(GeneralItem itemData, IconButtonMode mode, Action? onComplete)
    {
        // A recipe without a row fails this test and ends in the last branch, where
        // SetupIconRecipe finds the same gap and reports completion. Equipment takes its
        // sub-category from its id instead of from the reward, and passes 0, so its amount is not
        // shown.
        if (itemData.Category == ItemCategory.Recipe && Masters.MasterDataRecipes.Get(itemData.Id) is { } recipe)
            SetupIconRecipeAndImage(mode, recipe, 0, 0, onComplete);
        else if (itemData.Category == ItemCategory.Equipment)
            SetUpIcon(itemData.Id, itemData.Category, ItemRules.GetItemSubCategory(itemData.Id), mode, 0, 0, onComplete);
        else
            SetUpIcon(itemData.Id, itemData.Category, itemData.Type, mode, 0, itemData.Amount, onComplete);
    }

    /// <summary>Money, tickets and all else that is only counted.</summary>
    void SetUpValue(GeneralItem itemData, IconButtonMode mode, float size, Action? onComplete)
    {
        Begin(mode);
        SetUpItemFlame(mode);
        SetIconMleculeAndDenominator(0, itemData.Amount);
        ShowPicture(arrived => IconManager.LoadThumbnailImage(itemData, arrived), size, onComplete);
    }

    void SetUpItem(MasterItem data, IconButtonMode mode, int denominator, float size, Action? onComplete)
    {
        BeginItem(data.Id, data.Name, mode, denominator);
        HideSprite();
        ShowPicture(arrived => IconManager.LoadIconItem(data, arrived), size, onComplete);
    }

    void SetUpEquipment(MasterEquipment data, bool isWeapon, IconButtonMode mode, int denominator, Action? onComplete)
    {
        // The order matters little between the marks, but all stand before ShowPicture, after
        // whose request the picture may arrive. SetSubCategoryIcon does nothing for armour, which
        // leaves the shared image to the gender limit.
        BeginItem(data.Id, data.Name, mode, denominator);
        SetRarity(data.Rarity);
        SetSubCategoryIcon(data.Id);
        if (!isWeapon)
            SetGenderLimitIcon((Gender)data.GenderLimit);
        SetBGElement(data.Id);
        ShowPicture(
            arrived => isWeapon ? IconManager.LoadIconWeapon(data, arrived) : IconManager.LoadIconArmor(data, arrived), EquipmentSize,
            onComplete);
    }

    void Begin(IconButtonMode mode)
    {
        // Makes requests that are still open outdated. It must come before ShowPicture of the same
        // set-up, or that picture would be released on arrival.
        setUps++;
        SetUpIcon(mode);
    }

    void BeginItem(int id, string name, IconButtonMode mode, int denominator)
    {
        Begin(mode);
        SetUpItemFlame(mode);
        SetUpQualityFrame(ItemRules.GetItemQualityGrade(id));
        itemDataId = id;
        SetName(name);
        SetIconMleculeAndDenominator(0, denominator);
    }

    /// <summary>
    /// Puts away the sprite image, since these kinds show their picture as a texture in another
    /// image.
    /// </summary>
    void HideSprite()
    {
        if (IconImage == null)
            return;
        IconImage.Object.Active = false;
        IconImage.Enabled = false;
    }

    void ShowRecipeGround(MasterRecipe recipe)
    {
        SetEnableItemFrame(true);
        if (ItemFrame != null && RecipeBgCollection != null)
            ItemFrame.Sprite = RecipeBgCollection.Get(recipe);
        Enable(SquareFrame, false);
    }

    /// <summary>Returns the piece that the recipe makes, if it makes one.</summary>
    MasterEquipment? MarkCrafted(MasterRecipe recipe)
    {
        // A null can mean that the recipe makes no equipment or that the equipment has no row. In
        // the second case the element sign has already been set.
        if (ItemRules.GetItemCategory(recipe.CraftItemId) != ItemCategory.Equipment)
            return null;
        SetMiniElement(recipe.CraftItemId);
        return Masters.MasterDataEquipments.Get(recipe.CraftItemId);
    }

    /// <summary>
    /// The icon owns one texture at a time. The former one is held until a wanted successor arrives
    /// and is released just before it is replaced; a null arrival also replaces it, so the icon
    /// then holds none.
    /// </summary>
    void ShowPicture(Func<TextureCallback, AssetBundleLoading?> load, float size, Action? onComplete) => load(IfWanted<Texture>(arrived =>
    {
        textureAsset?.Release();
        textureAsset = arrived;
        SetTexture(arrived?.Asset, size);
    }, onComplete));

    /// <summary>
    /// The counterpart of ShowPicture for sprites, with its own held asset, so that texture and
    /// sprite are released independently.
    /// </summary>
    void LoadSprite(MasterItem item, Action? onComplete) => IconManager.LoadSprite(
        AssetPath.ItemIcon.GetAssetBundleName(item.IconId), AssetPath.ItemIcon.GetAssetName(item.IconId), IfWanted<Sprite>(arrived =>
        {
            spriteAsset?.Release();
            spriteAsset = arrived;
            if (IconImage != null)
                IconImage.Sprite = arrived?.Asset;
            SetName(item.Name);
            EndLoading();
        }, onComplete));

    /// <summary>Gives back what arrives after the icon's end or after another set-up.</summary>
    Action<AssetRef<T>?> IfWanted<T>(Action<AssetRef<T>?> show, Action? onComplete) where T : EngineObject
    {
        // Copied at the request, while the lambda reads the field at arrival. If 4 was copied and
        // another set-up has made it 5, the picture is given back and nothing on the icon changes.
        var setUp = setUps;
        return arrived =>
        {
            if (this == null || setUp != setUps)
                arrived?.Release();
            else
                show(arrived);
            // Outside the branches, so that a caller waiting for several icons is also called when
            // its picture was dropped.
            onComplete?.Invoke();
        };
    }
}
