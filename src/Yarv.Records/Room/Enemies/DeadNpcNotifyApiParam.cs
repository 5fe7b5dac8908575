/*
 * Names a dead enemy by SyncId, the id that the other enemy messages use.
 */
namespace Yarv.Proto.Game2room;

[Model]
public partial class DeadNpcNotifyApiParam
{
    [Key(1)] public long SyncId { get; set; }
}
