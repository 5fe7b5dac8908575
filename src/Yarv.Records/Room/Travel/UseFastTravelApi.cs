namespace Yarv.Proto.Game2room;

[Call(52)]
public partial class UseFastTravelApi : ProtoGenTqxApi<UseFastTravelApiResponse>;

[Model]
public partial class UseFastTravelApiParam
{
    /// <summary>The fast-travel point, or the meeting number; -1 to come back to life.</summary>
    [Key(2)] public int TravelTo { get; set; }

    [Key(3)] public TravelType TravelType { get; set; }
}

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
