namespace Yarv.Proto.Game2room;

/// <summary>How a damage came about, in hundredths: 100 stands for a factor of 1.</summary>
[Model]
public partial class DamageArguments
{
    [Key(1)] public int DamageBase { get; set; }
    [Key(2)] public int ElementBase { get; set; }
    [Key(3)] public int Factor { get; set; }
    [Key(4)] public int Weapon { get; set; }
    [Key(5)] public int Killer { get; set; }
    [Key(6)] public int Element { get; set; }
    [Key(7)] public int Guard { get; set; }
    [Key(8)] public int Critical { get; set; }
    [Key(9)] public int Handicap { get; set; }

    /// <summary>From 95 to 105.</summary>
    [Key(10)] public int Random { get; set; }

    /// <summary>Added by fixed-damage enchants.</summary>
    [Key(15)] public int Super { get; set; }

    [Key(11)] public int Enchant { get; set; }
    [Key(12)] public int Counter { get; set; }
    [Key(13)] public int Atk { get; set; }
    [Key(14)] public int Def { get; set; }
}
