namespace Yarv.Proto.Game2room;

/// <summary>A room on a room server.</summary>
[Model]
public partial class RoomInfo
{
    [Key(1)] public string Id { get; set; }

    /// <summary>Host and port, as in "rooms.example:7000".</summary>
    [Key(2)] public string Address { get; set; }

    [Key(3)] public RoomType Type { get; set; }
    [Key(4)] public int Key { get; set; }
    [Key(5)] public int MemberCount { get; set; }
    [Key(6)] public int MemberSoftCapacity { get; set; }
}
