namespace Yarv.Proto.Game2room;

[Model]
public partial class UseFastTravelApiParam
{
    /// <summary>The fast-travel point, or the meeting number; -1 to come back to life.</summary>
    [Key(2)] public int TravelTo { get; set; }

    [Key(3)] public TravelType TravelType { get; set; }
}
