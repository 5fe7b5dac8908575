namespace Yarv.WebAPI.Model;

/// <summary>Whether the player has seen a scripted scene.</summary>
[Model]
public partial class VistrelHistory
{
    [Key(1)] public int Id { get; set; }
    [Key(2)] public bool IsRead { get; set; }
}
