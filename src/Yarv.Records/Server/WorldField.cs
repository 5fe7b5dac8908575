using System.Collections.Generic;

namespace Yarv.Servers;

/// <summary>Where a field lies in its room.</summary>
[Model]
public partial class WorldField
{
    [Key(1)] public int FieldId { get; set; }

    /// <summary>x, y, width, height.</summary>
    [Key(2)] public List<float> Rect { get; set; }
}
