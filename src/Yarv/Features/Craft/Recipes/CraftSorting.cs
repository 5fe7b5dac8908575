/*
 * Keeps one remembered sort setting for each kind of list in the craft room and applies it to
 * recipes or to worn-type pieces. Load reads the settings again; GetLabel and the two public Sort
 * methods then pick one by SortType. Recipes go through the generic Sort, which unpacks each entry
 * into a typed tuple for its setting and packs it again. Pieces already have the tuple form and go
 * straight to the setting from PiecesOf.
 */
using System.Collections.Generic;
using System.Linq;
using Yarv.WebAPI.Model;
using SortType = Yarv.PanelRecipeSort.SortType;

namespace Yarv;

/// <summary>How the player wants the lists of the craft room, as the device remembers it.</summary>
sealed class CraftSorting
{
    readonly MatRecipeSortSetting items = new();
    readonly FoodRecipeSortSetting foods = new();
    readonly WeaponRecipeSortSetting weapons = new();
    readonly ArmorRecipeSortSetting armors = new();
    readonly LevelupWeaponSortSetting growingWeapons = new();
    readonly LevelupArmorSortSetting growingArmors = new();
    readonly FashionWeaponSortSetting fashionWeapons = new();
    readonly FashionArmorSortSetting fashionArmors = new();

    /// <summary>Takes over what was chosen meanwhile.</summary>
    public void Load()
    {
        foreach (var setting in (SortSettingBase[])[items, foods, weapons, armors, growingWeapons, growingArmors, fashionWeapons, fashionArmors])
            setting.Load();
    }

    public string GetLabel(SortType type) => type switch
    {
        SortType.MatItem => items.GetLabel(),
        SortType.Food => foods.GetLabel(),
        SortType.Weapon => weapons.GetLabel(),
        SortType.Armor => armors.GetLabel(),
        _ => PiecesOf(type).GetLabel(),
    };

    /// <summary>
    /// A type that isn't named here sorts as armour recipes, so types of piece lists belong in the
    /// other overload.
    /// </summary>
    public List<RecipeEntry> Sort(SortType type, IReadOnlyList<RecipeEntry> recipes) => type switch
    {
        SortType.MatItem => Sort<MasterItem>(items, recipes),
        SortType.Food => Sort<MasterFood>(foods, recipes),
        SortType.Weapon => Sort<MasterEquipment>(weapons, recipes),
        _ => Sort<MasterEquipment>(armors, recipes),
    };

    public List<(UserEquipment User, MasterEquipment Master)> Sort(SortType type, IReadOnlyList<(UserEquipment User, MasterEquipment Master)> pieces)
    {
        List<(UserEquipment, MasterEquipment)> sorted = [];
        PiecesOf(type).Sort(pieces, sorted);
        return sorted;
    }

    static List<RecipeEntry> Sort<T>(ISortSetting<(UserRecipe, MasterRecipe, T)> setting, IReadOnlyList<RecipeEntry> recipes)
    {
        List<(UserRecipe User, MasterRecipe Master, T Product)> sorted = [];
        // The cast throws if a product isn't a T, so a list must hold one kind of product only.
        setting.Sort([.. recipes.Select(static recipe => (recipe.User, recipe.Master, (T)recipe.Product))], sorted);
        // These are new entries, equal in value to those given but not the same objects.
        return [.. sorted.Select(static recipe => new RecipeEntry(recipe.User, recipe.Master, recipe.Product!))];
    }

    /// <summary>
    /// The last arm catches every other type, so a new kind of piece needs its own arm or it sorts
    /// as fashion armour.
    /// </summary>
    EquipmentSortSettingBase PiecesOf(SortType type) => type switch
    {
        SortType.LevelupWeapon => growingWeapons,
        SortType.LevelupArmor => growingArmors,
        SortType.FashionWeapon => fashionWeapons,
        _ => fashionArmors,
    };
}
