using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/push-notification/device")]
public partial class PushNotificationDeviceApi : ProtoGenApi<PushNotificationDeviceApiResponse>;
