namespace Yarv.WebAPI.Model;

/// <summary>A rank by attack. The rows stand in ascending order.</summary>
[Model]
public partial class MasterCharacterRank
{
    [Key(1)] public int Id { get; set; }

    /// <summary>How many points of attack the rank spans.</summary>
    [Key(2)] public int Next { get; set; }

    [Key(3)] public int IconId { get; set; }
}
