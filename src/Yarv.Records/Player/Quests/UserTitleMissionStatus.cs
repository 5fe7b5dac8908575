/*
 * Ties an honorary title to its missions, whose states and progress lie inside UserMissionGroup.
 */
namespace Yarv.WebAPI.Model;

[Model]
public partial class UserTitleMissionStatus
{
    [Key(1)] public int HonoraryTitleId { get; set; }
    [Key(2)] public bool IsNew { get; set; }
    [Key(3)] public UserMissionGroup UserMissionGroup { get; set; }
}
