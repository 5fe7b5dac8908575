using System.Collections.Generic;

namespace Yarv.WebAPI.Model;

/// <summary>A super skill from a capsule, for one character.</summary>
[Model]
public partial class CoreResultUserSuperSkill
{
    [Key(1)] public long CharaId { get; set; }

    /// <summary>Already set.</summary>
    [Key(2)] public UserSuperSkill? SetUserSuperSkill { get; set; }

    /// <summary>For the player to choose from.</summary>
    [Key(3)] public List<UserSuperSkill> CandidateUserSuperSkills { get; set; }
}
