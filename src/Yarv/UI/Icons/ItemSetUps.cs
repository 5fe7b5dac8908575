/*
 * Dresses an IconButton as something a player can own: money, items, food, equipment or recipes.
 * The public set-ups pick a branch by category or sub category, look up the master row and hand it
 * to a shared helper. That helper resets the icon with Begin, sets mode, frame, name and number,
 * and then lets ShowPicture start the loading with a size and the callback. The order counts:
 * whatever departs from the common look, such as a hidden frame or another name, is set after the
 * helper that would otherwise write over it. Branches without a row still call back, so that a
 * waiting caller goes on.
 */
using System;
using Engine;
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>
/// Icons of what a player can own, one set-up for each kind. All take the number that is shown as denominator, and call back once when the
/// picture is there or can't be had. A new set-up replaces the one before, also when its picture arrives first.
/// </summary>
public static class ItemSetUps
{
    /// <summary>
    /// Goes to ShowPicture as the size for equipment, and also for tickets, medals, titles and job
    /// release items.
    /// </summary>
    const float EquipmentSize = 1;
    internal const float RecipeSize = 0.65f;

    /// <summary>
    /// Read anew at each use, so no set-up holds on to a manager.
    /// </summary>
    static MasterDataManager Masters => MasterDataManager.I;

    extension(IconButton icon)
    {
        /// <summary>A reward, a present or a price.</summary>
        public void SetUpIcon(GeneralItem itemData, IconButtonMode mode, Action? onComplete = null)
        {
            // Most branches call Begin again through BeginItem or BeginInFrame, but SetUpValue
            // doesn't and relies on this call.
            icon.Begin();
            icon.ItemDataId = itemData.Id;
            icon.SetName(ItemRules.GetValueItemName(itemData.Type));
            // The order and the guards matter: a core or a job release item without a master row
            // fails its guard and falls through to the default, which goes by category instead of
            // type.
            switch (itemData.Type)
            {
                case ItemSubCategory.Money or ItemSubCategory.Gold:
                    icon.SetUpValue(itemData, mode, IconButton.ItemSize, onComplete);
                    break;
                case ItemSubCategory.StarEnergy or ItemSubCategory.CoreTicket or ItemSubCategory.GachaTicket or ItemSubCategory.Medal
                    or ItemSubCategory.Stamp:
                    icon.SetUpValue(itemData, mode, EquipmentSize, onComplete);
                    break;
                case ItemSubCategory.HonoraryTitle:
                    icon.SetUpValue(itemData, mode, EquipmentSize, onComplete);
                    // Takes the place of the general name of the type set above; a title without a
                    // row gets an empty name.
                    icon.SetName(Masters.MasterHonoraryTitleList.Get(itemData.Id)?.Name ?? "");
                    break;
                // Compares the values of the enum, so a sub category added between NormalCore and
                // BoxCore would be treated as a core too.
                case >= ItemSubCategory.NormalCore and <= ItemSubCategory.BoxCore when Masters.MasterCores.Get(itemData.Id) is { } core:
                    icon.SetUpCoreIcon(core, (CoreRare)itemData.Rarity, mode, onComplete);
                    break;
                case ItemSubCategory.JobReleaseItem when Masters.MasterDataItems.Get(itemData.Id) is { } item:
                    // An amount of 1 is passed as 0, so a single item goes without a number, while
                    // an amount of 5 is passed as 5.
                    icon.SetUpItem(item, mode, itemData.Amount == 1 ? 0 : itemData.Amount, EquipmentSize, onComplete);
                    // Frame and sheet go only after SetUpItem, because BeginItem inside it sets up
                    // the frame again.
                    icon.SetEnableItemFrame(false);
                    icon.HideSheet();
                    break;
                default:
                    icon.SetUpById(itemData, mode, onComplete);
                    break;
            }
        }

