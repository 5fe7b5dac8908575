namespace Yarv.Proto.Game2room;

[Call(29)]
public partial class GetGoldReviveRemainsApi : ProtoGenTqxApi<GetGoldReviveRemainsApiResponse>;

[Model]
public partial class GetGoldReviveRemainsApiParam;

[Model]
public partial class GetGoldReviveRemainsApiResponse
{
    /// <summary>-1 for no limit.</summary>
    [Key(1)] public int GoldReviveRemains { get; set; }
}
