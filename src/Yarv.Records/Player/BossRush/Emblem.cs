namespace Yarv.WebAPI.Model;

/// <summary>An award of a boss rush.</summary>
[Model]
public partial class Emblem
{
    [Key(1)] public int Id { get; set; }
    [Key(2)] public int Season { get; set; }
    [Key(3, Name = "iconId")] public int IconId { get; set; }
    [Key(4)] public string Description { get; set; }
}
