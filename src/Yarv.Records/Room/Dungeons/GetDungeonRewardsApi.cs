namespace Yarv.Proto.Game2room;

[Call(76)]
public partial class GetDungeonRewardsApi : ProtoGenTqxApi<GetDungeonRewardsApiResponse>;
