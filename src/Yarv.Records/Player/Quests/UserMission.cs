namespace Yarv.WebAPI.Model;

/// <summary>A mission of an honorary title.</summary>
[Model]
public partial class UserMission
{
    [Key(1)] public int MissionId { get; set; }
    [Key(2)] public UserMissionStatus Status { get; set; }
    [Key(3)] public int Progress { get; set; }
}
