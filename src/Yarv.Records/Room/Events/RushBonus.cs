namespace Yarv.Proto.Game2room;

/// <summary>Points earned for fighting well.</summary>
[Model]
public partial class RushBonus
{
    [Key(1)] public int RushBonusId { get; set; }
    [Key(2)] public int Point { get; set; }
}
