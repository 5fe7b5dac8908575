namespace Yarv.Proto.Game2room;

[Model]
public partial class UseFastTravelApiResponse
{
    [Key(1)] public RoomInfo? Room { get; set; }

    /// <summary>Admits the player to the room.</summary>
    [Key(4)] public byte[]? Ticket { get; set; }

    /// <summary>A <see cref="WebAPI.Model.StatusCode"/>.</summary>
    [Key(5)] public int StatusCode { get; set; }

    [Key(6)] public string? ErrorMessage { get; set; }
}
