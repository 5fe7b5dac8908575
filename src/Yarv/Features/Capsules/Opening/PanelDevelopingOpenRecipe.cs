/*
 * Shows a recipe for a dish, a recipe for equipment, or equipment itself. Both set-ups begin with
 * Clear, which hides what the last prize showed and stores the loader that ShowEquipment needs.
 * The equipment cases share ShowEquipment for icon, parameters and skills, and Play hands over to
 * the base class's Count, which runs up amounts above 1.
 */
using System.Collections;
using Engine;
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>A recipe, or a piece of equipment itself.</summary>
public sealed class PanelDevelopingOpenRecipe : ResultWindow
{
    [Stored] public Label TitleText;
    [Stored] public Image NewImage;

    /// <summary>The weapon's type, or who can wear the clothes.</summary>
    [Stored] public Image TopIconImage;

    /// <summary>For all, for women, for men.</summary>
    [Stored] public Sprite[] GenderIconSprites = [];

    [Stored] public Label NameText;
    [Stored] public ItemDetailEquipmentParameters EquipmentParamaters;
    [Stored] public ItemDetailEquipmentSkills AbilityInfo;

    /// <summary>Of dishes.</summary>
    [Stored] public Label DescriptionText;

    [Stored] public Label ItemCount;

    DevelopingResourceLoader resources = null!;
    int itemAmount;

    /// <summary>A recipe; the amount is that of the recipes, and not shown for dishes.</summary>
    public IEnumerator Setup(int recipeId, int amount, DevelopingResourceLoader loader)
    {
        Clear(loader);
        if (MasterDataManager.I.GetMasterRecipe(recipeId) is not { } recipe)
            yield break;
        NameText.Text = recipe.Name;
        // Dishes leave itemAmount at the 0 set by Clear, so Play counts nothing for them.
        if (recipe.CraftItemCategory == ItemCategory.Food)
        {
            TitleText.Text = "獲得レシピ";
            DescriptionText.Text = recipe.Desc.Replace("\\n", "");
            DescriptionText.Object.Active = true;
        }
        else if (recipe.CraftItemCategory == ItemCategory.Equipment)
        {
            TitleText.Text = "獲得石板";
            yield return ShowEquipment(recipe.CraftItemId);
            (itemAmount, ItemCount.Text) = (amount, "0");
            // A single one is not run up by Count and would stand at "0", so its number stays
            // hidden.
            ItemCount.Transform.Parent!.Object.Active = amount > 1;
        }
    }

    public IEnumerator SetupEquipment(int equipmentId, DevelopingResourceLoader loader)
    {
        // Clear and the texts take effect at the call, as this method is no iterator; just the
        // work of ShowEquipment waits for the enumerator to be stepped.
        Clear(loader);
        TitleText.Text = "獲得装備";
        NameText.Text = MasterDataManager.I.GetMasterDataEquipment(equipmentId)?.Name ?? "";
        return ShowEquipment(equipmentId);
    }

    public Routine Play(bool isNew) => Run(Count(isNew ? NewImage : null, ItemCount, itemAmount, resources));

    protected override void OnCreated()
    {
        base.OnCreated();
        ShowDetails(false);
        DescriptionText.Object.Active = false;
    }

    void Clear(DevelopingResourceLoader loader)
    {
        (resources, itemAmount) = (loader, 0);
        (TitleText.Text, NameText.Text) = ("", "");
        // Hidden until ShowEquipment has filled them, so an unknown id does not leave the last
        // prize's details on show.
        ShowDetails(false);
        foreach (var part in (Component[])[DescriptionText, ItemCount.Transform.Parent!, TopIconImage, NewImage])
            part.Object.Active = false;
    }

    void ShowDetails(bool areShown) => EquipmentParamaters.Object.Active = AbilityInfo.Object.Active = areShown;

    IEnumerator ShowEquipment(int equipmentId)
    {
        if (MasterDataManager.I.GetMasterDataEquipment(equipmentId) is not { } equipment)
            yield break;
        // For clothes GenderLimit is the index into the sprites, so their order must match its
        // values: 1 takes the second sprite. Weapons have their type's icon loaded instead.
        if (equipment.Type is ItemSubCategory.Body or ItemSubCategory.Head)
            TopIconImage.Sprite = GenderIconSprites[equipment.GenderLimit];
        else
            yield return resources.LoadWeaponTypeIcon((WeaponType)equipment.WeaponType, sprite => TopIconImage.Sprite = sprite);
        // Switched on after the wait, so that the icon does not appear with the sprite of an
        // earlier prize while the load is running.
        TopIconImage.Object.Active = true;
        EquipmentParamaters.Setup(equipment, null);
        AbilityInfo.Setup(equipment);
        ShowDetails(true);
    }
}
