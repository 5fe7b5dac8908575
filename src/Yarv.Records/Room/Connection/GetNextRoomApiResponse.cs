/*
 * Answers GetNextRoomApi with the next room and the ticket that JoinRoomApiParam then presents
 * there; either can be null.
 */
namespace Yarv.Proto.Game2room;

[Model]
public partial class GetNextRoomApiResponse
{
    [Key(1)] public RoomInfo? Room { get; set; }
    [Key(2)] public int FieldId { get; set; }
    [Key(3)] public int ProvinceId { get; set; }
    [Key(4)] public int MapGroupId { get; set; }

    /// <summary>Admits the player to the room.</summary>
    [Key(5)] public byte[]? Ticket { get; set; }
}
