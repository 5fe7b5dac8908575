using System.Collections.Generic;

namespace Yarv.Proto.Game2room;

/// <summary>A strip along the edge of a field, where the next room is prepared.</summary>
[Model]
public partial class RelayArea
{
    [Key(1)] public int FieldId { get; set; }

    /// <summary>x, y, width, height.</summary>
    [Key(2, Fixed = true)] public List<float> Rect { get; set; }

    /// <summary>Where it leads.</summary>
    [Key(3)] public int MapGroupId { get; set; }

    [Key(4)] public int ZoneId { get; set; }

    /// <summary>The side where the next map lies: 1 right, 2 left, 3 top, 4 bottom.</summary>
    [Key(5)] public int ConnectDir { get; set; }
}
