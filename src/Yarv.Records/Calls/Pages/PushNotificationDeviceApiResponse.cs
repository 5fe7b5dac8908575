/*
 * Carries the answer to registering a device for push notifications, a single code.
 */
namespace Yarv.WebAPI.Model;

[Model]
public partial class PushNotificationDeviceApiResponse
{
    /// <summary>
    /// Separate from the reply's "error" entry, which raises an exception before this can be read.
    /// </summary>
    [Key(1)] public int ResponseCode { get; set; }
}
