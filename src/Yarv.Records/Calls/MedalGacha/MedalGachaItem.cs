namespace Yarv.WebAPI.Model;

/// <summary>A prize that can be drawn.</summary>
[Model]
public partial class MedalGachaItem
{
    [Key(1)] public MedalGachaItemType Type { get; set; }
    [Key(2)] public int Rarity { get; set; }
    [Key(3)] public GeneralItem Item { get; set; }

    /// <summary>For a character only.</summary>
    [Key(4)] public MedalGachaJob? Job { get; set; }
}
