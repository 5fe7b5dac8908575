namespace Yarv.Proto.Game2room;

/// <summary>Asks for a number by which friends can travel to the same place.</summary>
[Model]
public partial class CreateMeetingNumberApiParam
{
    [Key(1)] public int TravelTo { get; set; }
}
