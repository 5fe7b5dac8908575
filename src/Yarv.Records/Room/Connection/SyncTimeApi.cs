namespace Yarv.Proto.Game2room;

[Call(4)]
public partial class SyncTimeApi : ProtoGenTqxApi<SyncTimeApiResponse>;

/// <summary>Times are in seconds since 1970, UTC.</summary>
[Model]
public partial class SyncTimeApiParam
{
    /// <summary>When the client sent this.</summary>
    [Key(1)] public double It { get; set; }
}

[Model]
public partial class SyncTimeApiResponse
{
    /// <summary>As the client sent it.</summary>
    [Key(1)] public double It { get; set; }

    /// <summary>The server's time.</summary>
    [Key(2)] public double St { get; set; }
}
