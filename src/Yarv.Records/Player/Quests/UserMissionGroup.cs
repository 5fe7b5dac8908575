using System.Collections.Generic;

namespace Yarv.WebAPI.Model;

/// <summary>The missions of an honorary title.</summary>
[Model]
public partial class UserMissionGroup
{
    [Key(1)] public UserMissionStatus Status { get; set; }
    [Key(2)] public List<UserMission> ChildUserMissions { get; set; }
}
