namespace Yarv.WebAPI.Model;

/// <summary>A place on the taxi map.</summary>
[Model]
public partial class MasterLandmark
{
    [Key(1)] public int Id { get; set; }
    [Key(2)] public string Name { get; set; }
    [Key(3)] public string Desc { get; set; }

    /// <summary>The point that serves the place; 0 marks the entrance of a dungeon.</summary>
    [Key(4)] public int FastTravelId { get; set; }

    [Key(5)] public string IconId { get; set; }
    [Key(6)] public int ZoomClip { get; set; }

    /// <summary>Moves the icon on the map, in hundred-thousandths of a unit.</summary>
    [Key(7)] public int OffsetX { get; set; }

    [Key(8)] public int OffsetZ { get; set; }
}
