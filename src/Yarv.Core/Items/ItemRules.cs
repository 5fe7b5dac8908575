using Yarv.WebAPI.Model;

namespace Yarv;

/// <remarks>An item's id has nine digits. They tell what it is: 6 01 0003 4 2 is a weapon, a sword, of light, of high quality.</remarks>
public class ItemRules
{
    /// <summary>The category of recipes that don't wear out.</summary>
    public const int PaperRecipe = 1;

    /// <summary>Carved into a tablet that few have.</summary>
    public const int BlueTabletRecipe = 3;

    public static ItemCategory GetItemCategory(int id) => ItemIds.Category(id);

    public static ItemSubCategory GetItemSubCategory(int id) => ItemIds.Kind(id);

    /// <summary>So many of what the id names.</summary>
    public static GeneralItem CreateGeneralItem(int id, int amount) => ItemIds.Amount(id, amount);

    /// <summary>0 for none; see <see cref="ElementType"/>.</summary>
    public static int GetItemElementId(int id) => id % 100 / 10;

    public static QualityGrade GetItemQualityGrade(int id) => id % 10 % 3 == 2 ? QualityGrade.High : QualityGrade.Normal;

    /// <summary>0 for what is no currency.</summary>
    public static int GetValueItemIconId(ItemSubCategory type) => type switch
    {
        ItemSubCategory.Money => 10000000,
        ItemSubCategory.StarEnergy => 10100000,
        ItemSubCategory.Gold => 10300000,
        ItemSubCategory.CoreTicket => 10700001,
        ItemSubCategory.GachaTicket => 10800001,
        _ => 0,
    };

    /// <summary>As the player knows it: a recipe on paper, or one carved into a tablet.</summary>
    public static string GetRecipeName(MasterRecipe recipe) => recipe.Name + recipe.RecipeCategory switch
    {
        PaperRecipe => "のレシピ",
        2 or 3 => "の石板",
        _ => "",
    };

    /// <summary>The name of what is counted and has no row in the tables; empty for all else, as with the next ones.</summary>
    public static string GetValueItemName(ItemSubCategory type) => Text(type switch
        {
            ItemSubCategory.Money => MessageKey.MONEY,
            ItemSubCategory.StarEnergy => MessageKey.STAR_ENERGY,
            ItemSubCategory.Gold => MessageKey.GOLD,
            ItemSubCategory.CoreTicket => MessageKey.CORE_TICKET,
            ItemSubCategory.GachaTicket => MessageKey.GACHA_TICKET,
            ItemSubCategory.Medal => MessageKey.MEDAL,
            ItemSubCategory.Stamp => MessageKey.STAMP,
            _ => null,
        });

    public static string GetValueItemUsage(ItemSubCategory type) => Text(type switch
    {
        ItemSubCategory.Money => MessageKey.MONEY_USAGE,
        ItemSubCategory.StarEnergy => MessageKey.STAR_ENERGY_USAGE,
        ItemSubCategory.Gold => MessageKey.GOLD_USAGE,
        ItemSubCategory.CoreTicket => MessageKey.CORE_TICKET_USAGE,
        ItemSubCategory.GachaTicket => MessageKey.GACHA_TICKET_USAGE,
        _ => null,
    });

    public static string GetValueItemDesc(ItemSubCategory type) => Text(type switch
    {
        ItemSubCategory.Money => MessageKey.MONEY_DESC,
        ItemSubCategory.StarEnergy => MessageKey.STAR_ENERGY_DESC,
        ItemSubCategory.Gold => MessageKey.GOLD_DESC,
        ItemSubCategory.CoreTicket => MessageKey.CORE_TICKET_DESC,
        ItemSubCategory.GachaTicket => MessageKey.GACHA_TICKET_DESC,
        _ => null,
    });

    static string Text(MessageKey? key) => key is { } known ? MessageManager.I.Get(known) : "";
}