        /// <summary>An item by its id. Without a row for it, the icon stays as it is.</summary>
        public void SetUpIcon(
            int id, ItemCategory category, ItemSubCategory subCategory, IconButtonMode mode, int molecule, int denominator,
            Action? onComplete = null)
        {
            // Each lookup is part of its condition, so a missing row leads on to the last branch,
            // which only calls back. Recipes are looked up by SetupIconRecipe itself, and its
            // answer whether the recipe exists is dropped here.
            if (category == ItemCategory.Item && Masters.MasterDataItems.Get(id) is { } item)
                icon.SetUpIcon(item, mode, molecule, denominator, onComplete);
            else if (category == ItemCategory.Food && Masters.MasterFoods.Get(id) is { } food)
                icon.SetUpIcon(food, mode, molecule, denominator, onComplete);
            else if (category == ItemCategory.Recipe)
                icon.SetupIconRecipe(mode, id, 0, denominator, false, _ => onComplete?.Invoke());
            else if (category == ItemCategory.Equipment && Masters.MasterDataEquipments.Get(id) is { } equipment)
                icon.SetUpEquipment(equipment, EquipmentUtil.IsWeapon(subCategory), mode, denominator, onComplete);
            else
                onComplete?.Invoke();
        }

        /// <summary>A piece that the player owns; a mark tells whether somebody wears it.</summary>
        public void SetUpIcon(UserEquipment equip, Action? onComplete = null)
        {
            // The sub category is worked out from the id, and decides whether the piece is drawn
            // as a weapon or as armour. Both numbers are 0, since a single piece isn't counted.
            icon.SetUpIcon(
                equip.EquipmentId, ItemCategory.Equipment, ItemRules.GetItemSubCategory(equip.EquipmentId), IconButtonMode.EquipButton, 0, 0,
                onComplete);
            // Any id above 0 is a wearer: 12 shows the mark, 0 hides it. Not every icon has the
            // mark.
            if (icon.EquipingIcon != null)
                icon.EquipingIcon.Active = equip.EquipedCharaId > 0;
        }

        // Shares SetUpItem with the job release items, which differ only in size, in their rule
        // for the number and in losing the frame.
        public void SetUpIcon(MasterItem data, IconButtonMode mode, int molecule, int denominator, Action? onComplete = null) =>
            icon.SetUpItem(data, mode, denominator, IconButton.ItemSize, onComplete);

        // Takes the same steps as SetUpItem, but with the loader for food and a fixed size.
        public void SetUpIcon(MasterFood data, IconButtonMode mode, int molecule, int denominator, Action? onComplete = null)
        {
            icon.BeginItem(data.Id, data.Name, mode, denominator);
            icon.HideSprite();
            icon.ShowPicture(arrived => IconManager.LoadIconFood(data, arrived), IconButton.ItemSize, onComplete);
        }

        // The caller answers for the piece being a weapon; the type in the row isn't checked. The
        // flag leaves out the gender limit and picks the loader for weapons.
        public void SetUpIconWeapon(MasterEquipment data, IconButtonMode mode, int molecule, int denominator, Action? onComplete = null) =>
            icon.SetUpEquipment(data, true, mode, denominator, onComplete);

        // The counterpart for armour: the gender limit is shown and the loader for armour is used,
        // whatever the type in the row.
        public void SetUpIconArmor(MasterEquipment data, IconButtonMode mode, int molecule, int denominator, Action? onComplete = null) =>
            icon.SetUpEquipment(data, false, mode, denominator, onComplete);

        /// <summary>A recipe as the player has it.</summary>
        /// <param name="withTypeIcon">Also tells the kind and the stars of the piece that it makes.</param>
        /// <param name="onComplete">Hears whether there is such a recipe.</param>
        public void SetupIconRecipe(
            IconButtonMode mode, int recipeId, int molecule, int denominator, bool withTypeIcon, Action<bool>? onComplete = null)
        {
            // Frame and number are set before the lookup, so an unknown recipe leaves an icon with
            // both but without name and picture, and reports false.
            icon.BeginInFrame(mode);
            icon.SetIconMleculeAndDenominator(molecule, denominator);
            if (!Masters.MasterDataRecipes.TryGetValue(recipeId, out var recipe))
            {
                onComplete?.Invoke(false);
                return;
            }

            icon.SetName(recipe.Name);
            icon.ItemDataId = recipe.Id;
            icon.ShowRecipeGround(recipe);
            // MarkCrafted stands on the left because it also sets the element sign, which is
            // wanted without withTypeIcon too. Swapping the two sides would lose that sign.
            if (icon.MarkCrafted(recipe) is { } crafted && withTypeIcon)
            {
                // Weapons are told apart by their kind, all other pieces by who may wear them.
                if (EquipmentUtil.IsWeapon(crafted.Type))
                    icon.SetSubCategoryIcon(crafted.Id);
                else
                    icon.SetGenderLimitIcon((Gender)crafted.GenderLimit);
                icon.SetRarity(crafted.Rarity);
            }

            // The true stands for the recipe being known, not for its picture having been loaded.
            icon.ShowPicture(arrived => IconManager.LoadIconRecipe(recipe, arrived), RecipeSize, () => onComplete?.Invoke(true));
        }

