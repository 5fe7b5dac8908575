namespace Yarv.WebAPI.Model;

/// <summary>A title on a player's profile.</summary>
[Model]
public partial class HonoraryTitleData
{
    [Key(1)] public int HonoraryTitleId { get; set; }
    [Key(2)] public int MissionGroupId { get; set; }

    /// <summary>The player has earned it.</summary>
    [Key(3)] public bool IsActivate { get; set; }

    [Key(4)] public int MissionGroupIconId { get; set; }
}
