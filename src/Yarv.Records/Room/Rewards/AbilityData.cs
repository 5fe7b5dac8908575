namespace Yarv.Proto.Game2room;

/// <summary>The new level of an ability.</summary>
[Model]
public partial class AbilityData
{
    [Key(1)] public int Id { get; set; }

    /// <summary>1 for a new ability.</summary>
    [Key(2)] public int Lv { get; set; }

    [Key(3)] public int Exp { get; set; }
    [Key(4)] public int UserId { get; set; }
    [Key(5)] public long UserCharaId { get; set; }
}
