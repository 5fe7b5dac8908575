namespace Yarv.WebAPI.Model;

/// <summary>A point that the player can travel to, with its neighbours on the sign.</summary>
[Model]
public partial class MasterFastTravel
{
    [Key(1)] public int Id { get; set; }
    [Key(2)] public string Name { get; set; }
    [Key(3, Name = "provinceId")] public int ProvinceId { get; set; }
    [Key(4, Name = "zoneId")] public int ZoneId { get; set; }
    [Key(5)] public int LeftNeighbour { get; set; }
    [Key(6)] public int RightNeighbour { get; set; }

    /// <summary>The highest comes first.</summary>
    [Key(7)] public int DisplayOrder { get; set; }
}
