namespace Yarv.WebAPI.Model;

/// <summary>Where a skill looks for targets. Lengths are in hundredths of a unit, angles in hundredths of a degree.</summary>
[Model]
public partial class MasterSkillRange
{
    [Key(1)] public int Id { get; set; }

    /// <summary>0 a rectangle, 1 a circle, 2 a sector.</summary>
    [Key(2)] public int Type { get; set; }

    /// <summary>Forwards, from the centre of the character.</summary>
    [Key(3)] public int OffsetX { get; set; }

    [Key(4)] public int OffsetY { get; set; }

    /// <summary>The radius of a circle or sector.</summary>
    [Key(5)] public int Width { get; set; }

    /// <summary>The start angle of a sector.</summary>
    [Key(6)] public int Height { get; set; }

    /// <summary>How far the character follows a target, in percent of the range.</summary>
    [Key(7)] public int ChaseX { get; set; }

    /// <summary>The end angle of a sector.</summary>
    [Key(8)] public int ChaseY { get; set; }
}
