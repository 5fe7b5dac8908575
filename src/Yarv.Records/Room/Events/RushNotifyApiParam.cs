/*
 * Carries the state of a rush together with its point total, combo count and start time.
 */
using System;

namespace Yarv.Proto.Game2room;

[Model]
public partial class RushNotifyApiParam
{
    [Key(1)] public RushState State { get; set; }
    [Key(2)] public int TotalPoint { get; set; }
    [Key(3)] public int ComboNum { get; set; }
    [Key(4)] public DateTime StartAt { get; set; }
}
