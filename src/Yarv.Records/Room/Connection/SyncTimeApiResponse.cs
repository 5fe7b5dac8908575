namespace Yarv.Proto.Game2room;

[Model]
public partial class SyncTimeApiResponse
{
    /// <summary>As the client sent it.</summary>
    [Key(1)] public double It { get; set; }

    /// <summary>The server's time.</summary>
    [Key(2)] public double St { get; set; }
}
