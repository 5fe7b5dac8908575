using System.Collections.Generic;

namespace Yarv.Proto.Game2room;

[Call(61)]
public partial class UseOperationTicketApi : ProtoGenTqxApi;

/// <summary>Hands on what the web API has granted.</summary>
[Model]
public partial class UseOperationTicketApiParam
{
    /// <summary>The operation tickets, unopened.</summary>
    [Key(2)] public List<byte[]> Data { get; set; }
}
