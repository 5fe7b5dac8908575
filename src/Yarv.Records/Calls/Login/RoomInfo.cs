namespace Yarv.WebAPI.Model;

/// <summary>How to reach a room.</summary>
[Model]
public partial class RoomInfo
{
    [Key(1)] public string Id { get; set; }

    /// <summary>Host and port, as in "rooms.example:7000".</summary>
    [Key(2)] public string Address { get; set; }
}
