using Yarv.WebAPI.Model;

namespace Yarv.Servers;

/// <summary>What a mission of a title counts, as quests count their targets.</summary>
[Model]
public partial class WorldMission
{
    /// <summary>A <see cref="MasterMission"/>.</summary>
    [Key(1)] public int MissionId { get; set; }

    [Key(2)] public TargetType TargetType { get; set; }

    /// <summary>The id of the enemy, item, person, recipe or wave event; 0 for any.</summary>
    [Key(3)] public int TargetValue { get; set; }
}
