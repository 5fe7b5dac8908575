namespace Yarv.WebAPI.Model;

/// <summary>The nine digits of an item's id tell what it is: the first its category, the first three its kind.</summary>
public static class ItemIds
{
    public static ItemCategory Category(int id) => (ItemCategory)(id / 100_000_000);

    public static ItemSubCategory Kind(int id) => (ItemSubCategory)(id / 1_000_000);

    /// <summary>So many of an item, as rewards, recipes and prices name it.</summary>
    public static GeneralItem Amount(int id, int amount = 1) =>
        new() { Category = Category(id), Type = Kind(id), Id = id, Amount = amount, Text = "" };

    /// <summary>So much of a currency, which has no row in the tables.</summary>
    public static GeneralItem Value(ItemSubCategory type, int amount) => Amount((int)type * 1_000_000 + 1, amount);
}
