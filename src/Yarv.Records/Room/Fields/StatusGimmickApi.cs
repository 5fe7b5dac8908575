using System;

namespace Yarv.Proto.Game2room;

[Call(13)]
public partial class StatusGimmickApi : ProtoGenTqxApi;

/// <summary>A placed object has changed, for everyone in the room.</summary>
[Model]
public partial class StatusGimmickApiParam
{
    [Key(1)] public long SyncId { get; set; }

    /// <summary>What it means depends on the kind of object.</summary>
    [Key(2)] public int State { get; set; }

    /// <summary>When the object is back as it was.</summary>
    [Key(5)] public DateTime Expires { get; set; }
}
