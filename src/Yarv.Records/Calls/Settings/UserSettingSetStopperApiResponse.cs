/*
 * Answers the set-stopper call with a flag and no reason for a failure.
 */
namespace Yarv.WebAPI.Model;

[Model]
public partial class UserSettingSetStopperApiResponse
{
    [Key(1)] public bool Success { get; set; }
}