        /// <summary>A recipe as a reward, a little askew.</summary>
        public void SetupIconRecipeAndImage(
            IconButtonMode mode, MasterRecipe recipe, int molecule, int denominator, Action? onComplete = null)
        {
            icon.BeginInFrame(mode);
            icon.SetName(recipe.Name);
            icon.SetIconMleculeAndDenominator(molecule, denominator);
            icon.HideSprite();
            icon.ShowRecipeGround(recipe);
            // ShowRecipeGround switches the frame on, so switching it off has to come later.
            if (mode == IconButtonMode.BoardContent)        // where there is no room for a sheet
                icon.SetEnableItemFrame(false);
            if (icon.ItemFrame != null)
                icon.ItemFrame.Transform.LocalScale = new(1.05f);
            // Frame and picture turn by the same angle, so that the picture stays straight on its
            // paper. The cast gives the list a common type, and either part may be missing.
            foreach (Graphic? part in (Graphic?[])[icon.ItemFrame, icon.IconTextureImage])
                if (part != null)
                    part.Transform.LocalAngles = new(0, 0, IconButton.Askew);
            // Only the stars are shown here; the kind and the gender limit of the piece are left
            // out.
            if (icon.MarkCrafted(recipe) is { } crafted)
                icon.SetRarity(crafted.Rarity);
            icon.ShowPicture(arrived => IconManager.LoadIconRecipe(recipe, arrived), RecipeSize, onComplete);
        }

        /// <summary>An item that the room has counted.</summary>
        /// <param name="isShadow">Changes nothing, like the next one.</param>
        public void SetUpItemIcon(
            Proto.Game2room.Item data, bool isShadow, bool isBlackFrame, bool isButton, bool hideNmae, Action? onComplete = null)
        {
            icon.Begin();
            icon.SetNum(data.Num);
            icon.ShowNameAlone(!hideNmae);
            icon.ActivateYarvButton(isButton);
            // An id without a row keeps number and name setting but gets no sprite, and calls back
            // at once.
            if (Masters.MasterDataItems.Get(data.Id) is { } item)
                icon.ShowSprite(item, onComplete);
            else
                onComplete?.Invoke();
        }

        /// <summary>Food that can be eaten in battle.</summary>
        public void SetUpFoodIcon(UserFood food, IconButtonMode mode, bool isButton)
        {
            icon.Begin();
            icon.SetUpIcon(mode);
            icon.SetNum(food.Amount);
            // Nobody hears when this picture arrives, so callers can't wait for it.
            icon.ShowPicture(arrived => IconManager.LoadIconUserFood(food, arrived), IconButton.ItemSize, null);
            icon.ShowNameAlone(false);
            icon.ActivateYarvButton(isButton);
        }

        // The common start of framed icons, used by the quest targets as well. Call it first,
        // since it begins the icon anew.
        internal void BeginInFrame(IconButtonMode mode)
        {
            icon.Begin();
            icon.SetUpIcon(mode);
            icon.SetUpItemFlame(mode);
        }

        internal void HideSheet()
        {
            if (icon.SquareFrame != null)
                icon.SquareFrame.Enabled = false;
        }

