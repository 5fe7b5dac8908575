/*
 * Lets a screen open the sort dialog for one of the lists of owned things. A setting is loaded
 * from the device when first asked for and then kept, so the screen and the dialog work on the
 * same object. Open picks the setting, Edit shows a copy of it, and agreeing writes the copy back
 * and saves.
 */
namespace Yarv;

/// <summary>Sorts what the player owns: in the inventory, and where he changes clothes.</summary>
[Template("Inventory/PanelItemSort")]
public sealed class PanelItemSort : PanelSortBase
{
    public enum SortType
    {
        None = 0,
        MatItem = 1,
        Food = 2,
        Weapon = 3,
        AvatarWeapon = 4,
        Armor = 5,
        AvatarArmor = 6,
        AllRecipe = 7,
    }

    // As the device remembers them, unless a screen has brought its own.
    public MatItemSortSetting MatItemSortSetting => field ??= Load<MatItemSortSetting>();

    public FoodSortSetting FoodSortSetting => field ??= Load<FoodSortSetting>();

    /// <summary>
    /// A screen that brings its own has to set it before Open, as Edit takes the object that is
    /// here at that moment.
    /// </summary>
    public WeaponSortSetting WeaponSortSetting
    {
        get => field ??= Load<WeaponSortSetting>();
        set;
    }

    public AvatarWeaponSortSetting AvatarWeaponSortSetting
    {
        get => field ??= Load<AvatarWeaponSortSetting>();
        set;
    }

    /// <summary>
    /// IsEnableFashionSetting on this object decides whether the dialog offers the fashion key and
    /// the look filter, as CopyTo carries it into the dialog's copy.
    /// </summary>
    public ArmorSortSetting ArmorSortSetting
    {
        get => field ??= Load<ArmorSortSetting>();
        set;
    }

    public AvatarArmorSortSetting AvatarArmorSortSetting
    {
        get => field ??= Load<AvatarArmorSortSetting>();
        set;
    }

    public AllRecipeSortSetting AllRecipeSortSetting => field ??= Load<AllRecipeSortSetting>();

    public void Open(SortType type)
    {
        // None matches no case, so no dialog opens.
        switch (type)
        {
            case SortType.MatItem:
                Edit(MatItemSortSetting);
                break;
            case SortType.Food:
                Edit(FoodSortSetting);
                break;
            case SortType.Weapon:
                Edit(WeaponSortSetting);
                break;
            case SortType.AvatarWeapon:
                Edit(AvatarWeaponSortSetting);
                break;
            case SortType.Armor:
                Edit(ArmorSortSetting);
                break;
            case SortType.AvatarArmor:
                Edit(AvatarArmorSortSetting);
                break;
            case SortType.AllRecipe:
                Edit(AllRecipeSortSetting);
                break;
        }
    }
}
