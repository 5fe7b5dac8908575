namespace Yarv.Proto.Game2room;

[Call(1)]
public partial class JoinRoomApi : ProtoGenTqxApi<JoinRoomApiResponse>;

/// <summary>The first message on a new connection.</summary>
[Model]
public partial class JoinRoomApiParam
{
    /// <summary>Came with the room.</summary>
    [Key(1)] public byte[] Ticket { get; set; }

    [Key(2)] public string RoomId { get; set; }
}

[Model]
public partial class JoinRoomApiResponse
{
    [Key(1)] public string Id { get; set; }
    [Key(2)] public RoomType Type { get; set; }

    /// <summary>From 1.</summary>
    [Key(3)] public int Key { get; set; }

    /// <summary>The player whose room it is.</summary>
    [Key(4)] public int OwnerUser { get; set; }
}
