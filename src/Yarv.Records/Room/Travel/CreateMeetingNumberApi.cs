namespace Yarv.Proto.Game2room;

[Call(53)]
public partial class CreateMeetingNumberApi : ProtoGenTqxApi<CreateMeetingNumberApiResponse>;

/// <summary>Asks for a number by which friends can travel to the same place.</summary>
[Model]
public partial class CreateMeetingNumberApiParam
{
    [Key(1)] public int TravelTo { get; set; }
}

[Model]
public partial class CreateMeetingNumberApiResponse
{
    /// <summary>A <see cref="WebAPI.Model.StatusCode"/>.</summary>
    [Key(1)] public int StatusCode { get; set; }

    [Key(2)] public string? ErrorMessage { get; set; }
    [Key(3)] public int Number { get; set; }
    [Key(4)] public int Cost { get; set; }
}
