/*
 * Holds one resistance for each ailment, under the key that equals its ResistType number: Freeze
 * is 7 in both. ResistType.None has no value here. An unset value is 0 and so means immune, not
 * ordinary.
 */
namespace Yarv.WebAPI.Model;

/// <summary>Resistance to each kind of ailment; 0 is immune.</summary>
[Model]
public partial class ResistDebuff
{
    [Key(1)] public int Poison { get; set; }
    [Key(2)] public int Burning { get; set; }
    /// <summary>
    /// The name is given as a string here and for Curse and Faint, so renaming one of these
    /// properties leaves its string as it was.
    /// </summary>
    [Key(3, Name = "Bleed")] public int Bleed { get; set; }
    [Key(4, Name = "Curse")] public int Curse { get; set; }
    [Key(5)] public int Paralysis { get; set; }
    [Key(6)] public int Bind { get; set; }
    [Key(7)] public int Freeze { get; set; }
    [Key(8)] public int Sleep { get; set; }
    [Key(9)] public int Petrified { get; set; }
    [Key(10, Name = "Faint")] public int Faint { get; set; }
    [Key(11)] public int SpeedDown { get; set; }
    [Key(12)] public int SkillBan { get; set; }
    [Key(13)] public int Blind { get; set; }
    [Key(14)] public int Confuse { get; set; }
    [Key(15)] public int Weaken { get; set; }
    [Key(16)] public int ParamsDown { get; set; }
    [Key(17)] public int ElementsDown { get; set; }
}
