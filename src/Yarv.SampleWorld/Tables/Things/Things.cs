using Yarv.WebAPI.Model;

namespace Yarv.SampleWorld;

/// <summary>Rows of what is neither worn nor eaten.</summary>
static class Things
{
    /// <summary>First line of the descriptions of equipment, which are shown once a piece is worn for its looks alone.</summary>
    public const string Worn = "「きがえ」で、見た目がかわります。\\n";

    /// <param name="sell">The selling price; 0 for what nobody buys.</param>
    public static MasterItem Row(int id, string name, string desc, int rarity, int sell = 0) => new()
    {
        Id = id,
        Name = name,
        Category = ItemIds.Category(id),
        Type = ItemIds.Kind(id),
        Sell = sell,
        IsSell = sell > 0,
        Desc = desc,
        IconId = id,
        Rarity = rarity,
    };
}
