namespace Yarv.Proto.Game2room;

/// <summary>The room server gives up on the connection.</summary>
[Model]
public partial class ServerErrorApiParam
{
    [Key(1)] public string Message { get; set; }
    [Key(2)] public string StackTrace { get; set; }

    /// <summary>A <see cref="WebAPI.Model.StatusCode"/>.</summary>
    [Key(3)] public int StatusCode { get; set; }
}
