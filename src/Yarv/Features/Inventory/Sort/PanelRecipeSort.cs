/*
 * Lets the craft room open the sort dialog for its recipe lists and for the lists of equipment to
 * level up or turn into fashion. Settings are loaded at first use and then kept, and can't be
 * replaced from outside. Open maps a list to its setting and hands it to Edit; when the player
 * agrees, that same object is changed and saved.
 */
namespace Yarv;

/// <summary>Sorts the lists of the craft room.</summary>
[Template("CraftRoom/PanelRecipeSort")]
public sealed class PanelRecipeSort : PanelSortBase
{
    /// <summary>
    /// The numbers aren't those of PanelItemSort.SortType: Armor is 4 here and 5 there, so one
    /// can't be cast into the other.
    /// </summary>
    public enum SortType
    {
        None = 0,
        MatItem = 1,
        Food = 2,
        Weapon = 3,
        Armor = 4,
        LevelupWeapon = 5,
        LevelupArmor = 6,
        FashionWeapon = 7,
        FashionArmor = 8,
    }

    public MatRecipeSortSetting MatRecipeSortSetting => field ??= Load<MatRecipeSortSetting>();

    public FoodRecipeSortSetting FoodRecipeSortSetting => field ??= Load<FoodRecipeSortSetting>();

    public WeaponRecipeSortSetting WeaponRecipeSortSetting => field ??= Load<WeaponRecipeSortSetting>();

    public ArmorRecipeSortSetting ArmorRecipeSortSetting => field ??= Load<ArmorRecipeSortSetting>();

    public LevelupWeaponSortSetting LevelupWeaponSortSetting => field ??= Load<LevelupWeaponSortSetting>();

    /// <summary>
    /// Has the same keys as FashionArmorSortSetting but a save prefix of its own, as the two are
    /// separate choices of the player.
    /// </summary>
    public LevelupArmorSortSetting LevelupArmorSortSetting => field ??= Load<LevelupArmorSortSetting>();

    public FashionWeaponSortSetting FashionWeaponSortSetting => field ??= Load<FashionWeaponSortSetting>();

    public FashionArmorSortSetting FashionArmorSortSetting => field ??= Load<FashionArmorSortSetting>();

    public void Open(SortType type)
    {
        switch (type)
        {
            // Here this means the recipes for materials, not the materials themselves.
            case SortType.MatItem:
                Edit(MatRecipeSortSetting);
                break;
            case SortType.Food:
                Edit(FoodRecipeSortSetting);
                break;
            case SortType.Weapon:
                Edit(WeaponRecipeSortSetting);
                break;
            case SortType.Armor:
                Edit(ArmorRecipeSortSetting);
                break;
            case SortType.LevelupWeapon:
                Edit(LevelupWeaponSortSetting);
                break;
            case SortType.LevelupArmor:
                Edit(LevelupArmorSortSetting);
                break;
            case SortType.FashionWeapon:
                Edit(FashionWeaponSortSetting);
                break;
            case SortType.FashionArmor:
                Edit(FashionArmorSortSetting);
                break;
        }
    }
}
