using System;
using System.Collections.Generic;
using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/core/list")]
public partial class CoreListApi : ProtoGenApi<CoreListApiResponse>;

[Model]
public partial class CoreListApiParam
{
    [Key(1)] public bool IsFreeRentalTutorial { get; set; }
}

/// <summary>The capsule machines.</summary>
[Model]
public partial class CoreListApiResponse
{
    [Key(1)] public int CoreTutorialStatus { get; set; }
    [Key(2)] public int CurrentGold { get; set; }

    /// <summary>How many machines there are.</summary>
    [Key(3)] public int LimitNum { get; set; }

    [Key(4)] public int CompletedLimitNum { get; set; }

    /// <summary>The price of renting one machine.</summary>
    [Key(5)] public int RentalGold { get; set; }

    [Key(6)] public List<CoreMachinePage> CoreMachinePages { get; set; }
    [Key(7)] public List<CoreTicket> CoreTickets { get; set; }
    [Key(8)] public List<byte[]> Tickets { get; set; }

    /// <summary>The item of the event, if there is one.</summary>
    [Key(9)] public MedalEventInfo? MedalEventInfo { get; set; }

    /// <summary>Fills the gauge of the star capsule.</summary>
    [Key(10)] public int StarPoint { get; set; }

    [Key(11)] public int StarCoreId { get; set; }
    [Key(12)] public DateTime StarPointExpireAt { get; set; }

    /// <summary>Fills the gauge of the next rental ticket.</summary>
    [Key(13)] public int TicketPoint { get; set; }

    [Key(14)] public List<ExpiredCoreInfo> ExpiredCoreInfoList { get; set; }

    /// <summary>Until then the ticket gauge rests.</summary>
    [Key(15)] public DateTime TicketPointActivateAt { get; set; }
}
