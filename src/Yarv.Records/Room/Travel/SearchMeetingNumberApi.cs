/*
 * Looks up a meeting number, such as CreateMeetingNumberApi returns, and answers with the
 * destination and cost behind it.
 */
namespace Yarv.Proto.Game2room;

[Call(54)]
public partial class SearchMeetingNumberApi : ProtoGenTqxApi<SearchMeetingNumberApiResponse>;

[Model]
public partial class SearchMeetingNumberApiParam
{
    [Key(1)] public int Number { get; set; }
}

[Model]
public partial class SearchMeetingNumberApiResponse
{
    /// <summary>A <see cref="WebAPI.Model.StatusCode"/>.</summary>
    [Key(1)] public int StatusCode { get; set; }

    [Key(2)] public string? ErrorMessage { get; set; }
    /// <summary>
    /// The trip itself is asked for with the meeting number, not this value, under
    /// TravelType.MeetingNumber.
    /// </summary>
    [Key(3)] public int TravelTo { get; set; }
    [Key(4)] public int Cost { get; set; }
}
