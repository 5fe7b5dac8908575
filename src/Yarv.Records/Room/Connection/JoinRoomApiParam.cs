namespace Yarv.Proto.Game2room;

/// <summary>The first message on a new connection.</summary>
[Model]
public partial class JoinRoomApiParam
{
    /// <summary>Came with the room.</summary>
    [Key(1)] public byte[] Ticket { get; set; }

    [Key(2)] public string RoomId { get; set; }
}
