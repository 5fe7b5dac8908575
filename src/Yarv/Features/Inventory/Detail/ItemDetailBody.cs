/*
 * Chooses the detail blocks for a thing by its category and hands them its table row. Setup hides
 * all blocks through Clear and then turns on those it needs, so an id without a row leaves the
 * body empty. Equipment can use several blocks at once, while cores, stamps, plain items and
 * fashion pieces share MatItemDesc.
 */
using Engine;
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>What a thing does, in blocks. Each kind of thing has its own.</summary>
public sealed class ItemDetailBody : Component
{
    [Stored] public ItemDetailEquipmentParameters EquipmentParameters;
    [Stored] public ItemDetailEquipmentSkills EquipmentSkills;
    [Stored] public ItemDetailEquipmentSlayerAttack EquipmentSlayerAttacks;
    [Stored] public ItemDetailFoodEffect FoodEffect;
    [Stored] public ItemDetailMatItemDesc MatItemDesc;

    static MasterDataManager Masters => MasterDataManager.I;

    /// <summary>Shows nothing of what the tables don't know. Of a recipe it shows what it makes.</summary>
    /// <param name="piece">Null for a piece that isn't the player's.</param>
    public void Setup(int id, ItemCategory category, UserEquipment? piece = null)
    {
        Clear();
        switch (category)
        {
            // Calls Setup again with the product, so a recipe for a food shows the food block. No
            // piece is passed on, so crafted equipment appears as one that isn't the player's.
            case ItemCategory.Recipe when Masters.GetMasterRecipe(id) is { } recipe:
                Setup(recipe.CraftItemId, recipe.CraftItemCategory);
                break;
            case ItemCategory.Food when Masters.GetMasterFood(id) is { } food:
                FoodEffect.Object.Active = true;
                FoodEffect.Setup(food);
                break;
            case ItemCategory.Equipment when Masters.GetMasterDataEquipment(id) is { } master:
                ShowEquipment(master, piece);
                break;
            case ItemCategory.StarCore when Masters.MasterCores.Get(id) is { } core:
                Describe(core.Description);
                break;
            // Needs no row: the same two messages serve for any id.
            case ItemCategory.Stamp:
                Setup(MessageManager.I.Get(MessageKey.STAMP_USAGE), MessageManager.I.Get(MessageKey.STAMP_DESC));
                break;
            case ItemCategory.Item when Masters.GetMasterDataItem(id) is { } item:
                Describe(item.Desc);
                break;
        }
    }

    /// <summary>For what has no row in the tables.</summary>
    public void Setup(string usage, string desc)
    {
        Clear();
        MatItemDesc.Object.Active = true;
        MatItemDesc.Setup(usage, desc);
    }

    public void Clear()
    {
        // A new block has to be added here, or it would stay visible when the next thing is shown.
        foreach (var block in (Component[])[EquipmentParameters, EquipmentSkills, EquipmentSlayerAttacks, FoodEffect, MatItemDesc])
            block.Object.Active = false;
    }

    void Describe(string desc)
    {
        MatItemDesc.Object.Active = true;
        MatItemDesc.Setup(desc);
    }

    void ShowEquipment(MasterEquipment master, UserEquipment? piece)
    {
        // A null piece doesn't match, so equipment that the player doesn't own goes on to its
        // values and skills.
        if (piece is { IsFashion: true })
        {
            Describe(master.Desc);
            return;
        }

        EquipmentParameters.Object.Active = EquipmentSkills.Object.Active = true;
        EquipmentParameters.Setup(master, piece);
        if (piece is null)
            EquipmentSkills.Setup(master);
        else
            EquipmentSkills.Setup(piece);
        // The block isn't activated here, because its own Setup decides that: it stays hidden if
        // the piece has no bonus to tell. For other events Clear has already hidden it.
        if (GlobalDataManager.I.GetBonusEventId() == master.EventId)
            EquipmentSlayerAttacks.Setup(true, master);
    }
}
