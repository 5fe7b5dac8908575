/*
 * Defines the /core/rental call: the request says how many machines to rent and pays with gold,
 * tickets or both, and the answer gives the gold, the tickets and the star points afterwards.
 */
using System;
using System.Collections.Generic;
using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/core/rental")]
public partial class CoreRentalApi : ProtoGenApi<CoreRentalApiResponse>;

[Model]
public partial class CoreRentalApiParam
{
    [Key(1)] public int Num { get; set; }

    /// <summary>For the machines that no ticket pays.</summary>
    [Key(2)] public int Gold { get; set; }

    /// <summary>
    /// A ticket rents one machine: with Num 3 and one id here, Gold is for the other two.
    /// </summary>
    [Key(3)] public List<long> TicketIds { get; set; }
}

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
