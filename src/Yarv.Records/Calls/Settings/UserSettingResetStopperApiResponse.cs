/*
 * Answers the reset-stopper call with a flag and no reason for a failure.
 */
namespace Yarv.WebAPI.Model;

[Model]
public partial class UserSettingResetStopperApiResponse
{
    [Key(1)] public bool Success { get; set; }
}
