namespace Yarv.WebAPI.Model;

/// <summary>The badge of a quest board.</summary>
[Model]
public partial class BoardPopup
{
    [Key(1)] public int BoardId { get; set; }
    [Key(2)] public int AcceptableNum { get; set; }
}
