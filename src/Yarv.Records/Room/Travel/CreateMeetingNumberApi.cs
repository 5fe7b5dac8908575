namespace Yarv.Proto.Game2room;

[Call(53)]
public partial class CreateMeetingNumberApi : ProtoGenTqxApi<CreateMeetingNumberApiResponse>;