        // Start shared by items, food and equipment. The quality frame follows from the id rather
        // than from the row, so the id must be that of the thing itself. The molecule is fixed at
        // 0; only the denominator comes from the caller.
        void BeginItem(int id, string name, IconButtonMode mode, int denominator)
        {
            icon.BeginInFrame(mode);
            icon.SetUpQualityFrame(ItemRules.GetItemQualityGrade(id));
            icon.ItemDataId = id;
            icon.SetName(name);
            icon.SetIconMleculeAndDenominator(0, denominator);
        }

        // Equipment passes 0 as its number and takes its sub category from the id, not from Type.
        // The rest show their amount, so 3 of an item arrive as denominator 3. A recipe without a
        // row ends in the last branch too, where SetupIconRecipe finds nothing and the callback
        // still runs.
        void SetUpById(GeneralItem itemData, IconButtonMode mode, Action? onComplete)
        {
            if (itemData.Category == ItemCategory.Recipe && Masters.MasterDataRecipes.Get(itemData.Id) is { } recipe)
                icon.SetupIconRecipeAndImage(mode, recipe, 0, 0, onComplete);
            else if (itemData.Category == ItemCategory.Equipment)
                icon.SetUpIcon(itemData.Id, itemData.Category, ItemRules.GetItemSubCategory(itemData.Id), mode, 0, 0, onComplete);
            else
                icon.SetUpIcon(itemData.Id, itemData.Category, itemData.Type, mode, 0, itemData.Amount, onComplete);
        }

        /// <summary>Money, tickets and all else that is only counted.</summary>
        void SetUpValue(GeneralItem itemData, IconButtonMode mode, float size, Action? onComplete)
        {
            // Doesn't begin the icon, so the caller must have done so.
            icon.SetUpIcon(mode);
            icon.SetUpItemFlame(mode);
            icon.SetIconMleculeAndDenominator(0, itemData.Amount);
            icon.ShowPicture(arrived => IconManager.LoadThumbnailImage(itemData, arrived), size, onComplete);
        }

        void SetUpItem(MasterItem data, IconButtonMode mode, int denominator, float size, Action? onComplete)
        {
            icon.BeginItem(data.Id, data.Name, mode, denominator);
            icon.HideSprite();
            icon.ShowPicture(arrived => IconManager.LoadIconItem(data, arrived), size, onComplete);
        }

        // The flag isWeapon comes from the caller and decides two things that must agree: whether
        // a gender limit is shown, and which loader gets the row.
        void SetUpEquipment(MasterEquipment data, bool isWeapon, IconButtonMode mode, int denominator, Action? onComplete)
        {
            icon.BeginItem(data.Id, data.Name, mode, denominator);
            icon.SetRarity(data.Rarity);
            icon.SetSubCategoryIcon(data.Id);
            if (!isWeapon)
                icon.SetGenderLimitIcon((Gender)data.GenderLimit);
            icon.SetBGElement(data.Id);
            icon.ShowPicture(
                arrived => isWeapon ? IconManager.LoadIconWeapon(data, arrived) : IconManager.LoadIconArmor(data, arrived), EquipmentSize,
                onComplete);
        }

        void ShowRecipeGround(MasterRecipe recipe)
        {
            icon.SetEnableItemFrame(true);
            // Without a collection the frame keeps its sprite. Categories count from 1: category 3
            // takes the sprite at index 2, and category 0 shares index 0 with category 1.
            if (icon.ItemFrame != null && icon.RecipeBgCollection != null)
                icon.ItemFrame.Sprite = icon.RecipeBgCollection.Get(recipe);
            icon.HideSheet();
        }

        /// <summary>Returns the piece that the recipe makes, if it makes one.</summary>
        MasterEquipment? MarkCrafted(MasterRecipe recipe)
        {
            // Null has two meanings: the recipe makes something other than equipment, or the piece
            // has no row. In the second case the element sign has been set all the same.
            if (ItemRules.GetItemCategory(recipe.CraftItemId) != ItemCategory.Equipment)
                return null;
            icon.SetMiniElement(recipe.CraftItemId);
            return Masters.MasterDataEquipments.Get(recipe.CraftItemId);
        }

        /// <summary>The plate below the name stays.</summary>
        void ShowNameAlone(bool isShown)
        {
            if (icon.IconName != null)
                icon.IconName.Object.Active = isShown;
        }
    }
}
