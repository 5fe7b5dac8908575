namespace Yarv.Servers;

/// <summary>A deed that the game service remembers.</summary>
[Model]
public partial class WorldAchievement
{
    /// <summary>As the game service calls it.</summary>
    [Key(1)] public string Achievement { get; set; }

    /// <summary>The <see cref="WorldMission"/> that counts it.</summary>
    [Key(2)] public int MissionId { get; set; }

    [Key(3)] public int NeedNum { get; set; }
}
