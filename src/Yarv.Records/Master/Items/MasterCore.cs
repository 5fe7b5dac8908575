namespace Yarv.WebAPI.Model;

/// <summary>A kind of capsule, with an icon for each rarity.</summary>
[Model]
public partial class MasterCore
{
    [Key(1)] public int Id { get; set; }
    [Key(2)] public string Name { get; set; }
    [Key(3)] public string Description { get; set; }
    [Key(4, Name = "icon_id_C")] public int IconIdC { get; set; }
    [Key(5, Name = "icon_id_B")] public int IconIdB { get; set; }
    [Key(6, Name = "icon_id_A")] public int IconIdA { get; set; }
    [Key(7, Name = "icon_id_S")] public int IconIdS { get; set; }
    [Key(8, Name = "icon_id_S_S")] public int IconIdSS { get; set; }

    /// <summary>The icon of a reward box.</summary>
    [Key(9)] public int BoxIconId { get; set; }

    /// <summary>0 for an ordinary capsule.</summary>
    [Key(10)] public int EventId { get; set; }
}
