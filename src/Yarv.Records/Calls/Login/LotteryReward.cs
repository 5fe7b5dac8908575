/*
 * Describes one rank of the lottery with its period and images; SchoolLoginApiResponse carries the
 * one received, or null.
 */
using System;
using System.Collections.Generic;

namespace Yarv.WebAPI.Model;

/// <summary>A prize of the login lottery.</summary>
[Model]
public partial class LotteryReward
{
    [Key(1)] public int Rank { get; set; }
    /// <summary>
    /// A list, since one rank can give several things.
    /// </summary>
    [Key(2)] public List<GeneralItem> Rewards { get; set; }
    [Key(3)] public DateTime StartAt { get; set; }
    [Key(4)] public DateTime EndAt { get; set; }
    [Key(5)] public int HeaderImgId { get; set; }
    [Key(6)] public int FooterImgId { get; set; }
}
