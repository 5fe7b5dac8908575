namespace Yarv.WebAPI.Model;

[Model]
public partial class DeckUpdateApiParam
{
    [Key(1)] public int DeckNo { get; set; }

    /// <summary>The ids of the members, joined by commas and followed by ",0,0".</summary>
    [Key(2)] public string UpdateInfo { get; set; }
}
