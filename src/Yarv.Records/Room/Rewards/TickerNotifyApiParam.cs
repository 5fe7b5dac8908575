namespace Yarv.Proto.Game2room;

/// <summary>A line for the ticker.</summary>
[Model]
public partial class TickerNotifyApiParam
{
    /// <summary>The icon: 0 news, 1 an offer, 2 the operator, 3 a follower, 4 an enemy.</summary>
    [Key(1)] public int Type { get; set; }

    [Key(2)] public string Text { get; set; }

    /// <summary>How long the line stays.</summary>
    [Key(3)] public int Msec { get; set; }
}
