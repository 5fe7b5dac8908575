using System;

namespace Yarv.WebAPI.Model;

/// <summary>When players can enter the login lottery, and when they vote.</summary>
[Model]
public partial class LotteryEntryInfo
{
    [Key(1)] public DateTime StartAt { get; set; }
    [Key(2)] public DateTime EndAt { get; set; }
    [Key(3)] public DateTime VoteStartAt { get; set; }
    [Key(4)] public DateTime VoteEndAt { get; set; }
}
