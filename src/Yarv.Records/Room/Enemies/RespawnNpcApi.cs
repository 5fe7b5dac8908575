namespace Yarv.Proto.Game2room;

[Call(31)]
public partial class RespawnNpcApi : ProtoGenTqxApi;

[Model]
public partial class RespawnNpcApiParam
{
    /// <summary>The boss whose parts come back.</summary>
    [Key(1)] public long SyncId { get; set; }
}
