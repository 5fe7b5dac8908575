/*
 * Offers one way to draw from the medal gacha that MedalGachaId names.
 */
namespace Yarv.WebAPI.Model;

[Model]
public partial class MedalGachaButton
{
    [Key(1)] public int MedalGachaId { get; set; }
    [Key(2)] public string Name { get; set; }
    [Key(3)] public int DrawCount { get; set; }

    /// <summary>The medal that pays.</summary>
    [Key(4)] public int ItemId { get; set; }

    /// <summary>
    /// The price, counted in the item that ItemId names.
    /// </summary>
    [Key(5)] public int NeedNum { get; set; }
    [Key(6)] public int ButtonImgId { get; set; }
}
