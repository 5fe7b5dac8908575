namespace Yarv.WebAPI.Model;

/// <summary>Where this device receives push notifications.</summary>
[Model]
public partial class PushNotificationDeviceApiParam
{
    /// <summary>As the push service of the platform gave it.</summary>
    [Key(1)] public string DeviceToken { get; set; }

    [Key(2)] public int ClientVer { get; set; }
}
