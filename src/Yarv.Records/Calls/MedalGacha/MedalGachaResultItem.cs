namespace Yarv.WebAPI.Model;

/// <summary>A prize that was drawn.</summary>
[Model]
public partial class MedalGachaResultItem
{
    [Key(1)] public MedalGachaItemType Type { get; set; }
    [Key(2)] public int Rarity { get; set; }
    [Key(3)] public GeneralItem Item { get; set; }
    [Key(4)] public bool IsNew { get; set; }

    /// <summary>For a character only.</summary>
    [Key(5)] public MedalGachaJob? Job { get; set; }
}
