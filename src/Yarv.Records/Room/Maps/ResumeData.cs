using System.Collections.Generic;

namespace Yarv.Proto.Game2room;

/// <summary>Where and how the player begins.</summary>
[Model]
public partial class ResumeData
{
    [Key(1)] public int ZoneId { get; set; }

    /// <summary>x, then y.</summary>
    [Key(2, Fixed = true)] public List<float> Pos { get; set; }

    [Key(3)] public List<ResumeCharacter> Characters { get; set; }

    /// <summary>The owned character to play.</summary>
    [Key(4)] public long CharaId { get; set; }
}
