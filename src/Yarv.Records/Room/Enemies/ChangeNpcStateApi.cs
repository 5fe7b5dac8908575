using System.Collections.Generic;

namespace Yarv.Proto.Game2room;

[Call(37)]
public partial class ChangeNpcStateApi : ProtoGenTqxApi;

/// <summary>An enemy staggers or has caught an enchant.</summary>
[Model]
public partial class ChangeNpcStateApiParam
{
    [Key(1)] public long SyncId { get; set; }

    /// <summary>0 for none.</summary>
    [Key(2)] public long AttackerSyncId { get; set; }

    [Key(3)] public List<Enchant>? Enchants { get; set; }
    [Key(4)] public bool Stagg { get; set; }
    [Key(5)] public bool Hitback { get; set; }
    [Key(6)] public bool Down { get; set; }
}
