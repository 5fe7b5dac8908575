namespace Yarv.Proto.Game2room;

[Call(52)]
public partial class UseFastTravelApi : ProtoGenTqxApi<UseFastTravelApiResponse>;
