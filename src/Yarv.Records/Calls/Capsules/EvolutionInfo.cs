using System.Collections.Generic;

namespace Yarv.WebAPI.Model;

/// <summary>How a character grew.</summary>
[Model]
public partial class EvolutionInfo
{
    [Key(1)] public UserCharacter Character { get; set; }
    [Key(2)] public int GradeExp { get; set; }

    /// <summary>One for each grade passed.</summary>
    [Key(3)] public List<GradeUpInfo> Grades { get; set; }

    [Key(4)] public int Hp { get; set; }
    [Key(5)] public int Sp { get; set; }
}
