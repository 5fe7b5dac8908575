namespace Yarv.Proto.Game2room;

/// <summary>Asks how another player looks, or tells the own character's values.</summary>
[Model]
public partial class InfoPcApiParam
{
    /// <summary>Set only when asking.</summary>
    [Key(1)] public int UserId { get; set; }

    [Key(2)] public long CharaId { get; set; }
    [Key(3)] public int Hp { get; set; }
    [Key(4)] public int Sp { get; set; }
    [Key(5)] public int Atk { get; set; }
    [Key(6)] public int Def { get; set; }
    [Key(7)] public int Rank { get; set; }
}
