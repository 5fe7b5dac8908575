using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/push-notification/device")]
public partial class PushNotificationDeviceApi : ProtoGenApi<PushNotificationDeviceApiResponse>;

/// <summary>Where this device receives push notifications.</summary>
[Model]
public partial class PushNotificationDeviceApiParam
{
    /// <summary>As the push service of the platform gave it.</summary>
    [Key(1)] public string DeviceToken { get; set; }

    [Key(2)] public int ClientVer { get; set; }
}

[Model]
public partial class PushNotificationDeviceApiResponse
{
    [Key(1)] public int ResponseCode { get; set; }
}
