using System.Collections.Generic;

namespace Yarv.WebAPI.Model;

/// <summary>A part of a province, with the field that shows it.</summary>
[Model]
public partial class MasterZone
{
    [Key(1)] public int Id { get; set; }
    [Key(2)] public int ProvinceId { get; set; }
    [Key(3)] public string Name { get; set; }

    /// <summary>The place within the province.</summary>
    [Key(4)] public int PosId { get; set; }

    [Key(5)] public List<int> GroupId { get; set; }
    [Key(6)] public int MapFieldId { get; set; }
    [Key(7)] public int EnvironmentId { get; set; }

    /// <summary>Lies on the player's characters while they are in the zone; 0 for none.</summary>
    [Key(8)] public int EnchantId { get; set; }
}
