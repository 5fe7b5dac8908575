namespace Yarv.Proto.Game2room;

/// <summary>Times are in seconds since 1970, UTC.</summary>
[Model]
public partial class SyncTimeApiParam
{
    /// <summary>When the client sent this.</summary>
    [Key(1)] public double It { get; set; }
}
