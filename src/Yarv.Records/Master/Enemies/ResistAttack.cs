namespace Yarv.WebAPI.Model;

/// <summary>Resistance to each type of weapon in percent: above 100 is weak, below is guarded.</summary>
[Model]
public partial class ResistAttack
{
    [Key(1)] public int Sword { get; set; }
    [Key(2)] public int Glove { get; set; }
    [Key(3)] public int LargeSword { get; set; }
    [Key(4)] public int Spear { get; set; }
    [Key(5)] public int Bow { get; set; }
    [Key(6)] public int Rod { get; set; }
}
