namespace Yarv.WebAPI.Model;

/// <summary>A prize that can be drawn.</summary>
[Model]
public partial class GachaItem
{
    [Key(1)] public GachaItemType Type { get; set; }

    /// <summary>In stars.</summary>
    [Key(2)] public int Rarity { get; set; }

    [Key(3)] public GeneralItem Item { get; set; }

    /// <summary>For a character only.</summary>
    [Key(4)] public GachaJob? Job { get; set; }
}
