namespace Yarv.Proto.Game2room;

[Call(76)]
public partial class GetDungeonRewardsApi : ProtoGenTqxApi<GetDungeonRewardsApiResponse>;

[Model]
public partial class GetDungeonRewardsApiParam;

[Model]
public partial class GetDungeonRewardsApiResponse
{
    /// <summary>Everything since the dungeon began.</summary>
    [Key(1)] public Reward? Reward { get; set; }
}
