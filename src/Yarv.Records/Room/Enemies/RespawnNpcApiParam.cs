namespace Yarv.Proto.Game2room;

[Model]
public partial class RespawnNpcApiParam
{
    /// <summary>The boss whose parts come back.</summary>
    [Key(1)] public long SyncId { get; set; }
}
