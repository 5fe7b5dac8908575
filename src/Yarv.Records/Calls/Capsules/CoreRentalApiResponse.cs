/*
 * Answer to /core/rental: the current gold and tickets, the star points before and after with
 * their expiry, and the star capsules earned.
 */
using System;
using System.Collections.Generic;

namespace Yarv.WebAPI.Model;

[Model]
public partial class CoreRentalApiResponse
{
    [Key(1)] public int CurrentGold { get; set; }
    [Key(2)] public List<CoreTicket> CoreTickets { get; set; }
    [Key(3)] public int BeforeStarPoint { get; set; }
    [Key(4)] public int StarPoint { get; set; }

    /// <summary>Star capsules earned by this rental.</summary>
    [Key(5)] public int StarCoreNum { get; set; }

    [Key(6)] public DateTime StarPointExpireAt { get; set; }
    [Key(7)] public int PresentStarCoreNum { get; set; }
}
