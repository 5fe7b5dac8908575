using System.Collections.Generic;

namespace Yarv.Servers;

/// <summary>A sample player, who fills searches, profiles and rankings.</summary>
[Model]
public partial class WorldResident
{
    /// <summary>Below the ids of real players.</summary>
    [Key(1)] public int UserId { get; set; }

    [Key(2)] public string Name { get; set; }
    [Key(3)] public string AppealComment { get; set; }
    [Key(4)] public int HonoraryTitleId { get; set; }

    /// <summary>The first is the one to be seen.</summary>
    [Key(5)] public List<WorldNewCharacter> Characters { get; set; }

    /// <summary>In the boss rush.</summary>
    [Key(6)] public int Score { get; set; }
}
