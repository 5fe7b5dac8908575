/*
 * Describes an item: its texts, icon, rarity and selling price. Category and Type are stored
 * beside Id and should agree with what ItemIds reads from the digits: an id of 201000005 gives
 * category 2 and kind 201.
 */
namespace Yarv.WebAPI.Model;

[Model]
public partial class MasterItem
{
    [Key(1)] public int Id { get; set; }
    [Key(2)] public string Name { get; set; }
    [Key(3)] public ItemCategory Category { get; set; }
    [Key(4)] public ItemSubCategory Type { get; set; }
    [Key(5)] public int Sell { get; set; }
    [Key(6)] public bool IsSell { get; set; }
    [Key(7)] public string Desc { get; set; }
    [Key(8)] public int IconId { get; set; }
    [Key(9)] public int SeriesId { get; set; }
    [Key(10)] public int Rarity { get; set; }

    /// <summary>1 when the item comes from dungeons.</summary>
    [Key(11)] public int RouteType { get; set; }
}
