using System.Collections.Generic;
using Yarv.Proto.Game2room;
using Yarv.WebAPI.Model;

namespace Yarv.Servers;

/// <summary>A room that players share, usually a whole province.</summary>
[Model]
public partial class WorldRoom
{
    [Key(1)] public int Id { get; set; }

    /// <summary>A <see cref="MasterProvince"/>.</summary>
    [Key(2)] public int ProvinceId { get; set; }

    /// <summary>3 a dungeon, 4 a field, 5 the tutorial.</summary>
    [Key(3)] public int RoomType { get; set; }

    /// <summary>With all placed objects, the enemies' spawn points among them.</summary>
    [Key(4)] public List<MapGroup> Maps { get; set; }

    [Key(5)] public List<WorldField> Fields { get; set; }

    /// <summary>Where players begin who have never been here.</summary>
    [Key(6)] public int StartZoneId { get; set; }

    /// <summary>x, then y.</summary>
    [Key(7)] public List<float> StartPos { get; set; }

    /// <summary>Strips along the sides where the province goes on in another room. Clients prepare the way there in them.</summary>
    [Key(8)] public List<RelayArea> Borders { get; set; }
}
