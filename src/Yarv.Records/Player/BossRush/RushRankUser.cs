namespace Yarv.WebAPI.Model;

/// <summary>A place in the ranking.</summary>
[Model]
public partial class RushRankUser
{
    /// <summary>0 without a rank.</summary>
    [Key(1)] public int Rank { get; set; }

    [Key(2)] public int Point { get; set; }
    [Key(3)] public int UserId { get; set; }
    [Key(4)] public string Name { get; set; }
    [Key(5)] public int BaseCharaId { get; set; }

    /// <summary>The weapon that the player carries.</summary>
    [Key(6)] public int EquipmentId { get; set; }

    [Key(7)] public Emblem? Emblem { get; set; }
    [Key(8)] public int PlayerCharaJobId { get; set; }
    [Key(9)] public long TotalPoint { get; set; }
}
