using System.Collections.Generic;

namespace Yarv.Servers;

/// <summary>What a resident does in a field, over and over. It ends where it begins.</summary>
[Model]
public partial class WorldTour
{
    [Key(1)] public int UserId { get; set; }
    [Key(2)] public int ZoneId { get; set; }

    /// <summary>In seconds.</summary>
    [Key(3)] public float Duration { get; set; }

    [Key(4)] public List<WorldTourStep> Steps { get; set; }
}
