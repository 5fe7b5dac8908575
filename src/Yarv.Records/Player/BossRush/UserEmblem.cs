namespace Yarv.WebAPI.Model;

/// <summary>A boss-rush emblem that the player owns.</summary>
[Model]
public partial class UserEmblem
{
    [Key(1)] public long Id { get; set; }
    [Key(2)] public Emblem Emblem { get; set; }
    [Key(3)] public bool IsEquip { get; set; }
}
